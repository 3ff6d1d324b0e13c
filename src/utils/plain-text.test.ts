/*
 * Checks that markdown marks vanish and line breaks become blanks, while lone asterisks,
 * underscores within words and minus signs stay.
 */
import { getPlainText } from './plain-text';

test.each([
  ['# Soup\n\nBring a **bowl** and _one_ `spoon`.', 'Soup Bring a bowl and one spoon.'],
  ['- Soup\n- Cards\n\n1. First\n> Then', 'Soup Cards First Then'],
  ['![Pot](https://pot.example) See [the menu](https://menu.example/a_b).', 'See the menu.'],
  ['3 * 4 is twelve, snake_case stays, -5 degrees', '3 * 4 is twelve, snake_case stays, -5 degrees'],
  [null, ''],
])('%j reads %j', (markdown, text) => {
  expect(getPlainText(markdown)).toBe(text);
});
