/*
 * Runs the access page and the member's printed pages against a test service, as different people.
 * The door tests tap a door by its accessible name, which carries its state, and then check what
 * that name becomes once time passes, the connection drops, a late answer arrives or the phone's
 * place is unknown. Several tests swap the global fetch or steer the mocked location module, so
 * what they set up has to come before the tap it is meant for.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pushPage } from '@/navigation/stacks';
import * as location from '@/platform/location';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { fetchAccessKisiLocksGet } from './requests';

// Jest lifts this call above the imports, so the page gets the same mocked functions that the
// tests steer below.
jest.mock('@/platform/location');
const { askLocationPermission, getPosition } = jest.mocked(location);

const organizationId = 'old-brewery';

// Runs after a failed test too, so that fake timers never reach the next one, whose waits need the
// real clock.
afterEach(() => jest.useRealTimers());

test('a door opens at a tap, and reads "Locked" again once it has fallen shut', async () => {
  await renderScreen('PageOrganizationAccessKisi', { organizationId }, { as: 'leo' });
  // The list is awaited on the real clock. Once the timers are fake, nothing that waits for a
  // timeout goes on by itself.
  await screen.findByRole('button', { name: 'Front Door, Locked' });
  // The eight seconds after which the page looks again pass at once.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  // setImmediate, queueMicrotask and nextTick stayed real, so the answer to this press can arrive
  // while the timeouts stand still.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Front Door, Locked' })));
  expect(await screen.findByRole('button', { name: 'Front Door, Unlocked' })).toBeTruthy();
  // Nine seconds are past the eight, so the second look falls due. The async variant also lets
  // promises settle between timers.
  await act(async () => jest.advanceTimersByTimeAsync(9000));
  expect(await screen.findByRole('button', { name: 'Front Door, Locked' })).toBeTruthy();
  // getAllByRole throws when nothing matches, so this loop can't pass by finding no doors.
  for (const door of screen.getAllByRole('button', { name: /Goods Lift|Roof Terrace/ })) expect(door).toBeDisabled();
});

test('of a door that was opened nothing is said while nobody can ask how it stands', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationAccessKisi', { organizationId }, { as: 'leo' });
  await tap('Front Door, Locked');
  await screen.findByRole('button', { name: 'Front Door, Unlocked' });
  // From here on each request fails as it does without a connection. A name given as a string has
  // to match in full, so "Front Door" is found only when no state follows it.
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  expect(await screen.findByRole('button', { name: 'Front Door' })).toBeTruthy();
  globalThis.fetch = fetchFromService as typeof fetch;
  expect(await screen.findByRole('button', { name: /^Front Door, / })).toBeTruthy();
});

test('an answer from before a door was opened doesn’t shut it', async () => {
  const { fetchFromService, store } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'leo' });
  // Fills the store before the page opens. The door can then be tapped while the page's own
  // request is still held back.
  await store.dispatch(fetchAccessKisiLocksGet({ organizationId }));
  // Each held request puts its resolve function here, so calling answer lets the latest one
  // through.
  let answer = () => {};
  globalThis.fetch = (async (input, init) => {
    const response = await fetchFromService(String(input), init as RequestInit);
    // The service has answered by now and only the delivery waits. What arrives at the end
    // therefore still tells of a locked door.
    if (String(input).includes('/locks?')) await new Promise<void>((resolve) => (answer = resolve));
    return response;
  }) as typeof fetch;
  await act(async () => pushPage({ name: 'PageOrganizationAccessKisi', props: { organizationId } }));
  await tap('Front Door, Locked');
  await screen.findByRole('button', { name: 'Front Door, Unlocked' });
  await act(async () => answer());
  expect(screen.getByRole('button', { name: 'Front Door, Unlocked' })).toBeTruthy();
});

test('a door that asks for it is told where the person is, and asked without it when nobody knows', async () => {
  askLocationPermission.mockResolvedValue('granted');
  // The first attempt to find the place fails and the later ones succeed, so the first tap ends in
  // the alert and the second opens the gate.
  getPosition.mockRejectedValueOnce(new Error('indoors')).mockResolvedValue({ latitude: 52.5, longitude: 13.4 });
  await renderScreen('PageOrganizationAccessKisi', { organizationId }, { as: 'leo' });
  await tap('Courtyard Gate, Locked');
  expect(await answerAlert('OK')).toEqual({ text: 'This door opens only for people near it.', title: 'Error' });
  await tap('Courtyard Gate, Locked');
  expect(await screen.findByRole('button', { name: 'Courtyard Gate, Unlocked' })).toBeTruthy();
});

test('an iPhone that keeps its precise location to itself names the setting, and no place kilometres away', async () => {
  askLocationPermission.mockResolvedValue('approximate');
  // Forgets earlier calls, so that the last check speaks of this test alone.
  getPosition.mockClear();
  await renderScreen('PageOrganizationAccessKisi', { organizationId }, { as: 'leo' });
  await tap('Courtyard Gate, Locked');
  expect(await screen.findByText('Turn on "Precise Location" in Settings.')).toBeTruthy();
  expect((await answerAlert('OK')).text).toBe('This door opens only for people near it.');
  expect(getPosition).not.toHaveBeenCalled();
});

test('a member of another location finds the doors closed', async () => {
  await renderScreen('PageOrganizationAccessKisi', { organizationId }, { as: 'ines' });
  expect(await screen.findByText("You don't have permission to access this page.")).toBeTruthy();
});

test('members see what they have printed, or that they have no account to print with', async () => {
  // New Year's morning makes the month before fall into another year, so the page has to show
  // January beside December.
  const now = new Date('2027-01-01T08:00:00Z');
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
  const { unmount } = await renderScreen(
    'PageOrganizationMembershipUserPrintedPages',
    { organizationId },
    { as: 'leo', now },
  );
  expect(await screen.findByText('leo.f')).toBeTruthy();
  expect(screen.getByText('January 🎨')).toBeTruthy();
  expect(screen.getByText('December 📄')).toBeTruthy();
  // Takes the first person's page away, so that the next search can't find anything left of it.
  unmount();

  await renderScreen('PageOrganizationMembershipUserPrintedPages', { organizationId }, { as: 'amir' });
  expect(await screen.findByText('No Printing Account')).toBeTruthy();
});
