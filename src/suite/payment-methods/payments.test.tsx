/*
 * Runs the payment pages against a test service, signed in as different people, and checks what
 * they see and what the service keeps. The window to the gateway is mocked, because its page can't
 * be visited here; passGateway plays the person's part by reporting success to the service. The
 * setup hook then goes through its usual polling, so adding and verifying are tested from the tap
 * to the changed list.
 */
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { openPaymentWindow } from '@/platform/payment-window';
import { answerAlert } from '@/test/answerAlert';
import { getTexts } from '@/test/pages';
import { renderScreen } from '@/test/renderScreen';

jest.mock('@/platform/payment-window');

const organizationId = 'old-brewery';

/** Opens the menu of a row and takes an entry of it, if it is there. */
async function choose(method: string, entry: string) {
  // The row's accessible name is matched from a comma and a space onwards, so whatever stands
  // before the method's label doesn't matter. The label goes into the pattern unescaped and must
  // not hold characters that are special there.
  await act(async () => fireEvent.press(await screen.findByRole('button', { name: new RegExp(`, ${method}`) })));
  await act(async () => fireEvent.press(await screen.findByRole('menuitem', { name: entry })));
}

/** The person goes through the gateway's page to its end. */
function passGateway(fetchFromService: (path: string, init?: RequestInit) => Promise<Response>) {
  const pay = async (url: string) => {
    // The setup's id is read back from the URL that the hook built, so the service finishes the
    // very setup that was begun. Posting before isPaid is returned means the method can be found
    // at the first question.
    const id = new URL(url).searchParams.get('paymentMethodSetupId');
    await fetchFromService(`/payments/v1.1/window/${id}/success`, { method: 'POST' });
    return { isPaid: true };
  };
  jest.mocked(openPaymentWindow).mockReturnValue({ close: jest.fn(), pay });
}

test('a member adds their first card, which becomes the default when they like', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationMembershipUserPayments',
    { organizationId },
    { as: 'mei' },
  );
  passGateway(fetchFromService);
  await act(async () => fireEvent.press(await screen.findByRole('button', { name: 'Add' })));
  const card = await screen.findByText(/^Visa/);
  // The offer appears because the new card isn't among the held ids and no method is the default
  // yet.
  expect((await answerAlert('OK')).title).toBe('Set Payment Method as Default');
  expect(await screen.findByText('Default')).toBeOnTheScreen();
  expect(card).toBeOnTheScreen();
});

test('a member verifies their bank account, which then can be made the default', async () => {
  const props = { organizationId };
  const { fetchFromService } = await renderScreen('PageOrganizationMembershipUserPayments', props, { as: 'nora' });
  passGateway(fetchFromService);
  expect(await screen.findByText('Requires Verification')).toBeOnTheScreen();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Verify' })));
  // This helper throws if the element is missing at the start, so the text has to be awaited above
  // before Verify is pressed.
  await waitForElementToBeRemoved(() => screen.queryByText('Requires Verification'));
  await choose('Bank account •••• 6789', 'Set a Default');
  // The order of the texts is the proof: Default comes after the bank account and not after the
  // Visa.
  await waitFor(() => expect(getTexts().join()).toMatch('Visa •••• 4242,Bank account •••• 6789,Default,Add'));
});

test('a manager says who may pay with the company’s card, and deletes its account', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationMembershipCompanyPayments',
    { organizationId },
    { as: 'nora' },
  );
  await choose('SEPA •••• 3000', 'Delete');
  await answerAlert('OK');
  expect(screen.queryByText('SEPA •••• 3000')).toBeNull();

  await choose('American Express •••• 1005', 'Edit');
  await act(async () => fireEvent.press(await screen.findByRole('button', { name: 'Room Booking, Company Members' })));
  await act(async () => fireEvent.press(await screen.findByRole('radio', { name: 'No One' })));
  await act(async () => fireEvent.press(await screen.findByRole('button', { name: 'Save' })));
  // Asks the service rather than the screen. One remaining method shows that the deletion arrived
  // there as well, and the permissions show that just the room's changed while credits kept its
  // value.
  const { paymentMethods } = await (await fetchFromService('/companies/v1.1/kiln-studio/payment_methods')).json();
  expect(paymentMethods).toHaveLength(1);
  expect(paymentMethods[0].permissions).toMatchObject({ credits: 'everyone', room: 'none' });
});

// The same page for two people: one sees the selected member's card, the other is refused.
test.each([
  ['PageOrganizationCommunityUserPayments', 'nora', 'Mastercard •••• 4444'],
  ['PageOrganizationCommunityUserPayments', 'mei', "You don't have permission to access this page."],
] as const)('%s for %s', async (page, as, text) => {
  await renderScreen(page, { membershipSelectedId: '2', organizationId }, { as });
  expect(await screen.findByText(text)).toBeOnTheScreen();
});
