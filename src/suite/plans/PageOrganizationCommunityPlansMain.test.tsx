/*
 * Walks through the plan pages by the labels and texts on rendered screens, from making a plan to
 * deleting it, and then through the cases of a lost connection, a plan in use, an unlisted group
 * of doors and a member without permission. Where the screens can't bring a state about or prove
 * it, the test speaks to the service directly through `createSend`.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createSend } from '../../../service/fetch';

const organizationId = 'old-brewery';

test('an administrator makes a plan, changes its price and deletes it', async () => {
  await renderScreen('PageOrganizationCommunityPlansMain', { organizationId }, { as: 'nora' });
  expect(await screen.findByText('€95.00, +✦ 10')).toBeTruthy();

  await tap('Create Plan');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Early Bird');
  fireEvent.changeText(screen.getByLabelText('Price, €'), '49.5');
  await tap('Save');
  // No credits were typed, and the card still counts them as 0 rather than leaving them out.
  expect(await screen.findByText('€49.50, +✦ 0')).toBeTruthy();

  await tap(/^Early Bird/);
  await tap('Edit');
  fireEvent.changeText(await screen.findByLabelText('Price, €'), '-1');
  // A price of -1 breaks the form's rules, and Save follows `canSubmit`.
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Price, €'), '55');
  await tap('Save');
  // The edit was opened from the details, and closing it leads back there. That page shows the
  // price in a row of its own, so the credits don't follow it as they do on a card.
  expect(await screen.findByText('€55.00')).toBeTruthy();

  await tap('Delete');
  await answerAlert('OK');
  expect(await screen.findByText('Day Pass')).toBeTruthy();
  expect(screen.queryByText('Early Bird')).toBeNull();
});

test('a plan that couldn’t be loaded again says so until a retry has done it', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationCommunityPlansMain',
    { organizationId },
    { as: 'nora' },
  );
  await screen.findByText('Flex 10');
  // The connection is cut only after the list is on the screen, as the card has to be there to be
  // tapped.
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  await tap(/^Flex 10/);
  expect(await screen.findByText('No internet connection.')).toBeTruthy();
  // Has to be put back before the tap, or the retry would fail like the first request.
  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Retry');
  await waitFor(() => expect(screen.queryByText('No internet connection.')).toBeNull());
});

test('a plan that somebody has can’t be deleted', async () => {
  const planId = 'old-brewery-flex-10';
  await renderScreen('PageOrganizationCommunityPlanDetails', { organizationId, planId }, { as: 'nora' });
  await screen.findByText('Flex 10');
  await tap('Delete');
  await answerAlert('OK');
  // This is the second alert: the first one asked for confirmation, and this one carries the
  // refusal.
  expect(await answerAlert('OK')).toMatchObject({ text: 'Unable to delete. Plan in use.' });
  expect(screen.getByText('Flex 10')).toBeTruthy();
});

test('a plan keeps a group of doors that Kisi doesn’t list until another one is chosen', async () => {
  const page = 'PageOrganizationCommunityPlansMain';
  const { rest, service } = await renderScreen(page, { organizationId }, { as: 'nora' });
  const send = createSend(service, 'nora');
  const path = '/plans/v1.0/old-brewery-visiting-fellow';
  // Goes past the form, which offers only the listed groups and the plan's own. The list doesn't
  // have 99, hence the dash that is awaited below.
  await send('PUT', path, { plan: { kisiGroupRef: 99 } });
  await tap(/^Visiting Fellow/);
  await rest();
  await tap('Edit');
  await screen.findByRole('button', { name: 'Kisi Group, -' });
  fireEvent.changeText(screen.getByLabelText('Name'), 'Fellow');
  await tap('Save');
  // Asks the service until the save has arrived there. Only the name was typed, so a 99 that is
  // still there shows that the form carried the unlisted group through.
  await waitFor(async () =>
    expect((await send('GET', path)).plan).toMatchObject({ kisiGroupRef: 99, title: 'Fellow' }),
  );
});

test('members can’t see what plans there are', async () => {
  await renderScreen('PageOrganizationCommunityPlansMain', { organizationId }, { as: 'leo' });
  expect(await screen.findByText("You don't have permission to access this page.")).toBeTruthy();
});
