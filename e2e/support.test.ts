/*
 * Takes tickets from a member's report to their solution, and through an answer that gets lost on
 * the way. In the first test Leo and Nora work on the same ticket in two pages, and Leo's list and
 * ticket must show what Nora did. In the second a route lets the ticket reach the service but
 * keeps the answer from the page, which then starts anew from home.
 */
import { join } from 'node:path';
import { type App, openApp, tap } from './app';

const support = '/suite/organizations/old-brewery/support';

let app: App | undefined;
afterEach(async () => {
  await app?.close();
  app = undefined;
});

test('a member reports a problem with a photo, and an administrator solves it', async () => {
  app = await openApp({ as: 'leo', path: support });
  const { page: member } = app;
  await tap(member, 'Create Ticket');
  await tap(member, /^Type/);
  await tap(member, 'Repair and Maintenance', 'radio');
  await member.getByRole('textbox', { name: 'How can we help?' }).fill('The lamp in the Hall hums.');
  await tap(member, 'Submit');
  await tap(member, /The lamp in the Hall hums/, 'link');
  const chooser = member.waitForEvent('filechooser');
  await tap(member, 'Attach');
  await tap(member, 'Gallery', 'menuitem');
  await (await chooser).setFiles(join(process.cwd(), 'service', 'pictures', 'lamp.jpg'));
  await member.getByRole('button', { name: 'Photo' }).waitFor();

  const administrator = await app.open({ as: 'nora', path: support });
  await tap(administrator, /The lamp in the Hall hums/, 'link');
  const photo = administrator.getByRole('button', { name: 'Photo' }).locator('img');
  await photo.waitFor();
  expect(await photo.evaluate((image: HTMLImageElement) => image.decode().then(() => image.naturalWidth))).toBe(880);
  await administrator.getByLabel('Add a comment...').fill('It has a new bulb.');
  await tap(administrator, 'Send');
  await tap(administrator, /^Status/);
  await tap(administrator, 'Solved', 'radio');
  await administrator.getByText('changed status to Solved').waitFor();

  await member.goBack();
  await member.reload();
  // The name has to hold the text and, after it, "Solved", so this link is found only once the
  // list shows the new status.
  await tap(member, /The lamp in the Hall hums.*Solved/, 'link');
  await member.getByText('It has a new bulb.').waitFor();
});

test('whoever starts anew after an answer got lost learns on home that the ticket is there, and has one', async () => {
  app = await openApp({ as: 'leo', path: support });
  const { page } = app;
  await tap(page, 'Create Ticket');
  await tap(page, /^Type/);
  await tap(page, 'Cleaning', 'radio');
  await page.getByRole('textbox', { name: 'How can we help?' }).fill('The kettle is grey inside.');
  let isSent = false;
  await page.route('**/tickets/v1.0*', async (route) => {
    // Until the ticket is sent, anything but a POST goes through; afterwards every request to this
    // address is aborted, whether it reads or sends again.
    if (isSent || route.request().method() !== 'POST') return isSent ? route.abort() : route.continue();
    // This sends the request on to the service and awaits its answer, so the ticket exists when
    // the page is told that the request failed.
    await route.fetch();
    isSent = true;
    return route.abort();
  });
  await tap(page, 'Submit');
  await page.getByText('No internet connection.').waitFor();
  // The page is left next, and its memory with it: the attempt must be in storage by then, or the
  // new start knows nothing of it.
  await page.waitForFunction(() => localStorage.getItem('primary.attemptsReducers')?.includes('kettle'));

  // The start below must reach the service again to learn what became of the attempt.
  await page.unrouteAll();
  await page.goto(new URL('/', page.url()).href);
  await page.getByText(/^Your last attempt went through/).waitFor();
  await tap(page, 'OK');
  await tap(page, 'Support', 'link');
  await page.getByRole('link', { name: /The kettle is grey inside/ }).waitFor();
  // A second link would mean that the attempt had been sent again as another ticket.
  expect(await page.getByRole('link', { name: /The kettle is grey inside/ }).count()).toBe(1);
});
