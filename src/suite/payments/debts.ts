import { useEffect, useState } from 'react';
import type { IntlShape } from 'react-intl';
import { dispatching } from '@/store/request';
import { createAppSelector, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import type { MembershipId, Organization } from '@/suite/organizations/types';
import { displayPrice, getBalancePositive } from './money';

/** Those of a company, or of a member. */
export const fetchBillsGet = dispatching('FETCH_BILLS_GET_SUCCESS', {
  path: '/bills/v1.0',
  list: 'bills',
  query: ({ companyId, membershipId }) => ({ companyRef: companyId, membershipRef: membershipId }),
});

/**
 * By who owes it, a member or a company. Bills keep their currency when their location changes its own, and what is owed
 * for them doesn't say one.
 */
export const getDebtCurrencies = createAppSelector(
  [({ billsReducers }) => billsReducers.bills],
  (bills): ReadonlyMap<string, string> =>
    new Map(
      bills
        .filter(
          ({ amount, isActive, transactionMoneyStatus }) =>
            amount > 0 && !isActive && transactionMoneyStatus !== 'APPROVED',
        )
        .map(({ companyRef, currencyCode, membershipRef }) => [String(companyRef ?? membershipRef), currencyCode]),
    ),
);

/** Asks for the bills of somebody who owes something, until one of them has told the currency. */
export function useDebtBills(owner: Parameters<typeof fetchBillsGet>[0], balance: number | null | undefined) {
  const id = String(owner.companyId ?? owner.membershipId);
  const isKnown = useAppSelector((state) => getDebtCurrencies(state).has(id));
  useRequest(fetchBillsGet, balance && !isKnown ? owner : undefined);
}

/** How long a row stands still before somebody reads it. */
const REST_MSEC = 300;

/** The same for a row of a list that can be long: while it scrolls past, nothing is asked. */
export function useDebtBillsOfRow(owner: Parameters<typeof fetchBillsGet>[0], balance: number | null | undefined) {
  const id = String(owner.companyId ?? owner.membershipId);
  const [restedId, setRestedId] = useState<string>();
  useEffect(() => {
    if (!balance) return;
    const timeout = setTimeout(() => setRestedId(id), REST_MSEC);
    return () => clearTimeout(timeout);
  }, [balance, id]);
  useDebtBills(owner, restedId === id ? balance : undefined);
}

interface Place {
  /** Of those whose bills are known. */
  debtCurrencies: ReadonlyMap<string, string>;
  intl: IntlShape;
  organization: Pick<Organization, 'currencyCode'>;
}

interface Debtor {
  /** Negative by what is owed. */
  balance: number | null | undefined;
  id: MembershipId | undefined;
}

const displayAmount = ({ debtCurrencies, intl, organization }: Place, id: Debtor['id'], amount: number) =>
  displayPrice(amount, debtCurrencies.get(String(id)) ?? organization.currencyCode, intl.locale);

/** What a member or a company owes a location. */
export const displayDebt = (place: Place, { balance, id }: Debtor) =>
  displayAmount(place, id, getBalancePositive(balance ?? 0));

/** The same with a minus for whoever has paid too much. */
export const displayDebtOrSurplus = (place: Place, { balance, id }: Debtor) =>
  displayAmount(place, id, -(balance ?? 0) || 0);
