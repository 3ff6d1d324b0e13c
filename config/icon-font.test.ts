import { readFileSync } from 'node:fs';

type Subset = (font: Buffer, characters: number[]) => Buffer;

const { subsetFont } = jest.requireActual<{ subsetFont: Subset }>('./icon-font');

const vendor = '@expo/vector-icons/build/vendor/react-native-vector-icons';
const characters = jest.requireActual<Record<string, number>>(`${vendor}/glyphmaps/MaterialIcons.json`);
const whole = readFileSync(require.resolve(`${vendor}/Fonts/MaterialIcons.ttf`));

function readTable(font: Buffer, tag: string): Buffer {
  const entry = font.indexOf(tag);
  const start = font.readUInt32BE(entry + 8);
  return font.subarray(start, start + font.readUInt32BE(entry + 12));
}

test('a font of two icons has these two alone, drawn as before', () => {
  const two = [characters.home ?? 0, characters.search ?? 0];
  const font = subsetFont(whole, two);
  expect(font.length).toBeLessThan(whole.length / 100);
  // What was taken out once can be taken out again, and nothing else is there.
  expect(subsetFont(font, two)).toEqual(font);
  // An icon that began elsewhere within its width would stand beside the middle of its button.
  const [outlines, offsets, widths] = ['glyf', 'loca', 'hmtx'].map((tag) => readTable(font, tag)) as [
    Buffer,
    Buffer,
    Buffer,
  ];
  for (const glyph of [1, 2]) {
    expect(widths.readInt16BE(4 * glyph + 2)).toBe(outlines.readInt16BE(offsets.readUInt32BE(4 * glyph) + 2));
  }
  expect(() => subsetFont(font, [characters.add ?? 0])).toThrow('no glyph');
});
