/*
 * Checks the colours that getTheme derives from a source colour: against fixed values, by the
 * contrast of the text on a white button, and against the palettes that the Material library
 * reckons.
 */
import { argbFromHex, Contrast, CorePalette, Hct, hexFromArgb } from '@material/material-color-utilities';
import { getTheme, withOpacity } from './theme';

test('both schemes come from the source colour', () => {
  expect(getTheme('#a35a12', false).colors).toMatchObject({ background: '#fff8f5', primary: '#914c00' });
  expect(getTheme('#a35a12', true).isDark).toBe(true);
  // `toBe` asks for the same object, so this holds only while getTheme keeps its themes.
  expect(getTheme('#a35a12', true)).toBe(getTheme('#a35a12', true));
  expect(withOpacity('#a35a12', 0.1)).toBe('#a35a121a');
});

test.each(['#12484c', '#ff9800', '#d7d700'])('the text of a white button on %s can be read', (source) => {
  // Even in the dark scheme `onPrimary` is the light scheme's primary, tone 40, which against
  // white gives a ratio of about 6.5.
  const { onPrimary, primary } = getTheme(source, true, true).colors;
  expect(primary).toBe('#ffffff');
  expect(Contrast.ratioOfTones(100, Hct.fromInt(argbFromHex(onPrimary)).tone)).toBeGreaterThan(4.5);
});

test.each(['#1e88e5', '#000000', '#ffff00', '#7b1fa2'])('%s gives the tones of its Material palettes', (source) => {
  const { a1, a2, a3, n1, n2 } = CorePalette.of(argbFromHex(source));
  expect(getTheme(source, true).colors).toMatchObject({
    background: hexFromArgb(n1.tone(6)),
    primary: hexFromArgb(a1.tone(80)),
    secondary: hexFromArgb(a2.tone(80)),
    surfaceVariant: hexFromArgb(n2.tone(30)),
    tertiary: hexFromArgb(a3.tone(80)),
  });
});
