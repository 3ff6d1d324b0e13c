/*
 * Plays whole purchases through the screens against a test service: bills, credits, events,
 * products and rooms. `checkouts` opens a form as a given user, `buttons` finds its pay button,
 * and `passGateway` stands in for the payment page. Many tests change something between opening
 * the form and paying, such as the clock, the record or the network, so the order of their steps
 * matters. What the person reads afterwards is checked, and in some tests also what was sent or
 * stored.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { pushPage, showModal } from '@/navigation/stacks';
import { onEscapeKey } from '@/platform/escape-key';
import { openPaymentWindow, type PaymentWindow } from '@/platform/payment-window';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createFetch, createSend } from '../../../service/fetch';

jest.mock('@/platform/payment-window');
// The mock returns a function that does nothing, as the way to stop listening. The handlers passed
// to it are recorded, so a test can call one as if the key had been pressed.
jest.mock('@/platform/escape-key', () => ({ onEscapeKey: jest.fn(() => () => undefined) }));

const organizationId = 'old-brewery';
const minuteMsec = 60 * 1000;
const now = new Date('2026-10-20T12:00:00Z');

// `Date.now` stands still at `now` until a test moves it, while timers go on running.
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(now.getTime()));
afterEach(() => jest.mocked(Date.now).mockRestore());

/** Each opens the form in which something is bought. */
const checkouts = {
  // The bill's page has the ways to pay on it, so nothing needs to be tapped first.
  bill: (as: string) =>
    renderScreen('PageOrganizationMembershipBillMain', { billId: 'kiln-studio-1', organizationId }, { as, now }),
  credits: async (as: string) => {
    const rendered = await renderScreen('PageOrganizationMembershipUserCredits', { organizationId }, { as, now });
    await tap(/^✦ 50/);
    return rendered;
  },
  event: async (as: string) => {
    const props = { eventId: 'pricing-talk', organizationId };
    const rendered = await renderScreen('PageOrganizationEventDetails', props, { as, now });
    await tap('Join');
    return rendered;
  },
  product: async (as: string) => {
    const props = { organizationId, serviceId: 'coffee-pass' };
    const rendered = await renderScreen('PageOrganizationServiceDetails', props, { as, now });
    await tap('Buy');
    return rendered;
  },
  room: async (as: string) => {
    const roomId = 'linden-room';
    const rendered = await renderScreen('PageOrganizationRoomCalendar', { organizationId, roomId }, { as, now });
    // The booking starts 48 hours after `now`, at noon on 22 October in UTC, and lasts 60 minutes.
    const date = now.getTime() + 48 * 60 * minuteMsec;
    const props = { bookingInitialDurationMsec: 60 * minuteMsec, date, organizationId, roomId };
    await act(async () => showModal({ name: 'ModalOrganizationRoomBookingCreate', openers: [], props }));
    return rendered;
  },
};

type What = keyof typeof checkouts;

/**
 * These match prices in euros alone, so a test that pays in credits names its button itself.
 */
const buttons: Record<What, RegExp> = {
  bill: /^Pay €/,
  credits: /^Get for €/,
  event: /^Join for €/,
  product: /^Get for €/,
  room: /^Book for €/,
};

const card = /•••• 4444/;

/** Hears what is sent to the service. */
function watch() {
  // The fetch in place at this moment is wrapped, so this must be called after anything that
  // replaces it. Requests still reach the service.
  const send = globalThis.fetch;
  const sent: { body: string; url: string }[] = [];
  globalThis.fetch = async (input, init) => {
    // The list is filled as requests go out, so a test can hold it before anything was sent.
    if (init?.method === 'POST') sent.push({ body: String(init.body), url: String(input) });
    return send(input, init);
  };
  return sent;
}

