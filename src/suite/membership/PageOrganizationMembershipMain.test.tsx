/*
 * Tests the membership hub and the plan pages behind it by rendering them as different people of
 * the test service. Most of the hub's tests go through one helper that opens the page and then
 * overwrites the location's settings in the store, so that the expected entries depend on known
 * switches. The others break the network, delete a booking or end a plan, and check what the page
 * shows afterwards.
 */
import { act, screen } from '@testing-library/react-native';
import { pushPage } from '@/navigation/stacks';
import type { Organization, VisibilityType } from '@/suite/organizations/types';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';
/**
 * Keeps what stands before the first comma of a label, so an entry labelled 'Credits, ✦ 24' counts
 * as 'Credits' and the lists below needn't know the values.
 */
const getEntries = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel.split(',')[0]);

const settings: Partial<Organization> = {
  benefitsEnabled: true,
  chargeCardEnabled: true,
  deskBookingEnabled: false,
  eventsEnabled: false,
  servicesEnabled: false,
};

/**
 * Opens the hub as the given person and puts `settings` over the location's record by dispatching
 * the success action of an update. The page must have loaded first, because the organization is
 * read from the store and the helper throws if it isn't there.
 */
async function openHub(as: string, membershipVisibilityType: VisibilityType = 'members') {
  const view = await renderScreen('PageOrganizationMembershipMain', { organizationId }, { as });
  // Matches either the heading that is exactly 'Personal' or any text with 'permission' in it, so
  // the helper also gets past a page that refuses the person.
  await screen.findByText(/^Personal$|permission/);
  const { organizations } = view.store.getState().organizationsReducers;
  const organization = organizations.find(({ id }) => id === organizationId);
  if (!organization) throw new Error('The location is missing.');
  const payload = { organization: { ...organization, ...settings, membershipVisibilityType } };
  await act(async () =>
    view.store.dispatch({ type: 'FETCH_ORGANIZATION_UPDATE_SUCCESS', meta: { organizationId }, payload }),
  );
  return view;
}

const own = ['Plan', 'Credits', 'Bills', 'Payments', 'Room Bookings', 'Benefit Applications', 'Printing'];

// The comparison covers order and repetition: nora has her own 7 entries and 6 of the company, 13
// in all, with 'Plan' through 'Payments' appearing twice. For leo it is 7 and 2.
test.each([
  ['nora', [...own, 'Members', 'Plan', 'Credits', 'Bills', 'Payments', 'Settings']],
  ['leo', [...own, 'Members', 'Credits']],
])('%s finds what is theirs, and of their company what they may see', async (as, entries) => {
  await openHub(as);
  // The company's section may come later than the personal one, and `getEntries` doesn't wait;
  // without this line it could miss the second half.
  expect(await screen.findByText('Kiln Studio')).toBeTruthy();
  expect(getEntries()).toEqual(entries);
});

test('a company that couldn’t be loaded is asked for again', async () => {
  // Begins on another page so that the hub mounts while `fetch` already rejects, before the
  // company is known.
  const view = await renderScreen('PageOrganizationInformationMain', { organizationId }, { as: 'leo' });
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  await act(async () => pushPage({ name: 'PageOrganizationMembershipMain', props: { organizationId } }));
  expect(await screen.findByText('No internet connection.')).toBeTruthy();
  globalThis.fetch = view.fetchFromService as typeof fetch;
  await tap('Retry');
  expect(await screen.findByText('Kiln Studio')).toBeTruthy();
});

test('credits that a deleted booking gives back show as soon as its page has closed', async () => {
  const { fetchFromService } = await openHub('nora');
  expect(await screen.findByText('✦ 24')).toBeTruthy();
  // Asks the test service itself for the booking's id, so the test depends on the title alone.
  const { roomBookings } = await (await fetchFromService('/widget/v1.0/items')).json();
  const { id } = roomBookings.find(({ title }: { title: string }) => title === 'Workshop prep');
  await act(async () =>
    pushPage({ name: 'PageOrganizationRoomBookingDetails', props: { bookingId: id, organizationId } }),
  );
  await tap('Delete');
  await answerAlert('OK');
  // The 3 credits must arrive without the hub being opened anew: it stayed mounted below the
  // details and asks again when it reappears.
  expect(await screen.findByText('✦ 27')).toBeTruthy();
});

test('whoever isn’t a member finds no credits and bills where the pages are open to them', async () => {
  // 'public' opens the page to people without a membership here; the default of the helper is
  // 'members'.
  await openHub('ines', 'public');
  expect(getEntries()).toEqual(['Plan', 'Payments']);
});

test('the plan shows its terms, and that it has ended', async () => {
  // The clock is fixed because the current period depends on it: October 20 falls into Oct 1 – Oct
  // 31.
  const now = new Date('2026-10-20T08:30:00Z');
  const { store } = await renderScreen('PageOrganizationMembershipUserPlan', { organizationId }, { as: 'clara', now });
  expect(await screen.findByText('Team Studio')).toBeTruthy();
  for (const text of [
    'Until Dec 31, 2026',
    'Current Period: Oct 1, 2026 – Oct 31, 2026',
    '✦ 20',
    '50%',
    'Locker',
    'The total price is €305.00',
  ]) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  // The id has to be that of clara's membership, or the action would leave the plan on her page as
  // it is.
  const meta = { membershipId: 4 };
  await act(async () => store.dispatch({ type: 'FETCH_MEMBERSHIP_PLAN_DEACTIVATE_SUCCESS', meta, payload: undefined }));
  expect(screen.getByText('No Plan')).toBeTruthy();
});

// Only nora may see the company's plan. The hub's test agrees: leo gets no 'Plan' entry after
// 'Members', and here the page refuses him even when opened directly.
test.each([
  ['nora', 'Team Room'],
  ['leo', "You don't have permission to access this page."],
  ['mei', "You don't have permission to access this page."],
])('the plan of their company shows %s: %s', async (as, text) => {
  await renderScreen('PageOrganizationMembershipCompanyPlan', { organizationId }, { as });
  expect(await screen.findByText(text)).toBeTruthy();
});
