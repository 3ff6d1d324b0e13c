/*
 * Holds the app's own colour conversion against Material's library in both directions: a grid of
 * hues, chromas and tones becomes hex colours, and a few hex colours are taken apart. At chroma
 * 120 near black and white the grid also reaches the fallback for colours outside a screen's
 * range.
 */
import { argbFromHex, Hct, hexFromArgb } from '@material/material-color-utilities';
import { getColor, getHct } from './hct';

const getBytes = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));

test('colours are those of Material’s own library, also where no screen shows one as colourful', () => {
  // Gathered instead of asserted one by one, so a failure lists every differing colour with its
  // inputs.
  const misses: unknown[] = [];
  for (let hue = 0; hue < 360; hue += 15) {
    for (const chroma of [0, 4, 16, 48, 84, 120]) {
      for (const tone of [0, 4, 10, 30, 52, 80, 98, 100]) {
        const [expected, color] = [hexFromArgb(Hct.from(hue, chroma, tone).toInt()), getColor({ chroma, hue, tone })];
        const bytes = getBytes(expected);
        // What lies between two colours may be rounded either way.
        if (getBytes(color).some((byte, index) => Math.abs(byte - (bytes[index] ?? 0)) > 1)) {
          misses.push({ chroma, color, expected, hue, tone });
        }
      }
    }
  }
  expect(misses).toEqual([]);
});

test.each(['#a35a12', '#000000', '#ffffff', '#12484C', '#00ff00'])('%s is taken apart as there', (color) => {
  const { chroma, hue, tone } = Hct.fromInt(argbFromHex(color));
  const own = getHct(color);
  // By default `toBeCloseTo` allows a difference below 0.005.
  expect(own.chroma).toBeCloseTo(chroma);
  expect(own.hue).toBeCloseTo(hue);
  expect(own.tone).toBeCloseTo(tone);
});
