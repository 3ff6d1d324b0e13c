export interface SearchIndex<Item> {
  items: readonly Item[];
  texts: readonly string[];
}

/** Letters without case, accents and apostrophes, of which each keyboard has its own: "cafe" finds "Café". */
function fold(text: string): string {
  return text
    .normalize('NFD')
    .replace(/[\p{M}'’ʼ]/gu, '')
    .toLowerCase();
}

export function getSearchIndex<Item>(items: readonly Item[], getText: (item: Item) => string): SearchIndex<Item> {
  return { items, texts: items.map((item) => fold(getText(item))) };
}

/** The items whose text holds every word of the search, in their own order. */
export function getSearchResults<Item>({ items, texts }: SearchIndex<Item>, search: string): Item[] {
  const words = fold(search).split(/\s+/);
  return items.filter((_, index) => words.every((word) => texts[index]?.includes(word)));
}

/** A text of any field, also of a missing one, for `localeCompare`. */
export function getStringToCompare(value: unknown): string {
  return String(value ?? '').trim();
}

/** The order in which people look for titles and names. */
export const compareTexts = (first: unknown, second: unknown): number =>
  getStringToCompare(first).localeCompare(getStringToCompare(second));
