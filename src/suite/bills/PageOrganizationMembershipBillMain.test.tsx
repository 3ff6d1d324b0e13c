/*
 * Drives the payer's bill screen from the outside, by taps and visible text, against a service
 * that answers through fetch. Several tests wrap globalThis.fetch to count, cut, alter or delay
 * answers; they do so after the screen has opened, so that the first loading goes undisturbed. The
 * cases cover double charging, lost answers, pending money, payments made elsewhere, the choice of
 * a method and who may see a bill.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { navigation, pushPage } from '@/navigation/stacks';
import { openPaymentWindow } from '@/platform/payment-window';
import { showToast } from '@/platform/toast';
import type { Action, ActionType } from '@/store/actions';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createSend } from '../../../service/fetch';

jest.mock('@/platform/payment-window');

const organizationId = 'old-brewery';
const lastMonth = '2-1';
/**
 * The clock is fixed at October 20, 2026, so that texts which depend on the date come out the same
 * on each run. Leaving out the second argument opens the screen signed out.
 */
const open = (billId: string, as?: string) =>
  renderScreen('PageOrganizationMembershipBillMain', { billId, organizationId }, { as, now: new Date('2026-10-20') });

/** Counts what reaches the service; `isLost` cuts the connection once a payment has arrived there. */
function watchPayments(isLost = false) {
  // Wraps whatever fetch is in place at the time of the call, so this has to run after the screen
  // has been rendered.
  const answer = globalThis.fetch;
  const sent: string[] = [];
  globalThis.fetch = (async (input: string, init?: RequestInit) => {
    // The request is passed on before it is counted or cut, so in the lost case the service has
    // taken the payment although the app sees a network error.
    const response = await answer(input, init);
    if (!input.endsWith('/pay')) return response;
    sent.push(input);
    if (isLost) throw new TypeError('Network request failed');
    return response;
  }) as typeof fetch;
  return sent;
}

test.each([
  ['when the button is tapped twice', false],
  ['when the answer gets lost', true],
])('a bill is charged once %s', async (_, isLost) => {
  await open(lastMonth, 'leo');
  const sent = watchPayments(isLost);
  const pay = await screen.findByRole('button', { name: 'Pay €30.00' });
  fireEvent.press(pay);
  // Nothing is awaited between the two presses, so the second one comes before the test has waited
  // for any answer to the first.
  fireEvent.press(pay);
  expect(await screen.findByText('Paid')).toBeTruthy();
  expect(screen.getByText('Mastercard •••• 4444')).toBeTruthy();
  expect(screen.queryByRole('button', { name: /^Pay/ })).toBeNull();
  // In the lost case this also shows that the app learned of the payment without sending it again.
  expect(sent).toHaveLength(1);
});

test('a bill that comes to nothing asks for no payment', async () => {
  // Another page is opened first, since the bill doesn't exist yet and has to be made through the
  // service.
  const { service } = await renderScreen('PageOrganizationInformationMain', { organizationId }, { as: 'leo' });
  const nora = createSend(service, 'nora');
  const { bill } = await nora('POST', '/bills/v1.0/', { bill: { membershipRef: 2 } });
  const billItem = { amount: 0, billRef: bill.id, quantity: 1, type: 'BILL_ITEM_TYPE_CUSTOM' };
  await nora('POST', '/bill_items/v1.0', { billItem });
  // The line goes in before the bill is finalized, so the bill is sent with one line of 1 × 0, a
  // total of €0.00.
  await nora('POST', `/bills/v1.0/${bill.id}/finalize`);
  await act(async () => pushPage({ name: 'PageOrganizationMembershipUserBillsMain', props: { organizationId } }));
  await tap(/, €0.00$/);
  expect(await screen.findByRole('button', { name: 'View PDF' })).toBeTruthy();
  expect(screen.queryByRole('button', { name: /^Pay/ })).toBeNull();
});

test('a bill that was paid says so, though asking for it again fails', async () => {
  await open(lastMonth, 'leo');
  const pay = await screen.findByRole('button', { name: 'Pay €30.00' });
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const answer = globalThis.fetch;
  let isCut = false;
  globalThis.fetch = (async (input: string, init?: RequestInit) => {
    if (isCut) throw new TypeError('Network request failed');
    const response = await answer(input, init);
    // The payment itself still gets its answer; whatever is asked for after it fails.
    isCut = input.endsWith('/pay');
    return response;
  }) as typeof fetch;
  fireEvent.press(pay);
  expect(await screen.findByText('Paid')).toBeTruthy();
  // Lets promises that are already settled run their handlers, so that a late alert would be
  // caught below.
  await act(async () => undefined);
  // Without this the missing alert would prove nothing, as the connection might not have been cut
  // at all.
  expect(isCut).toBe(true);
  expect(alert).not.toHaveBeenCalled();
});

test('a bill isn’t called paid while the bank has yet to send the money', async () => {
  // In place of what an earlier payment has left there.
  showToast('');
  await open('kiln-studio-1', 'nora');
  const answer = globalThis.fetch;
  // Changes the status in the text of each bill answer and leaves the rest alone, so the app sees
  // a payment that was accepted but is still pending.
  globalThis.fetch = (async (input: string, init?: RequestInit) => {
    const response = await answer(input, init);
    return input.includes('/bills/')
      ? new Response(
          (await response.text()).replace('"transactionMoneyStatus":"APPROVED"', '"transactionMoneyStatus":"PENDING"'),
          response,
        )
      : response;
  }) as typeof fetch;
  await tap(/^SEPA/, 'radio');
  await tap('Pay €180.00');
  expect(await screen.findByText('Pending')).toBeTruthy();
  await act(async () => undefined);
  expect(screen.queryByText('The bill has been paid successfully.')).toBeNull();
});

