import { getTheme, withOpacity } from './theme';

test('both schemes come from the source colour', () => {
  expect(getTheme('#a35a12', false).colors).toMatchObject({ background: '#fff8f5', primary: '#914c00' });
  expect(getTheme('#a35a12', true).isDark).toBe(true);
  expect(getTheme('#a35a12', true)).toBe(getTheme('#a35a12', true));
  expect(withOpacity('#a35a12', 0.1)).toBe('#a35a121a');
});
