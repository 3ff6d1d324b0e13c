/**
 * Ideographs, kana, Hangul and their symbols, block by block; a block's last code point, hardly ever a letter, counts
 * as none.
 */
const ranges = [
  [0x2e80, 0x2efe],
  [0x3000, 0x303e],
  [0x3040, 0x309e],
  [0x30a0, 0x30fe],
  [0x31c0, 0x31ee],
  [0x31f0, 0x31fe],
  [0x3200, 0x32fe],
  [0x3300, 0x33fe],
  [0x3400, 0x4dbe],
  [0x4e00, 0x9ffe],
  [0xac00, 0xd7ae],
  [0xf900, 0xfafe],
  [0xfe30, 0xfe4e],
  [0x1b000, 0x1b0fe],
  [0x20000, 0x2a6de],
  [0x2a700, 0x2b73e],
  [0x2b740, 0x2b81e],
  [0x2f800, 0x2fa1e],
] as const;

const isCjk = (code = 0) => code >= ranges[0][0] && ranges.some(([first, last]) => first <= code && code <= last);

// Thousands of names are looked at when a long list opens, so only the two ends of each are read.
const beginsWithCjk = (text: string) => isCjk(text.codePointAt(0));

function endsWithCjk(text: string) {
  const code = text.codePointAt(text.length - 2) ?? 0;
  // Rarer characters take two units.
  return isCjk(code > 0xffff ? code : text.codePointAt(text.length - 1));
}

type NamePart = string | null | undefined;

/** Whether the two are written without a blank between them. */
export const isCJKFullName = (name: NamePart, surname: NamePart) =>
  Boolean(name && surname) && (beginsWithCjk(surname?.trim() ?? '') || endsWithCjk(name?.trim() ?? ''));

/** A person's name: "Anna Smith", "山田太郎" (surname first), "太郎Smith". */
export function formatName(name: NamePart, surname: NamePart) {
  const first = name?.trim() ?? '';
  const last = surname?.trim() ?? '';
  if (!name || !surname) return first || last;
  if (beginsWithCjk(last)) return last + first;
  return endsWithCjk(first) ? first + last : `${first} ${last}`;
}
