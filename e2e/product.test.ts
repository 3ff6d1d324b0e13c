/*
 * Checks that what an editor saves on the product pages takes effect: colours on another person's
 * home, and terms in the form when it is opened again. Each test has an app of its own.
 */
import { type App, openApp, tap } from './app';

let app: App | undefined;
afterEach(async () => {
  await app?.close();
  app = undefined;
});

test('home wears the colours that an editor has given the network', async () => {
  app = await openApp({ as: 'nora', path: '/suite/product/appearance' });
  const { page } = app;
  await tap(page, 'Edit');
  await page.getByRole('textbox', { name: 'Background Top Color' }).fill('#12484C');
  await page.getByRole('textbox', { name: 'Background Bottom Color' }).fill('#4C8560');
  await tap(page, 'Save');
  await page.getByText('#4C8560').waitFor();

  const home = await app.open({ as: 'leo' });
  const ground = home.locator('[style*="linear-gradient"]').first();
  await ground.waitFor();
  // The browser reports colours as decimal numbers: #12484C is 18, 72, 76 and #4C8560 is 76, 133,
  // 96, from top to bottom.
  expect(await ground.evaluate((element) => getComputedStyle(element).backgroundImage)).toBe(
    'linear-gradient(rgb(18, 72, 76), rgb(76, 133, 96))',
  );
});

test('the terms that an editor has written are there when the form opens again', async () => {
  app = await openApp({ as: 'nora', path: '/suite/product/general' });
  const { page } = app;
  const text = page.getByRole('textbox', { name: 'Terms of Use' });
  await tap(page, /Terms of Use/);
  await text.fill('Water the plants.');
  await tap(page, 'Save');
  // The old form has to be gone first, or the text read below could be the one typed into it.
  await text.waitFor({ state: 'detached' });
  await tap(page, /Terms of Use/);
  expect(await text.inputValue()).toBe('Water the plants.');
});
