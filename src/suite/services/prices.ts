import type { IntlShape } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { compareTexts } from '@/utils/search';
import type { Service, ServiceOption } from './types';

/** Where prices are shown: without credits in a location, nothing there costs any. */
export interface PriceContext {
  creditsEmoji: string | null | undefined;
  intl: IntlShape;
  organization: Pick<Organization, 'creditsEnabled'>;
}

interface Amounts {
  credits?: number;
  money?: number | null;
}

/** Such as "✦ 8 • €24.00"; nothing where there is no price. */
function displayAmounts({ creditsEmoji, intl }: PriceContext, { credits, money }: Amounts, currencyCode: string) {
  const texts = [
    credits !== undefined && displayCredits(credits, creditsEmoji, intl.locale),
    typeof money === 'number' && displayPrice(money, currencyCode, intl.locale),
  ];
  return texts.filter(Boolean).join(' • ');
}

const getFreeText = ({ intl }: PriceContext) => intl.formatMessage({ defaultMessage: 'Free' });

/** Discounts can take the whole price away, whatever it is in credits. */
const isOptionDiscountedToZero = ({ isMoneyEnabled, moneyPriceDiscounted }: ServiceOption) =>
  Boolean(isMoneyEnabled) && moneyPriceDiscounted === 0;

const isOptionFree = (option: ServiceOption) =>
  (!option.isMoneyEnabled && !option.isCreditsEnabled) || isOptionDiscountedToZero(option);

/** Nothing where credits are off, whatever the option says. */
const getCredits = ({ organization }: PriceContext, { isCreditsEnabled, priceCredits }: ServiceOption) =>
  isCreditsEnabled && organization.creditsEnabled ? priceCredits : undefined;

/** What administrators have typed, before anybody's discounts. */
export function displayServiceOptionPriceFullLabel(
  context: PriceContext,
  option: ServiceOption,
  currencyCode: string,
): string {
  const money = option.isMoneyEnabled ? option.priceMoney : undefined;
  return displayAmounts(context, { credits: getCredits(context, option), money }, currencyCode);
}

/** Ordered in the app at no price, whatever its options cost. */
const isGivenAway = ({ applicationType }: Pick<Service, 'applicationType'>) =>
  applicationType === 'SERVICE_APPLICATION_TYPE_BY_EMAIL';

/** What the signed-in person pays for one. */
export function displayServiceOptionPriceLabel(
  context: PriceContext,
  option: ServiceOption,
  { currencyCode, ...service }: Pick<Service, 'applicationType' | 'currencyCode'>,
): string {
  if (isGivenAway(service) || isOptionFree(option)) return getFreeText(context);
  const money = option.isMoneyEnabled ? option.moneyPriceDiscounted : undefined;
  return displayAmounts(context, { credits: getCredits(context, option), money }, currencyCode);
}

const getLowest = (prices: readonly (number | null | undefined)[]) => {
  const given = prices.filter((price) => typeof price === 'number');
  return given.length > 0 ? Math.min(...given) : undefined;
};

/** From what a product costs, in credits and in money; the two may be the prices of different options. */
export function getServicePricesValue(context: PriceContext, { currencyCode, options, ...service }: Service) {
  if (isGivenAway(service) || options.some(isOptionFree)) return getFreeText(context);
  const credits = getLowest(options.map((option) => getCredits(context, option)));
  const money = getLowest(options.map((option) => (option.isMoneyEnabled ? option.moneyPriceDiscounted : undefined)));
  const text = displayAmounts(context, { credits: credits || undefined, money }, currencyCode);
  return text || (credits === 0 ? getFreeText(context) : '');
}

/** Free options come first, then those that take credits, then those that take only money. */
function getCreditsRank({ isCreditsEnabled, isMoneyEnabled, priceCredits = 0 }: ServiceOption): number {
  if (isCreditsEnabled) return priceCredits;
  return isMoneyEnabled ? Number.MAX_VALUE : 0;
}

const getMoneyRank = ({ isMoneyEnabled, priceMoney = 0 }: ServiceOption) => (isMoneyEnabled ? priceMoney : 0);

export const getSortedServiceOptions = (options: readonly ServiceOption[]): ServiceOption[] =>
  [...options].sort(
    (first, second) =>
      getCreditsRank(first) - getCreditsRank(second) ||
      getMoneyRank(first) - getMoneyRank(second) ||
      compareTexts(first.title, second.title),
  );
