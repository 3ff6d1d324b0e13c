/*
 * Fetches somebody's bookings at a location in pages and draws them as rows that lead to the
 * details. The hook and the component are separate, so a page can hold several histories with
 * different dates and hand over the one to draw. The same `history` object feeds the list and
 * refreshes it after a change.
 */
import { useIntl } from 'react-intl';
import { PageBodyPages } from '@/components/bodies/PageBodyPages';
import { BUTTON_3_LINES_HEIGHT } from '@/components/layout/sizes';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { usePages } from '@/store/usePages';
import type { Organization } from '@/suite/organizations/types';
import { ListButtonRoomBooking } from '../ListButtonRoomBooking';
import { fetchUserRoomBookingsGet } from '../requests';
import type { RoomBookingsScope } from '../types';

const PAGE_SIZE = 25;

/**
 * The dates narrow the history from either side: the "Active" tab sets only `startDate`, the
 * "Past" tab only `endDate`, and the administrators' page neither.
 */
interface Scope extends Pick<RoomBookingsScope, 'endDate' | 'orderDirection' | 'startDate'> {
  organizationRef: string;
  userRef: string;
}

/** Somebody's bookings at a location, page by page. */
export const useRoomBookingHistory = (scope: Scope) =>
  usePages(fetchUserRoomBookingsGet, { ...scope, limit: PAGE_SIZE }, ({ roomBookings }) => roomBookings);

interface Props {
  history: ReturnType<typeof useRoomBookingHistory>;
  organization: Organization;
  titleEmpty: string;
}

export function RoomBookingHistory({ history, organization, titleEmpty }: Props) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const { id: organizationId, timezoneId } = organization;
  return (
    <PageBodyPages
      getRowHeight={() => BUTTON_3_LINES_HEIGHT}
      pages={history}
      renderRow={({ isBorderBottom, item }) => {
        // Shared by the link and the tap, so both open the same booking. Only the tap can also
        // pass `onChanged`, a function that no address can hold; through it a booking deleted on
        // the details page leaves this list.
        const link = { bookingId: item.id, organizationId };
        return (
          <ListButtonRoomBooking
            href={getHref('PageOrganizationRoomBookingDetails', link)}
            isBorderBottom={isBorderBottom}
            onTap={() => openPage('PageOrganizationRoomBookingDetails', { ...link, onChanged: history.refresh })}
            roomBooking={item}
            timezoneId={timezoneId}
          />
        );
      }}
      textFailed={intl.formatMessage({
        id: 'suite-page-organization-membership-user-booking-history-fetch-failure',
        defaultMessage: "Couldn't show bookings. Check the internet and try again.",
      })}
      titleEmpty={titleEmpty}
    />
  );
}
