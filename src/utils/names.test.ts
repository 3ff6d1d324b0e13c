/*
 * Checks the joined name and the blank rule together, since both must agree. U+20000 takes two
 * UTF-16 units; U+30FF is a block's last code point and counts as no CJK.
 */
import { formatName, isCJKFullName } from './names';

test.each([
  ['Anna', 'Smith', 'Anna Smith', false],
  [' Anna ', ' Smith ', 'Anna Smith', false],
  ['太郎', '山田', '山田太郎', true],
  ['太郎', 'Smith', '太郎Smith', true],
  ['Anna', '山田', '山田Anna', true],
  ['Anna', '\u{20000}', '\u{20000}Anna', true],
  ['Anna', '\u30ff', 'Anna \u30ff', false],
  ['민준', '김', '김민준', true],
  ['  ', 'Smith', ' Smith', false],
  [undefined, ' 山田 ', '山田', false],
  ['Anna', '', 'Anna', false],
  [null, undefined, '', false],
])('%j and %j are "%s"', (name, surname, fullName, isJoined) => {
  expect(formatName(name, surname)).toBe(fullName);
  expect(isCJKFullName(name, surname)).toBe(isJoined);
});
