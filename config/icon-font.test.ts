import { readFileSync } from 'node:fs';

type Subset = (font: Buffer, characters: number[]) => Buffer;

const { subsetFont } = jest.requireActual<{ subsetFont: Subset }>('./icon-font');

const vendor = '@expo/vector-icons/build/vendor/react-native-vector-icons';
const characters = jest.requireActual<Record<string, number>>(`${vendor}/glyphmaps/MaterialIcons.json`);
const whole = readFileSync(require.resolve(`${vendor}/Fonts/MaterialIcons.ttf`));

test('a font of two icons has these two alone, drawn as before', () => {
  const two = [characters.home ?? 0, characters.search ?? 0];
  const font = subsetFont(whole, two);
  expect(font.length).toBeLessThan(whole.length / 100);
  // What was taken out once can be taken out again, and nothing else is there.
  expect(subsetFont(font, two)).toEqual(font);
  expect(() => subsetFont(font, [characters.add ?? 0])).toThrow('no glyph');
});
