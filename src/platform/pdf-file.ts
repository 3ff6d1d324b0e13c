export interface PdfSource {
  fetchDocument: () => Promise<Uint8Array<ArrayBuffer>>;
  /** A title of any kind, without ending. */
  fileName: string;
}

/** The title as a file name that every system takes. */
export function getPdfName(title: string): string {
  const name = title.replace(/[\p{Cc}/\\:*?"<>|]+/gu, ' ').replace(/^[\s.]+|\s+$/g, '');
  return `${name.slice(0, 100) || 'document'}.pdf`;
}

const toText = (bytes: Uint8Array) => String.fromCharCode(...bytes);

function decode(bytes: Uint8Array<ArrayBuffer>) {
  if (toText(bytes.subarray(0, 4)) === '%PDF') return bytes;
  const text = new TextDecoder().decode(bytes).replace(/^"|"$|^data:[^,]*,/g, '');
  return Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
}

/** Readers look for the end of a document no farther from that of its file. */
const END_MAX_LENGTH = 1024;

/** The document comes as it is, or as its text in base64. Throws when it didn't come whole. */
export function readPdf(bytes: Uint8Array<ArrayBuffer>) {
  const document = decode(bytes);
  if (!toText(document.subarray(-END_MAX_LENGTH)).includes('%%EOF')) throw new Error('The document has no end.');
  return document;
}
