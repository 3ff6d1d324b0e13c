/*
 * Runs the bill screens against a test service and checks what an administrator sees when answers
 * get lost, requests are refused, or somebody else changes the same bill meanwhile. Tests render a
 * screen as a user, tap through it, and replace globalThis.fetch to break the line at a chosen
 * moment. Changes by others go straight to the service, through createSend or fetchFromService, so
 * the app's store doesn't hear of them. The order of steps matters: the app must hold the old
 * state before the service gets a new one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { pushPage } from '@/navigation/stacks';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createSend } from '../../../service/fetch';
import { fetchBillItemsGet } from './requests';
import { getBillById } from './selectors';

const organizationId = 'old-brewery';
const meiRef = '7';

/** The service does what it is asked for at these addresses, but nobody hears of it. */
function loseAnswers(part: string) {
  const answer = globalThis.fetch;
  const sent: string[] = [];
  globalThis.fetch = (async (input: string, init?: RequestInit) => {
    const response = await answer(input, init);
    if (!input.includes(part)) return response;
    sent.push(String(init?.method));
    throw new TypeError('Network request failed');
  }) as typeof fetch;
  return sent;
}

test('an administrator writes a bill, sends it, and notes that it was paid at the desk', async () => {
  await renderScreen(
    'PageOrganizationCommunityUserBills',
    { membershipSelectedId: meiRef, organizationId },
    { as: 'nora' },
  );
  await tap('Create Bill');
  await answerAlert('OK');
  // The bill has just been created and no item has been added, so it can't be made ready yet.
  expect(await screen.findByRole('button', { name: 'Make Ready for Payment' })).toBeDisabled();

  await tap('Create Item');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Key deposit');
  fireEvent.changeText(screen.getByLabelText('Unit Price, €'), '12.5');
  // The quantity goes from 1 to 2 here, and back to 1 when the line is edited, which leaves 1 ×
  // €12.50 and the same figure in two places.
  await tap('Quantity +');
  await tap('Create');
  await tap(/^Key deposit, 2 × €12.50/);
  await tap('Quantity -');
  await tap('Save');
  expect(await screen.findAllByText('€12.50')).toHaveLength(2);

  await tap('Make Ready for Payment');
  expect((await answerAlert('OK')).title).toBe('Make Ready for Payment');
  await tap('Method, Not Selected');
  await tap('External Payment', 'radio');
  expect(await screen.findByRole('button', { name: 'Method, External Payment' })).toBeTruthy();
});

// The app has to find out by itself that its POST and DELETE went through. The final check proves
// that it sent each of them once, rather than repeating a request that had already worked.
test('a line stands on the bill once, and is off it at once, though the answers get lost', async () => {
  await renderScreen('PageOrganizationCommunityBillMain', { billId: `${meiRef}-1`, organizationId }, { as: 'nora' });
  await tap('Create Item');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Key deposit');
  const sent = loseAnswers('/bill_items/');
  await tap('Create');
  expect(await screen.findAllByRole('button', { name: /^Key deposit/ })).toHaveLength(1);
  // The form closes as after a normal success.
  await waitFor(() => expect(screen.queryByLabelText('Name')).toBeNull());

  await tap(/^Key deposit/);
  await tap('Delete');
  await answerAlert('OK');
  await waitFor(() => expect(screen.queryByRole('button', { name: /^Key deposit/ })).toBeNull());
  expect(sent).toEqual(['POST', 'DELETE']);
});

// The delete is pressed on a line that is already gone from the service. The held total must end
// up equal to the service's, not lower by the same amount again.
test('a line that somebody else has taken off the bill meanwhile lowers its total once', async () => {
  const billId = `${meiRef}-1`;
  const ids = { billId, organizationId };
  const { service, store } = await renderScreen('PageOrganizationCommunityBillMain', ids, { as: 'nora' });
  await tap(/^Locker/);
  const nora = createSend(service, 'nora');
  // Goes past the app, so the opened line still offers its Delete button.
  await nora('DELETE', `/bill_items/v1.0/${billId}-0`);
  // Brings the already lowered total into the store before the app deletes, which is what makes a
  // second subtraction possible.
  await act(() => store.dispatch(fetchBillItemsGet({ billId })));
  await tap('Delete');
  await answerAlert('OK');
  const { bill } = await nora('GET', `/bills/v1.0/${billId}/items`);
  await waitFor(() => expect(getBillById(store.getState(), billId)?.amount).toBe(bill.amount));
});