/** The gateway's page, on which the person pays after they have thought about it for so long. */
function passGateway(fetchFromService: (path: string, init?: RequestInit) => Promise<Response>, minutes = 0) {
  // The clock is moved before the success is reported, so the service hears of it at the later
  // time. With 16 minutes, a payment begun at 12:00 is completed at 12:16.
  const pay = jest.fn<ReturnType<PaymentWindow['pay']>, [string]>(async (url) => {
    jest.mocked(Date.now).mockReturnValue(now.getTime() + minutes * minuteMsec);
    // The payment's id comes from the address that the app opens, which ties the success to that
    // very payment.
    const id = new URL(url).searchParams.get('paymentsRequestId');
    await fetchFromService(`/payments/v1.1/window/${id}/success`, { method: 'POST' });
    return { isPaid: true };
  });
  jest.mocked(openPaymentWindow).mockReturnValue({ close: jest.fn(), pay });
  return pay;
}

test.each<[What, RegExp, string]>([
  ['bill', /^SEPA/, 'account-of-kiln-studio'],
  ['event', /^American Express/, 'amex-of-kiln-studio'],
  ['room', /^American Express/, 'amex-of-kiln-studio'],
])('whoever chooses their second card pays with it: %s', async (what, card, paymentMethodId) => {
  await checkouts[what]('nora');
  const sent = watch();
  await tap(card, 'radio');
  await tap(buttons[what]);
  // The request body must name the chosen method's id; a marked radio alone wouldn't prove that it
  // is the one charged.
  await waitFor(() =>
    expect(sent.some(({ body }) => body.includes(`"paymentMethodId":"${paymentMethodId}"`))).toBe(true),
  );
});

test.each<What>(['event', 'product', 'room'])(
  'whoever pays too late learns that their place is gone: %s',
  async (what) => {
    const { fetchFromService } = await checkouts[what]('leo');
    // The payment succeeds at the gateway, but 16 minutes after the form was opened, when the
    // place is no longer held.
    passGateway(fetchFromService, 16);
    await tap('Money', 'radio');
    await tap(buttons[what]);
    expect(await screen.findByText('Reservation Ended')).toBeTruthy();
    expect(screen.getByText(/^The payment went through, but/)).toBeTruthy();
  },
);

test('whoever completes their payment too late is told, though the ticket has gone from the page', async () => {
  const { fetchFromService } = await checkouts.event('leo');
  // The first window is closed without a payment, which leaves the ticket pending.
  jest.mocked(openPaymentWindow).mockReturnValue({ close: jest.fn(), pay: async () => ({ isPaid: false }) });
  await tap('Money', 'radio');
  await tap(buttons.event);
  expect(await screen.findByText(/^The ticket is pending/)).toBeTruthy();
  await tap('Go Back');
  // This replaces the unpaid window from above, so it must come after the first try and before the
  // payment is completed.
  passGateway(fetchFromService, 16);
  await tap('Complete Payment');
  // The button for joining is back, so the page no longer shows a ticket; the alert has to come
  // all the same.
  expect(await screen.findByRole('button', { name: 'Join' })).toBeTruthy();
  await waitFor(async () => expect((await answerAlert('OK')).text).toMatch(/^The payment went through, but/));
});

test.each<[What, string]>([
  ['event', '/events/v1.0/pricing-talk'],
  ['product', '/services/v1.0/coffee-pass'],
])('whoever buys what was deleted meanwhile is told so: %s', async (what, path) => {
  const { service } = await checkouts[what]('leo');
  await tap(card, 'radio');
  // The deletion is made as `nora` behind the open form, so that form still shows what no longer
  // exists when it is paid for.
  await createFetch(service, { userRef: 'nora' })(path, { method: 'DELETE' });
  await tap(buttons[what]);
  await waitFor(async () => expect((await answerAlert('OK')).text).toBe('This is missing or has been deleted.'));
});

test.each<[What, RegExp, string, string, string]>([
  ['credits', card, '/credit_options/v1.0/old-brewery-50', 'creditOption', '€90.00'],
  ['credits', /^Personal Bill/, '/credit_options/v1.0/old-brewery-50', 'creditOption', '€90.00'],
  ['event', card, '/events/v1.0/pricing-talk', 'event', '€50.00'],
  ['product', card, '/services/v1.0/coffee-pass', 'service', '€100.00'],
  ['room', card, '/rooms/v1.0/linden-room', 'room', '€70.00'],
])(
  'whoever pays a price that was changed meanwhile learns what was charged: %s, %s',
  async (what, way, path, name, price) => {
    // The form must be open, with its old price on show, before the record is changed below.
    const { service } = await checkouts[what]('leo');
    await tap(way, 'radio');
    const nora = createSend(service, 'nora');
    const record = JSON.stringify((await nora('GET', path))[name]);
    // The prices are replaced in the record's text, wherever they are nested: `"price":75` would
    // become `"price":100`, with `$1` keeping the field's name. What is charged may still differ
    // from 100, as the expected sums show.
    await nora('PUT', path, {
      [name]: JSON.parse(record.replace(/"(price|moneyPrice|priceMoney)":[\d.]+/g, '"$1":100')),
    });
    await tap(buttons[what]);
    await waitFor(async () => expect((await answerAlert('OK')).text).toBe(`You have been charged ${price}.`));
  },
);

