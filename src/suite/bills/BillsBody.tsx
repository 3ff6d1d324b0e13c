/*
 * Shows the debt of one owner, a company or a membership, above the list of that owner's bills.
 * The owner prop serves both halves: it is the argument of the bills request, and its id goes to
 * displayDebt along with the balance.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { FAB_ROOM } from '@/components/buttons/FAB';
import { SectionHeaderLabelValue } from '@/components/sections/SectionHeaderLabelValue';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import type { Organization } from '@/suite/organizations/types';
import { displayDebt, fetchBillsGet, getDebtCurrencies } from '@/suite/payments/debts';
import { SectionBills } from './SectionBills';

/**
 * These are the props of SectionBills without the request, which is made here from the owner, so a
 * caller can't hand in one that belongs to somebody else.
 */
interface Props extends Omit<ComponentProps<typeof SectionBills>, 'request'> {
  /** Negative by what is owed. */
  balance: number | null | undefined;
  organization: Organization;
}

/** What somebody owes a location, and the bills that it comes from. */
export function BillsBody({ balance, organization, ...section }: Props) {
  const intl = useIntl();
  const debtCurrencies = useAppSelector(getDebtCurrencies);
  const { owner } = section;
  // The owner carries one id or the other. Spreading it over two undefined defaults lets both be
  // read from either shape: { companyId: 'a' } leaves membershipId undefined.
  const { companyId, membershipId } = { companyId: undefined, membershipId: undefined, ...owner };
  const request = useRequest(fetchBillsGet, owner);
  // Administrators begin another bill by a button over the page.
  const hasFAB = section.page === 'PageOrganizationCommunityBillMain';
  return (
    <PageBodySafeAreaScrollView>
      <SectionHeaderLabelValue
        value={displayDebt({ debtCurrencies, intl, organization }, { balance, id: companyId ?? membershipId })}
      />
      <SectionBills {...section} request={request} />
      {hasFAB && <View style={{ height: FAB_ROOM }} />}
    </PageBodySafeAreaScrollView>
  );
}
