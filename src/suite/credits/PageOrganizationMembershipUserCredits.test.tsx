/*
 * Tests the buying of credits and the link to a transaction on the member's credits page, with
 * whole screens and a test service. The tests of buying start from `openPurchase`, which leaves
 * the purchase open at a balance of 24, with 50 credits on offer for €72.90. Each then disturbs
 * something, such as the network, the payment window or the balance, and checks what the person is
 * told or what the service has booked. What they hold the purchase to is that neither the window's
 * word nor the balance proves a payment.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pushPage } from '@/navigation/stacks';
import { openPaymentWindow } from '@/platform/payment-window';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createSend } from '../../../service/fetch';

jest.mock('@/platform/payment-window');

const organizationId = 'old-brewery';

const openPurchase = async () => {
  const rendered = await renderScreen('PageOrganizationMembershipUserCredits', { organizationId }, { as: 'leo' });
  expect(await screen.findByText('✦ 24')).toBeOnTheScreen();
  await tap('✦ 50, €72.90');
  // Waits until the saved card is chosen, so that a tap on the button right afterwards has
  // something to pay with.
  await screen.findByRole('radio', { checked: true, name: 'Mastercard •••• 4444' });
  return rendered;
};

test('credits are bought once, however often one taps, and stand under the lamp', async () => {
  await openPurchase();
  const button = screen.getByRole('button', { name: 'Get for €72.90' });
  // Both presses fall into one `act`, so the second comes before a render could have disabled the
  // button.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await screen.findByText("You've successfully purchased credits.");
  await tap('Done');
  // 24 and 50 make 74; a second purchase would have made it 124.
  expect(await screen.findByText('✦ 74')).toBeOnTheScreen();
  expect(screen.getByText(/^✦ 8 expire on /)).toBeOnTheScreen();
});

test('a price that the page showed too early is right before anybody pays it', async () => {
  const { store } = await openPurchase();
  const { creditOptions } = store.getState().creditOptionsReducers;
  // The price rises in the store while the purchase is already open, so the button has to follow
  // the store and not the price it was opened with.
  const dearer = creditOptions.map((option) => ({ ...option, priceDiscounted: 100 }));
  const meta = { organizationId };
  act(() => {
    store.dispatch({ type: 'FETCH_CREDIT_OPTIONS_GET_SUCCESS', meta, payload: { creditOptions: dearer } });
  });
  expect(screen.getByRole('button', { name: /^Get for/ })).toHaveAccessibleName('Get for €100.00');
});

test.each([
  ['the next request finds them', 1],
  ['the next tap finds them', 2],
])('of a purchase whose answer got lost %s, and nothing is bought again', async (_, lostCount) => {
  const { fetchFromService } = await openPurchase();
  const { fetch } = globalThis;
  let lost = 0;
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    // The request reaches the service first and only its answer is thrown away, so the credits are
    // bought although the app sees a failure.
    const answer = await fetch(url, init);
    // The first loss is the POST. With a count of 1, `lost` is then 1 and all later answers get
    // through. With 2, the next request fails as well, whatever its method, and only then do
    // answers arrive again.
    const isLost = lost > 0 ? lost < lostCount : init.method === 'POST';
    if (!isLost) return answer;
    lost += 1;
    throw new TypeError('Network request failed');
  }) as typeof fetch;
  await tap('Get for €72.90');
  if (lostCount > 1) {
    expect((await answerAlert('OK')).text).toBe('No internet connection.');
    // The second tap has to find the purchase that was already made and not send another.
    await tap('Get for €72.90');
  }
  await screen.findByText("You've successfully purchased credits.");
  const { membership } = await (await fetchFromService('/memberships/v1.2/2')).json();
  // Asked of the service itself: buying again on the second tap would have given 124.
  expect(membership.creditsBalance).toBe(74);
});

test.each([
  ['after the payment', true, "You've successfully purchased credits.", 74],
  ['too early', false, 'Payment Failed', 24],
])('a payment window that is closed %s', async (_, hasPaid, text, balance) => {
  const { fetchFromService } = await openPurchase();
  const pay = async (url: string) => {
    const id = new URL(url).searchParams.get('paymentsRequestId');
    if (hasPaid) await fetchFromService(`/payments/v1.1/window/${id}/success`, { method: 'POST' });
    // The window says "not paid" in both cases, so only the service can tell them apart.
    return { isPaid: false };
  };
  jest.mocked(openPaymentWindow).mockReturnValue({ close: jest.fn(), pay });
  await tap('Money', 'radio');
  await tap('Get for €72.90');
  expect(await screen.findByText(text)).toBeOnTheScreen();
  const { membership } = await (await fetchFromService('/memberships/v1.2/2')).json();
  expect(membership.creditsBalance).toBe(balance);
});

// The balance misleads on purpose. In the first case 24 + 50 - 50 is 24 again, as if nothing had
// been bought; in the second 24 + 50 is 74, as if the purchase had gone through.
test.each([
  ['paid, and all of them spent since', 'success', -50, "You've successfully purchased credits."],
  ['declined, while an administrator gave some', 'failure', 50, 'The card was declined.'],
])('what else happens to the balance says nothing of a purchase: %s', async (_, status, amount, text) => {
  const { fetchFromService, service } = await openPurchase();
  const type = amount > 0 ? 'TRANSFER_ADMIN_PERMANENT' : 'CHARGE_ADMIN_PERMANENT';
  const transactionCredits = { amount, membershipRefOwner: 2, type: `TRANSACTION_CREDITS_TYPE_${type}` };
  const pay = async (url: string) => {
    const id = new URL(url).searchParams.get('paymentsRequestId');
    await fetchFromService(`/payments/v1.1/window/${id}/${status}`, { method: 'POST' });
    // Sent before the window answers, so the balance has already moved when the app looks into the
    // payment.
    await createSend(service, 'nora')('POST', '/transactions/v1.2/credits', { transactionCredits });
    return status === 'success' ? { isPaid: true } : { errorMessage: text, isDeclined: true, isPaid: false };
  };
  jest.mocked(openPaymentWindow).mockReturnValue({ close: jest.fn(), pay });
  await tap('Money', 'radio');
  await tap('Get for €72.90');
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('credits that stand in the history before they are paid aren’t bought yet', async () => {
  await openPurchase();
  // Matches the purchase in option, amount, type and time, so only the status tells that it isn't
  // paid.
  const pending = {
    amount: 50,
    creditOptionRef: 'old-brewery-50',
    date: new Date().toISOString(),
    id: 'pending',
    status: 'PENDING',
    type: 'TRANSACTION_CREDITS_TYPE_PURCHASE_ALLOCATION',
  };
  const { fetch } = globalThis;
  let isBegun = false;
  globalThis.fetch = async (input, init) => {
    const answer = await fetch(input, init);
    isBegun ||= init?.method === 'POST';
    // The entry turns up only in histories read after the POST, as one that belongs to this
    // purchase would. In an earlier history it could pass for an older one.
    if (!isBegun || init?.method === 'POST' || !String(input).includes('/transactions/')) return answer;
    const { transactionsCredits } = await answer.json();
    return Response.json({ transactionsCredits: [pending, ...transactionsCredits] });
  };
  jest.mocked(openPaymentWindow).mockReturnValue({ close: jest.fn(), pay: async () => ({ isPaid: false }) });
  await tap('Money', 'radio');
  await tap('Get for €72.90');
  expect(await screen.findByText('Payment Failed')).toBeOnTheScreen();
});

test('an answer that names no payment is no purchase', async () => {
  await openPurchase();
  const { fetch } = globalThis;
  // The POST never reaches the service, and its answer succeeds but is empty.
  globalThis.fetch = async (input, init) => (init?.method === 'POST' ? Response.json({}) : fetch(input, init));
  const close = jest.fn();
  jest.mocked(openPaymentWindow).mockReturnValue({ close, pay: jest.fn() });
  await tap('Money', 'radio');
  await tap('Get for €72.90');
  expect((await answerAlert('OK')).text).toBe('Something went wrong. Try again.');
  // The window is opened before the answer is known, so the failure has to close it again.
  expect(close).toHaveBeenCalled();
});

test('a link shows its transaction once over the page', async () => {
  await renderScreen('PageOrganizationMembershipUserCredits', { organizationId }, { as: 'leo' });
  const props = { organizationId, transactionId: 'credits-2-0-1' };
  await act(async () => pushPage({ name: 'PageOrganizationMembershipUserCredits', props }));
  // Finds exactly one match or fails, so a modal that opened twice would be noticed.
  expect(await screen.findByText('Purchased')).toBeOnTheScreen();
  // The amount of the linked transaction, not the balance, which is 24.
  expect(screen.getByText('✦ 25')).toBeOnTheScreen();
});
