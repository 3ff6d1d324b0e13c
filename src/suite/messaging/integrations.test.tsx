/*
 * Walks through the integration screens as an admin would: connecting, editing, saving and reading
 * the result. Log-ins outside the app are mocked, and the value they resolve to decides how a
 * connection turns out. `renderScreen` opens a page by its name, while `tap`, `type` and `pick`
 * work the controls by their visible labels.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { logInOutside, takeLogInBegun } from '@/platform/outside-log-in';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

// Given without a factory, so jest supplies the mock. Tests queue one result per log-in with
// `mockResolvedValueOnce`, in the order in which the buttons are tapped.
jest.mock('@/platform/outside-log-in');
const logIn = jest.mocked(logInOutside);

const organizationId = 'old-brewery';
/**
 * `findByLabelText` waits for the field, which may appear only after a previous tap has taken
 * effect.
 */
const type = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);
/**
 * Opens the select, then presses the radio button with the exact name. The async `act` lets the
 * updates that follow settle.
 */
const pick = async (select: RegExp, choice: string) => {
  await tap(select);
  await act(async () => fireEvent.press(await screen.findByRole('radio', { name: choice })));
};

// The account is connected at the start, so it is disconnected first. Four log-ins follow: one
// without a result, one refused, one incomplete and one complete.
test('a Google account that keeps its calendar to itself is asked again', async () => {
  await renderScreen('PageOrganizationSettingsIntegrationsGoogle', { organizationId }, { as: 'nora' });
  await tap('Disconnect');
  await answerAlert('OK');
  // A log-in without credentials must leave the page as it was, with "Connect" ready for the next
  // attempt.
  logIn.mockResolvedValueOnce(undefined);
  await tap('Connect');
  logIn.mockResolvedValueOnce('wrong');
  await tap('Connect');
  expect((await answerAlert('OK')).text).toBe('The credentials were refused. Check them and try again.');
  logIn.mockResolvedValueOnce('in-com.plete_');
  await tap('Connect');
  expect(await screen.findByText(/^The integration is not fully configured/)).toBeTruthy();
  // An incomplete account can't be edited until the access has been granted.
  expect(screen.queryByRole('button', { name: 'Edit' })).toBeNull();

  logIn.mockResolvedValueOnce('right');
  await tap('Grant Additional Access');
  // No tap on "Edit" comes before this: the completed log-in opens the form by itself.
  await tap('Memo', 'switch');
  await tap('Save');
  // Saving returns to the page, whose rows show the new state. The later tap on "Title" lowers the
  // count from two to one, so it switches that detail off.
  await waitFor(() => expect(screen.getAllByText('On')).toHaveLength(2));
  await tap('Edit');
  await tap('Title', 'switch');
  await tap('Save');
  await waitFor(() => expect(screen.getAllByText('On')).toHaveLength(1));
});

// The columns are the vendor, whether the app itself had begun the log-in, and the button expected
// afterwards. For Mailchimp, credentials from its own log-in connect and open the form, others
// leave the page unconnected. Google is connected already, so even its own log-in opens no form.
test.each([
  ['Mailchimp', true, 'Save'],
  ['Mailchimp', false, 'Connect'],
  // Somebody else has connected it meanwhile.
  ['Google', true, 'Disconnect'],
] as const)(
  'credentials that come back to %s (from its own log-in: %s) lead to "%s"',
  async (vendor, isOurs, button) => {
    jest.mocked(takeLogInBegun).mockReturnValueOnce(isOurs);
    const props = { credentials: 'right', organizationId };
    await renderScreen(`PageOrganizationSettingsIntegrations${vendor}`, props, { as: 'nora' });
    expect(await screen.findByRole('button', { name: button })).toBeTruthy();
    // Lets pending promises finish, so that a form opening late would be seen by the next check.
    await act(async () => undefined);
    // Counts the forms through their "Save" button: one for the first row of the table, none for
    // the other two.
    expect(screen.queryAllByRole('button', { name: 'Save' })).toHaveLength(button === 'Save' ? 1 : 0);
  },
);

test('members are copied to an audience of Mailchimp, with tags', async () => {
  await renderScreen('PageOrganizationSettingsIntegrationsMailchimp', { organizationId }, { as: 'nora' });
  logIn.mockResolvedValueOnce('right');
  await tap('Connect');
  await tap('Sync', 'switch');
  // With synchronization on and no audience picked, there is nothing valid to save yet.
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await pick(/^Audience/, 'Newsletter');
  await tap('Company Name', 'switch');
  await tap('Save');
  expect(await screen.findByText('Newsletter')).toBeTruthy();
  expect(screen.getByText(/^Successful sync/)).toBeTruthy();
  // One tag was switched on, so the page must show a single "On".
  expect(screen.getAllByText('On')).toHaveLength(1);
});

test('the network sends text messages from one of its numbers', async () => {
  // The store is kept because the test also checks the network's record, not just the screen.
  const { store } = await renderScreen('PageProductSettingsIntegrationTwilio', {}, { as: 'nora' });
  await tap('Connect');
  await type('Account SID', 'AC1');
  await type('Auth Token', 'secret');
  await tap('Connect');
  await tap('Twilio', 'switch');
  await pick(/^Phone Number/, '+49 30 5550 1400');
  await tap('Invitation', 'switch');
  await tap('Save');
  expect(await screen.findByText('+49 30 5550 1400')).toBeTruthy();
  // The connection status has to reach the network itself, where code beyond this page can read
  // it.
  const [network] = store.getState().networksReducers.networks;
  expect(network?.twilioConnectionStatus).toBe('INTEGRATION_CONNECTION_STATUS_CONNECTED');
});

test('a messenger is switched on in the network’s record', async () => {
  await renderScreen('PageProductSettingsIntegrationZendesk', {}, { as: 'nora' });
  // A press on a disabled button has no effect in the test library, so the test waits until
  // "Connect" is enabled.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Connect' })).toBeEnabled());
  await tap('Connect');
  await tap('Zendesk', 'switch');
  await type('Web SDK key', 'key-of-fernhill');
  await tap('Save');
  expect(await screen.findByText('key-of-fernhill')).toBeTruthy();
});
