import { useIntl } from 'react-intl';
import type { ScreenProps } from '../../../../navigation/table';
import { useAppSelector } from '../../../../store/store';
import { NoAccess } from '../../../account/NoAccess';
import { getIsAdmin } from '../../../organizations/selectors';
import type { Organization } from '../../../organizations/types';
import { useOrganization } from '../../../organizations/useOrganization';
import { RoomBookingHistory, useRoomBookingHistory } from './RoomBookingHistory';

type Props = ScreenProps<'PageOrganizationCommunityUserRoomBookingHistory'>;

/** A member's bookings at a location, for its administrators. */
export default function PageOrganizationCommunityUserRoomBookingHistory({ organizationId, userSelectedId }: Props) {
  const organization = useOrganization(organizationId);
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  if (!isAdmin) return <NoAccess />;
  return <History organization={organization} userRef={userSelectedId} />;
}

function History({ organization, userRef }: { organization: Organization; userRef: string }) {
  const intl = useIntl();
  const history = useRoomBookingHistory({ orderDirection: 'desc', organizationRef: organization.id, userRef });
  return (
    <RoomBookingHistory
      history={history}
      organization={organization}
      titleEmpty={intl.formatMessage({
        id: 'suite-page-organization-community-user-booking-history-list-empty',
        defaultMessage: 'No Room Bookings',
      })}
    />
  );
}
