/*
 * Checks that the limits on bookings bind members but not administrators. Each row names a screen,
 * what is special about its props, and a check of whether the thing can be done there. The test
 * opens that screen once as `leo` and once as `nora`, with props fetched from the service, and
 * compares both answers. A row thus fails when a limit no longer holds for the member, and also
 * when it holds for the administrator.
 */
import { act, screen } from '@testing-library/react-native';
import { resetOpenGuard } from '@/navigation/open-guard';
import { pushPage, showModal } from '@/navigation/stacks';
import type { ScreenName } from '@/navigation/table';
import { chooseDate } from '@/test/form';
import { tap } from '@/test/tap';
import { startWalk } from '@/test/walk';

const organizationId = 'old-brewery';
const roomId = 'linden-room';
/** A Tuesday, more than three months ahead. */
const date = '2027-02-02';

/**
 * Absent and disabled count alike as not offered; one enabled match is enough.
 */
const getIsOffered = (name: RegExp, role: 'button' | 'radio' = 'button') =>
  screen.queryAllByRole(role, { name }).some(({ props }) => !props.accessibilityState?.disabled);
/**
 * Goes by the form's complaint after the far date was chosen: no message means that the move is
 * allowed.
 */
const canMove = async () => {
  await tap(/^Date/);
  await chooseDate(new Date(date));
  return !screen.queryByText(/^Select a correct date/);
};
/**
 * Returns the check instead of running it, because the rows are built before any screen is open.
 */
const canEndAfter = (duration: RegExp) => async () => {
  await tap(/^Ends/);
  return getIsOffered(duration, 'radio');
};

const lateRefund = { room: { bookingRefundThreshold: 'REFUND_THRESHOLD_NO_REFUND' } };
/**
 * 24 * 60 = 1440 minutes, so nothing shorter than a day can be booked.
 */
const wholeDay = { room: { minimumTime: 24 * 60 } };
// Members book this room for half an hour to four hours.
const newBooking = { bookingInitialDurationMsec: 60 * 60 * 1000, date: Date.parse('2026-10-20T12:00Z') };

interface Given {
  [prop: string]: unknown;
  /** What is different about it. */
  room?: object;
}

// Against a range of half an hour to four hours, 5 hours is too long and 15 minutes too short.
test.each<[what: string, name: ScreenName, given: Given, getIsAllowed: () => boolean | Promise<boolean>]>([
  ['book a desk far ahead', 'PageOrganizationDesksMain', { date }, () => getIsOffered(/^Long Table/)],
  ['book a room far ahead', 'PageOrganizationRoomsCalendar', { date }, () => getIsOffered(/^Linden .*February 2/)],
  ['book a room far ahead in its week', 'PageOrganizationRoomCalendar', { date }, () => getIsOffered(/February 2, /)],
  ['book a room for long', 'ModalOrganizationRoomBookingCreate', newBooking, canEndAfter(/\(5 hours\)/)],
  ['book a room for a moment', 'ModalOrganizationRoomBookingCreate', newBooking, canEndAfter(/\(15 minutes\)/)],
  ['move a desk’s booking far ahead', 'ModalOrganizationDeskBookingEdit', {}, canMove],
  ['move a room’s booking far ahead', 'ModalOrganizationRoomBookingEdit', {}, canMove],
  ['make a booking long', 'ModalOrganizationRoomBookingEdit', {}, canEndAfter(/\(5 hours\)/)],
  ['make a booking short', 'ModalOrganizationRoomBookingEdit', {}, canEndAfter(/\(15 minutes\)/)],
  ['move a booking late', 'ModalOrganizationRoomBookingEdit', lateRefund, () => getIsOffered(/^Starts/)],
  ['take part of a whole day', 'ModalOrganizationRoomBookingEdit', wholeDay, () => getIsOffered(/^Ends/)],
])('administrators can %s, and members can’t', async (_, name, given, getIsAllowed) => {
  const isAllowed: Record<string, boolean> = {};
  for (const as of ['leo', 'nora']) {
    const { fetchFromService, open, rest } = await startWalk(as);
    const get = async (path: string) => (await fetchFromService(path)).json();
    await open(`/suite/organizations/${organizationId}/rooms/${roomId}/details`);
    // The order matters: `given` overrides what was fetched, and `room` comes after it, so that
    // `given.room` changes single fields of the fetched room instead of replacing it.
    const props = {
      ...(await get('/desk_bookings/v1.0/sample-desk-booking-7')),
      ...(await get(`/organizations/v1.0/${organizationId}`)),
      booking: (await get('/room_bookings/v1.0/sample-booking-13')).roomBooking,
      organizationId,
      roomId,
      ...given,
      room: { ...(await get(`/rooms/v1.0/${roomId}`)).room, ...given.room },
    };
    resetOpenGuard();
    const show = name.startsWith('Modal') ? showModal : pushPage;
    await act(async () => show({ name, openers: [], props } as never));
    await rest();
    isAllowed[as] = await getIsAllowed();
    screen.unmount();
  }
  // Compared only after both walks, so a failure shows the two answers side by side.
  expect(isAllowed).toEqual({ leo: false, nora: true });
});