test('a bill that somebody else has paid meanwhile isn’t charged again, and says so', async () => {
  // This fetch goes to the service past the screen, which therefore still offers to pay after the
  // other payment was made.
  const { fetchFromService } = await open('kiln-studio-1', 'nora');
  await tap(/^SEPA/, 'radio');
  const payment = { paymentMethodId: 'amex-of-kiln-studio', paymentType: 'PAYMENT_TYPE_STRIPE_CARD' };
  await fetchFromService('/bills/v1.0/kiln-studio-1/pay', {
    body: JSON.stringify(payment),
    headers: { 'content-type': 'application/json' },
    method: 'POST',
  });
  await tap('Pay €180.00');
  expect(await screen.findByText('Paid')).toBeTruthy();
  // SEPA was picked here, so the American Express label can only come from the other person's
  // payment.
  expect(screen.getByText('American Express •••• 1005')).toBeTruthy();
});

test('a bill whose automatic charge has failed leaves it to the payer how to pay', async () => {
  await open('kiln-studio-1', 'nora');
  await screen.findByRole('radio', { checked: false, name: /^American Express/ });
  // No method may be preselected after a failed charge, not even the card, which the line above
  // finds unchecked.
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  await tap(/^SEPA/, 'radio');
  expect(screen.getByRole('button', { name: 'Pay €180.00' })).toBeEnabled();
});

test('nothing is owed any more once the bill was paid', async () => {
  await renderScreen('PageOrganizationMembershipUserBillsMain', { organizationId }, { as: 'leo' });
  expect(await screen.findByText('€30.00')).toBeTruthy();
  await tap(/Unpaid €30.00$/);
  await tap('Pay €30.00');
  await screen.findByText('Mastercard •••• 4444');
  // Returns to the list that showed €30.00 before, which must now have the new balance without
  // being opened afresh.
  await act(async () => navigation.goBack());
  expect(await screen.findByText('€0.00')).toBeTruthy();
});

test('what is picked while the ways to pay are asked for anew stays picked', async () => {
  await open(lastMonth, 'leo');
  // The payment window reports that nothing was paid, which leads to the failure body with its "Go
  // Back" button.
  jest.mocked(openPaymentWindow).mockReturnValue({ close: jest.fn(), pay: async () => ({ isPaid: false }) });
  await tap('Money', 'radio');
  await tap('Pay €30.00');
  await tap('Go Back');
  const answer = globalThis.fetch;
  let release = () => {};
  // Holds back the answer with the payment methods until release is called, which leaves time to
  // pick one in between.
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const asked: Promise<Response>[] = [];
  globalThis.fetch = ((input: string, init?: RequestInit) => {
    if (!input.includes('/payments/v1.1/methods')) return answer(input, init);
    const response = released.then(() => answer(input, init));
    asked.push(response);
    return response;
  }) as typeof fetch;
  await tap('Cancel Payment');
  expect(await screen.findByRole('radio', { checked: true, name: 'Mastercard •••• 4444' })).toBeTruthy();
  // Picked while the methods are still on their way; the Mastercard was checked up to here.
  await tap('Money', 'radio');
  await act(async () => {
    release();
    await Promise.all(asked);
  });
  // Shows that the methods really were asked for again; otherwise the choice would have had
  // nothing to survive.
  expect(asked).toHaveLength(1);
  expect(screen.getByRole('radio', { checked: true, name: 'Money' })).toBeTruthy();
});

test.each([
  ['somebody signed out is asked to sign in', lastMonth, undefined, 'Log In'],
  ['a company’s bill is its managers’ alone', 'kiln-studio-1', 'leo', "You don't have permission to access this page."],
  ['a bill that is gone is said to be gone', 'gone', 'leo', 'The bill is missing or has been deleted.'],
])('%s', async (_, billId, as, text) => {
  await open(billId, as);
  expect(await screen.findByText(text)).toBeTruthy();
});

test('a line of the bill says what it was for', async () => {
  await open('kiln-studio-1', 'nora');
  await tap(/^Linden Room Booking of Leo Brandt/);
  for (const text of ['Booking Details', 'Tax (incl.)', '€8.62', 'Starts']) {
    expect(await screen.findByText(text)).toBeTruthy();
  }
});

test('a prepaid bill is ready when the plan of whoever owns it starts', async () => {
  const { store } = await open('2-0', 'leo');
  await screen.findByText('2026-10');
  // Both lists are read before the dispatches, and their records are spread below so that only the
  // named fields change.
  const { bills } = store.getState().billsReducers;
  const { memberships } = store.getState().membershipsReducers;
  const plan = (planDateStart: string) => ({ billAutoFinalize: true, planDateStart });
  const dispatch = (type: ActionType, payload: object) =>
    act(() => store.dispatch({ type, meta: {}, payload } as Action));
  // The company's plan starts in March and the member's in February. The expected "Feb 1, 2027"
  // thus shows that the date comes from the bill's owner, the member.
  dispatch('FETCH_COMPANY_CREATE_SUCCESS', { company: { id: 'kiln-studio', ...plan('2027-03-01T09:00:00Z') } });
  dispatch('FETCH_MEMBERSHIP_UPDATE_SUCCESS', { membership: { ...memberships[0], ...plan('2027-02-01T09:00:00Z') } });
  dispatch('FETCH_BILL_CREATE_SUCCESS', { bill: { ...bills.find(({ id }) => id === '2-0'), isPrepaid: true } });
  expect(await screen.findByText(/ready for payment on Feb 1, 2027/)).toBeTruthy();
});
