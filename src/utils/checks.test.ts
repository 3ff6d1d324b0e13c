import {
  isEmailEmptyOrValid,
  isEmailFilledAndValid,
  isPhoneNumberEmptyOrValid,
  isWholeNumberAboveZeroOrEmpty,
  parseNumberFromString,
} from './checks';

test.each([
  ['12.50', 12.5, 12.5, 12.5],
  [' 2,50 ', 2.5, 2.5, 2.5],
  ['2,500', 2500, 2.5, 2500],
  ['1.250', 1.25, 1250, 1250],
  ['03,500', 3500, 3.5, 3500],
  ['0,500', 0.5, 0.5, 0.5],
  ['1 200,50', 1200.5, 1200.5, 1200.5],
  ['1.200,50', 1200.5, 1200.5, 1200.5],
  ['1,200.50', 1200.5, 1200.5, 1200.5],
  ['1.200.000', 1_200_000, 1_200_000, 1_200_000],
  ['-3', -3, -3, -3],
  ['', undefined, undefined, undefined],
  ['12 pcs', undefined, undefined, undefined],
  ['0x10', undefined, undefined, undefined],
  ['1e3', undefined, undefined, undefined],
  ['1.2.3', undefined, undefined, undefined],
])('the number typed as "%s" is %p in English, %p in German, %p as a price', (text, english, german, price) => {
  const found = (['.', ',', 'none'] as const).map((mark) => parseNumberFromString(text, mark));
  expect(found).toEqual([english, german, price]);
});

test.each([
  ['ann@space.example', true],
  ['  Ann.Lee+desk@Space.Example ', true],
  ['ann@büro.example', true],
  ['añn@space.example', false],
  ['ann@space', false],
  ['ann@@space.example', false],
  ['ann..lee@space.example', false],
])('"%s" as an address: %p', (text, isValid) => {
  expect([isEmailEmptyOrValid(text), isEmailFilledAndValid(text)]).toEqual([isValid, isValid]);
});

test('only an optional address may be blank', () => {
  expect([isEmailEmptyOrValid(' '), isEmailFilledAndValid(' ')]).toEqual([true, false]);
});

test.each([
  ['+48 (600) 100-200', true],
  ['', true],
  ['600 100 200', false],
  ['+48', false],
])('"%s" as a phone number: %p', (text, isValid) => {
  expect(isPhoneNumberEmptyOrValid(text)).toBe(isValid);
});

test.each([
  ['3', true],
  ['', true],
  ['0', false],
  ['2.5', false],
  ['three', false],
])('"%s" seats: %p', (text, isValid) => {
  expect(isWholeNumberAboveZeroOrEmpty(text)).toBe(isValid);
});
