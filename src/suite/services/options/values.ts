/*
 * Makes new options and converts an option to form values and back. Prices are numbers in an
 * option but texts in the form, so `getOptionValues` writes them out, `optionRules` checks the
 * texts, and `getOption` reads them into numbers again.
 */
import { v1 as createId } from 'uuid';
import { isFilled, isNumberAboveZero, parseNumberFromString } from '@/utils/checks';
import type { ServiceOption } from '../types';

/**
 * `fields` is spread last and so replaces defaults: with only a title given, the option still
 * costs 1 in credits or 10 in money.
 */
export const createServiceOption = (fields: Partial<ServiceOption> = {}): ServiceOption => ({
  description: '',
  id: createId(),
  isCreditsEnabled: true,
  isMoneyEnabled: true,
  priceCredits: 1,
  priceMoney: 10,
  title: '',
  ...fields,
});

/** What the form begins with: numbers that are typed are texts. */
export const getOptionValues = (option: ServiceOption) => ({
  description: option.description ?? '',
  isCreditsEnabled: option.isCreditsEnabled ?? false,
  isMoneyEnabled: option.isMoneyEnabled ?? false,
  priceCredits: String(option.priceCredits ?? 0),
  priceMoney: String(option.priceMoney ?? 0),
  title: option.title,
});

export type OptionValues = ReturnType<typeof getOptionValues>;

export const optionRules = {
  title: isFilled,
  // A price counts only while its switch is on; switched off, even an empty text passes.
  priceCredits: (price: string, { isCreditsEnabled }: OptionValues) => !isCreditsEnabled || isNumberAboveZero(price),
  priceMoney: (price: string, { isMoneyEnabled }: OptionValues) => !isMoneyEnabled || isNumberAboveZero(price),
};

/**
 * With the switch off, "10" becomes 0. Switched on, a text that can't be read as a number becomes
 * 0 too.
 */
const getPrice = (isEnabled: boolean, price: string) => (isEnabled ? (parseNumberFromString(price) ?? 0) : 0);

/** The option with what was typed; a price that is switched off is none. */
export const getOption = (values: OptionValues, option: ServiceOption): ServiceOption => ({
  ...option,
  ...values,
  priceCredits: getPrice(values.isCreditsEnabled, values.priceCredits),
  priceMoney: getPrice(values.isMoneyEnabled, values.priceMoney),
});
