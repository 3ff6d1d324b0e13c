/*
 * Walks through the lists of people as administrators and as a plain member see them.
 * `openCommunity` opens a given tab for a given person and starts the app on first use. Several
 * tests step between page and service: they drop requests, let them through again, or pad an
 * answer with thousands of people. Routes are set before the load that they are to affect, because
 * requests already answered can't be caught.
 */
import type { Page } from 'playwright-core';
import { type App, openApp, tap } from './app';

const path = '/suite/organizations/old-brewery/community';

let app: App | undefined;
// Emptying the variable makes `openCommunity` start a fresh app, so that people invited or
// approved in one test are unknown to the next.
afterEach(async () => {
  await app?.close();
  app = undefined;
});

const openCommunity = async (as: string, tab: string): Promise<Page> => {
  app ??= await openApp();
  return app.open({ as, path: `${path}?tab=${tab}` });
};

test('an administrator invites somebody, changes their role and removes them', async () => {
  const page = await openCommunity('nora', 'members');
  await tap(page, 'More');
  await tap(page, 'Invite Member', 'menuitem');
  await page.getByRole('textbox', { name: 'First Name' }).fill('Yuki');
  await page.getByRole('textbox', { name: 'Email' }).fill('yuki@fernhill.example');
  await tap(page, 'Send Invitation');
  await page.getByRole('heading', { name: 'Yuki' }).waitFor();
  await page.getByText("yuki@fernhill.example was invited, but the account isn't yet activated.").waitFor();

  await tap(page, 'Edit');
  await tap(page, 'Role, Member');
  await tap(page, 'Administrator', 'radio');
  await tap(page, 'Save');
  // The notes field belongs to the form, so its disappearance tells that the form has closed and
  // "Delete" can be tapped on the page beneath.
  await page.getByRole('textbox', { name: 'Notes' }).waitFor({ state: 'detached' });

  await tap(page, 'Delete');
  await tap(page, 'OK');
  await page.getByRole('heading', { name: 'Yuki' }).waitFor({ state: 'detached' });
  // The list has to be there before Yuki is counted; on a page still empty, zero would prove
  // nothing.
  await page.getByText('Amir Haddad').waitFor();
  expect(await page.getByText('Yuki').count()).toBe(0);
});

test('an administrator lets somebody in, and the number on the tab goes down', async () => {
  const page = await openCommunity('nora', 'requests');
  await page.getByRole('tab', { name: 'Requests 2' }).waitFor();
  await tap(page, /Ruben Okafor/, 'link');
  await tap(page, 'Approve');
  await page.getByText("This member doesn't have a plan.").waitFor();
  await tap(page, 'Back');
  await page.getByRole('tab', { name: 'Requests 1' }).waitFor();
  await tap(page, 'Members', 'tab');
  const rows = page.getByRole('listitem').filter({ visible: true });
  // Starts the search from the far end of the list, where its shrinking moves the page the
  // furthest.
  await rows.last().scrollIntoViewIfNeeded();
  const search = page.getByRole('searchbox', { name: 'Search' });
  // With each letter the list gets shorter, and moves.
  await search.pressSequentially('northlight ruben');
  expect(await search.inputValue()).toBe('northlight ruben');
  // With no second row left, the search has narrowed the list to one person at most.
  await rows.nth(1).waitFor({ state: 'detached' });
  expect(await page.getByText('Ruben Okafor').filter({ visible: true }).count()).toBe(1);
  await search.press('Enter');
  // The keyboard types into whatever has the focus. That the "x" lands in the field shows that
  // Enter hasn't taken the focus away, and "mei" below shows the same for the button that clears.
  await page.keyboard.type('x');
  expect(await search.inputValue()).toBe('northlight rubenx');
  await tap(page, 'Clear');
  await page.keyboard.type('mei');
  expect(await search.inputValue()).toBe('mei');
});