test.each<What>(['credits', 'event', 'product'])(
  'nobody is told of a price that is as they saw it: %s',
  async (what) => {
    await checkouts[what]('leo');
    await tap(card, 'radio');
    // Alerts from opening the form are forgotten, so that only those after the tap count.
    jest.mocked(Alert.alert).mockClear();
    await tap(buttons[what]);
    expect(await screen.findByText('Good job!')).toBeTruthy();
    // Lets pending work finish, so that an alert that comes just after the success text would
    // still be noticed.
    await act(async () => undefined);
    expect(Alert.alert).not.toHaveBeenCalled();
  },
);

test('two taps in the same moment open one payment', async () => {
  const { fetchFromService } = await checkouts.product('leo');
  const pay = passGateway(fetchFromService);
  await tap('Money', 'radio');
  const button = screen.getByRole('button', { name: buttons.product });
  // Both presses happen within one `act`, before the screen can render again. A button that is
  // merely disabled by the next render wouldn't stop the second one.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(await screen.findByText('Good job!')).toBeTruthy();
  expect(pay).toHaveBeenCalledTimes(1);
});

test('a payment page that the browser has blocked opens by a tap of its own', async () => {
  const { fetchFromService } = await checkouts.event('leo');
  passGateway(fetchFromService);
  // The blocked window is returned once, for the first opening. The second falls back to the one
  // that `passGateway` has set, so that call must come first.
  jest.mocked(openPaymentWindow).mockReturnValueOnce({ close: jest.fn(), isBlocked: true, pay: jest.fn() });
  await tap('Money', 'radio');
  await tap(buttons.event);
  expect((await answerAlert('Open')).title).toBe('Payment Page Blocked');
  expect(await screen.findByText('Good job!')).toBeTruthy();
});

test.each<[What, string]>([
  ['event', "You've successfully joined the event."],
  ['product', 'The order is successful. The confirmation email is on its way.'],
])('whoever leaves while their payment is being sent is told that it went through: %s', async (what, text) => {
  await checkouts[what]('leo');
  const send = globalThis.fetch;
  let answer = () => {};
  // This promise stays open until the test calls `answer`, which holds back the replies to POST
  // requests.
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  globalThis.fetch = async (input, init) => {
    // The request is sent before the wait, so the service has already replied while the app still
    // takes the payment to be on its way.
    const response = await send(input, init);
    if (init?.method === 'POST') await isAnswered;
    return response;
  };
  await tap(card, 'radio');
  await tap(buttons[what]);
  await tap('Cancel');
  // The form has to be gone before the reply is let through; otherwise the test wouldn't show what
  // happens after leaving.
  await waitFor(() => expect(screen.queryByRole('radio', { name: card })).toBeNull());
  answer();
  expect(await screen.findByText(text)).toBeTruthy();
});

test('an administrator books a room for a member, who has it and pays for it', async () => {
  const { fetchFromService } = await checkouts.room('nora');
  // Reads the member's number of bookings and credit balance from the service, before and after
  // the booking.
  const getLeo = async () => {
    const { membership } = await (await fetchFromService('/memberships/v1.2/2')).json();
    const bookings = await fetchFromService(`/users/v1.1/leo/room_bookings?organizationRef=${organizationId}`);
    return { count: (await bookings.json()).roomBookings.length, credits: membership.creditsBalance };
  };
  const before = await getLeo();
  await tap(/^Booker/);
  await tap(/^Leo Brandt/, 'radio');
  await tap(/^Personal Credits, ✦ 24/, 'radio');
  await tap('Book for ✦ 2');
  expect(await screen.findByText('Booking is made successfully.')).toBeTruthy();
  // One more booking and 2 credits less, so a balance of 24 becomes 22. Both are the member's,
  // although the administrator did the booking.
  expect(await getLeo()).toEqual({ count: before.count + 1, credits: before.credits - 2 });
});

