/*
 * Plays an administrator and a plain member on the settings pages of the Flow and PayBox payment
 * gateways, touching labels, buttons and switches and then checking the screen, alerts or store.
 * One test goes through connecting, editing and disconnecting in that order, since each step
 * starts from what the one before has left. Another changes the account behind the page's back and
 * expects both sides' changes to last.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchOrganizationGet } from '@/suite/organizations/requests';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';
const type = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);

test('a gateway is connected by its keys, told what it may take money for, and disconnected', async () => {
  const { store } = await renderScreen('PageOrganizationSettingsIntegrationsFlow', { organizationId }, { as: 'nora' });
  await tap('Connect');
  await type('API Key', 'key of the brewery');
  await type('Secret Key', 'wrong');
  await tap('Connect');
  // The refusal comes before the form would close, so it stays open with the API key still in it,
  // and only the secret key is typed again.
  expect((await answerAlert('OK')).text).toBe('The credentials were refused. Check them and try again.');
  await type('Secret Key', 'right');
  await tap('Connect');

  await tap('Room Booking', 'switch');
  await tap('Save');
  expect(await screen.findByText('key of the brewery')).toBeTruthy();
  // Six switches are listed in the order of the page: the one just turned on comes first, the
  // other five are off.
  expect(screen.getAllByText(/^(On|Off)$/).map(({ props }) => props.children)).toEqual(['On', ...Array(5).fill('Off')]);

  await tap('Disconnect');
  expect((await answerAlert('OK')).title).toBe('Disconnect Flow');
  expect(await screen.findByRole('button', { name: 'Connect' })).toBeTruthy();
  const [location] = store.getState().organizationsReducers.organizations.filter(({ id }) => id === organizationId);
  expect(location?.flowConnectionStatus).toBe('INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED');
});

test('what somebody else changes in a gateway meanwhile stays', async () => {
  const props = { organizationId };
  const { fetchFromService, store } = await renderScreen('PageOrganizationSettingsIntegrationsFlow', props, {
    as: 'nora',
  });
  // Goes to the service without dispatching anything, so the store doesn't notice until the
  // organization is fetched again.
  const sendFromElsewhere = (path: string, account: object) =>
    fetchFromService(`/integrations/flow/v1.0/${path}`, {
      body: JSON.stringify({ account, organizationId }),
      headers: { 'content-type': 'application/json' },
      method: 'POST',
    });
  await sendFromElsewhere('login', { apiKey: 'key from elsewhere' });
  await act(async () => store.dispatch(fetchOrganizationGet({ organizationId })));
  expect(await screen.findByText('key from elsewhere')).toBeTruthy();

  await tap('Edit');
  await tap('Events', 'switch');
  await sendFromElsewhere('account', { roomBookingEnabled: true });
  await tap('Save');
  // Two are on: Events from the form, and room booking from elsewhere. Sending the form's old copy
  // of the whole account would have turned the second one off again.
  await waitFor(() => expect(screen.getAllByText('On')).toHaveLength(2));

  await tap('Disconnect');
  await answerAlert('OK');
  await screen.findByRole('button', { name: 'Connect' });
  await sendFromElsewhere('login', { apiKey: 'another key' });
  await act(async () => store.dispatch(fetchOrganizationGet({ organizationId })));
  // The disconnection remembered by the page must give way to an answer that came after it.
  expect(await screen.findByText('another key')).toBeTruthy();
});

test('an account that the vendor refuses can still be disconnected', async () => {
  await renderScreen('PageOrganizationSettingsIntegrationsPayBox', { organizationId }, { as: 'nora' });
  expect(await screen.findByText(/^The credentials were refused/)).toBeTruthy();
  await tap('Disconnect');
  await answerAlert('OK');
  // The query returns null where the get variant would throw, which lets this wait for the button
  // to go.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Disconnect' })).toBeNull());
  expect(screen.getByRole('button', { name: 'Connect' })).toBeTruthy();
});

test('members have no business with the accounts', async () => {
  await renderScreen('PageOrganizationSettingsIntegrationsFlow', { organizationId }, { as: 'leo' });
  expect(await screen.findByText("You don't have permission to access this page.")).toBeTruthy();
});
