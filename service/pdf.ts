/**
 * Writes a one-page PDF by hand: the lines become a text stream, the stream joins the numbered
 * objects, and a table of their offsets closes the document. Backslashes and brackets are escaped
 * first, because brackets delimit text in PDF.
 */
const escapeText = (text: string) => text.replace(/[\\()]/g, '\\$&');

/** A page with a few lines of text, in the alphabet that the reader's own font has. */
export function createPdf(lines: readonly string[]): Response {
  const [title = '', ...rest] = lines.map(escapeText);
  // Each Td moves from the line before: the title stands at 760, the next lines at 736 and 712.
  const text = `BT /F1 22 Tf 56 760 Td (${title}) Tj /F1 12 Tf ${rest.map((line) => `0 -24 Td (${line}) Tj`).join(' ')} ET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 5 0 R/Resources<</Font<</F1 4 0 R>>>>>>',
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica/Encoding/WinAnsiEncoding>>',
    `<</Length ${text.length}>>stream\n${text}\nendstream`,
  ];
  let body = '%PDF-1.4\n';
  // The offset is read before the object is appended. The header has 9 characters, so the first is
  // 0000000009. Characters count as bytes only because the result is encoded as latin1.
  const offsets = objects.map((object, index) => {
    const offset = body.length;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  // The table follows the body directly, so the body's length is where it starts.
  const end = `${table}trailer<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${body.length}\n%%EOF`;
  return new Response(Buffer.from(body + end, 'latin1'), { headers: { 'content-type': 'application/pdf' } });
}
