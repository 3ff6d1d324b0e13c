import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { PageBodySafeAreaScrollView } from '../../components/bodies/PageBodySafeAreaScrollView';
import { FAB_ROOM } from '../../components/buttons/FAB';
import { SectionHeaderLabelValue } from '../../components/sections/SectionHeaderLabelValue';
import type { Organization } from '../organizations/types';
import { displayPrice, getBalancePositive } from '../payments/money';
import { SectionBills } from './SectionBills';

interface Props extends ComponentProps<typeof SectionBills> {
  /** Negative by what is owed. */
  balance: number | null | undefined;
  organization: Organization;
}

/** What somebody owes a location, and the bills that it comes from. */
export function BillsBody({ balance, organization: { currencyCode }, ...section }: Props) {
  const intl = useIntl();
  // Administrators begin another bill by a button over the page.
  const hasFAB = section.page === 'PageOrganizationCommunityBillMain';
  return (
    <PageBodySafeAreaScrollView>
      <SectionHeaderLabelValue value={displayPrice(getBalancePositive(balance ?? 0), currencyCode, intl.locale)} />
      <SectionBills {...section} />
      {hasFAB && <View style={{ height: FAB_ROOM }} />}
    </PageBodySafeAreaScrollView>
  );
}
