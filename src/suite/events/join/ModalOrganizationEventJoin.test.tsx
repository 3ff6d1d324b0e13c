/*
 * Plays the joining of an event on rendered screens, from the tap on Join to the ticket. The first
 * test takes the plain road; the others disturb it with a failed load, a lost answer and an event
 * that closes in the meantime. They do so by replacing the global fetch, while fetchFromService
 * stays at hand to reach the service past the replacement.
 */
import { screen } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';
const link = { eventId: 'pricing-talk', organizationId };

test('a member finds an event, joins it with credits and has a ticket', async () => {
  await renderScreen('PageOrganizationEventsMain', { organizationId }, { as: 'leo' });
  await tap(/^What Is Your Work Worth\?/);
  await tap('Join');
  expect(await screen.findByText(/^The price is €7.50 or ✦ 4.\n?/)).toBeTruthy();
  await tap('Join for ✦ 4');
  expect(await screen.findByText('Good job!')).toBeTruthy();
  await tap('Done');
  await tap('View Ticket');
  expect(await screen.findByText('Personal Credits (✦ 4)')).toBeTruthy();
});

test('whoever holds a ticket that couldn’t be loaded sees it in place of paying again', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationEventsMain', { organizationId }, { as: 'leo' });
  await screen.findByText('Soup Evening');
  // The network is down only while the event opens, so the page can't learn of the ticket and
  // offers Join. It is back before that button is tapped, and the tap then has to end at the
  // ticket already held.
  globalThis.fetch = async () => {
    throw new TypeError('Network request failed');
  };
  await tap(/^Soup Evening/);
  await screen.findByRole('button', { name: 'Join' });
  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Join');
  expect(await screen.findByRole('button', { name: 'Cancel Ticket' })).toBeTruthy();
});

test('whoever joins while the answer gets lost has one ticket, and pays once', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationEventDetails', link, { as: 'leo' });
  let isLost = false;
  globalThis.fetch = (async (...request: Parameters<typeof fetch>) => {
    const response = await fetchFromService(...(request as [string]));
    // The service has handled the request by the time the error is thrown, so the ticket exists
    // although the app sees a failure. Other requests get their answers as usual.
    if (request[1]?.method !== 'POST' || !String(request[0]).endsWith('/event_users/v1.0')) return response;
    isLost = true;
    throw new TypeError('Network request failed');
  }) as typeof fetch;
  await tap('Join');
  await tap('Join for ✦ 4');
  expect(await screen.findByText('Good job!')).toBeTruthy();
  // Without this check the test could pass with no answer lost at all.
  expect(isLost).toBe(true);
  // Asked of the service itself and not read off the screen. A second charge of 4 credits would
  // leave less than 20.
  const { membership } = await (await fetchFromService('/memberships/v1.2/2')).json();
  expect(membership.creditsBalance).toBe(20);
});

test.each([
  ['full', { hasLimitedAttendees: true, maxAttendees: 1 }, 'Sold Out'],
  ['cancelled', { cancelDate: new Date().toISOString() }, 'Event Canceled'],
])('whoever joins an event that is %s by now learns so', async (_, changes, text) => {
  const { fetchFromService } = await renderScreen('PageOrganizationEventDetails', link, { as: 'nora' });
  await tap('Join');
  // The modal has to stand with its price before the event changes. Changed earlier, the event
  // would already show as closed and there would be nothing to tap.
  await screen.findByRole('button', { name: 'Join for ✦ 4' });
  const path = `/events/v1.0/${link.eventId}`;
  const { event } = await (await fetchFromService(path)).json();
  await fetchFromService(path, {
    body: JSON.stringify({ event: { ...event, ...changes } }),
    headers: { 'content-type': 'application/json' },
    method: 'PUT',
  });
  // A refused POST is turned into a bare 409 with an empty body, so the text shown can't come from
  // the answer and has to be worked out from the event.
  globalThis.fetch = async (input, init) => {
    const answer = await fetchFromService(String(input), init);
    const isRefused = init?.method === 'POST' && !answer.ok;
    return isRefused ? Response.json({}, { status: 409 }) : (answer as Response);
  };
  await tap('Join for ✦ 4');
  // The button takes over the closed label, and the alert says the same.
  expect(await screen.findAllByRole('button', { name: text })).toHaveLength(1);
  expect((await answerAlert('OK')).text).toBe(text);
});
