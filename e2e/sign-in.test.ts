import { join } from 'node:path';
import { type App, appName, openApp } from './app';

let app: App | undefined;
afterEach(() => app?.close());

test('two windows of a browser show the same person', async () => {
  app = await openApp({ as: 'nora', path: '/suite/account' });
  const { getCode, page } = app;
  const [other] = await Promise.all([
    page.waitForEvent('popup'),
    page.evaluate(() => void window.open(window.location.href)),
  ]);
  await other.getByRole('heading', { name: 'Nora Lind' }).waitFor();
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByText('Log out').click();
  await other.getByRole('button', { name: 'Log In' }).click();

  await other.getByRole('textbox', { name: 'Email' }).fill('leo@fernhill.example');
  await other.getByRole('button', { name: 'Continue' }).click();
  await other.getByRole('textbox', { name: 'Confirmation Code' }).waitFor();
  await other.getByRole('textbox', { name: 'Confirmation Code' }).fill(getCode());
  await page.getByRole('heading', { name: 'Leo Brandt' }).waitFor();
});

test('a new person signs in, is welcomed, changes photo and name, finds them after a reload, and signs out', async () => {
  app = await openApp();
  const { getCode, page } = app;
  const tap = (name: string) => page.getByRole('button', { exact: true, name }).click();
  // A step takes no tap that comes at once: it may be the second half of a double tap.
  const next = async (name = 'Continue') => {
    await page.waitForTimeout(400);
    await tap(name);
  };
  const fill = (name: string, text: string) => page.getByRole('textbox', { name }).fill(text);

  await tap('Log In');
  await fill('Email', 'ada@fernhill.example');
  await tap('Continue');
  await page.getByRole('link', { name: 'Wrong email?' }).press('Enter');
  await fill('Email', 'ida@fernhill.example');
  await tap('Continue');
  await page.getByRole('textbox', { name: 'Confirmation Code' }).waitFor();
  await fill('Confirmation Code', getCode());

  await page.getByRole('heading', { name: `Welcome to ${appName}` }).waitFor();
  await next();
  await page.getByRole('heading', { name: 'Data & Privacy' }).waitFor();
  await next();

  await fill('First Name', 'Ida');
  await next();
  await page.getByText('Email Visibility').waitFor();
  await next();
  await page.getByRole('heading', { name: 'Terms of Use' }).waitFor();
  await next();
  await page.getByRole('heading', { name: "You're All Set" }).waitFor();
  await next('Done');

  await tap('Account');
  await page.getByRole('heading', { name: 'Ida' }).waitFor();
  // Two taps within half a second count as one.
  await page.waitForTimeout(500);
  await tap('Name, Phone Number, About');
  await tap('Choose Photo');
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('dialog').getByText('Choose Photo').click();
  await (await chooser).setFiles(join(process.cwd(), 'service', 'pictures', 'lounge.png'));
  await tap('Done');
  await fill('Last Name', 'Holm');
  // The photo is still on its way: it is saved with the name.
  await tap('Save');
  await page.getByRole('heading', { name: 'Ida Holm' }).waitFor();

  await page.reload();
  await page.getByRole('heading', { name: 'Ida Holm' }).waitFor();
  // Cropped to a square, and read from where it was stored.
  await page.waitForFunction(() =>
    [...document.querySelectorAll('img')].some(
      ({ naturalHeight, naturalWidth, src }) =>
        src.includes('/storage/') && naturalWidth > 0 && naturalWidth === naturalHeight,
    ),
  );

  await tap('More');
  await page.getByText('Log out').click();
  await page.getByText('Log In Required').waitFor();
});
