import { File, UploadType } from 'expo-file-system';
import type { PickedImage } from './photos';

export interface FilePost {
  /** Sent before the file. */
  fields: Record<string, string>;
  /** Names the file where it has no name of its own. */
  key: string;
  signal: AbortSignal;
  url: string;
}

/** Sends a form that ends with a picked file, straight from the disk: a video may be larger than the memory. */
export async function postFile({ mime, pathNative }: PickedImage, { fields, signal, url }: FilePost): Promise<number> {
  // Some pickers give a path, and files are only found by their address.
  const file = new File(pathNative.startsWith('/') ? `file://${pathNative}` : pathNative);
  const { status } = await file.upload(url, {
    fieldName: 'file',
    mimeType: mime,
    parameters: fields,
    // The other kind waits in silence for a connection.
    sessionType: 'foreground',
    signal,
    uploadType: UploadType.MULTIPART,
  });
  return status;
}
