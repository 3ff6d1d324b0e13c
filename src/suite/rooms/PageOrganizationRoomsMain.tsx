/*
 * Lists an organization's rooms together with how they stand today, and leads on to the common
 * calendar, to a room's own calendar and, for administrators, to creating a room. The rooms come
 * from the store while a request loads them; today's bookings load beside them, and the state of
 * that load goes to each cell. Without rooms, NoRooms takes the grid's place. Both views share one
 * refresh, which renews rooms and bookings together.
 */
import { defineMessage, useIntl } from 'react-intl';
import { useAction } from '@/components/helpers/useAction';
import { GridPaged } from '@/components/lists/GridPaged';
import { iconButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { useTrackEvent } from '@/store/useUsageEvents';
import { getBookingWindow } from '@/suite/organizations/booking-window';
import { getIsAdmin } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { useNow } from '@/utils/useNow';
import { ButtonRoom, roomGrid } from './ButtonRoom';
import { fetchBookingsByOrganizationRefGet } from './bookings/requests';
import { BookingsUnknown } from './calendars/BookingsUnknown';
import { useLiveBookings } from './calendars/useLiveBookings';
import { addRoom, NoRooms } from './NoRooms';
import { fetchRoomsGet } from './requests';
import { getRoomsByOrganizationId } from './selectors';

const allRooms = defineMessage({ id: 'suite-page-organization-bookings-calendar-title', defaultMessage: 'All Rooms' });

/** What is booked today says which rooms are free. */
function useAllBookingsOfToday(organization: Organization) {
  // Counted from useNow and not from the moment the page opened, so a page that is left open can
  // move on to the next day's bookings.
  const { from, until } = getBookingWindow(organization, useNow());
  return useLiveBookings(fetchBookingsByOrganizationRefGet, {
    endDate: until,
    organizationRef: organization.id,
    startDate: from,
  });
}

export default function PageOrganizationRoomsMain({ organizationId }: ScreenProps<'PageOrganizationRoomsMain'>) {
  const intl = useIntl();
  const { openModal, openPage } = useScreen();
  const track = useTrackEvent();
  const organization = useOrganization(organizationId);
  const rooms = useAppSelector((state) => getRoomsByOrganizationId(state, organizationId));
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const request = useRequest(fetchRoomsGet, { organizationId });
  const bookings = useAllBookingsOfToday(organization);

  const openCalendar = () => {
    track('AMPLITUDE_EVENT_BOOKING_ALL_OPEN', { organizationId });
    openPage('PageOrganizationRoomsCalendar', { organizationId });
  };
  const openRoom = (roomId: string) => {
    track('AMPLITUDE_EVENT_BOOKING_ROOM_OPEN', { organizationId });
    openPage('PageOrganizationRoomCalendar', { organizationId, roomId });
  };
  const create = () =>
    openModal('ModalOrganizationRoomCreate', {
      // The modal passes this through its close along with the new id, so creating a room ends on
      // that room's details.
      onCreated: (roomId) => openPage('PageOrganizationRoomDetails', { organizationId, roomId }),
      organization,
    });
  // Both calls start before either is awaited, so a failure of one doesn't keep the other from
  // running; the joint promise still rejects with the first failure.
  const refresh = useAction(() => Promise.all([request.refresh(), bookings.retry()]));
  const getBookingsState = () => {
    // Asked before the failure, so bookings that are known count as known even if isFailure is set
    // too. Cells get 'failed' only when there is nothing known to go by.
    if (bookings.isKnown) return 'known';
    return bookings.isFailure ? 'failed' : 'loading';
  };

  const renderBody = () => {
    // Rooms in the store are shown even while the request runs or after it has failed; the error
    // then goes to the grid. The empty view is only for having no rooms at all.
    if (rooms.length > 0) {
      return (
        <GridPaged
          {...roomGrid}
          error={request.error}
          items={rooms}
          onRefresh={refresh.run}
          refreshing={refresh.isRunning}
          renderCell={(room) => (
            <ButtonRoom
              bookingsState={getBookingsState()}
              onTap={() => openRoom(room.id)}
              organization={organization}
              room={room}
            />
          )}
        />
      );
    }
    // The request's own refresh is replaced, so that trying again from here asks for the bookings
    // too. Members pass no onCreate and so see no button.
    return (
      <NoRooms
        isAdmin={isAdmin}
        onCreate={isAdmin ? create : undefined}
        request={{ ...request, refresh: refresh.run }}
        textFailed={intl.formatMessage({
          id: 'suite-page-organization-bookings-main-get-failure',
          defaultMessage: "Couldn't show rooms. Check the internet and try again.",
        })}
      />
    );
  };

  // In BookingsUnknown, retry stands after the spread and so overrides the one from bookings: it
  // renews the rooms as well. With no rooms it is left out, as no cell depends on the bookings
  // then.
  return (
    <>
      <NavBarForPages
        rightButtons={[
          iconButton('NAVBAR_BUTTON_ROOMS_CALENDAR_OPEN', 'dashboard', allRooms, openCalendar),
          isAdmin && iconButton('NAVBAR_BUTTON_ROOM_CREATE_OPEN', 'add', addRoom, create),
        ]}
      />
      {renderBody()}
      {rooms.length > 0 && bookings.isFailure && <BookingsUnknown {...bookings} retry={refresh.run} />}
    </>
  );
}
