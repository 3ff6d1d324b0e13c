import { parseText } from './text-tokens';

test.each([
  ['See you at #café-bar, @Ann-Lee!', ['hashtag:café-bar', 'mention:Ann-Lee']],
  ['Write to a.b@c.example or call +49 30 5550-142.', ['email', 'phone']],
  ['(https://space.example/a?b=1#top), www.space.example.', ['link', 'link']],
  ['नमस्ते @नीता', ['mention:नीता']],
  ['On 2026-10-13, x.example/#top &#39; a#b', []],
])('%s', (text, expected) => {
  const tokens = parseText(text);
  expect(tokens.map(({ value }) => value).join('')).toBe(text);
  const found = tokens.filter(({ type }) => type !== 'text');
  expect(found.map((token) => ('name' in token ? `${token.type}:${token.name}` : token.type))).toEqual(expected);
});

test('a long text without a blank takes no time', () => {
  expect(parseText('a'.repeat(50_000))).toHaveLength(1);
});
