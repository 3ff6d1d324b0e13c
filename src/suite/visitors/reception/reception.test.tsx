import { act, fireEvent, screen } from '@testing-library/react-native';
import { displayMode } from '@/platform/display-mode';
import { fetchOrganizationGet } from '@/suite/organizations/requests';
import { createOrganization } from '@/test/createOrganization';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organization = createOrganization({ id: 'old-brewery' });

afterEach(() => jest.useRealTimers());

async function typeCode(code: string) {
  const field = await screen.findByLabelText('Code');
  await act(async () => fireEvent.changeText(field, code));
}

test('a guest reads what is wrong: the code, or the connection; the right code greets them', async () => {
  const { fetchFromService } = await renderScreen(
    'ModalOrganizationVisitCheckInNative',
    { organization },
    { as: 'nora' },
  );
  await typeCode('000000');
  expect(await screen.findByText('Type a valid Code.')).toBeTruthy();

  const { visits } = await (await fetchFromService('/visits/v1.0?organizationRef=old-brewery')).json();
  const { code, visitorName } = visits.find(({ checkInDate }: { checkInDate?: string }) => !checkInDate);
  globalThis.fetch = async () => {
    throw new TypeError('Network request failed');
  };
  for (const digit of code) await typeCode(screen.getByLabelText('Code').props.value + digit);
  expect(await screen.findByText('No internet connection.')).toBeTruthy();

  globalThis.fetch = async () => Response.json({ error: { type: 'EXCEPTION_INTERNAL_ERROR' } }, { status: 500 });
  await typeCode(code.slice(0, 5));
  await typeCode(code);
  expect(await screen.findByText('Something went wrong. Try again.')).toBeTruthy();

  globalThis.fetch = fetchFromService as typeof fetch;
  await typeCode(code.slice(0, 5));
  await typeCode(code);
  expect(await screen.findByText(`You're good to go, ${visitorName}`)).toBeTruthy();
});

test.each([
  ['EXCEPTION_USER_HAS_NO_PERMISSION', 403, 'No permission to complete the action.'],
  ['EXCEPTION_VISIT_NOT_FOUND', 404, 'Type a valid Code.'],
])('a code refused by %s (%i) reads "%s"', async (type, status, text) => {
  await renderScreen('ModalOrganizationVisitCheckInNative', { organization }, { as: 'nora' });
  globalThis.fetch = async () => Response.json({ error: { type } }, { status });
  await typeCode('123456');
  expect(await screen.findByText(text)).toBeTruthy();
});

test('a guest has five minutes for the privacy policy', async () => {
  await renderScreen('ModalOrganizationVisitRequestCreateNative', { organization }, { as: 'nora' });
  jest.useFakeTimers();
  await act(async () => fireEvent.changeText(screen.getByLabelText('First Name'), 'Ines'));
  await act(async () => fireEvent.press(screen.getByRole('link', { name: 'Privacy Policy' })));
  await act(async () => jest.advanceTimersByTime(299_000));
  expect(screen.getByLabelText('First Name')).toBeTruthy();
  await act(async () => jest.advanceTimersByTime(2_000));
  expect(screen.queryByLabelText('First Name')).toBeNull();
});

test('while visitors are switched off the display shows no way into its owner’s account, then it comes back by itself', async () => {
  const organizationId = 'old-brewery';
  const { fetchFromService, store } = await renderScreen(
    'PageOrganizationVisitorsMain',
    { organizationId },
    { as: 'nora' },
  );
  await tap('More');
  await tap('Visitor Display', 'menuitem');
  await screen.findByRole('button', { name: 'Check In' });
  jest.useFakeTimers({ advanceTimers: true });
  globalThis.fetch = async (input, init) => {
    const answer = await fetchFromService(String(input), init);
    return new Response((await answer.text()).replaceAll('"visitorsEnabled":true', '"visitorsEnabled":false'), answer);
  };
  await act(() => store.dispatch(fetchOrganizationGet({ organizationId, userRef: 'nora' })));
  expect(await screen.findByText("You don't have permission to access this page.")).toBeTruthy();
  // What it showed before is only covered.
  expect(JSON.stringify(screen.toJSON())).not.toContain('"role":"button"');
  expect(displayMode.get()).toBe(true);
  globalThis.fetch = fetchFromService as typeof fetch;
  await act(async () => jest.advanceTimersByTimeAsync(5 * 60_000));
  expect(await screen.findByRole('button', { name: 'Check In' })).toBeTruthy();
});

test('a form that a guest walked away from is gone after a minute', async () => {
  await renderScreen('ModalOrganizationVisitRequestCreateNative', { organization }, { as: 'nora' });
  jest.useFakeTimers();
  await act(async () => fireEvent.changeText(screen.getByLabelText('First Name'), 'Ines'));
  await act(async () => jest.advanceTimersByTime(59_000));
  expect(screen.getByLabelText('First Name')).toBeTruthy();
  await act(async () => jest.advanceTimersByTime(2_000));
  expect(screen.queryByLabelText('First Name')).toBeNull();
});
