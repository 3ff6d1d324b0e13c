import type { PhotoAnswer, PickedImage } from './photos';

/**
 * Makes each picked file ready. One that can't be read leaves the others, and is answered by its name; one that the
 * person gives up on the way isn't answered at all.
 */
export async function prepareEach<File>(
  files: readonly File[],
  getName: (file: File) => string,
  prepare: (file: File) => Promise<PickedImage | undefined>,
): Promise<PhotoAnswer> {
  const prepared: (PickedImage | string)[] = [];
  // One after the other: each may take much of the memory.
  for (const file of files) {
    const image = await prepare(file).catch(() => getName(file));
    if (image !== undefined) prepared.push(image);
  }
  return prepared;
}
