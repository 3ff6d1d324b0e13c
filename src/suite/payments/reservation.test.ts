/*
 * Checks what becomes of a purchase whose answer got lost on the way. `loseAnswer` makes the first
 * try fail and hands back `buy` and `look`, which work on the same store, so that each test goes
 * on from there: it buys again, pays in another way or only looks around. The same tests run over
 * several kinds of purchase through the shared `Buy` signature.
 */
import type { Store } from '@/store/store';
import { lookAround, openStore, takeTrain } from '@/test/train';
import { convertFromDaysToMsec, convertFromHoursToMsec } from '@/utils/units';
import { fetchBillPay } from '../bills/requests';
import { fetchDeskBookingCreate } from '../desks/bookings/requests';
import { fetchDesksGet } from '../desks/requests';
import { fetchEventUserCreate } from '../events/requests';
import { fetchBookingCreate } from '../rooms/bookings/requests';
import type { PaymentType, PurchaseAnswer } from './types';

const organizationId = 'old-brewery';
const date = new Date(Date.now() + convertFromDaysToMsec(60)).toISOString().slice(0, 10);
/**
 * Read as UTC, like the date above, so the day is the same in whatever time zone the tests run.
 */
const dateStart = Date.parse(`${date}T10:00:00Z`);

interface Way {
  paymentMethodId?: string;
  paymentType: PaymentType;
}

const inWindow: Way = { paymentType: 'PAYMENT_TYPE_STRIPE' };

/** `size` makes another purchase of it, which the service refuses beside the first. */
type Buy = (store: Store, way: Way, size?: number) => Promise<PurchaseAnswer>;

const purchases: Record<'bill' | 'desk' | 'room' | 'ticket', Buy> = {
  bill: ({ dispatch }, way) => dispatch(fetchBillPay({ billId: 'kiln-studio-1', ...way })),
  desk: async ({ dispatch }, { paymentMethodId, paymentType }, size = 1) => {
    await dispatch(fetchDesksGet({ organizationId }));
    // Size 1 takes seat 1, size 2 takes seats 1 and 2, so the larger purchase includes the seat of
    // the first.
    const seats = [1, 2].slice(0, size).map((number) => ({ id: `south-window-${number}`, number }));
    const deskBooking = { date, deskRef: 'south-window', paymentType, seats, userRefOwner: 'leo' };
    return dispatch(fetchDeskBookingCreate({ deskBooking, paymentMethodId }));
  },
  room: ({ dispatch }, { paymentMethodId, paymentType }, size = 1) => {
    // Size 1 lasts from 10:00 to 11:00, size 2 until 12:00, so the two overlap.
    const time = { dateEnd: dateStart + convertFromHoursToMsec(size), dateStart };
    // The id is new on each call, so a second try can't be recognised by it.
    const texts = { id: `booking-${Math.random()}`, memo: '', title: '' };
    const booking = { ...texts, ...time, attendees: [], paymentType, roomRef: 'linden-room', userRefOwner: 'leo' };
    return dispatch(fetchBookingCreate({ booking, paymentMethodId }));
  },
  ticket: ({ dispatch }, { paymentMethodId, paymentType }) => {
    const eventUser = { eventRef: 'pricing-talk', paymentType, role: 'EVENT_ROLE_TYPE_ATTENDEE' } as const;
    return dispatch(fetchEventUserCreate({ eventUser, organizationId, paymentMethodId }));
  },
};

const names = ['bill', 'desk', 'room', 'ticket'] as const;

/** Somebody whose answer got lost, so that no payment window has opened. */
async function loseAnswer(name: keyof typeof purchases) {
  const userRef = name === 'bill' ? 'nora' : 'leo';
  const train = takeTrain(userRef);
  const store = openStore({ userRef });
  train.isNearTunnel = true;
  // Waited for here, so that every test starts from a purchase that has already failed for the
  // person.
  await expect(purchases[name](store, inWindow)).rejects.toMatchObject({ type: 'EXCEPTION_NO_INTERNET' });
  train.isInTunnel = false;
  const buy = (way: Way, size?: number) => purchases[name](store, way, size);
  return { buy, look: () => lookAround(store), train };
}

test.each(names)('%s: whoever tries the same again pays for what is held for them', async (name) => {
  const { buy, look, train } = await loseAnswer(name);
  // What is only held and not paid for must not turn up as bought.
  expect(await look()).toEqual([]);
  expect((await buy(inWindow)).paymentRequest).toBeTruthy();
  // Still one after two tries: the second has taken up what the first had made.
  expect(train.made).toBe(1);
});

test.each(names)('%s: a saved card is charged in place of the payment window', async (name) => {
  const { buy } = await loseAnswer(name);
  const paymentMethodId = name === 'bill' ? 'amex-of-kiln-studio' : 'mastercard-of-leo';
  const answer = await buy({ paymentMethodId, paymentType: 'PAYMENT_TYPE_STRIPE_CARD' });
  // Searched for in the whole answer as text, since the pattern has to fit both `status` and a
  // longer key that ends in `Status`.
  expect(JSON.stringify(answer)).toMatch(/[sS]tatus":"APPROVED"/);
});

test.each(['desk', 'room'] as const)('%s: what is held gives way to another purchase', async (name) => {
  const { buy, look } = await loseAnswer(name);
  await look();
  expect((await buy(inWindow, 2)).paymentRequest).toBeTruthy();
});

/** What a bank is about to pay has no page any more on which it could be paid. */
function payByBank() {
  // Wraps whatever `fetch` is in place at the time, so it has to be called after `loseAnswer`; the
  // first try then runs without it.
  const send = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const answer = await send(...request);
    // Turns `"url":"…window"` into `"url":null` and keeps the key through `$1`; addresses with
    // another ending stay. The old answer is passed along for its status and headers.
    return new Response((await answer.text()).replace(/"(paymentUrl|url)":"[^"]*window"/g, '"$1":null'), answer);
  };
}

test.each(names)('%s: what a bank is about to pay counts as bought', async (name) => {
  const { buy, train } = await loseAnswer(name);
  payByBank();
  const { isPaid, paymentRequest } = await buy(inWindow);
  expect([isPaid, Boolean(paymentRequest), train.made]).toEqual([true, false, 1]);

  // Starts afresh, because the purchase above has been settled by buying again; this one is to be
  // found by looking around alone.
  const { look } = await loseAnswer(name);
  payByBank();
  expect(await look()).toHaveLength(1);
});
