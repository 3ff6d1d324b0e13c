import { type App, openApp } from './app';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

test('the app starts and greets whoever is signed out', async () => {
  await app.page.getByText('Fernhill', { exact: true }).first().waitFor();
  await app.page.getByRole('button', { name: 'Log In' }).first().waitFor();
});
