export function isStringTrimmedEmpty(value: string | null | undefined): boolean {
  return !value?.trim();
}

export const isFilled = (value: string | null | undefined) => !isStringTrimmedEmpty(value);

const commaGroups = /^[+-]?[1-9]\d{0,2}(,\d{3})+(\.\d+)?$/;
const pointGroups = /^[+-]?[1-9]\d{0,2}(\.\d{3})+,\d+$/;
const plainNumber = /^[+-]?(\d+\.?\d*|\.\d+)$/;

function withoutGroups(text: string): string {
  if (commaGroups.test(text)) return text.replace(/,/g, '');
  if (pointGroups.test(text)) return text.replace(/\./g, '').replace(',', '.');
  return text.replace(',', '.');
}

/** The number that a person typed, with a point or a comma for its decimals; nothing when the text holds none. */
export function parseNumberFromString(text: string): number | undefined {
  const plain = withoutGroups(text.replace(/[\s'’]/g, ''));
  return plainNumber.test(plain) ? Number(plain) : undefined;
}

export function isNumberInteger(value: unknown): value is number {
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

export const isEmailEmptyOrValid = (text: string) => isStringTrimmedEmpty(text) || isEmailFilledAndValid(text);

/** A number is told from its "+" and country code on; whatever a person writes between the digits doesn't count. */
export function isPhoneNumberEmptyOrValid(text: string): boolean {
  return isStringTrimmedEmpty(text) || /^\+[1-9]\d{7,14}$/.test(text.replace(/[^+0-9]/g, ''));
}
