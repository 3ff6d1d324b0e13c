import { join } from 'node:path';
import { type App, openApp } from './app';

let app: App | undefined;
afterEach(() => app?.close());

test('a new person signs in, is welcomed, is still there after a reload, and signs out', async () => {
  app = await openApp();
  const { getCode, page } = app;
  const tap = (name: string) => page.getByRole('button', { exact: true, name }).click();
  const fill = (name: string, text: string) => page.getByRole('textbox', { name }).fill(text);

  await tap('Log In');
  await fill('Email', 'ida@fernhill.example');
  await tap('Continue');
  await page.getByRole('textbox', { name: 'Confirmation Code' }).waitFor();
  await fill('Confirmation Code', getCode());

  await page.getByRole('heading', { name: 'Welcome to Fernhill' }).waitFor();
  await tap('Continue');
  await page.getByRole('heading', { name: 'Data & Privacy' }).waitFor();
  await tap('Continue');

  await tap('Choose Photo');
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('dialog').getByText('Choose Photo').click();
  await (await chooser).setFiles(join(process.cwd(), 'service', 'pictures', 'lounge.png'));
  await tap('Done');
  await fill('First Name', 'Ida');
  await fill('Last Name', 'Holm');
  // The photo is still on its way: the next step waits for it.
  await tap('Continue');
  await page.getByText('Email Visibility').waitFor();
  await tap('Continue');
  await page.getByRole('heading', { name: 'Terms of Use' }).waitFor();
  await tap('Continue');
  await tap('Done');

  await page.reload();
  await tap('Account');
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
