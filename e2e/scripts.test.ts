/*
 * Checks how the app copes when its scripts can't be loaded, because the connection fails or
 * because the server already has a newer build. Requests are intercepted in the browser: some are
 * aborted, others answered with the page of another build. The count of page loads then tells
 * whether the app has reloaded itself, which it may do only when nobody loses anything by it.
 */
import type { Page, Route } from 'playwright-core';
import { type App, openApp, tap } from './app';

let app: App;
afterEach(() => app.close());

const location = '/suite/organizations/old-brewery';

/** Puts a newer build in the place of the one that runs, until the page is loaded anew; counts how often it is. */
async function replaceBuild(page: Page) {
  // An object is handed out, so that the caller sees the count go up after this function has
  // returned.
  const loads = { count: 0 };
  const newPage = { body: '<script src="/_expo/static/js/web/index-2.js" defer></script>', contentType: 'text/html' };
  const answer = async (route: Route) => {
    // A script asked for now gets a web page as its answer, as from a server that no longer has
    // it.
    if (route.request().resourceType() !== 'document') return route.fulfill(newPage);
    loads.count += 1;
    // The routes go before the document is let through, so the reloaded page gets its real
    // scripts. Later loads are therefore no longer counted.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    return route.continue();
  };
  // For what it doesn't have a server may send the app's page, as for any path.
  await page.route(/\/_expo\/.*\.js|\/suite\//, answer);
  return loads;
}

test('a page and a picture in it are there after another try when the line has lost their scripts', async () => {
  app = await openApp({ as: 'nora', path: `${location}/membership/member/event_passes` });
  const { page } = app;
  for (const name of ['ModalOrganizationEventPass', 'QRCodePicture']) {
    await page.route(`**/${name}-*`, (route) => route.abort());
  }
  await tap(page, /^Soup Evening/);
  await page.getByText('Something went wrong. Check internet connection.').waitFor();
  // The picture's script stays blocked for now, so the ticket must open without it and offer a
  // Retry of its own.
  await page.unroute('**/ModalOrganizationEventPass-*');
  await tap(page, 'Retry');
  const ticket = page.getByRole('dialog', { name: 'Ticket' });
  await ticket.getByText('The long table').waitFor();
  await ticket.getByRole('button', { name: 'Retry' }).waitFor();
  await page.unroute('**/QRCodePicture-*');
  await tap(page, 'Retry');
  await ticket.locator('img').waitFor();
});

test('a newer build takes over with the next page, but not from under a comment that is being written', async () => {
  app = await openApp({ as: 'nora', path: `${location}/support/ticket-130` });
  const { page } = app;
  const comment = page.getByRole('textbox', { name: 'Add a comment...' });
  await comment.fill('On my way');
  const loads = await replaceBuild(page);
  // Opening the profile needs a script that is now out of reach, while the comment is still
  // unsent.
  await page.getByText('Leo Brandt').click();
  await page.getByText(/^There is a new version of the app/).waitFor();
  await tap(page, 'Back');
  expect(await comment.inputValue()).toBe('On my way');
  expect(loads.count).toBe(0);

  // With the comment empty nothing can be lost, so the same click may now reload the page, exactly
  // once.
  await comment.fill('');
  await page.getByText('Leo Brandt').click();
  await page.getByText('leo@fernhill.example').waitFor();
  expect(loads.count).toBe(1);
});

test('a display at the reception receives guests also after the server has got a newer build', async () => {
  app = await openApp({ as: 'nora' });
  const { page } = app;
  await page.setViewportSize({ height: 768, width: 1024 });
  await page.goto(new URL(`${location}/visitors`, page.url()).href);
  await tap(page, 'More');
  await tap(page, 'Visitor Display', 'menuitem');
  await page.getByText('Welcome to Fernhill').waitFor();
  // The display is already open when the build changes, so the steps of the check-in must work
  // with what was loaded before.
  const loads = await replaceBuild(page);
  await tap(page, 'Check In');
  await tap(page, 'No');
  await page.getByRole('textbox', { name: 'First Name' }).waitFor();
  expect(loads.count).toBe(0);
});
