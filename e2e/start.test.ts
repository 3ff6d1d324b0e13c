/*
 * Checks how the web app starts when all is well and when scripts, settings, shared code or the
 * database fail it. One app is opened for the whole file, and the tests run on its page one after
 * the other. Therefore each test that gets in the way of requests takes its routes away again, and
 * the one that leaves the app's address returns to it. Scripts added with `addInitScript` stay,
 * and run at each later load too.
 */
import { type App, appName, openApp, tap } from './app';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

test('the app starts and greets whoever is signed out', async () => {
  await app.page.getByText(appName, { exact: true }).first().waitFor();
  await app.page.getByRole('button', { name: 'Log In' }).first().waitFor();
});

test('a page whose first scripts got lost starts anew by itself', async () => {
  const { page } = app;
  let askedCount = 0;
  await page.route('**/_expo/static/js/web/index-*', (route) => {
    askedCount += 1;
    // What the page asks for ahead is lost, too.
    return askedCount <= 2 ? route.abort() : route.continue();
  });
  await page.reload();
  await page.getByRole('button', { name: 'Log In' }).first().waitFor();
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  // Requests one and two were aborted, so the button can only have come from a third or later one.
  expect(askedCount).toBeGreaterThan(2);
});

test('a server that answers something else than settings is asked again', async () => {
  const settings = '**/settings/v1.0/app_config*';
  const { page } = app;
  // Runs before the page's own scripts, so nothing kept from an earlier start can take the place
  // of the answer.
  await page.addInitScript(() => localStorage.clear());
  // Without a status given, this is answered with 200: only the body shows that it isn't settings.
  await page.route(settings, (route) => route.fulfill({ body: '<html>Back soon</html>' }));
  await page.reload();
  await page.getByText('Could not start the app.').waitFor();
  await page.unroute(settings);
  await tap(page, 'Try again');
  await page.getByRole('button', { name: 'Log In' }).first().waitFor();
});

test('the network’s privacy policy is read at its own address, from which nothing leads into the app', async () => {
  const { page } = app;
  const home = page.url();
  await page.goto(new URL('/privacy/', home).href);
  await page.getByText('We keep what we need').waitFor();
  expect(await page.getByRole('link').or(page.getByRole('button')).count()).toBe(0);
  await page.goto(home);
});

test('a page that is opened before the code it shares with others has arrived waits for it', async () => {
  const { page } = app;
  await page.route('**/__common-*', async (route) => {
    // The request is held until the page shows that it is waiting; a page that shows nothing lets
    // this time out.
    await page.getByRole('progressbar').waitFor();
    await route.continue();
  });
  await page.reload();
  await tap(page, 'Log In');
  await page.getByRole('textbox', { name: 'Email' }).waitFor();
  // The browser may have asked for it twice, and nothing loads any more.
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('a browser whose database doesn’t answer shows the app all the same', async () => {
  const { page } = app;
  await page.addInitScript(() => {
    localStorage.setItem('primary.usersReducers', 'kept in database');
    // The object returned never reports success or failure, so whoever waits for it would wait for
    // ever.
    indexedDB.open = () => ({}) as IDBOpenDBRequest;
  });
  await page.reload();
  await page.getByRole('button', { name: 'Log In' }).first().waitFor();
});
