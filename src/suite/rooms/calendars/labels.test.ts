/*
 * Checks that a half-day mark shared by both times stands once, before or after the digits.
 */
import { shortenInterval } from './labels';

test.each([
  ['08:30', '09:30', '08:30 – 09:30'],
  ['8:30 AM', '9:30 AM', '8:30 – 9:30 AM'],
  ['11:30 AM', '12:30 PM', '11:30 AM – 12:30 PM'],
  ['AM 8:30', 'AM 9:30', 'AM 8:30 – 9:30'],
])('%s and %s make %s', (from, to, interval) => {
  expect(shortenInterval(from, to)).toBe(interval);
});
