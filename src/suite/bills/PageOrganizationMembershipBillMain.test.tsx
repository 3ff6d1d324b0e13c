import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../test/renderScreen';
import { tap } from '../../test/tap';

const organizationId = 'old-brewery';
const lastMonth = '2-1';
const open = (billId: string, as?: string) =>
  renderScreen('PageOrganizationMembershipBillMain', { billId, organizationId }, { as });

/** Counts what reaches the service; `isLost` cuts the connection once a payment has arrived there. */
function watchPayments(isLost = false) {
  const answer = globalThis.fetch;
  const sent: string[] = [];
  globalThis.fetch = (async (input: string, init?: RequestInit) => {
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
  fireEvent.press(pay);
  expect(await screen.findByText('Paid')).toBeTruthy();
  expect(screen.getByText('Mastercard •••• 4444')).toBeTruthy();
  expect(screen.queryByRole('button', { name: /^Pay/ })).toBeNull();
  expect(sent).toHaveLength(1);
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
