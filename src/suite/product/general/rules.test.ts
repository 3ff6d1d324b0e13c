/*
 * Runs the domain rule over texts and verdicts, mostly at its edges: 63 characters in a label pass
 * and 64 don't, and an underscore passes in _dmarc but not in the registered label.
 */
import { isCustomDomainValid } from './rules';

test.each([
  ['', true],
  ['  ', true],
  ['app.fernhill.example', true],
  [' Fernhill.Example. ', true],
  ['_dmarc.fernhill.example', true],
  ['xn--bcher-kva.example', true],
  [`${'a'.repeat(63)}.example`, true],
  [`${'a'.repeat(64)}.example`, false],
  ['fernhill', false],
  ['fern_hill.example', false],
  ['fern--hill.example', false],
  ['-fernhill.example', false],
  ['fernhill-.example', false],
  ['*.fernhill.example', false],
  ['192.168.0.1', false],
  ['fern hill.example', false],
  ['https://fernhill.example', false],
])('the domain "%s" can be saved: %s', (text, isValid) => {
  expect(isCustomDomainValid(text)).toBe(isValid);
});
