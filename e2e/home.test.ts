/*
 * Checks which tiles the start page offers to whom, and what it remembers, asks for and scrolls
 * to. `openHome` rewrites the service's answer so that the locations have the listed features
 * switched on; `getTiles` then reduces the links to location and feature. The tests on scrolling
 * and on counting requests start the app without that rewriting.
 */
import type { Page } from 'playwright-core';
import { type App, openApp, tap, tapOn } from './app';

/** What the sample's locations may still have switched off. */
const everyFeature = {
  benefitsEnabled: true,
  deskBookingEnabled: true,
  eventsEnabled: true,
  servicesEnabled: true,
  streamEnabled: true,
  supportEnabled: true,
  visitorsEnabled: true,
};

/**
 * The question mark at the end limits this to requests with a query directly after the version.
 */
const organizationsRequest = /\/organizations\/v1\.0\?/;

let app: App | undefined;
// Routes go before the app does: a handler still waiting for an answer would fail once its page is
// closed, and such errors are ignored here.
afterEach(async () => {
  // Home may still be asking for its locations.
  await app?.page.unrouteAll({ behavior: 'ignoreErrors' });
  await app?.close();
});

/** Home with every feature of its locations in use. */
async function openHome(as?: string): Promise<Page> {
  app = await openApp({ as });
  const { page } = app;
  await page.route(organizationsRequest, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    // The features are spread last, so they override what the service has sent.
    const organizations = json.organizations.map((organization: object) => ({ ...organization, ...everyFeature }));
    await route.fulfill({ json: { ...json, organizations }, response });
  });
  // The app had loaded before the route existed. The reload makes it ask again, this time through
  // the route.
  await page.reload();
  return page;
}

/** The tiles by the pages that they open, such as "old-brewery/rooms". */
const getTiles = (page: Page) =>
  page
    .getByRole('link')
    .evaluateAll((links) =>
      links.flatMap((link) => link.getAttribute('href')?.match(/^\/suite\/organizations\/([^/]+\/[^/]+)$/)?.[1] ?? []),
    );

/**
 * Writes out the tiles of one location: `at('harbour-loft', 'rooms information')` gives
 * `harbour-loft/rooms` and `harbour-loft/information`.
 */
const at = (organizationId: string, features: string) =>
  features.split(' ').map((feature) => `${organizationId}/${feature}`);

/**
 * The order counts, because the lists are compared place by place.
 */
const member = 'rooms desks membership community stream events benefits shop visitors access support information';
const networkMember = 'rooms desks events information';

// People find their own location first, so ines has the two the other way round from leo. For the
// administrator the replacement puts analytics before the information tile and settings after it.
test.each<[string, string, string[]]>([
  [
    'an administrator',
    'nora',
    [
      ...at('old-brewery', member.replace('information', 'analytics information settings')),
      ...at('harbour-loft', member),
    ],
  ],
  ['a member', 'leo', [...at('old-brewery', member), ...at('harbour-loft', networkMember)]],
  ['a member of another location', 'ines', [...at('harbour-loft', member), ...at('old-brewery', networkMember)]],
  ['a stranger', 'sam', at('harbour-loft', 'rooms information')],
])('%s finds what they may use', async (_, as, tiles) => {
  const page = await openHome(as);
  // Until the service has said who is there, they see what a stranger sees.
  await page.waitForFunction((count) => document.querySelectorAll('a').length >= count, tiles.length);
  expect(await getTiles(page)).toEqual(tiles);
});

test('what somebody saw last is there at the next start, also offline', async () => {
  const page = await openHome('nora');
  await page.getByRole('link', { name: 'Settings' }).waitFor();
  // Both entries must hold nora's data before the connection is cut, or the next start would have
  // nothing to show.
  await page.waitForFunction(() =>
    ['memberships', 'settings'].every((slice) => localStorage.getItem(`primary.${slice}Reducers`)?.includes('nora')),
  );
  // The latest route is asked first, so this one also stops the request for the locations that
  // `openHome` answers.
  await page.route(/\/v\d+\.\d+(\/|\?|$)/, (route) => route.abort());
  await page.reload();
  await page.getByRole('link', { name: 'Settings' }).waitFor();
});

test('whoever comes back finds the cards where they had swiped to', async () => {
  app = await openApp({ as: 'leo' });
  const { page } = app;
  const card = page.getByRole('button', { name: /^Soup Evening/ });
  await card.scrollIntoViewIfNeeded();
  // The place is measured against the window, so it is the same again only if the row of cards is
  // scrolled as before.
  const place = await card.boundingBox();
  await tap(page, 'Rooms', 'link');
  await tap(page, 'Back');
  expect(await card.boundingBox()).toEqual(place);
});

test("who can't swipe gets to the next cards by their dots", async () => {
  app = await openApp({ as: 'leo' });
  const card = app.page.getByRole('button', { name: /^Soup Evening/ });
  const getStart = async () => (await card.boundingBox())?.x ?? 0;
  expect(await getStart()).toBeGreaterThan(390);
  // The dots are hidden from assistive technology, so they are found by their attributes instead
  // of a role. The card's position picks the dot: one that starts at 800 gives floor(800 / 390) =
  // 2, the third dot.
  await tapOn(app.page.locator('[aria-hidden="true"] > [tabindex="-1"]').nth(Math.floor((await getStart()) / 390)));
  // Waits for the scrolling to bring the card in; a missing element counts as still outside.
  await app.page.waitForFunction(
    (element) => (element?.getBoundingClientRect().x ?? 390) < 390,
    await card.elementHandle(),
  );
});

test('a sign-in and a return to the app each ask for the locations once', async () => {
  app = await openApp();
  const { getCode, page } = app;
  const logIn = page.getByRole('button', { name: 'Log In' });
  await logIn.waitFor();
  let count = 0;
  // Counting starts after the first screen has come up, so that it is about the sign-in.
  page.on('request', (request) => {
    if (organizationsRequest.test(request.url())) count += 1;
  });

  await tapOn(logIn);
  await page.getByRole('textbox', { name: 'Email' }).fill('leo@fernhill.example');
  await tap(page, 'Continue');
  const code = page.getByRole('textbox', { name: 'Confirmation Code' });
  await code.waitFor();
  await code.fill(getCode());
  await page.getByRole('link', { name: 'Membership' }).waitFor();
  // Leaves time for a second request, which would otherwise come after the check.
  await page.waitForTimeout(1500);
  expect(count).toBe(1);

  // Set up before the events below, because the request may follow them at once.
  const asked = page.waitForRequest(organizationsRequest);
  await page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      // Puts a value of its own over the browser's read-only one. It has to be configurable, or
      // the second round couldn't change "hidden" to "visible".
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  await asked;
  await page.waitForTimeout(500);
  // One from the sign-in and one from the return.
  expect(count).toBe(2);
});
