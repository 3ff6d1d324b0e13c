/*
 * Checks what a details page shows when its record is already in the store but the new request for
 * it fails. Each test loads the record through the ordinary test service, then replaces fetch so
 * that this one record gets a chosen response, and then opens the page. A 404 must replace the
 * saved record with a text about its absence, for every page in the table. A 500 must leave the
 * record on the screen.
 */
import { act, screen } from '@testing-library/react-native';
import { pushPage } from '@/navigation/stacks';
import type { ScreenName } from '@/navigation/table';
import type { Thunk } from '@/store/store';
import { renderScreen } from '../test/renderScreen';
import { fetchBenefitGet } from './benefits/requests';
import { fetchCompanyGet } from './community/companies/requests';
import { fetchCreditOptionGet } from './credits/requests';
import { fetchDeskGet } from './desks/requests';
import { fetchEventGet } from './events/requests';
import { fetchGuideGet } from './information/guides/requests';
import { fetchPlanGet } from './plans/requests';
import { fetchRoomGet } from './rooms/requests';
import { fetchServiceGet } from './services/requests';
import { fetchActivityGet } from './stream/requests';
import { fetchTicketGet } from './support/requests';
import { fetchVisitGet } from './visitors/requests';

/**
 * Passed to every page as a prop beside the id of its record.
 */
const organizationId = 'old-brewery';

/** How a page's record is read, by the property that names it. */
const pages: [page: ScreenName, ids: Record<string, string>, read: Thunk<Promise<unknown>>][] = [
  ['PageOrganizationBenefitDetails', { benefitId: 'climbing' }, fetchBenefitGet({ benefitId: 'climbing' })],
  ['PageOrganizationCommunityCompanyMain', { companyId: 'kiln-studio' }, fetchCompanyGet({ companyId: 'kiln-studio' })],
  [
    'PageOrganizationCommunityCreditOptionDetails',
    { creditOptionId: 'old-brewery-10' },
    fetchCreditOptionGet({ creditOptionId: 'old-brewery-10' }),
  ],
  [
    'PageOrganizationCommunityPlanDetails',
    { planId: 'old-brewery-night-owl' },
    fetchPlanGet({ planId: 'old-brewery-night-owl' }),
  ],
  ['PageOrganizationDeskDetails', { deskId: 'hall-table' }, fetchDeskGet({ deskId: 'hall-table' })],
  ['PageOrganizationEventDetails', { eventId: 'pricing-talk' }, fetchEventGet({ eventId: 'pricing-talk' })],
  ['PageOrganizationInformationGuideMain', { guideId: 'coffee' }, fetchGuideGet({ guideId: 'coffee' })],
  ['PageOrganizationRoomCalendar', { roomId: 'linden-room' }, fetchRoomGet({ roomId: 'linden-room' })],
  ['PageOrganizationRoomDetails', { roomId: 'linden-room' }, fetchRoomGet({ roomId: 'linden-room' })],
  ['PageOrganizationServiceDetails', { serviceId: 'coffee-pass' }, fetchServiceGet({ serviceId: 'coffee-pass' })],
  ['PageOrganizationStreamActivityMain', { activityId: 'oranges' }, fetchActivityGet({ activityId: 'oranges' })],
  ['PageOrganizationSupportTicketMain', { ticketId: 'ticket-128' }, fetchTicketGet({ ticketId: 'ticket-128' })],
  ['PageOrganizationVisitorsVisitMain', { visitId: 'sample-visit-1' }, fetchVisitGet({ visitId: 'sample-visit-1' })],
];

/**
 * The optional group lets a name of two words through: "This room may not exist" and "This credit
 * option may not exist" both match. The second branch is for the page that words it differently.
 */
const textMissing = /^This \S+( option)? may not exist|^The post is missing/;

/** Opens the page of a record that was loaded before, and whose request now ends like this. */
async function openKnown([name, ids, read]: (typeof pages)[number], answer: () => Response) {
  // The app starts on another page, so the record's page isn't mounted until the failing answer is
  // in place.
  const { fetchFromService, store } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  // Must run before fetch is replaced. Otherwise the store would hold no copy, and the tests
  // couldn't tell a dropped record from one that was never loaded.
  await act(() => store.dispatch(read));
  // Each row names exactly one id, and only the first value would be intercepted if there were
  // more.
  const [id = ''] = Object.values(ids);
  // Only addresses that end with the id get the chosen answer: one ending in "/linden-room" does,
  // while one that goes on after the id reaches the test service. The answer is a function because
  // the body of a Response can be read only once, and the page may ask again.
  globalThis.fetch = (async (url: string, init?: RequestInit) =>
    url.endsWith(`/${id}`) ? answer() : fetchFromService(url, init)) as typeof fetch;
  await act(async () => pushPage({ name, props: { ...ids, organizationId } }));
}

test.each(pages)('%s shows no saved copy of what was deleted', async (...page) => {
  await openKnown(page, () => Response.json({ error: {} }, { status: 404 }));
  expect(await screen.findByText(textMissing)).toBeTruthy();
});

test('a failure that says nothing of the record leaves it there', async () => {
  await openKnown(
    ['PageOrganizationRoomDetails', { roomId: 'linden-room' }, fetchRoomGet({ roomId: 'linden-room' })],
    () => Response.json({ error: {} }, { status: 500 }),
  );
  // This heading comes from the room's own title, so finding it proves that the saved record is
  // still drawn.
  expect(await screen.findByRole('heading', { name: 'About Linden Room' })).toBeTruthy();
  expect(screen.queryByText(textMissing)).toBeNull();
});
