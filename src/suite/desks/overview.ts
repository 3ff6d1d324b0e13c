/*
 * Builds the summary of a desk's settings as plain text: its number of seats, who may see it if it
 * is private, and what it costs. A helper for access and one for prices each return a finished
 * line or undefined, and the exported function joins the lines that exist. All of them draw on one
 * context that holds the language, the location and its companies.
 */
import type { IntlShape } from 'react-intl';
import type { Company } from '@/suite/community/companies/types';
import type { Organization } from '@/suite/organizations/types';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { getSeatsInUse } from './selectors';
import type { Desk } from './types';

/**
 * Everything the lines need apart from the desk, so that one object can be handed on to each
 * helper.
 */
interface Context {
  /** Those of the location that the app knows. */
  companies: readonly Company[];
  creditsEmoji: string | null | undefined;
  intl: IntlShape;
  organization: Organization;
}

/**
 * Gives no line for a desk that isn't private, a warning for a private one without companies, and
 * otherwise the names of its companies.
 */
function getAccessText({ companies, intl }: Context, { companyIds, isPrivate }: Desk): string | undefined {
  if (!isPrivate) return undefined;
  // Covers null, undefined and an empty list alike.
  if (!companyIds?.length) {
    return intl.formatMessage({
      defaultMessage: "- The desk is private and visible to selected companies only. You didn't select any company.",
    });
  }
  // Until they are loaded, nobody can say which.
  const titles = companies.filter(({ id }) => companyIds.includes(id)).map(({ title }) => title);
  // Leaves the line out instead of naming nobody. If some of the companies are known, just those
  // are named: with three ids and two matches the line lists two titles.
  if (titles.length === 0) return undefined;
  return intl.formatMessage(
    {
      id: 'suite-page-organization-desk-details-overview-company-access',
      defaultMessage: '- The desk is private and visible only to {companyTitles}.',
    },
    { companyTitles: intl.formatList(titles, { type: 'conjunction' }) },
  );
}

/**
 * Picks one of three sentences by the ways of paying that are on. Unlike displayDeskPriceLabel, it
 * doesn't treat a money price of 0 as free, so such a desk still gets a line with its price.
 */
function getPriceText({ creditsEmoji, intl, organization }: Context, desk: Desk): string | undefined {
  const { creditsPrice, isCreditsEnabled, isMoneyEnabled, moneyPriceDiscounted } = desk;
  // Both texts are made up front, with 0 for a missing price. The branches below decide which of
  // them is used.
  const priceCredits = displayCredits(creditsPrice ?? 0, creditsEmoji, intl.locale);
  const priceMoney = displayPrice(moneyPriceDiscounted ?? 0, organization.currencyCode, intl.locale);
  // A desk can have credits enabled while its location doesn't, and then they mustn't be
  // mentioned.
  const hasCredits = isCreditsEnabled && organization.creditsEnabled;
  if (hasCredits && isMoneyEnabled) {
    return intl.formatMessage(
      {
        id: 'suite-page-organization-desk-details-price-credits-and-money',
        defaultMessage: '- The price of a desk is {priceMoney} or {priceCredits} per seat per day.',
      },
      { priceCredits, priceMoney },
    );
  }
  if (hasCredits) {
    return intl.formatMessage(
      {
        id: 'suite-page-organization-desk-details-price-credits',
        defaultMessage: '- The price of a desk is {priceCredits} per seat per day.',
      },
      { priceCredits },
    );
  }
  // Neither credits nor money: the overview goes without a price line.
  if (!isMoneyEnabled) return undefined;
  return intl.formatMessage(
    {
      id: 'suite-page-organization-desk-details-price-money',
      defaultMessage: '- The price of a desk is {priceMoney} per seat per day.',
    },
    { priceMoney },
  );
}

/** What administrators have decided about a desk, a line for each. */
export function getDeskDetailsOverview(context: Context, desk: Desk): string {
  // Removed seats are still in desk.seats, so its length would be too high: three seats with one
  // removed count as 2.
  const seatsText = context.intl.formatMessage(
    { id: 'suite-page-organization-desk-details-overview-seats', defaultMessage: '- This desk has {seats} seat(s).' },
    { seats: getSeatsInUse(desk).length },
  );
  // The filter drops lines that are undefined, so no blank lines appear. The seats line is there
  // in any case.
  return [seatsText, getAccessText(context, desk), getPriceText(context, desk)].filter(Boolean).join('\n');
}
