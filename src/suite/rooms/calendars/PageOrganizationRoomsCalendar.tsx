/*
 * Shows all rooms of an organization side by side on one day. The page component reads the rooms
 * from the store while requesting them, and renders the day as soon as there is at least one. The
 * day component turns the shown date into opening hours, which both select the bookings from the
 * store and set the span of the live request. Bookings are then handed out to the columns by room
 * id.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { PageBodySafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { ListFailure } from '@/components/lists/ListFailure';
import { CalendarDateBar } from '@/components/pickers/CalendarDateBar';
import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getIsAdmin } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { getDateObjectFromQuerystring, getDateQuerystring } from '@/utils/dates';
import { fetchBookingsByOrganizationRefGet } from '../bookings/requests';
import { getBookingsOfRooms } from '../bookings/selectors';
import { NoRooms } from '../NoRooms';
import { fetchRoomsGet } from '../requests';
import { getRoomsByOrganizationId } from '../selectors';
import type { Room } from '../types';
import { BookingsUnknown } from './BookingsUnknown';
import { CalendarRoomTitleRoomDetails } from './CalendarRoomTitleRoomDetails';
import { CalendarTable } from './CalendarTable';
import { getColumn } from './columns';
import { getBookingDay, moveDate } from './days';
import { useLiveBookings } from './useLiveBookings';
import { useShownDate } from './useShownDate';

export default function PageOrganizationRoomsCalendar({
  date,
  organizationId,
}: ScreenProps<'PageOrganizationRoomsCalendar'>) {
  const intl = useIntl();
  const organization = useOrganization(organizationId);
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const rooms = useAppSelector((state) => getRoomsByOrganizationId(state, organizationId));
  // The request runs even when the store already has rooms, so what is shown at once is also
  // brought up to date.
  const request = useRequest(fetchRoomsGet, { organizationId });

  // Rooms from the store stay on screen when the request fails; the failure then stands above the
  // table instead of replacing it.
  if (rooms.length > 0) {
    return (
      <RoomsDay asked={date} isAdmin={isAdmin} organization={organization} rooms={rooms}>
        <ListFailure request={request} />
      </RoomsDay>
    );
  }
  // Without rooms the request decides what there is to say, as an empty list can mean that it is
  // still loading, has failed or that there are no rooms.
  return (
    <NoRooms
      isAdmin={isAdmin}
      request={request}
      textFailed={intl.formatMessage({
        id: 'suite-page-organization-bookings-calendar-get-failure',
        defaultMessage: "Couldn't show rooms. Check the internet and try again.",
      })}
    />
  );
}

interface RoomsDayProps {
  /** The day that the page's link names. */
  asked?: string;
  /** Stands above the rooms. */
  children: ReactNode;
  isAdmin: boolean;
  organization: Organization;
  rooms: readonly Room[];
}

/**
 * A component of its own, so that its hooks, and with them the live request, start when there are
 * rooms to show.
 */
function RoomsDay({ asked, children, isAdmin, organization, rooms }: RoomsDayProps) {
  const intl = useIntl();
  const { date, scrollCount, showDate, showToday, today } = useShownDate(asked, organization.timezoneId);
  // Holds the opening and closing instants of the date at the location, and whether the day is
  // closed to this person. Today and the administrator's role both count for that.
  const day = getBookingDay(organization, date, { isAdmin, today });
  // The day itself serves as the span here, since it has from and until. A room without an entry
  // in the map gets a column with undefined bookings.
  const bookings = useAppSelector((state) => getBookingsOfRooms(state, organization.id, day));
  // One request covers all rooms. It depends on the day and the organization, so a change in the
  // list of rooms doesn't alter it.
  const live = useLiveBookings(fetchBookingsByOrganizationRefGet, {
    endDate: day.until,
    organizationRef: organization.id,
    startDate: day.from,
  });
  // The date is kept as a string such as "2026-10-14" and turned into a Date object just for the
  // picker, and back when one is picked. Columns keep the order of the rooms.
  return (
    <PageBodySafeAreaViewColumn endsInScroll>
      <CalendarDateBar
        date={getDateObjectFromQuerystring(date)}
        onDateChange={(picked) => showDate(getDateQuerystring(picked))}
        onDateNext={() => showDate(moveDate(date, 1))}
        onDatePrev={() => showDate(moveDate(date, -1))}
        onDateToday={showToday}
        timezoneId={organization.timezoneId}
        todayLabel={intl.formatMessage({
          id: 'suite-page-organization-bookings-calendar-date-today',
          defaultMessage: 'Today',
        })}
      />
      {children}
      <CalendarTable
        columns={rooms.map((room) => getColumn(day, room, bookings.get(room.id)))}
        isKnown={live.isKnown}
        organization={organization}
        ownText={intl.formatMessage({
          id: 'suite-page-organization-bookings-calendar-my',
          defaultMessage: 'My Booking',
        })}
        renderTitle={({ room }) => (
          <CalendarRoomTitleRoomDetails isDayDisabled={day.isDisabled} organization={organization} room={room} />
        )}
        scrollCount={scrollCount}
        today={today}
      />
      <BookingsUnknown {...live} />
    </PageBodySafeAreaViewColumn>
  );
}
