export interface PdfSource {
  /** A title of any kind, without ending. */
  fileName: string;
  pdfUrl: string;
}

/** The title as a file name that every system takes. */
export function getPdfName({ fileName }: PdfSource): string {
  const name = fileName.replace(/[\p{Cc}/\\:*?"<>|]+/gu, ' ').replace(/^[\s.]+|\s+$/g, '');
  return `${name.slice(0, 100) || 'document'}.pdf`;
}

const isPdf = (bytes: Uint8Array) => String.fromCharCode(...bytes.subarray(0, 4)) === '%PDF';

/** The document comes as it is, or as its text in base64. */
export async function fetchPdf({ pdfUrl }: PdfSource): Promise<Uint8Array<ArrayBuffer>> {
  const response = await fetch(pdfUrl, { credentials: 'include' });
  if (!response.ok) throw new Error(`The document was refused with status ${response.status}.`);
  const bytes = new Uint8Array(await response.arrayBuffer());
  if (isPdf(bytes)) return bytes;
  const text = new TextDecoder().decode(bytes).replace(/^"|"$|^data:[^,]*,/g, '');
  return Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
}
