export interface SearchIndex<Item> {
  items: readonly Item[];
  texts: readonly string[];
}

/** Letters of their own, which people type without the mark that tells them apart. */
const plainLetters: Record<string, string | undefined> = {
  ß: 'ss',
  æ: 'ae',
  œ: 'oe',
  ø: 'o',
  ł: 'l',
  đ: 'd',
  ð: 'd',
  þ: 'th',
  ı: 'i',
};

/** A Korean syllable's last consonants, from U+11A8 on: while somebody types, the next syllable's first one is there. */
const lastConsonants =
  'ㄱ ㄲ ㄱㅅ ㄴ ㄴㅈ ㄴㅎ ㄷ ㄹ ㄹㄱ ㄹㅁ ㄹㅂ ㄹㅅ ㄹㅌ ㄹㅍ ㄹㅎ ㅁ ㅂ ㅂㅅ ㅅ ㅆ ㅇ ㅈ ㅊ ㅋ ㅌ ㅍ ㅎ'
    .normalize('NFKD')
    .split(' ');

/** Its compound vowels, from U+116A on: on the way to one, only its first part is there. */
const compoundVowels: Record<string, string | undefined> = {
  '\u116a': '\u1169\u1161',
  '\u116b': '\u1169\u1162',
  '\u116c': '\u1169\u1175',
  '\u116f': '\u116e\u1165',
  '\u1170': '\u116e\u1166',
  '\u1171': '\u116e\u1175',
  '\u1174': '\u1173\u1175',
};

/** Letters without case, accents and apostrophes, of which each keyboard has its own: "cafe" finds "Café". */
function fold(text: string): string {
  return text
    .toLowerCase()
    .normalize('NFKD')
    .replace(/[\p{M}'’ʼ]/gu, '')
    .replace(/[ßæœøłđðþı]/g, (letter) => plainLetters[letter] ?? letter)
    .replace(/[\u116a-\u1174]/g, (letter) => compoundVowels[letter] ?? letter)
    .replace(/[\u11a8-\u11c2]/g, (letter) => lastConsonants[letter.charCodeAt(0) - 0x11a8] ?? letter);
}

export function getSearchIndex<Item>(items: readonly Item[], getText: (item: Item) => string): SearchIndex<Item> {
  return { items, texts: items.map((item) => fold(getText(item))) };
}

/** The items whose text holds every word of the search, in their own order. */
export function getSearchResults<Item>({ items, texts }: SearchIndex<Item>, search: string): Item[] {
  const words = fold(search).split(/\s+/);
  return items.filter((_, index) => words.every((word) => texts[index]?.includes(word)));
}

/** A text of any field, also of a missing one. */
const getStringToCompare = (value: unknown) => String(value ?? '').trim();

/** Room 2 comes before Room 10. */
const { compare } = new Intl.Collator(undefined, { numeric: true });

/** The order in which people look for titles and names. */
export const compareTexts = (first: unknown, second: unknown): number =>
  compare(getStringToCompare(first), getStringToCompare(second));
