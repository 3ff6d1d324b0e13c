/*
 * Runs bookings through the service's own requests: credits, the gap between bookings, the payment
 * window and what other people get to see. createClient wraps a new service for one person, so its
 * helpers share state within a test but not between tests. The last test builds its service by
 * hand, because two people have to look at the same data.
 */
import { createFetch } from '../fetch';
import { createService } from '../index';
import { hourMsec } from '../time';

/**
 * 14:00 UTC on the third day from now, which is at least 62 hours ahead whatever the time of the
 * run.
 */
const inThreeDays = new Date(new Date().setUTCHours(14, 0, 0, 0) + 72 * hourMsec).getTime();

const json = (body: object) => ({ body: JSON.stringify(body), headers: { 'content-type': 'application/json' } });

function createClient(userRef = 'leo') {
  const fetch = createFetch(createService(), { userRef });
  const send = async (method: string, path: string, body?: object) => {
    return (await fetch(path, { ...(body && json(body)), method })).json();
  };
  // Books one hour that begins startHour hours after inThreeDays; 1.25 means a quarter past the
  // next hour. The id serves as the title too.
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
  // Reads the same membership that book names as the payer.
  const getCredits = async () => (await send('GET', '/memberships/v1.2/2')).membership.creditsBalance;
  return { book, getCredits, send };
}

test('a booking takes credits, and gives them back when it is deleted in time', async () => {
  const { book, getCredits, send } = createClient();
  const before = await getCredits();
  expect((await book('first', 0)).roomBooking).toMatchObject({ roomTitle: 'Linden Room', userOwner: { name: 'Leo' } });
  // One hour in this room costs 2 credits.
  expect(await getCredits()).toBe(before - 2);
  expect(await send('DELETE', '/room_bookings/v1.0/first')).toEqual({ refund: { credits: 2 } });
  expect(await getCredits()).toBe(before);
});

test('a room takes one booking at a time and fifteen minutes to be tidied', async () => {
  const { book } = createClient();
  await book('first', 0);
  // The first booking ends at hour 1, so a start at 1 falls into the fifteen minutes and a start
  // at 1.25 just clears them.
  expect((await book('at once after it', 1)).error.type).toBe('EXCEPTION_BOOKING_CONFLICT');
  expect((await book('later', 1.25)).roomBooking.id).toBe('later');
});

test.each([
  ['success', 'APPROVED'],
  ['failure', undefined],
])('a payment window that ends in %s leaves the booking %s', async (outcome, status) => {
  const { book, send } = createClient();
  const countCards = async () => (await send('GET', '/settings/v1.0/payment_methods')).paymentMethods.length;
  const before = await countCards();
  const { paymentRequest } = await book('paid', 0, 'PAYMENT_TYPE_STRIPE');
  await send('POST', `/payments/v1.1/window/${paymentRequest.id}/${outcome}`);
  // After a failed payment the booking is gone, so roomBooking is undefined and so is the status.
  const { roomBooking } = await send('GET', '/room_bookings/v1.0/paid');
  expect(roomBooking?.transaction.money.status).toBe(status);
  // A successful payment also saves the card that was used; a failed one leaves the list as it
  // was.
  expect((await countCards()) - before).toBe(status ? 1 : 0);
});

test.each([
  ['nora', 'Pitch', 'Leo'],
  ['mei', undefined, undefined],
])(
  '%s sees the title "%s" and the name "%s" of a booking that only administrators may read',
  async (as, title, name) => {
    const service = createService();
    const fetch = createFetch(service, { userRef: 'leo' });
    // The full profile is read first, so that the PUT can send it back with just the privacy
    // settings changed.
    const { user } = await (await fetch('/users/v1.0/leo')).json();
    const privacy = {
      bookingTitleVisibilityType: 'admins',
      profileInBookingsVisibility: 'USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH_MANAGERS',
    };
    await fetch('/users/v1.1/leo', { ...json({ user: { ...user, ...privacy } }), method: 'PUT' });
    const roomBooking = {
      attendees: [],
      dateEnd: inThreeDays + hourMsec,
      dateStart: inThreeDays,
      id: 'private',
      paymentType: 'PAYMENT_TYPE_FREE',
      roomRef: 'phone-booth',
      title: 'Pitch',
      userRefOwner: 'leo',
    };
    await fetch('/room_bookings/v1.0', { ...json({ roomBooking }), method: 'POST' });
    // The same service, now asked by somebody else.
    const answer = await createFetch(service, { userRef: as })('/room_bookings/v1.0/private');
    const seen = (await answer.json()).roomBooking;
    expect([seen.title, seen.userOwner?.name]).toEqual([title, name]);
  },
);
