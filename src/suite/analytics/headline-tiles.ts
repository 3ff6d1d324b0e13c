/*
 * Describes the tiles of the analytics headline and turns the service's answer into numbers with
 * words. The table says which block and figures a tile shows; getTiles keeps those the
 * organization has enabled, and getFigures then reads a tile's figures from the answer for its
 * block. The names of the figures tie it all together: they are keys into the answer and also into
 * the tables of words.
 */
import { defineMessage, defineMessages, type IntlShape, type TypedMessageDescriptor } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import { getCurrencySymbolByCurrencyCode } from '@/suite/payments/currencies';
import { getNoun, type Noun } from './nouns';
import type { HeadlineFigures } from './types';

type Block = keyof HeadlineFigures;

interface Tile {
  /** Where the service's answer has the figures, and which they are. */
  block: Block;
  /**
   * Plain strings, so the compiler doesn't compare them with the fields of the block. The order
   * counts: the first is kept even without a number.
   */
  figures: readonly string[];
  /** Without it the area is always there. */
  isEnabledBy?: keyof Organization;
  /** It counts what there is, not what happened in a month. */
  isOfNow?: boolean;
  /**
   * A descriptor and not a text, because the table is built when the module loads, before there is
   * an intl to format with.
   */
  label: TypedMessageDescriptor;
  /**
   * Spelled out as a union, so a page name outside these twelve doesn't compile.
   */
  page: `PageOrganizationAnalytics${
    | 'Benefits'
    | 'Bills'
    | 'Community'
    | 'Desks'
    | 'Events'
    | 'Finance'
    | 'Plans'
    | 'Rooms'
    | 'Shop'
    | 'Stream'
    | 'Support'
    | 'Visitors'}`;
}

/**
 * Tiles come out of getTiles in this order.
 */
const tiles: readonly Tile[] = [
  {
    block: 'community',
    figures: ['users', 'companies'],
    isOfNow: true,
    label: defineMessage({ defaultMessage: 'Community' }),
    page: 'PageOrganizationAnalyticsCommunity',
  },
  {
    block: 'plans',
    figures: ['active'],
    isOfNow: true,
    label: defineMessage({ defaultMessage: 'Plans' }),
    page: 'PageOrganizationAnalyticsPlans',
  },
  {
    block: 'finance',
    figures: ['revenue'],
    label: defineMessage({ defaultMessage: 'Finance' }),
    page: 'PageOrganizationAnalyticsFinance',
  },
  {
    block: 'bills',
    figures: ['paid', 'unpaid', 'notReady'],
    isEnabledBy: 'chargeCardEnabled',
    label: defineMessage({ defaultMessage: 'Bills' }),
    page: 'PageOrganizationAnalyticsBills',
  },
  {
    block: 'rooms',
    figures: ['bookings', 'revenue'],
    isEnabledBy: 'roomBookingEnabled',
    label: defineMessage({ defaultMessage: 'Rooms' }),
    page: 'PageOrganizationAnalyticsRooms',
  },
  {
    block: 'desks',
    figures: ['bookings', 'revenue'],
    isEnabledBy: 'deskBookingEnabled',
    label: defineMessage({ defaultMessage: 'Desks' }),
    page: 'PageOrganizationAnalyticsDesks',
  },
  {
    block: 'stream',
    figures: ['activities', 'likes', 'comments'],
    isEnabledBy: 'streamEnabled',
    label: defineMessage({ defaultMessage: 'Stream' }),
    page: 'PageOrganizationAnalyticsStream',
  },
  {
    block: 'events',
    figures: ['attendees', 'revenue'],
    isEnabledBy: 'eventsEnabled',
    label: defineMessage({ defaultMessage: 'Events' }),
    page: 'PageOrganizationAnalyticsEvents',
  },
  {
    block: 'benefits',
    figures: ['applications'],
    isEnabledBy: 'benefitsEnabled',
    label: defineMessage({ defaultMessage: 'Benefits' }),
    page: 'PageOrganizationAnalyticsBenefits',
  },
  {
    block: 'shop',
    figures: ['orders', 'revenue'],
    isEnabledBy: 'servicesEnabled',
    label: defineMessage({ defaultMessage: 'Shop' }),
    page: 'PageOrganizationAnalyticsShop',
  },
  {
    block: 'visitors',
    figures: ['visits'],
    isEnabledBy: 'visitorsEnabled',
    label: defineMessage({ defaultMessage: 'Visitors' }),
    page: 'PageOrganizationAnalyticsVisitors',
  },
  {
    block: 'support',
    figures: ['tickets'],
    isEnabledBy: 'supportEnabled',
    isOfNow: true,
    label: defineMessage({ defaultMessage: 'Support' }),
    page: 'PageOrganizationAnalyticsSupport',
  },
];

/**
 * A flag that is false or missing hides its tile. Community, plans and finance have no flag and
 * stay for every organization.
 */
export const getTiles = (organization: Organization) =>
  tiles.filter(({ isEnabledBy }) => !isEnabledBy || organization[isEnabledBy]);

/**
 * The word may differ from the figure: "active" is counted in plans, "activities" in posts and
 * "users" in members.
 */
const nouns: { [figure: string]: Noun | undefined } = {
  active: 'plans',
  activities: 'posts',
  applications: 'applications',
  attendees: 'attendees',
  bookings: 'bookings',
  comments: 'comments',
  companies: 'companies',
  likes: 'likes',
  orders: 'orders',
  tickets: 'tickets',
  users: 'members',
  visits: 'visits',
};

/**
 * These words stay the same whatever the number is.
 */
const states: { [figure: string]: TypedMessageDescriptor | undefined } = defineMessages({
  notReady: { defaultMessage: 'not ready' },
  paid: { defaultMessage: 'paid' },
  unpaid: { defaultMessage: 'unpaid' },
});

function getWord(intl: IntlShape, figure: string, value: number, currencyCode: string) {
  const noun = nouns[figure];
  const state = states[figure];
  if (noun) return getNoun(intl, noun, value);
  // A figure in neither table is taken for money, as "revenue" is. A new count therefore needs an
  // entry in one of them, or it gets the currency symbol as its word.
  return state ? intl.formatMessage(state) : getCurrencySymbolByCurrencyCode({ currencyCode, intl });
}

interface Asked {
  /** The service's answer for the tile's area. */
  answer: HeadlineFigures[Block];
  currencyCode: string;
  intl: IntlShape;
}

/** The numbers of a tile, each with its word. Of the first the word stands also while there is no number. */
export function getFigures({ figures }: Pick<Tile, 'figures'>, { answer, currencyCode, intl }: Asked) {
  // Spreading null or undefined gives an empty object, so a missing answer needs no case of its
  // own.
  const values: { [figure: string]: unknown } = { ...answer };
  return figures.flatMap((figure, index) => {
    // Null becomes undefined here, while 0 stays a number and is shown.
    const value = values[figure] ?? undefined;
    // Without an answer the bills tile gives just "paid" with no value; "unpaid" and "notReady"
    // drop out.
    if (value === undefined && index > 0) return [];
    // A missing value becomes NaN for the word, whose plural category is "other", so the community
    // tile says "members". The cast checks nothing at run time.
    return { figure, value: value as number | undefined, word: getWord(intl, figure, Number(value), currencyCode) };
  });
}
