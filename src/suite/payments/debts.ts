import type { IntlShape } from 'react-intl';
import { createAppSelector } from '../../store/store';
import type { MembershipId, Organization } from '../organizations/types';
import { displayPrice, getBalancePositive } from './money';

/**
 * By who owes it, a member or a company. Bills keep their currency when their location changes its own, and what is owed
 * for them doesn't say one.
 */
export const getDebtCurrencies = createAppSelector(
  [({ billsReducers }) => billsReducers.bills],
  (bills): ReadonlyMap<string, string> =>
    new Map(
      bills
        .filter(({ transactionMoneyStatus }) => transactionMoneyStatus !== 'APPROVED')
        .map(({ companyRef, currencyCode, membershipRef }) => [String(companyRef ?? membershipRef), currencyCode]),
    ),
);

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

/** What a member or a company owes a location. */
export const displayDebt = ({ debtCurrencies, intl, organization }: Place, { balance, id }: Debtor) =>
  displayPrice(
    getBalancePositive(balance ?? 0),
    debtCurrencies.get(String(id)) ?? organization.currencyCode,
    intl.locale,
  );
