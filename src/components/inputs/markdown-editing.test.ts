/*
 * Checks text and cursor together by writing both into one string: read turns the marked string
 * into a text and a selection, and write puts the resulting cursor back in.
 */
import { insertText, markText } from './markdown-editing';

// The cursor is written as |, the selected word stands between > and <.
const read = (text: string) => ({
  selection: { start: text.indexOf('>'), end: text.indexOf('<') - 1 },
  text: text.replace(/[<>]/g, ''),
});
const write = ({ cursor, text }: { cursor: number; text: string }) => `${text.slice(0, cursor)}|${text.slice(cursor)}`;

test.each([
  ['bold', 'a >room< b', 'a **room**| b'],
  ['italic', 'a >room< b', 'a _room_| b'],
  ['strikethrough', 'a >room< b', 'a ~~room~~| b'],
  ['link', 'a >room< b', 'a [room](|) b'],
  ['italic', '><', '__|'],
] as const)('%s makes of "%s" "%s"', (mark, before, after) => {
  // 'a >room< b' becomes 'a room b' with start 2 and end 6; the end is one less than the place of
  // < because the > before it is removed.
  const { selection, text } = read(before);
  expect(write(markText(text, selection, mark))).toBe(after);
});

test('a picture takes the place of the selected text', () => {
  const { selection, text } = read('See >here<.');
  expect(write(insertText(text, selection, '![](url)'))).toBe('See ![](url)|.');
});
