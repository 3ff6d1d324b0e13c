import { useIntl } from 'react-intl';
import type { ScreenProps } from '../../../../navigation/table';
import { useAppSelector } from '../../../../store/store';
import { NoAccess } from '../../../account/NoAccess';
import { getIsAdmin } from '../../../organizations/selectors';
import { getDeskBookingsByUser } from '../selectors';
import { DeskBookingHistory, useDeskBookingPages } from './DeskBookingHistory';

type Props = ScreenProps<'PageOrganizationCommunityUserDeskBookingHistory'>;

/** A member's desk bookings at a location, for its administrators. */
export default function PageOrganizationCommunityUserDeskBookingHistory({ organizationId, userSelectedId }: Props) {
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  return isAdmin ? <History organizationId={organizationId} userRef={userSelectedId} /> : <NoAccess />;
}

function History({ organizationId, userRef }: { organizationId: string; userRef: string }) {
  const intl = useIntl();
  const deskBookings = useAppSelector((state) => getDeskBookingsByUser(state, organizationId, userRef));
  return (
    <DeskBookingHistory
      deskBookings={deskBookings}
      organizationId={organizationId}
      pages={useDeskBookingPages({ order: 'desc', organizationRef: organizationId, userRef })}
      titleEmpty={intl.formatMessage({
        id: 'suite-page-organization-community-user-desk-booking-history-list-empty',
        defaultMessage: 'No Desk Bookings',
      })}
    />
  );
}
