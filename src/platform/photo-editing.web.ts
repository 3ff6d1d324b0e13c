import type { PhotoOptions, PickedImage } from './photos';
import { leaveOutMetadata } from './picture-parts';

/** Within the picture, in its own pixels. */
export interface Area {
  height: number;
  width: number;
  x: number;
  y: number;
}

const IMAGE_QUALITY = 0.8;

function readAsDataUrl(file: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onerror = reject;
    reader.onload = () => resolve(String(reader.result));
    reader.readAsDataURL(file);
  });
}

async function loadPicture(url: string): Promise<HTMLImageElement> {
  const picture = new Image();
  picture.src = url;
  await picture.decode();
  return picture;
}

function getVideoSize(url: string): Promise<{ height: number; width: number }> {
  const video = document.createElement('video');
  return new Promise((resolve, reject) => {
    video.onerror = reject;
    video.onloadedmetadata = () => resolve({ height: video.videoHeight, width: video.videoWidth });
    video.src = url;
  });
}

/** Fails for a file that the browser can't show. */
export async function readFile(file: File): Promise<PickedImage> {
  if (file.type.startsWith('video/')) {
    // It may be longer than any text can be.
    const url = URL.createObjectURL(file);
    return { ...(await getVideoSize(url)), file, mime: file.type, pathNative: url };
  }
  const parts = leaveOutMetadata(new Uint8Array(await file.arrayBuffer()));
  const cleaned = new Blob(parts, { type: file.type });
  const url = await readAsDataUrl(cleaned);
  const { height, width } = await loadPicture(url);
  return { base64: url, file: cleaned, height, mime: file.type, pathNative: url, width };
}

/** Cuts `area` out of the picture and makes it fit the greatest size; without both the file stays as it is. */
export async function editPicture(
  picked: PickedImage,
  { imageMaxHeight = Number.POSITIVE_INFINITY, imageMaxWidth = Number.POSITIVE_INFINITY }: PhotoOptions,
  area?: Area,
): Promise<PickedImage> {
  const part = area ?? { height: picked.height, width: picked.width, x: 0, y: 0 };
  const scale = Math.min(1, imageMaxHeight / part.height, imageMaxWidth / part.width);
  // Only these can be see-through, or move.
  const isGraphic = /png|webp|gif|svg/.test(picked.mime);
  // Any other picture may still say where it was taken: drawing it anew leaves that out.
  if (!area && isGraphic && (scale === 1 || picked.mime === 'image/gif')) return picked;
  const canvas = document.createElement('canvas');
  canvas.height = Math.round(part.height * scale);
  canvas.width = Math.round(part.width * scale);
  const picture = await loadPicture(picked.pathNative);
  canvas
    .getContext('2d')
    ?.drawImage(picture, part.x, part.y, part.width, part.height, 0, 0, canvas.width, canvas.height);
  const mime = isGraphic ? 'image/png' : 'image/jpeg';
  const url = canvas.toDataURL(mime, IMAGE_QUALITY);
  return { base64: url, height: canvas.height, mime, pathNative: url, width: canvas.width };
}
