/*
 * Takes one image through reservation, upload and download, all against the same service, since
 * the reservation lives in its data.
 */
import { createFetch } from './fetch';
import { createService } from './index';

test('an uploaded file can be read back byte for byte, and only where an upload was reserved', async () => {
  const fetch = createFetch(createService(), { userRef: 'nora' });
  const image = { height: 1, id: 'new-photo', type: 'image/png', width: 1 };
  const reserved = await fetch('/rooms/v1.0/images/upload_url', {
    body: JSON.stringify({ image }),
    headers: { 'content-type': 'application/json' },
    method: 'POST',
  });
  const { uploadUrl, uploadUrlFields } = (await reserved.json()).image;
  // Bytes like 255 and 128 can't stand alone in UTF-8, so a detour through text anywhere on the
  // way would change them and fail the comparison.
  const bytes = new Uint8Array([0, 255, 13, 10, 128]);

  const upload = async (key: string) => {
    const form = new FormData();
    form.append('key', key);
    form.append('file', new Blob([bytes], { type: 'image/png' }));
    return (await fetch(uploadUrl, { body: form, method: 'POST' })).status;
  };
  expect(await upload(uploadUrlFields.key)).toBe(204);
  expect(new Uint8Array(await (await fetch(`/storage/${image.id}`)).arrayBuffer())).toEqual(bytes);
  // Nobody reserved this key, so the same file that was taken above is refused.
  expect(await upload('another')).toBe(403);
});
