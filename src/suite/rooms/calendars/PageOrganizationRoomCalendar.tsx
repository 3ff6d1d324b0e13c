/*
 * Shows the bookings of one room a week at a time. The page component picks what to render: a
 * notice when the room is absent or closed to the person, the display for the room's door, or the
 * navigation bar with the week. In the week, the shown date leads to the seven days, these to the
 * span from first opening to last closing, and that span both selects bookings from the store and
 * drives the live request. The request's answer reaches the table through the store, while its
 * state tells the table whether the bookings are known.
 */
import { defineMessages, useIntl } from 'react-intl';
import { Platform, useWindowDimensions } from 'react-native';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { PageBodyScriptAbsent } from '@/components/bodies/PageBodyScriptAbsent';
import { useShareLink } from '@/components/feedback/useShareLink';
import { isScreenTabletSize } from '@/components/helpers/isScreenTabletSize';
import { getMediaMobileMaxWidth } from '@/components/layout/sizes';
import { iconButton, menuButton, shareButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import { CalendarDateBar } from '@/components/pickers/CalendarDateBar';
import { useDisplay } from '@/navigation/Display';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { later, useLater } from '@/platform/later';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { useTrackEvent } from '@/store/useUsageEvents';
import { getIsAdmin } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { formatInterval } from '@/utils/time-formats';
import { fetchBookingsByRoomIdGet } from '../bookings/requests';
import { getBookingsOfRooms } from '../bookings/selectors';
import { RoomAbsent } from '../RoomAbsent';
import { fetchRoomGet } from '../requests';
import { getHasRoomAccess, getRoomById } from '../selectors';
import type { Room } from '../types';
import { BookingsUnknown } from './BookingsUnknown';
import { CalendarRoomTitleDefault } from './CalendarRoomTitleDefault';
import { CalendarTable } from './CalendarTable';
import { getColumn } from './columns';
import { getBookingDay, getWeek, moveDate } from './days';
import { getRoomBookingLimitRoom, useLiveBookings } from './useLiveBookings';
import { useShownDate } from './useShownDate';

const texts = defineMessages({
  details: { defaultMessage: 'Details' },
  roomDisplay: { defaultMessage: 'Room Display' },
});

/** A browser can't be locked to the room's door. */
const canBeDisplay = () => Platform.OS !== 'web' && isScreenTabletSize();

/**
 * The import stands inside a function, so the display's code isn't loaded along with this page.
 * RoomDisplay deals with the time until it is there.
 */
const display = later(() => import('./display/ModeRoomDisplayNative'));

export default function PageOrganizationRoomCalendar({
  date,
  organizationId,
  roomId,
}: ScreenProps<'PageOrganizationRoomCalendar'>) {
  // All hooks run before the early returns below, because React needs the same hooks in the same
  // order on each render.
  const intl = useIntl();
  const { close, openPage } = useScreen();
  const track = useTrackEvent();
  const organization = useOrganization(organizationId);
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  const room = useAppSelector((state) => getRoomById(state, roomId));
  const hasAccess = useAppSelector((state) => getHasRoomAccess(state, organizationId, roomId));
  const request = useRequest(fetchRoomGet, { roomId });
  const shareLink = useShareLink();
  const [isDisplay, showDisplay] = useDisplay();

  // The details page gets a callback that closes this calendar, which would otherwise stay open
  // for a room that has been deleted.
  const openDetails = () =>
    openPage('PageOrganizationRoomDetails', { onDeleted: () => close(), organizationId, roomId });
  const share = () => {
    track('AMPLITUDE_EVENT_ROOM_CALENDAR_SHARE_TAP', { networkId: organization.networkRef, organizationId, roomId });
    shareLink.run(intl.formatMessage({ defaultMessage: 'Hey, check out this room calendar.' }), {
      organizationRef: organizationId,
      roomRef: roomId,
      type: 'room',
    });
  };

  // Two cases end here: a room that isn't in the store, and one that is there but that the person
  // has no access to. isKnown tells them apart, and the title can be shown in the second case
  // alone.
  if (!room || !hasAccess) {
    return (
      <>
        <NavBarForPages titleText={room?.title} />
        <RoomAbsent isKnown={room !== undefined} request={request} />
      </>
    );
  }
  // Stands after the access check, so losing the room or the access to it also ends the display.
  if (isDisplay) return <RoomDisplay organization={organization} room={room} />;
  // An administrator on a device that can be a display gets a menu with two entries, everybody
  // else a single icon that leads to the same details. The last argument of the share button is
  // false while a link is being shared.
  return (
    <>
      <NavBarForPages
        rightButtons={[
          ...(isAdmin && canBeDisplay()
            ? [
                menuButton('NAVBAR_BUTTON_ROOM_DETAILS_OPEN', texts.details, openDetails),
                menuButton('NAVBAR_BUTTON_ROOM_DISPLAY_OPEN', texts.roomDisplay, showDisplay),
              ]
            : [iconButton('NAVBAR_BUTTON_ROOM_DETAILS_OPEN', 'info-outline', texts.details, openDetails)]),
          shareButton('NAVBAR_BUTTON_ROOM_SHARE', share, !shareLink.isRunning),
        ]}
        titleText={room.title}
      />
      <RoomWeek asked={date} isAdmin={isAdmin} organization={organization} room={room} />
    </>
  );
}

function RoomDisplay(props: Pick<RoomWeekProps, 'organization' | 'room'>) {
  const { missing, module } = useLater(display);
  // Missing code is checked first: without a module the page would otherwise show the loader for
  // good.
  if (missing) return <PageBodyScriptAbsent missing={missing} />;
  return module ? <module.default {...props} /> : <PageBodyLoader />;
}

/**
 * Days such as "2026-10-25" are parsed as midnight UTC, so they have to be formatted in UTC too.
 * In New York's time the same day would read Oct 24.
 */
const shortDay = { day: 'numeric', month: 'short', timeZone: 'UTC' } as const;
const longDay = { day: 'numeric', month: 'long', timeZone: 'UTC', year: 'numeric' } as const;

/**
 * Names the first and the last day of the week, as in "Oct 25 – Oct 31". Windows wider than the
 * mobile maximum get the long month and the year; a window of exactly that width still gets the
 * short form.
 */
function useWeekLabel(week: readonly string[]): string {
  const { formatDate } = useIntl();
  const format = useWindowDimensions().width > getMediaMobileMaxWidth() ? longDay : shortDay;
  return formatInterval(formatDate(week[0], format), formatDate(week.at(-1), format));
}

interface RoomWeekProps {
  /** The day that the page's link names. */
  asked?: string;
  isAdmin: boolean;
  organization: Organization;
  room: Room;
}

function RoomWeek({ asked, isAdmin, organization, room }: RoomWeekProps) {
  const intl = useIntl();
  const { date, scrollCount, showDate, showToday, today } = useShownDate(asked, organization.timezoneId);
  // The state holds a day, not a week, and the week around it follows from the locale. In English
  // October 13 gives October 11 to 17; a step of 7 days leads to October 20 and so to October 18
  // to 24.
  const week = getWeek(date, intl.locale);
  const days = week.map((day) => getBookingDay(organization, day, { isAdmin, today }));
  // One span covers the whole week, nights included, so a single request is enough. An empty list
  // would give Infinity here, so getWeek has to return at least one day.
  const from = Math.min(...days.map((day) => day.from));
  const until = Math.max(...days.map((day) => day.until));
  // Uses the same span as the request below, so that the table shows the week that is asked for.
  // The result is undefined when the map has no entry for the room.
  const bookings = useAppSelector((state) => getBookingsOfRooms(state, organization.id, { from, until }).get(room.id));
  // The limit depends on the length of the span, since a week can hold more bookings than a day.
  const live = useLiveBookings(fetchBookingsByRoomIdGet, {
    endDate: until,
    limit: getRoomBookingLimitRoom(until - from),
    roomId: room.id,
    startDate: from,
  });
  // The table gets a day as asked if the link named one, and then it is the day shown now rather
  // than the one in the link.
  return (
    <PageBodySafeAreaViewColumn endsInScroll>
      <CalendarDateBar
        date={useWeekLabel(week)}
        onDateNext={() => showDate(moveDate(date, 7))}
        onDatePrev={() => showDate(moveDate(date, -7))}
        onDateToday={showToday}
        todayLabel={intl.formatMessage({
          id: 'suite-page-organization-bookings-property-main-date-today',
          defaultMessage: 'Today',
        })}
      />
      <CalendarTable
        asked={asked && date}
        columns={days.map((day) => getColumn(day, room, bookings))}
        isKnown={live.isKnown}
        organization={organization}
        ownText={intl.formatMessage({
          id: 'suite-page-organization-bookings-property-main-my',
          defaultMessage: 'My booking',
        })}
        renderTitle={({ day }) => <CalendarRoomTitleDefault day={day} isToday={day.date === today} />}
        scrollCount={scrollCount}
        today={today}
      />
      <BookingsUnknown {...live} />
    </PageBodySafeAreaViewColumn>
  );
}
