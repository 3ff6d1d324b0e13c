import type { IntlShape } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { getPriceWithTaxes } from '@/suite/payments/taxes';
import type { Price } from '@/suite/payments/types';
import { isGiven } from '@/utils/is-given';
import type { Room } from '../types';

const HOUR_MINUTES = 60;

interface PriceTexts {
  creditsEmoji: string | null | undefined;
  intl: IntlShape;
  organization: Organization;
}

/** Rooms that can be taken for less than an hour name the price of their shortest booking. */
const getUnitMinutes = (minimumTime: number) => Math.min(minimumTime, HOUR_MINUTES);

function getUnitPriceTexts(
  { creditsEmoji, intl, organization }: PriceTexts,
  { credits, money }: Price,
  minimumTime: number,
) {
  const hours = getUnitMinutes(minimumTime) / HOUR_MINUTES;
  return {
    credits: isGiven(credits) ? displayCredits(credits * hours, creditsEmoji, intl.locale) : undefined,
    money: isGiven(money) ? displayPrice(money * hours, organization.currencyCode, intl.locale) : undefined,
  };
}

/** The prices that a room's card and column show; a room that can be had for no money is free. */
export function getShownPrice(room: Room, { creditsEnabled }: Organization): Price {
  const { isCreditsEnabled, isMoneyEnabled, moneyPriceDiscounted, priceCredits } = room;
  if (isMoneyEnabled && moneyPriceDiscounted === 0) return {};
  return {
    credits: isCreditsEnabled && creditsEnabled ? (priceCredits ?? 0) : undefined,
    money: isMoneyEnabled ? moneyPriceDiscounted : undefined,
  };
}

/** Such as "✦ 2 • €18.00 / hr"; nothing for a room without a price. */
export function displayRoomPriceLabel(texts: PriceTexts, room: Room): string | undefined {
  const { credits, money } = getUnitPriceTexts(texts, getShownPrice(room, texts.organization), room.minimumTime);
  const price = [credits, money].filter(Boolean).join(' • ');
  if (!price) return undefined;
  const duration = getUnitMinutes(room.minimumTime);
  return duration < HOUR_MINUTES
    ? texts.intl.formatMessage({ defaultMessage: '{price} / {duration} min' }, { duration, price })
    : texts.intl.formatMessage({ defaultMessage: '{price} / hr' }, { price });
}

/** What an hour, or the shortest booking, costs; nothing without a price. A price that isn't given isn't named. */
export function getRoomBookingPriceSentence(texts: PriceTexts, hourlyPrice: Price, minimumTime: number) {
  const { intl, organization } = texts;
  const { credits, money } = getUnitPriceTexts(texts, hourlyPrice, minimumTime);
  const priceMoney = money && getPriceWithTaxes(intl, money, organization);
  const duration = getUnitMinutes(minimumTime);
  const isPerHour = duration === HOUR_MINUTES;

  if (credits && priceMoney) {
    const values = { duration, priceCredits: credits, priceMoney };
    return isPerHour
      ? intl.formatMessage(
          { defaultMessage: 'The price of a booking is {priceCredits} or {priceMoney} per hour.' },
          values,
        )
      : intl.formatMessage(
          { defaultMessage: 'The price of a booking is {priceCredits} or {priceMoney} per {duration} minutes.' },
          values,
        );
  }
  const price = credits ?? priceMoney;
  if (!price) return undefined;
  return isPerHour
    ? intl.formatMessage({ defaultMessage: 'The price of a booking is {price} per hour.' }, { price })
    : intl.formatMessage(
        { defaultMessage: 'The price of a booking is {price} per {duration} minutes.' },
        { duration, price },
      );
}
