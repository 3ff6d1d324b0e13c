/*
 * Joins what the store holds of one member's desk bookings with pages that are loaded from the
 * latest day backwards, and gives both to the shared list. No range of days is set, so days ahead
 * and days gone by stand together.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { getDeskBookingsByUser } from '../selectors';
import { DeskBookingHistory, useDeskBookingPages } from './DeskBookingHistory';

type Props = ScreenProps<'PageOrganizationCommunityUserDeskBookingHistory'>;

/** A member's desk bookings at a location, for its administrators. */
export default function PageOrganizationCommunityUserDeskBookingHistory({
  organizationId,
  userSelectedId: userRef,
}: Props) {
  const intl = useIntl();
  // Has to run from the latest day to the earliest, as the pages do, for the list to notice
  // deleted bookings.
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
