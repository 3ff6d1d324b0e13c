import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { PageBodySafeAreaScrollView } from '../../components/bodies/PageBodySafeAreaScrollView';
import { FAB_ROOM } from '../../components/buttons/FAB';
import { SectionHeaderLabelValue } from '../../components/sections/SectionHeaderLabelValue';
import { useAppSelector } from '../../store/store';
import type { Organization } from '../organizations/types';
import { displayDebt, getDebtCurrencies } from '../payments/debts';
import { SectionBills } from './SectionBills';

interface Props extends ComponentProps<typeof SectionBills> {
  /** Negative by what is owed. */
  balance: number | null | undefined;
  organization: Organization;
}

/** What somebody owes a location, and the bills that it comes from. */
export function BillsBody({ balance, organization, ...section }: Props) {
  const intl = useIntl();
  const debtCurrencies = useAppSelector(getDebtCurrencies);
  const { owner } = section;
  const id = 'companyId' in owner ? owner.companyId : owner.membershipId;
  // Administrators begin another bill by a button over the page.
  const hasFAB = section.page === 'PageOrganizationCommunityBillMain';
  return (
    <PageBodySafeAreaScrollView>
      <SectionHeaderLabelValue value={displayDebt({ debtCurrencies, intl, organization }, { balance, id })} />
      <SectionBills {...section} />
      {hasFAB && <View style={{ height: FAB_ROOM }} />}
    </PageBodySafeAreaScrollView>
  );
}
