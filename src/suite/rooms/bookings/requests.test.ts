/*
 * Plays a booking through from the choice of a payment option to the gateway's verdict, with the
 * real store and requests talking to the service in the same process. Each call of the helper
 * makes its own service and store, so the tests share no bookings. The gateway's verdict goes
 * straight to the service, and the store learns of it only by fetching the booking again.
 */
import { createStore } from '@/store/store';
import { getPaymentUrlByPaymentMethodType } from '@/suite/payments/gateway';
import { fetchPaymentOptionsGet } from '@/suite/payments/requests';
import { getDateObjectFromDate, getTimestampFromDate } from '@/utils/dates';
import { createService } from '../../../../service';
import { createFetch } from '../../../../service/fetch';
import { isBookingPaid } from './payment-status';
import { fetchBookingCreate, fetchBookingGet } from './requests';

const timezoneId = 'Europe/Berlin';
const today = getDateObjectFromDate(Date.now(), timezoneId);
/**
 * Hours are those of the location's time zone, not of the machine; five days ahead keeps the
 * booking in the future whenever the test runs.
 */
const inFiveDays = (hour: number) => getTimestampFromDate({ ...today, day: today.day + 5, hour }, timezoneId);

/** Leo books a room and comes to the gateway's page. */
async function bookAtGateway() {
  const fetchFromService = createFetch(createService(), { userRef: 'leo' });
  // The requests under test call the global fetch, so it has to be replaced before the first of
  // them is sent.
  globalThis.fetch = fetchFromService as typeof fetch;
  const store = createStore();
  const roomRef = 'linden-room';
  const { paymentMethods } = await fetchPaymentOptionsGet({ roomRef, userRef: 'leo' });
  const option = paymentMethods.find(({ type }) => type === 'PAYMENT_TYPE_STRIPE');
  const booking = {
    attendees: [],
    dateEnd: inFiveDays(11),
    dateStart: inFiveDays(10),
    id: 'new',
    memo: '',
    paymentType: option?.type,
    roomRef,
    title: '',
    userRefOwner: 'leo',
  };
  const { paymentRequest } = await store.dispatch(fetchBookingCreate({ booking }));
  const url = getPaymentUrlByPaymentMethodType({
    locale: 'en',
    paymentsRequestId: paymentRequest?.id,
    paymentType: option?.type,
    paymentUrl: option?.paymentUrl,
  });
  expect(url).toBeDefined();
  // Stands in for the gateway, which reports the payment's outcome to the service.
  const end = (status: string) =>
    fetchFromService(`${option?.paymentUrl}/${paymentRequest?.id}/${status}`, { method: 'POST' });
  return { end, fetchBooking: () => store.dispatch(fetchBookingGet({ bookingId: 'new' })), store };
}

test('a booking counts as paid once the gateway has told the service', async () => {
  const { end, fetchBooking } = await bookAtGateway();
  expect(isBookingPaid((await fetchBooking()).roomBooking)).toBe(false);
  await end('success');
  expect(isBookingPaid((await fetchBooking()).roomBooking)).toBe(true);
});

// Only the type is given here, with no trace of a payment: credits and bills count as paid at
// once, a card doesn't.
test.each([
  ['PAYMENT_TYPE_CREDITS_PERSONAL', true],
  ['PAYMENT_TYPE_USER_BILL', true],
  ['PAYMENT_TYPE_CARD', false],
] as const)('without money that has arrived, a booking by %s counts as paid: %s', (paymentType, isPaid) => {
  expect(isBookingPaid({ paymentType })).toBe(isPaid);
});

test('a booking whose payment failed leaves the store when the service has deleted it', async () => {
  const { end, fetchBooking, store } = await bookAtGateway();
  // Shows that the booking was in the store, without which the empty list at the end would prove
  // nothing.
  expect(store.getState().roomBookingsReducers.roomBookings).toHaveLength(1);
  await end('failure');
  // The caller still gets the error, although the same answer also clears the booking from the
  // store.
  await expect(fetchBooking()).rejects.toMatchObject({ type: 'EXCEPTION_BOOKING_NOT_FOUND' });
  expect(store.getState().roomBookingsReducers.roomBookings).toEqual([]);
});
