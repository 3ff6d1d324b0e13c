import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type App, openApp, tap, tapOn } from './app';

const stream = '/suite/organizations/old-brewery/stream';

let app: App | undefined;
afterEach(async () => {
  await app?.close();
  app = undefined;
});

const harbour = readFileSync(join(process.cwd(), 'service', 'pictures', 'harbour.jpg'));

/** As cameras write it, with a part in front that says where it was taken. */
const place = 'Exif\0\0in the yard';
const photoWithPlace = Buffer.concat([
  harbour.subarray(0, 2),
  Buffer.from([0xff, 0xe1, 0, place.length + 2]),
  Buffer.from(place),
  harbour.subarray(2),
]);

test('a post with a photo is read by somebody else, who answers a comment on it', async () => {
  app = await openApp({ as: 'leo', path: stream });
  const { page } = app;
  await tap(page, 'Create Post');
  await page.getByLabel("What's on your mind?").fill('The yard is open. #oldbrewery');
  const chooser = page.waitForEvent('filechooser');
  await tap(page, 'Choose Photo');
  await (await chooser).setFiles({ buffer: photoWithPlace, mimeType: 'image/jpeg', name: 'yard.jpg' });
  await tap(page, 'Post');
  // The first post is pinned.
  const post = page.getByRole('listitem').nth(1);
  await post.getByText('The yard is open.').waitFor();
  await tap(post, 'Comment');
  await page.getByLabel('Add a comment...').fill('Who brings chairs?');
  await tap(page, 'Send');
  await page.getByText(/^Leo Brandt Who brings chairs\?$/).waitFor();

  const other = await app.open({ as: 'nora', path: `${stream}/hashtag/oldbrewery` });
  const read = other.getByRole('listitem').first();
  const photo = read.locator('img').last();
  await photo.waitFor();
  expect(await photo.evaluate((image: HTMLImageElement) => image.decode().then(() => image.naturalWidth))).toBe(880);
  const stored = await other.request.get((await photo.getAttribute('src')) ?? '');
  expect((await stored.body()).includes(place)).toBe(false);
  await tapOn(read.getByText('1 comment'));
  await tap(other, 'Reply');
  await other.keyboard.type('You do');
  await tap(other, 'Send');
  await other.getByRole('link', { name: 'Leo Brandt' }).last().waitFor();

  await page.reload();
  await page.getByText(/^Nora Lind Leo Brandt You do$/).waitFor();
});

test('a photo that can’t be read leaves the others in the post, and an emoji’s code the cursor in its place', async () => {
  app = await openApp({ as: 'leo', path: stream });
  const { page } = app;
  await tap(page, 'Create Post');
  const text = page.getByLabel("What's on your mind?");
  await text.fill('At four!');
  await text.press('ArrowLeft');
  await page.keyboard.type(' :tea: for all');
  expect(await text.inputValue()).toBe('At four 🍵 for all!');

  const chooser = page.waitForEvent('filechooser');
  await tap(page, 'Choose Photo');
  const damaged = { buffer: Buffer.from('no picture'), mimeType: 'image/jpeg', name: 'damaged.jpg' };
  await (await chooser).setFiles([damaged, { buffer: harbour, mimeType: 'image/jpeg', name: 'harbour.jpg' }]);
  await page.getByText("Couldn't read damaged.jpg.").waitFor();
  await tap(page, 'OK');
  expect(await page.getByRole('button', { name: 'Remove' }).count()).toBe(1);
});
