import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { getPdfName, type PdfSource, readPdf } from './pdf-file';

/** Fetches a document and hands it to a viewer. */
export async function openPdf({ fetchDocument, fileName }: PdfSource) {
  const bytes = readPdf(await fetchDocument());
  const file = new File(Paths.cache, getPdfName(fileName));
  file.create({ overwrite: true });
  file.write(bytes);
  await shareAsync(file.uri, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf' });
}
