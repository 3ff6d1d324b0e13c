import { requireNativeModule } from 'expo';
import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import { getPdfName, type PdfSource } from './pdf-file';

interface PdfViewer {
  openAsync: (uri: string) => Promise<void>;
}

/** Fetches a document and hands it to a viewer. */
export async function openPdf({ fetchDocument, fileName }: PdfSource) {
  const bytes = await fetchDocument();
  const file = new File(Paths.cache, getPdfName(fileName));
  file.create({ overwrite: true });
  file.write(bytes);
  const viewer = requireNativeModule<PdfViewer>('PdfViewer');
  await viewer.openAsync(Platform.OS === 'android' ? file.contentUri : file.uri).catch(() =>
    // An Android phone without an app for PDFs can still save it or send it on.
    shareAsync(file.uri, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf' }),
  );
}
