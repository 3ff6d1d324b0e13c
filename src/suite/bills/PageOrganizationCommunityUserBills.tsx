import { useIntl } from 'react-intl';
import type { ScreenProps } from '../../navigation/table';
import { useAppSelector } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { RecordAbsent } from '../account/RecordAbsent';
import { fetchMembershipGet } from '../community/requests';
import { getMembershipById } from '../organizations/selectors';
import { useOrganization } from '../organizations/useOrganization';
import { BillCreation } from './BillCreation';
import { BillsBody } from './BillsBody';

/** A member's bills, for administrators. */
export default function PageOrganizationCommunityUserBills({
  membershipSelectedId: membershipId,
  organizationId,
}: ScreenProps<'PageOrganizationCommunityUserBills'>) {
  const intl = useIntl();
  const organization = useOrganization(organizationId);
  const membership = useAppSelector((state) => getMembershipById(state, membershipId));
  const request = useRequest(fetchMembershipGet, { membershipId });
  if (!membership) {
    return (
      <RecordAbsent
        request={request}
        textMissing={intl.formatMessage({ defaultMessage: 'This member may not exist or may have been removed.' })}
      />
    );
  }
  return (
    <>
      <BillsBody
        balance={membership.billBalanceTotal}
        organization={organization}
        owner={{ membershipId }}
        page="PageOrganizationCommunityBillMain"
      />
      <BillCreation id="NAVBAR_BUTTON_USER_BILL_CREATE" owner={{ membershipRef: membership.id }} />
    </>
  );
}