// Unlike a lost answer, a status 500 is a clear refusal: the line must stay, the user gets an
// error, and the button works again.
test('a line that the service refuses to take off the bill stays on it', async () => {
  const ids = { billId: `${meiRef}-1`, organizationId };
  const { fetchFromService } = await renderScreen('PageOrganizationCommunityBillMain', ids, { as: 'nora' });
  await tap(/^Locker/);
  globalThis.fetch = (async (input: string, init?: RequestInit) =>
    init?.method === 'DELETE' ? new Response('{}', { status: 500 }) : fetchFromService(input, init)) as typeof fetch;
  await tap('Delete');
  await answerAlert('OK');
  // The first alert was the question whether to delete; this waits for the one that reports the
  // failure.
  await waitFor(async () => expect((await answerAlert('OK')).title).toBe('Error'));
  expect(screen.getByRole('button', { name: 'Delete' })).toBeEnabled();
});

// The service finalizes the bill but its answer is dropped. The screen must show the sent state
// without reporting an error.
test('a bill that was sent says so, though the answer got lost', async () => {
  await renderScreen('PageOrganizationCommunityBillMain', { billId: `${meiRef}-1`, organizationId }, { as: 'nora' });
  loseAnswers('/finalize');
  await tap('Make Ready for Payment');
  await answerAlert('OK');
  expect(await screen.findByRole('button', { name: 'Resend Bill' })).toBeTruthy();
  // The question was itself an alert, so this relies on answerAlert clearing the recorded calls.
  expect(Alert.alert).not.toHaveBeenCalled();
});

// The first POST arrives, but its answer is lost and the line stays dead, so the app can't learn
// what became of it. On the second try the bill is already sent, by the same person, and the
// message must be one of success, not the one about an already sent bill.
test('whoever sends a bill again after the line broke isn’t told that somebody else has sent it', async () => {
  await renderScreen('PageOrganizationCommunityBillMain', { billId: `${meiRef}-1`, organizationId }, { as: 'nora' });
  await tap('Make Ready for Payment');
  // Waits for the question before fetch is replaced, so that requests made up to then still get
  // their answers.
  await waitFor(() => expect(jest.mocked(Alert.alert).mock.lastCall?.[0]).toBe('Make Ready for Payment'));
  const answer = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const response = await answer(...request);
    if (request[1]?.method !== 'POST') return response;
    // From the lost POST on, later requests fail too, until the original fetch is put back below.
    globalThis.fetch = async () => Promise.reject(new TypeError('offline'));
    throw new TypeError('offline');
  };
  await answerAlert('OK');
  await waitFor(async () => expect((await answerAlert('OK')).text).toBe('No internet connection.'));
  globalThis.fetch = answer;
  await tap('Make Ready for Payment');
  expect(await screen.findByText('Bill successfully sent.')).toBeTruthy();
});

// Here the request fails before it reaches the service, so nothing was noted anywhere and the
// method must still read as not selected.
test('a payment that couldn’t be noted down isn’t shown', async () => {
  await renderScreen('PageOrganizationCommunityBillMain', { billId: 'kiln-studio-1', organizationId }, { as: 'nora' });
  await tap('Method, Not Selected');
  const answer = globalThis.fetch;
  globalThis.fetch = (async (input: string, init?: RequestInit) => {
    if (input.endsWith('/transaction')) throw new TypeError('Network request failed');
    return answer(input, init);
  }) as typeof fetch;
  await tap('External Payment', 'radio');
  await waitFor(async () => expect((await answerAlert('OK')).text).toBe('No internet connection.'));
  expect(await screen.findByRole('button', { name: 'Method, Not Selected' })).toBeTruthy();
});

