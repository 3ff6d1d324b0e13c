import { parseBase64String } from '@/utils/data-url';
import type { PickedImage } from './photos';
import type { FilePost } from './post-file';

/** What was changed after it was picked is there as text alone. */
function toBlob({ base64, mime }: PickedImage): Blob {
  const parsed = parseBase64String(base64);
  if (!parsed) throw new Error('The picked file has no content.');
  const text = atob(parsed.data);
  const bytes = new Uint8Array(text.length);
  for (let index = 0; index < text.length; index++) bytes[index] = text.charCodeAt(index);
  return new Blob([bytes], { type: mime });
}

export async function postFile(image: PickedImage, { fields, key, signal, url }: FilePost): Promise<number> {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  // The storage ignores whatever comes after the file.
  form.append('file', image.file ?? toBlob(image), key);
  const { status } = await fetch(url, { body: form, credentials: 'omit', method: 'POST', signal });
  return status;
}
