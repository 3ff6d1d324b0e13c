/*
 * Feeds parseText sample texts and compares the kinds and names of the pieces it finds, while
 * joining all values again proves that no character is lost or doubled. The other tests guard its
 * running time on one endless word and its use in engines without lookbehind.
 */
import { parseText } from './text-tokens';

test.each([
  ['See you at #café-bar, @Ann-Lee!', ['hashtag:café-bar', 'mention:Ann-Lee']],
  ['Write to a.b@c.example or call +49 30 5550-142.', ['email', 'phone']],
  ['(https://space.example/a?b=1#top), www.space.example.', ['link', 'link']],
  ['नमस्ते @नीता', ['mention:नीता']],
  ['On 2026-10-13, x.example/#top &#39; a#b', []],
  ['No#mail@x.example, 5+49 30 5550142, #a#b', ['email', 'hashtag:a']],
])('%s', (text, expected) => {
  const tokens = parseText(text);
  expect(tokens.map(({ value }) => value).join('')).toBe(text);
  const found = tokens.filter(({ type }) => type !== 'text');
  expect(found.map((token) => ('name' in token ? `${token.type}:${token.name}` : token.type))).toEqual(expected);
});

test('a long text without a blank takes no time', () => {
  expect(parseText('a'.repeat(50_000))).toHaveLength(1);
});

test("texts are read by browsers whose patterns can't look back", () => {
  const { RegExp: RegExpOfToday } = globalThis;
  globalThis.RegExp = new Proxy(RegExpOfToday, {
    construct: (target, [source, flags]) => {
      if (/\(\?<[!=]/.test(source)) throw new SyntaxError('Invalid regular expression: invalid group specifier name');
      return new target(source, flags);
    },
  });
  try {
    // The module builds its pattern with `new RegExp` while it loads, so it must be loaded afresh
    // here: the copy imported above was made before the proxy stood in place.
    jest.isolateModules(() => {
      expect(require('./text-tokens').parseText('#a')).toEqual([{ name: 'a', type: 'hashtag', value: '#a' }]);
    });
  } finally {
    globalThis.RegExp = RegExpOfToday;
  }
});