// Leo pays after the list of methods has been opened on an unpaid bill. Choosing the external
// payment must then show his card, and the empty list proves that no transaction request went out.
test('a bill that was paid by card meanwhile isn’t noted as paid outside the app', async () => {
  const ids = { billId: '2-1', organizationId };
  const { service } = await renderScreen('PageOrganizationCommunityBillMain', ids, { as: 'nora' });
  await tap('Method, Not Selected');
  const payment = { paymentMethodId: 'mastercard-of-leo', paymentType: 'PAYMENT_TYPE_STRIPE_CARD' };
  await createSend(service, 'leo')('POST', '/bills/v1.0/2-1/pay', payment);
  const sent = loseAnswers('/transaction');
  await tap('External Payment', 'radio');
  expect(await screen.findByText('Mastercard •••• 4444')).toBeTruthy();
  expect(sent).toEqual([]);
});

test('a company’s manager finds its bills, and those that failed at a glance', async () => {
  await renderScreen('PageOrganizationMembershipCompanyBillsMain', { organizationId }, { as: 'nora' });
  expect(await screen.findByRole('button', { name: /, Unpaid €180.00$/ })).toBeTruthy();
  expect(screen.getByRole('button', { name: /, Outstanding Balance €979.00$/ })).toBeTruthy();
  expect(screen.getByRole('button', { name: /, Paid €99.00$/ })).toBeTruthy();
  expect(screen.getByText('€180.00')).toBeTruthy();
  // Months are written as year and month with leading zeros, so sorting them as text sorts them by
  // time; reversed, the newest comes first.
  const months = screen.getAllByText(/^\d{4}-\d{2}$/).map(({ children }) => children.join(''));
  expect(months).toEqual([...months].sort().reverse());
});

test('a bill that somebody else has sent meanwhile shows as sent', async () => {
  const ids = { billId: `${meiRef}-1`, organizationId };
  const { fetchFromService } = await renderScreen('PageOrganizationCommunityBillMain', ids, { as: 'nora' });
  // Makes sure that the page has loaded the bill as unsent before it is finalized behind its back.
  await screen.findByRole('button', { name: 'Make Ready for Payment' });
  await fetchFromService(`/bills/v1.0/${ids.billId}/finalize`, { method: 'POST' });
  await tap('Make Ready for Payment');
  expect((await answerAlert('OK')).text).toBe('The bill has already been sent. Refresh the page.');
  expect(await screen.findByRole('button', { name: 'Resend Bill' })).toBeTruthy();
});

test('bills that couldn’t be loaded are asked for again, and so is the company whose they are', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationInformationMain',
    { organizationId },
    { as: 'nora' },
  );
  // The replaced fetch reads this variable on each request, so reassigning it brings the addresses
  // back one after the other.
  let lost = ['/companies/', '/bills/'];
  globalThis.fetch = (async (input: string, init?: RequestInit) => {
    if (lost.some((part) => input.includes(part))) throw new TypeError('offline');
    return fetchFromService(input, init);
  }) as typeof fetch;
  const props = { companyId: 'kiln-studio', organizationId };
  await act(async () => pushPage({ name: 'PageOrganizationCommunityCompanyBills', props }));
  expect(await screen.findByText('No internet connection.')).toBeTruthy();
  lost = ['/bills/'];
  await tap('Retry');
  // The amount shows while bills still fail to load, so it doesn't depend on their request; the
  // error stays until they arrive too.
  expect(await screen.findByText('€180.00')).toBeTruthy();
  expect(await screen.findByText('No internet connection.')).toBeTruthy();
  lost = [];
  await tap('Retry');
  expect(await screen.findByText('All Bills')).toBeTruthy();
});

