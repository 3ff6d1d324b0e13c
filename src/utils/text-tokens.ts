/** A piece of a text. `name` is a hashtag or mention without its first character; `value` is as written. */
export type TextToken =
  | { type: 'email' | 'link' | 'phone' | 'text'; value: string }
  | { name: string; type: 'hashtag' | 'mention'; value: string };

// A hashtag or a mention stands neither inside a word, nor in an address or a character code.
const notInWord = '(?<![\\p{L}\\p{N}_/&.])';
const name = '[\\p{L}\\p{M}\\p{N}_-]+';

const patterns = {
  email: '[\\p{L}\\p{N}._%+-]{1,64}@[\\p{L}\\p{N}-]+(?:\\.[\\p{L}\\p{N}-]+)+',
  // What ends a sentence doesn't belong to the address.
  link: '(?:https?://|www\\.)[^\\s<>"]*[^\\s<>".,;:!?\'()\\]]',
  phone: '(?<![\\p{L}\\p{N}])\\+\\d[\\d ()/-]{5,}\\d',
  hashtag: `${notInWord}#${name}`,
  mention: `${notInWord}@${name}`,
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
  for (const match of text.matchAll(pattern)) {
    const [value, ...groups] = match;
    // By their places: the engine of phones forgets the names of groups here.
    const type = types.find((_, place) => groups[place]) as keyof typeof patterns;
    addPlain(match.index);
    tokens.push(toToken(type, value));
    end = match.index + value.length;
  }
  addPlain(text.length);
  return tokens;
}