test('a list that doesn’t come says so and tries again, while the others show', async () => {
  const page = await openCommunity('nora', 'members');
  await page.getByText('Amir Haddad').waitFor();
  // Drops just the requests for this one list, so the members still load after the reload.
  await page.route('**/membership_requests/**', (route) => route.abort());
  await page.reload();
  await page.getByText('Amir Haddad').waitFor();
  await tap(page, /^Requests/, 'tab');
  await page.getByText('No internet connection.').waitFor();
  // Takes the same pattern as above, which is how the route is found again. The retry then reaches
  // the service.
  await page.unroute('**/membership_requests/**');
  await tap(page, 'Retry');
  await page.getByText('No internet connection.').waitFor({ state: 'detached' });
  await page.getByText('Daan Visser').waitFor();
});

test('on a wide window administrators sort a table, whose button opens something else than its row', async () => {
  const page = await openCommunity('nora', 'members');
  await page.setViewportSize({ height: 800, width: 1280 });
  // Looked up anew at each use, so it means whichever row is first after the latest sorting.
  const first = page.getByRole('listitem').first();
  await tap(page, 'Credit Balance');
  await first.getByText('Elif Kaya').waitFor();
  // A second tap on the same heading turns the order round: Elif Kaya was first, now it is Amir
  // Haddad.
  await tap(page, 'Credit Balance');
  await first.getByText('Amir Haddad').waitFor();

  await tap(page, 'Assign Plan');
  await page.getByRole('heading', { name: 'Assign Plan' }).waitFor();
  await tap(page, 'Close');
  await tap(page, 'Elif Kaya', 'link');
  await page.getByRole('heading', { name: 'Elif Kaya' }).waitFor();
});

test('thousands of members are there at the next start, also offline', async () => {
  app = await openApp({ as: 'nora' });
  const { page } = app;
  await page.route('**/old-brewery/memberships', async (route) => {
    const response = await route.fetch();
    const { memberships, users } = await response.json();
    // Gives the ids 1000 to 3999. Each one makes a membership and a user that belong together:
    // 1000 refers to `person-1000`, who is called "Aaron 1000". The remaining fields are copied
    // from the third real entry.
    const numbers = Array.from({ length: 3000 }, (_, index) => index + 1000);
    const json = {
      memberships: [...memberships, ...numbers.map((id) => ({ ...memberships[2], id, userRef: `person-${id}` }))],
      users: [...users, ...numbers.map((id) => ({ ...users[2], id: `person-${id}`, name: `Aaron ${id}` }))],
    };
    // Passing the response on keeps its status and headers, while `json` replaces the body.
    await route.fulfill({ json, response });
  });
  await page.goto(new URL(`${path}?tab=members`, page.url()).href);
  await page.getByText(/Aaron 1000/).waitFor();
  // The connection may be cut only after both lists are stored, or the reload could come before
  // the writing has ended. An entry that doesn't exist yet counts as not ready, and the wait goes
  // on.
  await page.waitForFunction(() =>
    ['memberships', 'users'].every((slice) =>
      localStorage.getItem(`primary.${slice}Reducers.whole`)?.includes('database'),
    ),
  );
  // Hits addresses with a version in their path, such as `/room_bookings/v1.0`. Others still pass,
  // so the page itself can load while its data can't.
  await page.route(/\/v\d+\.\d+(\/|\?|$)/, (route) => route.abort());
  await page.reload();
  await page.getByText('No internet connection.').filter({ visible: true }).first().waitFor();
  await page.getByText(/Aaron 1000/).waitFor();
});

test('a member sees people and companies, and none of what administrators do', async () => {
  const page = await openCommunity('leo', 'requests');
  await page.getByRole('tab', { name: 'Companies' }).waitFor();
  // Leo asked for the requests by address, yet gets two tabs: companies and members.
  expect(await page.getByRole('tab').count()).toBe(2);
  await tap(page, 'Members', 'tab');
  await tap(page, /Jonas Weber/, 'link');
  await page.getByText('jonas@fernhill.example').waitFor();
  expect(await page.getByText(/Bills|Plan|Delete|Edit/).count()).toBe(0);
  // Goes to a request by its address, since no link leads a member there: everything from "users"
  // on is replaced.
  await page.goto(page.url().replace(/users.*/, 'requests/request-of-daan'));
  await page.getByText("You don't have permission to access this page.").waitFor();
});