test('a bill that is sent by hand waits until its month is over', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationCommunityUserBills',
    { membershipSelectedId: '2', organizationId },
    { as: 'nora' },
  );
  // The membership is read whole and sent back with a single flag changed, which turns automatic
  // finalizing off.
  const { membership } = await (await fetchFromService('/memberships/v1.2/2')).json();
  await fetchFromService('/memberships/v1.3/2/plan', {
    body: JSON.stringify({ membership: { ...membership, billAutoFinalize: false } }),
    headers: { 'content-type': 'application/json' },
    method: 'PUT',
  });
  await tap(/, Outstanding Balance/);
  // The words "You can" belong to the texts for bills that aren't finalized automatically.
  expect(await screen.findByText(/^This bill is active\. You can/)).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Make Ready for Payment' })).toBeDisabled();
});

// The total can change at two moments: before the button is tapped, and while the question is
// open. Both must end in "Bill Has Changed", with the bill still unsent.
test('whoever sees a total isn’t asked to send another one, however late somebody adds to the bill', async () => {
  const ids = { billId: `${meiRef}-1`, organizationId };
  const { fetchFromService } = await renderScreen('PageOrganizationCommunityBillMain', ids, { as: 'nora' });
  // Adds 400 straight through the service, so the screen keeps showing the old total.
  const addLocker = () => {
    const billItem = {
      amount: 400,
      billRef: ids.billId,
      currencyCode: 'EUR',
      quantity: 1,
      type: 'BILL_ITEM_TYPE_CUSTOM',
    };
    return fetchFromService('/bill_items/v1.0', {
      body: JSON.stringify({ billItem }),
      headers: { 'content-type': 'application/json' },
      method: 'POST',
    });
  };
  await screen.findByRole('button', { name: 'Make Ready for Payment' });
  await addLocker();
  await tap('Make Ready for Payment');
  await waitFor(async () => expect((await answerAlert('OK')).title).toBe('Bill Has Changed'));

  await tap('Make Ready for Payment');
  // The question has to be on screen before the next item is added; otherwise this would repeat
  // the first case.
  await waitFor(() => expect(jest.mocked(Alert.alert).mock.lastCall?.[0]).toBe('Make Ready for Payment'));
  await addLocker();
  await answerAlert('OK');
  await waitFor(async () => expect((await answerAlert('OK')).title).toBe('Bill Has Changed'));
  expect(await screen.findByRole('button', { name: 'Make Ready for Payment' })).toBeTruthy();
});

// The tax makes a fraction: 999 plus 19 % is 1188.81, while won have no cents. Rounding the held
// total must not pass for a change made by somebody else.
test('a bill in a currency without cents hasn’t changed when nothing has', async () => {
  const ids = { billId: `${meiRef}-1`, organizationId };
  const { service, store } = await renderScreen('PageOrganizationCommunityBillMain', ids, { as: 'nora' });
  const nora = createSend(service, 'nora');
  const { organization } = await nora('GET', `/organizations/v1.0/${organizationId}`);
  await nora('POST', `/organizations/v1.3/${organizationId}`, {
    organization: { ...organization, taxEnabled: true, taxIsInclusive: false, taxRate: 19 },
  });
  const send = globalThis.fetch;
  // Rewrites the currency in each answer and hands the old response over as options, which keeps
  // its status and headers.
  globalThis.fetch = async (...request) => {
    const answer = await send(...request);
    return new Response((await answer.text()).replace(/"currencyCode":"EUR"/g, '"currencyCode":"KRW"'), answer);
  };
  // Loads the bill again, so that the store holds it in won before the item is added.
  await act(async () => void (await store.dispatch(fetchBillItemsGet(ids))));
  await tap('Create Item');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Key deposit');
  fireEvent.changeText(screen.getByLabelText(/^Unit Price/), '999');
  await tap('Create');
  await screen.findByRole('button', { name: /^Key deposit/ });
  // Forgets earlier alerts, so that the check below can only be met by a new one.
  jest.mocked(Alert.alert).mockClear();
  await tap('Make Ready for Payment');
  await waitFor(() => expect(jest.mocked(Alert.alert).mock.lastCall?.[0]).toBe('Make Ready for Payment'));
});
