/*
 * Tests how a request to join is answered: approving, rejecting, an answer that gets lost, a
 * request already answered by somebody else, and a visitor without permission. Outcomes are
 * checked on the page that follows and, where the screen isn't enough, in the service or the
 * store.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { loseAnswer } from '@/test/loseAnswer';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';
/**
 * The ids follow a pattern: getProps('daan') opens request-of-daan.
 */
const getProps = (person: string) => ({ membershipRequestId: `request-of-${person}`, organizationId });

test('who is let in gets a page among the members', async () => {
  await renderScreen('PageOrganizationCommunityMain', { organizationId, tab: 'requests' }, { as: 'nora' });
  await tap(/^Ruben Okafor/);
  expect(await screen.findByText('Invited by Clara Rossi.')).toBeTruthy();
  await tap('Approve');
  expect(await screen.findByText("This member doesn't have a plan.")).toBeTruthy();
  expect(screen.getByRole('link', { name: 'Northlight Studio' })).toBeTruthy();
});

test('a request that somebody else has answered meanwhile is told from one that can’t be loaded', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationCommunityRequest', getProps('daan'), { as: 'nora' });
  expect(await screen.findByRole('button', { name: 'Reject' })).toBeTruthy();
  // Rejecting directly at the service leaves the store untouched, so the page still shows both
  // buttons when Approve is tapped.
  await fetchFromService('/membership_requests/v1.0/request-of-daan/reject', { method: 'POST' });
  await tap('Approve');
  expect(await screen.findByText(/The request is missing/)).toBeTruthy();
});

// Each row holds the button, the text on the page that follows and whether ruben ends up as a
// member. Approving leads to his member page, rejecting back to the list with Daan's request.
test.each([
  ['Approve', /^This member doesn't have a plan/, true],
  ['Reject', /^Daan/, false],
])('whoever taps %s again after a lost answer goes on as if it had come', async (button, next, isLetIn) => {
  const page = { organizationId, tab: 'requests' } as const;
  const { fetchFromService } = await renderScreen('PageOrganizationCommunityMain', page, { as: 'nora' });
  await tap(/^Ruben Okafor/);
  await screen.findByText('Invited by Clara Rossi.');
  // Has to come before the first tap, whose answer is the one to be lost. The second tap then
  // repeats a request that the service may already have carried out.
  loseAnswer();
  await tap(button);
  expect((await answerAlert('OK')).text).toBe('No internet connection.');
  await tap(button);
  expect(await screen.findByText(next)).toBeTruthy();
  expect(screen.queryByText(/The request is missing/)).toBeNull();
  // Read from the service, because the page could move on without the membership being right.
  const { memberships } = await (await fetchFromService(`/organizations/v1.0/${organizationId}/memberships`)).json();
  expect(memberships.some(({ userRef }: { userRef: string }) => userRef === 'ruben')).toBe(isLetIn);
});

test('a member can’t open it', async () => {
  const { store } = await renderScreen('PageOrganizationCommunityRequest', getProps('daan'), { as: 'leo' });
  expect(await screen.findByText("You don't have permission to access this page.")).toBeTruthy();
  // It isn't enough that the page hides the request: none may be left in leo's store either.
  await waitFor(() => expect(store.getState().membershipRequestsReducers.membershipRequests).toEqual([]));
});
