/*
 * Shows the signed-in person's bookings at a location in two tabs, split at one instant: the
 * opening of the current day. Both lists are set up here, and the tabs only choose which of them
 * is drawn.
 */
import { useIntl } from 'react-intl';
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { getBookingWindow } from '@/suite/organizations/booking-window';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { useUserRef } from '@/suite/people/useUserRef';
import { useNow } from '@/utils/useNow';
import { HistoryTabs } from './HistoryTabs';
import { RoomBookingHistory, useRoomBookingHistory } from './RoomBookingHistory';

type Props = ScreenProps<'PageOrganizationMembershipUserRoomBookingHistory'>;

/** The signed-in person's own bookings at a location. */
export default function PageOrganizationMembershipUserRoomBookingHistory({ organizationId, tab = 'active' }: Props) {
  const intl = useIntl();
  const organization = useOrganization(organizationId);
  const userRef = useUserRef();
  // The split is the day's opening and not the present moment, so a booking from 8:30 to 9:30 is
  // still under "Active" at 10:30. As `useNow` moves on to the next day, so does the split.
  const { from: opening } = getBookingWindow(organization, useNow());
  const scope = { organizationRef: organizationId, userRef };
  // Both hooks run in every render, whichever tab is open, since React needs the same hooks in the
  // same order.
  const histories = {
    active: useRoomBookingHistory({ ...scope, startDate: opening }),
    past: useRoomBookingHistory({ ...scope, endDate: opening, orderDirection: 'desc' }),
  };
  return (
    <HistoryTabs
      getTabHref={(key) => getHref('PageOrganizationMembershipUserRoomBookingHistory', { organizationId, tab: key })}
      renderScene={(key) => (
        <RoomBookingHistory
          history={histories[key]}
          organization={organization}
          titleEmpty={intl.formatMessage({
            id: 'suite-page-organization-membership-user-booking-history-list-empty',
            defaultMessage: 'No Bookings',
          })}
        />
      )}
      tab={tab}
    />
  );
}
