/** The parts of a data URL whose data is in base64; null for any other text. */
export function parseBase64String(text: string | null | undefined): { data: string; mime: string } | null {
  const [, mime, data] = text?.match(/^data:([A-Za-z0-9\-+/;=]+);base64,(.+)$/) ?? [];
  return mime && data ? { data, mime } : null;
}
