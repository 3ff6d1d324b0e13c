/*
 * Checks what the owner and an administrator can change in an existing booking, and what the
 * change costs or gives back. `openBooking` freezes the clock, makes a booking of one hour and
 * opens the form on it; the tests then work the fields and save. They compare the messages on the
 * screen with the booking in the store, which `getBooking` reads. How far away the start is
 * decides which fields are open.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showModal } from '@/navigation/stacks';
import { getMembershipsByOrganizationId, getOrganizationById } from '@/suite/organizations/selectors';
import type { PaymentType } from '@/suite/payments/types';
import { answerAlert } from '@/test/answerAlert';
import { chooseDate } from '@/test/form';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createSend } from '../../../../service/fetch';
import { getRoomById } from '../selectors';
import { fetchBookingCreate } from './requests';
import { getRoomBookingById } from './selectors';

const organizationId = 'old-brewery';
const roomId = 'linden-room';
const bookingId = 'own';
const hourMsec = 60 * 60 * 1000;
// A Tuesday, two in the afternoon in Berlin.
const now = new Date('2026-10-20T12:00:00Z');

/** The form of an hour that somebody has booked. */
async function openBooking(as: string, startsInHours: number, paymentType: PaymentType) {
  // Frozen before rendering, because the limits of the form depend on how long it is until the
  // start.
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
  const page = { organizationId, roomId };
  const { service, store } = await renderScreen('PageOrganizationRoomCalendar', page, { as, now });
  const dateStart = now.getTime() + startsInHours * hourMsec;
  // Stays undefined if the user has no membership in the organization.
  const membershipId = getMembershipsByOrganizationId(store.getState(), organizationId).find(
    ({ userRef }) => userRef === as,
  )?.id;
  const booking = {
    attendees: [],
    dateEnd: dateStart + hourMsec,
    dateStart,
    id: bookingId,
    memo: '',
    paymentType,
    roomRef: roomId,
    title: '',
    userRefOwner: as,
  };
  // Made through the store's own request, so that the booking can be read from the store right
  // after. The state below must therefore be taken after this line.
  await act(() => store.dispatch(fetchBookingCreate({ booking, membershipId })));
  const state = store.getState();
  const props = {
    booking: getRoomBookingById(state, bookingId),
    organization: getOrganizationById(state, organizationId),
    room: getRoomById(state, roomId),
  };
  await act(async () => showModal({ name: 'ModalOrganizationRoomBookingEdit', openers: [], props }));
  // `getBooking` reads the store anew at each call, whereas the form keeps the booking it was
  // opened with.
  return { getBooking: () => getRoomBookingById(store.getState(), bookingId), service };
}

test('the owner makes a booking longer and reads before what it costs', async () => {
  // Three hours from `now` is 17:00 in Berlin, so the booking ends at 18:00 and the choice of two
  // hours moves the end to 19:00.
  const { getBooking } = await openBooking('leo', 3, 'PAYMENT_TYPE_CREDITS_PERSONAL');
  await tap(/^Ends/);
  await tap(/\(2 hours\)/, 'radio');
  expect(await screen.findByText('You will pay ✦ 2 extra.')).toBeTruthy();
  await tap('Save');
  expect(await screen.findByText('Booking changed. ✦ 2 charged.')).toBeTruthy();
  // Charges count as negative: 2 credits for the first hour and 2 for the added one make -4.
  expect(getBooking()?.transaction?.credits?.amount).toBe(-4);
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());
});

test('a booking that somebody else has moved stays there when it is made longer', async () => {
  const { getBooking, service } = await openBooking('leo', 3, 'PAYMENT_TYPE_CREDITS_PERSONAL');
  const path = `/room_bookings/v1.0/${bookingId}`;
  // Sends requests as Nora straight to the service, so Leo's open form doesn't learn of the move.
  const nora = createSend(service, 'nora');
  const { roomBooking } = await nora('GET', path);
  // Both ends shift by 24 hours, which keeps the length at one hour.
  const times = { dateEnd: roomBooking.dateEnd + 24 * hourMsec, dateStart: roomBooking.dateStart + 24 * hourMsec };
  await nora('PUT', path, { roomBooking: { ...roomBooking, ...times } });
  await tap(/^Ends/);
  await tap(/\(2 hours\)/, 'radio');
  await tap('Save');
  await waitFor(async () => expect((await answerAlert('OK')).text).toMatch(/^The date has been changed/));
  // The moved times must stand with their single hour: neither the old day nor the longer end may
  // get through.
  expect(getBooking()).toMatchObject(times);
});

test.each([
  ['a closed', '2026-10-25', /This day is not available/],
  ['too distant a', '2027-02-02', /You can only book before/],
  ['a past', '2026-10-19', /can't be in the past/],
])('on iPhones and in browsers the service decides whether a booking moves to %s day', async (_, day, reason) => {
  const { getBooking } = await openBooking('leo', 3, 'PAYMENT_TYPE_CREDITS_PERSONAL');
  const before = getBooking();
  await tap(/^Date/);
  // A string with a date alone is read as midnight UTC, which is 01:00 or 02:00 in Berlin and so
  // the same calendar day.
  await chooseDate(new Date(day));
  expect(await screen.findByText(reason)).toBeTruthy();
  // The reason on the screen doesn't block the button on these platforms, so the request goes out
  // and is refused.
  await tap('Save');
  expect((await answerAlert('OK')).title).toBe('Error');
  expect(getBooking()).toEqual(before);
});

test('once it is too late for a refund, the owner can only make a booking longer', async () => {
  // Half an hour ahead, from 14:30 to 15:30 in Berlin.
  await openBooking('leo', 0.5, 'PAYMENT_TYPE_USER_BILL');
  expect(await screen.findByRole('button', { name: /^Date/ })).toBeDisabled();
  expect(screen.getByRole('button', { name: /^Starts/ })).toBeDisabled();
  await tap(/^Ends/);
  expect(await screen.findByRole('radio', { name: /\(1 hour\)/ })).toBeTruthy();
  // The choices begin at the stored end, so lengths under an hour, such as 30 minutes, are not
  // offered.
  expect(screen.queryByRole('radio', { name: /\(\d+ minutes\)/ })).toBeNull();
});

test('an administrator sets another price', async () => {
  const { getBooking } = await openBooking('nora', 3, 'PAYMENT_TYPE_CHARGE_CARD');
  const price = await screen.findByLabelText('Price, EUR');
  fireEvent.changeText(price, 'free');
  fireEvent(price, 'blur');
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  // A comma is taken as the decimal sign, so this is 7.10.
  fireEvent.changeText(price, '7,1');
  await tap('Save');
  // The refund is the difference between the prices: 12.60 before less 7.10 now gives 5.50.
  expect(await screen.findByText('Booking changed. €5.50 refunded.')).toBeTruthy();
  expect(getBooking()?.billItem?.amount).toBe(7.1);
});
