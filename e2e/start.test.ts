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

test('a server that answers something else than settings is asked again', async () => {
  const settings = '**/settings/v1.0/app_config*';
  const { page } = app;
  await page.addInitScript(() => localStorage.clear());
  await page.route(settings, (route) => route.fulfill({ body: '<html>Back soon</html>' }));
  await page.reload();
  await page.getByText('Could not start the app.').waitFor();
  await page.unroute(settings);
  await tap(page, 'Try again');
  await page.getByRole('button', { name: 'Log In' }).first().waitFor();
});

test('a page that is opened before the code it shares with others has arrived waits for it', async () => {
  const { page } = app;
  await page.route('**/__common-*', async (route) => {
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
    indexedDB.open = () => ({}) as IDBOpenDBRequest;
  });
  await page.reload();
  await page.getByRole('button', { name: 'Log In' }).first().waitFor();
});