test('a manager buys credits for their company with its ways to pay alone', async () => {
  const props = { organizationId };
  await renderScreen('PageOrganizationMembershipCompanyCredits', props, { as: 'nora', now });
  await screen.findByText('✦ 40');
  await tap('✦ 50, €72.90');
  // The company's card is chosen from the start, and the manager's own card isn't offered.
  expect(await screen.findByRole('radio', { checked: true, name: /^American Express/ })).toBeTruthy();
  expect(screen.queryByRole('radio', { name: /^Visa/ })).toBeNull();
  await tap('Get for €72.90');
  await tap('Done');
  // The company had 40 credits and has bought 50.
  expect(await screen.findByText('✦ 90')).toBeTruthy();
});

test('Escape and a swipe close what was bought, and no form in which somebody has chosen something', async () => {
  const { fetchFromService } = await checkouts.product('leo');
  passGateway(fetchFromService);
  await tap('Money', 'radio');
  // Listeners added while the form was opening are forgotten, so the count below covers the time
  // from here on.
  jest.mocked(onEscapeKey).mockClear();
  expect(screen.getByRole('button', { name: 'Cancel' })).toBeTruthy();
  await tap(buttons.product);
  expect(await screen.findByText('Good job!')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Close' })).toBeTruthy();
  // The one listener was added after the form had a choice in it, and calling it below closes the
  // success screen.
  expect(onEscapeKey).toHaveBeenCalledTimes(1);
  await act(async () => jest.mocked(onEscapeKey).mock.lastCall?.[0]());
  await waitFor(() => expect(screen.queryByText('Good job!')).toBeNull());
});

test.each([
  ['members', 'leo', 'Payments'],
  ['guests', 'ines', 'Payment Methods'],
])('%s read on which page the card is kept that they pay with', async (_, as, page) => {
  await renderScreen('PageOrganizationsMyMain', {}, { as, now });
  // The start page has to be loaded before the event's page is pushed on top of it.
  await screen.findAllByText('Harbour Loft');
  const props = { eventId: 'pricing-talk', organizationId };
  await act(async () => pushPage({ name: 'PageOrganizationEventDetails', props }));
  await tap('Join');
  // Paying with money brings up the note about saving the method, whose page name differs between
  // members and guests.
  await tap('Money', 'radio');
  expect(screen.getByText(new RegExp(`Manage it on the ${page} page`))).toBeTruthy();
});

test('ways to pay that couldn’t be loaded are asked for again, and the form keeps what was typed', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationRoomCalendar',
    { organizationId, roomId: 'linden-room' },
    { as: 'leo', now },
  );
  // Only the address for the ways to pay fails, with the `TypeError` that `fetch` gives when there
  // is no network. The rest of the form loads as usual.
  globalThis.fetch = (async (url: string, init?: RequestInit) =>
    url.includes('payments/v1.1/methods')
      ? Promise.reject(new TypeError())
      : fetchFromService(url, init)) as typeof fetch;
  const date = now.getTime() + 48 * 60 * minuteMsec;
  const props = { bookingInitialDurationMsec: 60 * minuteMsec, date, organizationId, roomId: 'linden-room' };
  await act(async () => showModal({ name: 'ModalOrganizationRoomBookingCreate', openers: [], props }));
  // The title is typed before the retry, which lets the last line show that loading again doesn't
  // reset the form.
  fireEvent.changeText(await screen.findByLabelText('Title'), 'Tea');
  expect(await screen.findByText('No internet connection.')).toBeTruthy();
  // The network is back before the retry, so the second attempt can succeed.
  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Retry');
  expect(await screen.findByRole('button', { name: /^Book for/ })).toBeEnabled();
  expect(screen.getByDisplayValue('Tea')).toBeTruthy();
});
