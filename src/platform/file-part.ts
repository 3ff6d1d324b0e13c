import { File } from 'expo-file-system';
import type { PickedImage } from './photos';

/** Adds a picked file to a form that is sent to the storage. The browser, which has no file, names it by its `key`. */
export function appendFile(form: FormData, { mime, pathNative }: PickedImage, _key: string) {
  // Some pickers give a path, and files are only found by their address.
  const file = new File(pathNative.startsWith('/') ? `file://${pathNative}` : pathNative);
  // A file states the type that its ending suggests; the storage expects the picker's.
  const part: Partial<File> = { bytes: () => file.bytes(), name: pathNative.split('/').pop(), type: mime };
  form.append('file', part as File);
}
