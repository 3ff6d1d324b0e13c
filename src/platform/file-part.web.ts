import { parseBase64String } from '../utils/data-url';
import type { PickedImage } from './photos';

export function appendFile(form: FormData, { base64, mime }: PickedImage, key: string) {
  const parsed = parseBase64String(base64);
  if (!parsed) throw new Error('The picked file has no content.');
  const bytes = Uint8Array.from(atob(parsed.data), (character) => character.charCodeAt(0));
  form.append('file', new Blob([bytes], { type: mime }), key);
}
