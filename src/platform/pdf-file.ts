export interface PdfSource {
  fetchDocument: () => Promise<Uint8Array>;
  /** A title of any kind, without ending. */
  fileName: string;
}

/** The title as a file name that every system takes. */
export function getPdfName(title: string): string {
  const name = title.replace(/[\p{Cc}/\\:*?"<>|]+/gu, ' ').replace(/^[\s.]+|\s+$/g, '');
  return `${name.slice(0, 100) || 'document'}.pdf`;
}

const isPdf = (bytes: Uint8Array) => String.fromCharCode(...bytes.subarray(0, 4)) === '%PDF';

/** The document comes as it is, or as its text in base64. */
export function readPdf(bytes: Uint8Array): Uint8Array<ArrayBuffer> {
  if (isPdf(bytes)) return new Uint8Array(bytes);
  const text = new TextDecoder().decode(bytes).replace(/^"|"$|^data:[^,]*,/g, '');
  return Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
}
