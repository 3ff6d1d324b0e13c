/*
 * Shows one member's bookings at one location as a single list without tabs. The hook fetches them
 * page by page for the two ids from the route, and the list component draws them.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { RoomBookingHistory, useRoomBookingHistory } from './RoomBookingHistory';

type Props = ScreenProps<'PageOrganizationCommunityUserRoomBookingHistory'>;

/** A member's bookings at a location, for its administrators. */
export default function PageOrganizationCommunityUserRoomBookingHistory({ organizationId, userSelectedId }: Props) {
  const intl = useIntl();
  const organization = useOrganization(organizationId);
  // Without a start or end date, coming and past bookings share the list, the latest first.
  const history = useRoomBookingHistory({
    orderDirection: 'desc',
    organizationRef: organizationId,
    userRef: userSelectedId,
  });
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
