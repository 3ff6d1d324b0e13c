import { join } from 'node:path';
import { type App, openApp } from './app';

const path = '/suite/organizations/old-brewery/information';
const picture = join(process.cwd(), 'service', 'pictures', 'lounge.png');
const video = join(__dirname, 'files', 'clip.webm');

let app: App | undefined;
afterEach(() => app?.close());

test('a member reads the guide that an administrator wrote, with its picture and its video', async () => {
  app = await openApp({ as: 'nora', path });
  const { open, page } = app;
  await page.getByRole('button', { name: 'Create' }).click();
  await page.getByRole('textbox', { name: 'Title' }).fill('Projector');
  await page.getByRole('textbox', { name: 'Description' }).click();
  // As fast as people type: two screens that open within half a second count as one tap.
  await page.keyboard.type('It hangs in the hall. Press once.', { delay: 20 });
  for (const file of [picture, video]) {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Choose Photo' }).click();
    await (await chooser).setFiles(file);
  }
  await page.waitForFunction(() => document.querySelector('textarea')?.value.match(/!\[]\(/g)?.length === 2);
  await page.getByRole('button', { name: 'Create' }).click();
  await page.getByRole('heading', { name: 'Projector' }).waitFor();

  const member = await open({ as: 'leo', path });
  await member.getByRole('link', { name: 'Projector' }).click();
  await member.getByText('It hangs in the hall. Press once.').waitFor();
  await member.waitForFunction(() => document.querySelector('video')?.videoWidth === 320);
  await member.getByRole('button', { name: 'Photo' }).click();
  await member.waitForFunction(() => document.querySelector<HTMLImageElement>('section img')?.naturalWidth);
});
