import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { fetchPdf, getPdfName, type PdfSource } from './pdf-file';

/** Fetches a document that only the signed-in person may read, and hands it to a viewer. */
export async function openPdf(source: PdfSource) {
  const file = new File(Paths.cache, getPdfName(source));
  file.create({ overwrite: true });
  file.write(await fetchPdf(source));
  await shareAsync(file.uri, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf' });
}
