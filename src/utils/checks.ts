export function isStringTrimmedEmpty(value: string | null | undefined): boolean {
  return !value?.trim();
}

export const isFilled = (value: string | null | undefined) => !isStringTrimmedEmpty(value);

const commaGroups = /^[+-]?[1-9]\d{0,2}(,\d{3})+(\.\d+)?$/;
const pointGroups = /^[+-]?[1-9]\d{0,2}(\.\d{3})+(,\d+)?$/;
const oneGroup = /^[+-]?\d+[.,]\d{3}$/;
const plainNumber = /^[+-]?(\d+\.?\d*|\.\d+)$/;

type DecimalMark = ',' | '.';

function withoutGroups(text: string, thousandthsMark: DecimalMark | 'none'): string {
  // "2,500" is two and a half to some, and a thousand times as much to others.
  const isDecimal = oneGroup.test(text) && text.includes(thousandthsMark);
  if (!isDecimal && commaGroups.test(text)) return text.replace(/,/g, '');
  if (!isDecimal && pointGroups.test(text)) return text.replace(/\./g, '').replace(',', '.');
  return text.replace(',', '.');
}

/**
 * The number that a person typed; nothing when the text holds none. A point or a comma stands for the decimals, because
 * a keyboard may offer only one of them. Before three digits it stands for them only if it is `thousandthsMark`, and
 * parts thousands otherwise.
 */
export function parseNumberFromString(text: string, thousandthsMark: DecimalMark | 'none' = '.'): number | undefined {
  // Whoever types into a field that begins with "0" leaves that before the number.
  const digits = text.replace(/[\s'’]/g, '').replace(/^([+-]?)0+(?=\d)/, '$1');
  const plain = withoutGroups(digits, thousandthsMark);
  return plainNumber.test(plain) ? Number(plain) : undefined;
}

function isNumberInteger(value: unknown): value is number {
  return typeof value === 'number' && Math.trunc(value) === value;
}

export const isNumberAboveZero = (text: string) => (parseNumberFromString(text) ?? 0) > 0;
export const isNumberZeroOrMore = (text: string) => (parseNumberFromString(text) ?? -1) >= 0;
export const isWholeNumberAboveZero = (text: string) =>
  isNumberAboveZero(text) && isNumberInteger(parseNumberFromString(text));
export const isWholeNumberAboveZeroOrEmpty = (text: string) =>
  isStringTrimmedEmpty(text) || isWholeNumberAboveZero(text);

const EMAIL_MAX_LENGTH = 254;
const email =
  /^[a-z0-9!#$%&'*+/=?^_`{|}~-]+(\.[a-z0-9!#$%&'*+/=?^_`{|}~-]+)*@([\p{L}\p{N}]([\p{L}\p{N}-]*[\p{L}\p{N}])?\.)+(\p{L}{2,}|xn--[a-z0-9-]+)$/u;

export function isEmailFilledAndValid(text: string): boolean {
  const address = text.trim().toLowerCase();
  return address.length <= EMAIL_MAX_LENGTH && email.test(address);
}

/** The service keeps addresses in small letters. */
export const isSameEmail = (first: string | null | undefined, second: string | null | undefined) =>
  (first ?? '').trim().toLowerCase() === (second ?? '').trim().toLowerCase();

export const isEmailEmptyOrValid = (text: string) => isStringTrimmedEmpty(text) || isEmailFilledAndValid(text);

/** A number is told from its "+" and country code on; whatever a person writes between the digits doesn't count. */
export function isPhoneNumberEmptyOrValid(text: string): boolean {
  return isStringTrimmedEmpty(text) || /^\+[1-9]\d{7,14}$/.test(text.replace(/[^+0-9]/g, ''));
}
