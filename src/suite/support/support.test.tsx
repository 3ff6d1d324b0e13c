import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pushPage } from '../../navigation/stacks';
import { renderScreen } from '../../test/renderScreen';
import { tap } from '../../test/tap';

const organizationId = 'old-brewery';

test('a member reports a problem, which the list then shows first', async () => {
  await renderScreen('PageOrganizationSupportMain', { organizationId }, { as: 'leo' });
  expect(await screen.findByRole('button', { name: /#130 Internet/ })).toBeTruthy();
  expect(screen.queryByRole('button', { name: /#128/ })).toBeNull();

  await tap('Create Ticket');
  await tap(/^Type/);
  await tap('Cleaning', 'radio');
  const field = await screen.findByLabelText('How can we help?');
  await act(async () => fireEvent.changeText(field, 'The sink drips.'));
  await tap('Submit');
  await waitFor(() =>
    expect(screen.getAllByRole('button', { name: /#\d+/ })[0]).toHaveTextContent(/#131 Cleaning.*The sink drips.*New/),
  );
});

test('managers are whom the service knows, also when it answers late, with what was tapped laid over them', async () => {
  const { fetchFromService, store } = await renderScreen(
    'PageOrganizationSupportMain',
    { organizationId },
    { as: 'nora' },
  );
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await screen.findByText('Support managers are notified about new tickets.');
  globalThis.fetch = async (input, init) => {
    if (String(input).endsWith('/memberships')) await isAnswered;
    return fetchFromService(String(input), init as RequestInit) as never;
  };
  await tap('Select Support Managers');
  await tap(/Nora Lind/, 'checkbox');
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await act(async () => answer());
  expect(await screen.findByRole('checkbox', { name: /Elif Kaya/ })).toBeChecked();
  await tap('Save');
  await waitFor(() => expect(screen.queryByText('Support managers are notified about new tickets.')).toBeNull());
  const managers = store.getState().membershipsReducers.memberships.filter(({ isSupportManager }) => isSupportManager);
  expect(managers.map(({ userRef }) => userRef)).toEqual(['nora', 'elif']);
});

test('without a connection nobody reads that there are no tickets', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'leo' });
  let isOffline = true;
  globalThis.fetch = async (input, init) => {
    if (isOffline && String(input).includes('tickets')) throw new TypeError('offline');
    return fetchFromService(String(input), init as RequestInit) as never;
  };
  await act(async () => pushPage({ name: 'PageOrganizationSupportMain', props: { organizationId } }));
  expect(await screen.findByRole('button', { name: 'Retry' })).toBeTruthy();
  expect(screen.queryByText('No Tickets')).toBeNull();
  isOffline = false;
  await tap('Retry');
  expect(await screen.findByRole('button', { name: /#130 Internet/ })).toBeTruthy();
});
