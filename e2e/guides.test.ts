/*
 * Has nora write a guide with a picture and a video, and leo read it. `upload` puts a file into
 * the description, and `getUrls` reads back the addresses that the text then holds. These
 * addresses serve twice: to show that a refused upload leaves the text alone, and to compare the
 * stored files with those on disk.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { type App, openApp, tap } from './app';

const path = '/suite/organizations/old-brewery/information';
/**
 * Found from the folder in which the tests are started, whereas the video is found from this
 * file's own folder.
 */
const picture = join(process.cwd(), 'service', 'pictures', 'lounge.png');
const video = join(__dirname, 'files', 'clip.webm');

let app: App | undefined;
afterEach(() => app?.close());

async function upload(page: Page, file: string) {
  // Both waits are set up before the tap that causes their events. A response of whatever status
  // ends the first one, so the helper also works for the upload that is refused with 403.
  const answer = page.waitForResponse('**/storage');
  const chooser = page.waitForEvent('filechooser');
  await tap(page, 'Choose Photo');
  await (await chooser).setFiles(file);
  await answer;
}

/**
 * Picks the addresses out of image marks without a description: `![](/a.png) ![](/b.webm)` gives
 * `/a.png` and `/b.webm`. The lazy group stops at the first closing parenthesis.
 */
const getUrls = async (page: Page) =>
  [...(await page.getByRole('textbox', { name: 'Description' }).inputValue()).matchAll(/!\[]\((.+?)\)/g)].map(
    ([, url = '']) => url,
  );

test('a member reads the guide that an administrator wrote, with its picture and its video as they were', async () => {
  app = await openApp({ as: 'nora', path });
  const { open, page } = app;
  await tap(page, 'Create');
  await page.getByRole('textbox', { name: 'Title' }).fill('Projector');
  await page.getByRole('textbox', { name: 'Description' }).click();
  // As fast as people type: two screens that open within half a second count as one tap.
  await page.keyboard.type('It hangs in the hall. Press once.', { delay: 20 });
  // One after the other, since both write into the same description.
  for (const file of [picture, video]) await upload(page, file);
  const urls = await getUrls(page);

  await page.route('**/storage', (route) => route.fulfill({ status: 403 }));
  await upload(page, picture);
  await page.getByText('Something went wrong. Try again.').waitFor();
  await tap(page, 'OK');
  // Equal lists mean that the failed upload has left no address behind.
  expect(await getUrls(page)).toEqual(urls);

  await tap(page, 'Create');
  await page.getByRole('heading', { name: 'Projector' }).waitFor();
  const stored = await Promise.all(urls.map(async (url) => (await page.request.get(url)).body()));
  // Compares the bytes, whichever order the files have in the text.
  for (const file of [picture, video]) expect(stored).toContainEqual(readFileSync(file));

  const member = await open({ as: 'leo', path });
  await tap(member, 'Projector', 'link');
  await member.getByText('It hangs in the hall. Press once.').waitFor();
  // The width is 0 until the browser has read the video's metadata, so 320 shows that it can
  // really decode the file. The picture's natural width below works in the same way.
  await member.waitForFunction(() => document.querySelector('video')?.videoWidth === 320);
  await tap(member, 'Photo');
  await member.waitForFunction(() => document.querySelector<HTMLImageElement>('section img')?.naturalWidth);
});
