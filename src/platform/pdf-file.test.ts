/*
 * Covers the two pure helpers for PDFs: titles become file names without path characters or
 * leading dots, and each accepted encoding yields the same document.
 */
import { getPdfName, readPdf } from './pdf-file';

test.each([
  ['Bill 12/2026', 'Bill 12 2026.pdf'],
  ['../../etc', 'etc.pdf'],
  ['Rechnung Käthe', 'Rechnung Käthe.pdf'],
  [' ', 'document.pdf'],
])('the bill "%s" is saved as "%s"', (fileName, name) => {
  expect(getPdfName(fileName)).toBe(name);
});

const text = '%PDF-1.7 content %%EOF';

// The JSON form differs only by its quotes.
test.each([
  ['as it is', text],
  ['in base64', btoa(text)],
  ['in base64 as a JSON text', JSON.stringify(btoa(text))],
])('a document that comes %s is read', (_, body) => {
  expect(String.fromCharCode(...readPdf(new TextEncoder().encode(body)))).toBe(text);
});
