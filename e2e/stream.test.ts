/*
 * Writes posts with photos in the stream and reads them as somebody else. The pictures are made
 * before the tests run: two are given a part with the place where they were taken, which must be
 * gone from what the service stores. The first test passes a post, a comment and a reply between
 * Leo's page and Nora's; the second stays in the form for a new post.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { crc32 } from 'node:zlib';
import { type App, openApp, tap, tapOn } from './app';

const stream = '/suite/organizations/old-brewery/stream';

let app: App | undefined;
afterEach(async () => {
  await app?.close();
  app = undefined;
});

const readPicture = (name: string) => readFileSync(join(process.cwd(), 'service', 'pictures', name));
const harbour = readPicture('harbour.jpg');
const hall = readPicture('hall.png');

/** As cameras write them, with a part in front that says where they were taken. */
const place = 'in the yard';
/**
 * The length counts its own two bytes, the six of `Exif\0\0` and the text: 2 + 6 + 11 = 19 for
 * this place. `latin1` keeps each character one byte; in UTF-8, `\xff` would become two.
 */
const jpegPart = Buffer.from(`\xff\xe1\0${String.fromCharCode(place.length + 8)}Exif\0\0${place}`, 'latin1');
/** It also turns the picture on its side. */
const pngPart = Buffer.from(`eXIfMM\0*\0\0\0\b\0\x01\x01\x12\0\x03\0\0\0\x01\0\x06\0\0\0\0\0\0${place}`);
/**
 * A PNG part is its length, its type, its data and a checksum. The length leaves out the four
 * letters of the type, hence the 4 taken off below, while the checksum covers them.
 */
const pngNumbers = Buffer.alloc(8);
pngNumbers.writeUInt32BE(pngPart.length - 4);
pngNumbers.writeUInt32BE(crc32(pngPart), 4);
/**
 * `concat` copies, so `harbour` stays as it was read and the second test can use it unchanged.
 */
const insert = (picture: Buffer, at: number, ...parts: Buffer[]) =>
  Buffer.concat([picture.subarray(0, at), ...parts, picture.subarray(at)]);
/**
 * The JPEG part goes right behind the two bytes that open the file. The PNG part goes behind the
 * signature and the header part, 8 + 25 = 33 bytes.
 */
const photosWithPlace = [
  { buffer: insert(harbour, 2, jpegPart), mimeType: 'image/jpeg', name: 'yard.jpg' },
  {
    buffer: insert(hall, 33, pngNumbers.subarray(0, 4), pngPart, pngNumbers.subarray(4)),
    mimeType: 'image/png',
    name: 'yard.png',
  },
];

test('a post with a photo is read by somebody else, who answers a comment on it', async () => {
  app = await openApp({ as: 'leo', path: stream });
  const { page } = app;
  await tap(page, 'Create Post');
  await page.getByLabel("What's on your mind?").fill('The yard is open. #oldbrewery');
  const chooser = page.waitForEvent('filechooser');
  await tap(page, 'Choose Photo');
  await (await chooser).setFiles(photosWithPlace);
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
  await read.locator('img').last().waitFor();
  // Counted from the end, so images that stand before the photos in the row don't matter.
  for (const [photo, width] of [
    [read.locator('img').nth(-2), 880],
    [read.locator('img').last(), 320],
  ] as const) {
    // Before an image has loaded its `naturalWidth` is 0, so `decode` is awaited first.
    expect(await photo.evaluate((image: HTMLImageElement) => image.decode().then(() => image.naturalWidth))).toBe(
      width,
    );
    const stored = await other.request.get((await photo.getAttribute('src')) ?? '');
    expect((await stored.body()).includes(place)).toBe(false);
  }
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
  // The cursor stood before the "!", and the rest was typed after the code had turned into the
  // emoji. Had the cursor jumped to the end, "for all" would stand behind the "!".
  expect(await text.inputValue()).toBe('At four 🍵 for all!');

  const chooser = page.waitForEvent('filechooser');
  await tap(page, 'Choose Photo');
  const damaged = { buffer: Buffer.from('no picture'), mimeType: 'image/jpeg', name: 'damaged.jpg' };
  await (await chooser).setFiles([damaged, { buffer: harbour, mimeType: 'image/jpeg', name: 'harbour.jpg' }]);
  await page.getByText("Couldn't read damaged.jpg.").waitFor();
  await tap(page, 'OK');
  // One photo can be removed, the harbour: the damaged file was not added.
  expect(await page.getByRole('button', { name: 'Remove' }).count()).toBe(1);
});
