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

test('a gradient has the colours that were chosen, and one alone makes none', () => {
  expect(getGradient('#FF9800', '#1E88E5')).toEqual(['#FF9800', '#1E88E5']);
  expect(getGradient('#12484C', 'green')).toBeUndefined();
});

test('on nearly white or yellow a white text can still be made out', () => {
  const tones = getGradient('#ffffff', '#ffff00')?.map((color) => Hct.fromInt(argbFromHex(color)).tone) ?? [];
  expect(tones).toHaveLength(2);
  for (const tone of tones) expect(Contrast.ratioOfTones(100, tone)).toBeCloseTo(1.5, 1);
});
