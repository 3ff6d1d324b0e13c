type Bytes = Uint8Array<ArrayBuffer>;

const ORIENTATION = 0x0112;

const toText = (bytes: Bytes) => String.fromCharCode(...bytes);
const toBytes = (text: string): Bytes => Uint8Array.from(text, (letter) => letter.charCodeAt(0));
const getView = ({ buffer, byteLength, byteOffset }: Bytes) => new DataView(buffer, byteOffset, byteLength);

/** How browsers turn the picture, from 1, not at all, to 8. */
function getOrientation(exif: Bytes): number {
  const view = getView(exif);
  const isLittleEndian = exif[0] === 0x49;
  try {
    const start = view.getUint32(4, isLittleEndian) + 2;
    const end = start + 12 * view.getUint16(start - 2, isLittleEndian);
    for (let at = start; at < end; at += 12) {
      if (view.getUint16(at, isLittleEndian) === ORIENTATION) return view.getUint16(at + 8, isLittleEndian);
    }
  } catch {
    // Damaged, so browsers don't turn it.
  }
  return 1;
}

function getChecksum(bytes: Bytes): number {
  let sum = ~0;
  for (const byte of bytes) {
    sum ^= byte;
    for (let bit = 0; bit < 8; bit++) sum = (sum >>> 1) ^ (sum & 1 ? 0xedb88320 : 0);
  }
  return ~sum;
}

/** The part of a PNG that tells its orientation, and nothing else. */
function createOrientationPart(orientation: number): Bytes {
  const content = `MM\0*\0\0\0\b\0\x01\x01\x12\0\x03\0\0\0\x01\0${String.fromCharCode(orientation)}\0\0\0\0\0\0`;
  const part = toBytes(`\0\0\0${String.fromCharCode(content.length)}eXIf${content}\0\0\0\0`);
  getView(part).setUint32(part.length - 4, getChecksum(part.subarray(4, -4)));
  return part;
}

function cleanPng(bytes: Bytes): Bytes[] {
  const kept = [bytes.subarray(0, 8)];
  for (let start = 8, end = 0; start + 8 <= bytes.length; start = end) {
    end = start + 12 + getView(bytes).getUint32(start);
    const name = toText(bytes.subarray(start + 4, start + 8));
    const orientation = name === 'eXIf' ? getOrientation(bytes.subarray(start + 8, end - 4)) : 1;
    if (orientation !== 1) kept.push(createOrientationPart(orientation));
    else if (!/^(eXIf|iTXt|tEXt|zTXt)$/.test(name)) kept.push(bytes.subarray(start, end));
  }
  return kept;
}

/** Browsers don't turn these. */
function cleanWebp(bytes: Bytes): Bytes[] {
  const head = bytes.slice(0, 12);
  const kept = [head];
  let length = getView(head).getUint32(4, true);
  for (let start = 12, end = 0; start + 8 <= bytes.length; start = end) {
    const contentLength = getView(bytes).getUint32(start + 4, true);
    end = start + 8 + contentLength + (contentLength % 2);
    const name = toText(bytes.subarray(start, start + 4));
    if (name === 'EXIF' || name === 'XMP ') {
      length -= end - start;
      continue;
    }
    const part = bytes.slice(start, end);
    // It also tells which parts there are.
    if (name === 'VP8X') part[8] = (part[8] ?? 0) & ~0b1100;
    kept.push(part);
  }
  getView(head).setUint32(4, length, true);
  return kept;
}

/**
 * A PNG or WebP without what it tells besides the picture, such as where that was taken; any other file as it is.
 * Drawing it anew would do the same, but stop one that moves.
 */
export function leaveOutMetadata(bytes: Bytes): Bytes[] {
  const head = toText(bytes.subarray(0, 12));
  if (head.startsWith('\x89PNG\r\n\x1a\n')) return cleanPng(bytes);
  return /^RIFF....WEBP$/s.test(head) ? cleanWebp(bytes) : [bytes];
}
