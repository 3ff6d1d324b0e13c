/*
 * Follows signing in and out through the pages, with a second window of the same browser as
 * witness that both show the same person. The second window is opened by the first with
 * `window.open`, so they share what the browser stores. The codes that would come by mail are read
 * with `getCode`, after the page has asked for one. What one window does is then awaited in the
 * other without reloading it.
 */
import { join } from 'node:path';
import { type App, appName, openApp, tap, tapOn } from './app';

let app: App | undefined;
afterEach(() => app?.close());

test('two windows of a browser show the same person', async () => {
  app = await openApp({ as: 'nora', path: '/suite/account' });
  const { getCode, page } = app;
  // Waiting for the popup and opening it start together, so the event can't pass unheard. `void`
  // keeps the new window from being the result, which `evaluate` would try to hand back to the
  // test.
  const [other] = await Promise.all([
    page.waitForEvent('popup'),
    page.evaluate(() => void window.open(window.location.href)),
  ]);
  await other.getByRole('heading', { name: 'Nora Lind' }).waitFor();
  await tap(page, 'More');
  await tapOn(page.getByText('Log out'));
  // Nobody logged out in this window: its button shows that the news arrived from the first one.
  await tap(other, 'Log In');

  await other.getByRole('textbox', { name: 'Email' }).fill('leo@fernhill.example');
  await tap(other, 'Continue');
  await other.getByRole('textbox', { name: 'Confirmation Code' }).waitFor();
  // The code is read only after its field has appeared, when it has been asked for with Leo's
  // address.
  await other.getByRole('textbox', { name: 'Confirmation Code' }).fill(getCode());
  await page.getByRole('heading', { name: 'Leo Brandt' }).waitFor();
});

test('a new person signs in, is welcomed once for all windows, changes photo and name, finds them after a reload, and signs out', async () => {
  app = await openApp();
  const { getCode, page } = app;
  const fill = (name: string, text: string) => page.getByRole('textbox', { name }).fill(text);

  await tap(page, 'Log In');
  await fill('Email', 'ada@fernhill.example');
  await tap(page, 'Continue');
  // The link leads back to the email field, so the code used below belongs to the second address,
  // Ida's.
  await page.getByRole('link', { name: 'Wrong email?' }).press('Enter');
  await fill('Email', 'ida@fernhill.example');
  await tap(page, 'Continue');
  await page.getByRole('textbox', { name: 'Confirmation Code' }).waitFor();
  await fill('Confirmation Code', getCode());

  // Opened in the middle of the welcome, so the second window starts with the same greeting.
  const [other] = await Promise.all([page.waitForEvent('popup'), page.evaluate(() => void open('/'))]);
  const welcomeElsewhere = other.getByRole('heading', { name: `Welcome to ${appName}` });
  await welcomeElsewhere.waitFor();
  await tap(page, 'Continue');
  await page.getByRole('heading', { name: 'Data & Privacy' }).waitFor();
  await tap(page, 'Continue');

  await fill('First Name', 'Ida');
  await tap(page, 'Continue');
  await page.getByText('Email Visibility').waitFor();
  await tap(page, 'Continue');
  await page.getByRole('heading', { name: 'Terms of Use' }).waitFor();
  await tap(page, 'Continue');
  await page.getByRole('heading', { name: "You're All Set" }).waitFor();
  // Only the first window was led through the steps; the greeting in the other has to go by
  // itself.
  await welcomeElsewhere.waitFor({ state: 'hidden' });
  await tap(page, 'Done');

  await tap(page, 'Account');
  await page.getByRole('heading', { name: 'Ida' }).waitFor();
  await tap(page, 'Name, Phone Number, About');
  await tap(page, 'Choose Photo');
  const chooser = page.waitForEvent('filechooser');
  await tapOn(page.getByRole('dialog').getByText('Choose Photo'));
  await (await chooser).setFiles(join(process.cwd(), 'service', 'pictures', 'lounge.png'));
  await tap(page, 'Done');
  await fill('Last Name', 'Holm');
  // The photo is still on its way: it is saved with the name.
  await page.getByRole('button', { exact: true, name: 'Save' }).click();
  await page.getByRole('heading', { name: 'Ida Holm' }).waitFor();

  // A reload drops what the page held in memory, so the name and photo seen next were really
  // saved.
  await page.reload();
  await page.getByRole('heading', { name: 'Ida Holm' }).waitFor();
  // Cropped to a square, and read from where it was stored.
  await page.waitForFunction(() =>
    [...document.querySelectorAll('img')].some(
      ({ naturalHeight, naturalWidth, src }) =>
        src.includes('/storage/') && naturalWidth > 0 && naturalWidth === naturalHeight,
    ),
  );

  await tap(page, 'More');
  await tapOn(page.getByText('Log out'));
  await page.getByText('Log In Required').waitFor();
});
