/** A piece of a text. `name` is a hashtag or mention without its first character; `value` is as written. */
export type TextToken =
  | { type: 'email' | 'link' | 'phone' | 'text'; value: string }
  | { name: string; type: 'hashtag' | 'mention'; value: string };

/**
 * After what a kind of piece doesn't begin: a hashtag or a mention stands neither inside a word, nor in an address or a
 * character code. The pattern can't look back by itself, as iPhones that end at iOS 15 know no pattern that does.
 */
const before: Partial<Record<TextToken['type'], RegExp>> = {
  hashtag: /[\p{L}\p{N}_/&.]$/u,
  mention: /[\p{L}\p{N}_/&.]$/u,
  phone: /[\p{L}\p{N}]$/u,
};
/** As long as the longest character. */
const BEFORE_LENGTH = 2;

const name = '[\\p{L}\\p{M}\\p{N}_-]+';

const patterns = {
  email: '[\\p{L}\\p{N}._%+-]{1,64}@[\\p{L}\\p{N}-]+(?:\\.[\\p{L}\\p{N}-]+)+',
  // What ends a sentence doesn't belong to the address.
  link: '(?:https?://|www\\.)[^\\s<>"]*[^\\s<>".,;:!?\'()\\]]',
  phone: '\\+\\d[\\d ()/-]{5,}\\d',
  hashtag: `#${name}`,
  mention: `@${name}`,
} as const;

const types = Object.keys(patterns);
const pattern = new RegExp(
  Object.values(patterns)
    .map((source) => `(${source})`)
    .join('|'),
  'giu',
);

function toToken(type: keyof typeof patterns, value: string): TextToken {
  return type === 'hashtag' || type === 'mention' ? { name: value.slice(1), type, value } : { type, value };
}

/** What people write without any markup. The values in their order are the whole text. */
export function parseText(text: string): TextToken[] {
  const tokens: TextToken[] = [];
  let end = 0;
  const addPlain = (until: number) => {
    if (until > end) tokens.push({ type: 'text', value: text.slice(end, until) });
  };
  pattern.lastIndex = 0;
  for (let match = pattern.exec(text); match; match = pattern.exec(text)) {
    const { index } = match;
    const [value, ...groups] = match;
    // By their places: the engine of phones forgets the names of groups here.
    const type = types.find((_, place) => groups[place]) as keyof typeof patterns;
    if (before[type]?.test(text.slice(Math.max(0, index - BEFORE_LENGTH), index))) {
      pattern.lastIndex = index + 1;
      continue;
    }
    addPlain(index);
    tokens.push(toToken(type, value));
    end = index + value.length;
  }
  addPlain(text.length);
  return tokens;
}
