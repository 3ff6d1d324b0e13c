/*
 * Checks who gets to see what about Leo, his location and its events. Most tests ask for the same
 * path as each of the viewers, and compare those whose answer holds a telltale text with those
 * expected. The viewers' order is kept throughout, so the expected lists have to follow it.
 * Services are created anew for each question or test, so that one choice doesn't affect the next.
 */
import type { User } from '@/suite/people/types';
import { createSend } from '../fetch';
import { createService } from '../index';

/** An administrator in Leo's company, a member beside him, one of another location, a stranger, and nobody. */
const viewers = ['nora', 'mei', 'ines', 'sam', undefined];

/** Those whose answer holds the text, once Leo has made his choices. */
async function getReaders(path: string, text: string, choices: Partial<User> = {}) {
  const service = createService();
  const leo = createSend(service, 'leo');
  // The profile is read and sent back whole, with only the choices laid over it. This has to be
  // finished before the viewers ask.
  const { user } = await leo('GET', '/users/v1.0/leo');
  await leo('PUT', '/users/v1.1/leo', { user: { ...user, ...choices } });
  const answers = await Promise.all(viewers.map((viewer) => createSend(service, viewer)('GET', path)));
  // Searching the whole answer as text also finds what is nested deep inside it. `Promise.all`
  // keeps the order, so an index means the same viewer in both lists.
  return viewers.filter((_, index) => JSON.stringify(answers[index]).includes(text));
}

test.each([
  ['admins', ['nora']],
  ['members', ['nora', 'mei']],
  ['networkMembers', ['nora', 'mei', 'ines']],
  ['public', viewers],
] as const)(
  'an e-mail address that is for %s stays with them, wherever the person appears',
  async (choice, readers) => {
    const choices = { emailVisibilityType: choice };
    expect(await getReaders('/users/v1.0/leo', 'leo@', choices)).toEqual(readers);
    // The list of memberships is expected to tell nothing to somebody who isn't signed in, so
    // `undefined` drops out: for `public`, five readers become four.
    const signedIn = readers.filter(Boolean);
    expect(await getReaders('/organizations/v1.0/old-brewery/memberships', 'leo@', choices)).toEqual(signedIn);
    expect(await getReaders('/events/v1.0/soup-evening', 'leo@', choices)).toEqual(readers);
  },
);

// Nora shares Leo's company and Mei doesn't, so the company's row expects Nora alone, just as the
// managers' row does. Mei is added with the branch, and Ines with the network.
test.each([
  ['USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH_MANAGERS', ['nora']],
  ['USER_PROFILE_IN_BOOKINGS_VISIBILITY_COMPANY', ['nora']],
  ['USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH', ['nora', 'mei']],
  ['USER_PROFILE_IN_BOOKINGS_VISIBILITY_NETWORK', ['nora', 'mei', 'ines']],
] as const)(
  'a name that is shown by %s stands on the bookings of rooms and desks for nobody else',
  async (choice, readers) => {
    const choices = { profileInBookingsVisibility: choice };
    const ahead = `/rooms/v1.0/quiet-corner/bookings?startDate=${Date.now()}`;
    expect(await getReaders(ahead, 'Brandt', choices)).toEqual(readers);
    expect(await getReaders('/organizations/v1.0/old-brewery/desk_bookings', 'Brandt', choices)).toEqual(readers);
  },
);

// Here Leo's profile is sent back unchanged, so the rows test what holds without any choice. Texts
// with quotes have to be spelled as `JSON.stringify` writes them, without a space after the colon.
test.each([
  ['the Wi-Fi password', '/organizations/v1.0', 'barley-and-hops', ['nora', 'mei', 'ines']],
  ['bank details', '/organizations/v1.0/old-brewery', 'DE02 1203', ['nora', 'mei', 'ines']],
  ['what a member owes', '/organizations/v1.0/old-brewery/memberships', '"billBalanceTotal":-95', ['nora']],
  ['a member’s card', '/users/v1.1/leo/payment_methods?organizationRef=old-brewery', 'Mastercard', ['nora']],
  [
    'what a member has paid',
    '/transactions/v1.2/money?organizationRef=old-brewery&userRef=leo',
    'BOOKING_PAYMENT',
    ['nora'],
  ],
  ['what a company pays', '/companies/v1.0/kiln-studio', 'billingAddress', ['nora']],
  ['what a ticket cost', '/events/v1.0/soup-evening', 'paymentType', ['nora', 'mei']],
  ['how a booking was paid', '/organizations/v1.0/old-brewery/desk_bookings', '"credits":{', ['nora', 'mei']],
  ['who sits where', '/organizations/v1.0/old-brewery/desk_bookings', 'deskRef', ['nora', 'mei', 'ines']],
])('%s doesn’t reach everybody who asks', async (_, path, text, readers) => {
  expect(await getReaders(path, text)).toEqual(readers);
});

test.each([
  ['admins', ['nora']],
  ['members', ['nora', 'mei']],
  ['networkMembers', ['nora', 'mei', 'ines']],
  ['public', viewers],
])('an event for %s is in nobody else’s list', async (visibilityType, readers) => {
  const service = createService();
  const path = '/events/v1.0/pricing-talk';
  const nora = createSend(service, 'nora');
  // Only the visibility changes: the rest of the event is sent back as it was read. The lists are
  // fetched after this has been answered.
  await nora('PUT', path, { event: { ...(await nora('GET', path)).event, visibilityType } });
  const lists = await Promise.all(
    viewers.map((viewer) => createSend(service, viewer)('GET', '/organizations/v1.3/old-brewery/events')),
  );
  // Compares ids instead of searching the text, so another event that merely mentions this one
  // wouldn't count.
  const hasEvent = ({ events }: { events: { id: string }[] }) => events.some(({ id }) => id === 'pricing-talk');
  expect(viewers.filter((_, index) => hasEvent(lists[index]))).toEqual(readers);
});

test.each(['events', 'services', 'benefits'])(
  'what only administrators see tells nobody else that it is new: %s',
  async (list) => {
    const service = createService();
    const nora = createSend(service, 'nora');
    // The singular, such as `event` from `events`, is the key of the item both in the request and
    // in the answer.
    const what = list.slice(0, -1);
    const draft = { options: [], title: 'New', visibilityType: 'admins' };
    const { [what]: made } = await nora('POST', `/${list}/v1.0`, { [what]: draft });
    const told = JSON.stringify(await createSend(service, 'leo')('GET', '/notifications/v1.0'));
    // Looks for the id that the service gave, as a title like `New` could also stand in an
    // unrelated notification.
    expect(told).not.toContain(made.id);
  },
);
