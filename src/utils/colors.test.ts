import { argbFromHex, Contrast, Hct } from '@material/material-color-utilities';
import { getGradient, parseColor } from './colors';

test.each([
  ['#A35A12', '#A35A12'],
  [' a35a12 ', '#a35a12'],
  ['#abc', '#aabbcc'],
  ['#a35a1', undefined],
  ['red', undefined],
  ['', undefined],
  [null, undefined],
])('the colour %j is drawn as %s', (text, color) => {
  expect(parseColor(text)).toBe(color);
});

test.each([
  ['#12484C', '#4C8560'],
  ['#ffffff', '#ffff00'],
  ['#ffd6e8', '#000000'],
])('white texts can be read on a gradient from %s to %s', (top, bottom) => {
  const tones = getGradient(top, bottom)?.map((color) => Hct.fromInt(argbFromHex(color)).tone) ?? [];
  expect(tones).toHaveLength(2);
  for (const tone of tones) expect(Contrast.ratioOfTones(100, tone)).toBeGreaterThan(4);
});

test('colours that are dark enough stay as they are, and one alone makes no gradient', () => {
  expect(getGradient('#12484C', '#4C8560')).toEqual(['#12484C', '#4C8560']);
  expect(getGradient('#12484C', 'green')).toBeUndefined();
});
