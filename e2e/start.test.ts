import { type App, appName, openApp } from './app';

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
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('button', { name: 'Log In' }).first().waitFor();
});
