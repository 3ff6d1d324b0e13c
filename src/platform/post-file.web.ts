import { parseBase64String } from '@/utils/data-url';
import type { PickedImage } from './photos';
import type { FilePost } from './post-file';

export async function postFile({ base64, mime }: PickedImage, { fields, key, signal, url }: FilePost): Promise<number> {
  const parsed = parseBase64String(base64);
  if (!parsed) throw new Error('The picked file has no content.');
  const bytes = Uint8Array.from(atob(parsed.data), (character) => character.charCodeAt(0));
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  // The storage ignores whatever comes after the file.
  form.append('file', new Blob([bytes], { type: mime }), key);
  const { status } = await fetch(url, { body: form, credentials: 'omit', method: 'POST', signal });
  return status;
}
