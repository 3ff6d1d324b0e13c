import { createFetch } from '../fetch';
import { createService } from '../index';
import { hourMsec } from '../time';

const inThreeDays = new Date(new Date().setUTCHours(14, 0, 0, 0) + 72 * hourMsec).getTime();

function createClient(userRef = 'leo') {
  const fetch = createFetch(createService(), { userRef });
  const send = async (method: string, path: string, body?: object) => {
    const init = body && { body: JSON.stringify(body), headers: { 'content-type': 'application/json' } };
    return (await fetch(path, { ...init, method })).json();
  };
  const book = (id: string, startHour: number, paymentType = 'PAYMENT_TYPE_CREDITS_PERSONAL') =>
    send('POST', '/room_bookings/v1.0', {
      membershipId: '2',
      roomBooking: {
        attendees: [],
        dateEnd: inThreeDays + (startHour + 1) * hourMsec,
        dateStart: inThreeDays + startHour * hourMsec,
        id,
        memo: '',
        paymentType,
        roomRef: 'linden-room',
        title: id,
        userRefOwner: userRef,
      },
    });
  const getCredits = async () => (await send('GET', '/memberships/v1.2/2')).membership.creditsBalance;
  return { book, getCredits, send };
}

test('a booking takes credits, and gives them back when it is deleted in time', async () => {
  const { book, getCredits, send } = createClient();
  const before = await getCredits();
  expect((await book('first', 0)).roomBooking).toMatchObject({ roomTitle: 'Linden Room', userOwner: { name: 'Leo' } });
  expect(await getCredits()).toBe(before - 2);
  expect(await send('DELETE', '/room_bookings/v1.0/first')).toEqual({ refund: { credits: 2 } });
  expect(await getCredits()).toBe(before);
});

test('a room takes one booking at a time and fifteen minutes to be tidied', async () => {
  const { book } = createClient();
  await book('first', 0);
  expect((await book('at once after it', 1)).error.type).toBe('EXCEPTION_BOOKING_CONFLICT');
  expect((await book('later', 1.25)).roomBooking.id).toBe('later');
});

test.each([
  ['success', 'APPROVED'],
  ['failure', undefined],
])('a payment window that ends in %s leaves the booking %s', async (outcome, status) => {
  const { book, send } = createClient();
  const { paymentRequest } = await book('paid', 0, 'PAYMENT_TYPE_STRIPE');
  await send('POST', `/payments/v1.1/window/${paymentRequest.id}/${outcome}`);
  const { roomBooking } = await send('GET', '/room_bookings/v1.0/paid');
  expect(roomBooking?.transaction.money.status).toBe(status);
});
