/*
 * Opens the window before fetching, then points it at the document's blob; a failed fetch closes
 * the empty window and passes the error on.
 */
import type { PdfSource } from './pdf-file';

const KEPT_MSEC = 60_000;

export async function openPdf({ fetchDocument }: PdfSource) {
  // A browser opens windows only within the tap.
  const page = window.open('', '_blank');
  try {
    const address = URL.createObjectURL(new Blob([await fetchDocument()], { type: 'application/pdf' }));
    if (page) page.location.href = address;
    setTimeout(() => URL.revokeObjectURL(address), KEPT_MSEC);
  } catch (error) {
    page?.close();
    throw error;
  }
}
