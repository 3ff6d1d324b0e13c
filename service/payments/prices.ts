import type { Company } from '@/suite/community/companies/types';
import type { Price } from '@/suite/payments/types';
import type { PlanAssignment } from '@/suite/plans/types';
import { toCents } from '../bills/ledger';
import type { Data } from '../data';

interface Area {
  /** The switch of a plan that lets it on a bill. */
  billed: keyof PlanAssignment;
  /** The switch of a company that lets its members put it on that bill. */
  billedByMembers: keyof Company;
  /** Under which name a company says who may use its cards. */
  card: string;
  /** Of a plan, in percent. */
  discount: keyof PlanAssignment;
  /** The switch of a payment gateway's account. */
  gateway: string;
  /** All locations sell it: the plan of any of them counts. */
  isOfNetwork?: boolean;
}

/** What is sold, with the fields that decide how it may be paid. */
export const areas: Record<'credits' | 'desks' | 'events' | 'rooms' | 'services', Area> = {
  credits: {
    billed: 'billCreditsEnabled',
    billedByMembers: 'billMembersCredits',
    card: 'credits',
    discount: 'planDiscountCredits',
    gateway: 'creditsEnabled',
  },
  desks: {
    billed: 'billDeskBookingEnabled',
    billedByMembers: 'billMembersDeskBooking',
    card: 'desk',
    discount: 'planDiscountDeskBooking',
    gateway: 'deskBookingEnabled',
  },
  events: {
    billed: 'billEventEnabled',
    billedByMembers: 'billMembersEvent',
    card: 'event',
    discount: 'planDiscountEvent',
    gateway: 'eventEnabled',
    isOfNetwork: true,
  },
  rooms: {
    billed: 'billRoomBookingEnabled',
    billedByMembers: 'billMembersRoomBooking',
    card: 'room',
    discount: 'planDiscountRoomBooking',
    gateway: 'roomBookingEnabled',
  },
  services: {
    billed: 'billServiceEnabled',
    billedByMembers: 'billMembersService',
    card: 'service',
    discount: 'planDiscountService',
    gateway: 'serviceEnabled',
    isOfNetwork: true,
  },
};

/** Something that can be bought, at the price that everybody pays who has no plan. */
export interface Offer {
  area: keyof typeof areas;
  /** That of the location, unless what is sold has one of its own. */
  currencyCode?: string;
  /** Absent where all locations of the network show it. */
  organizationRef?: string;
  price: Price;
}

/** Records keep the prices that are switched off. */
export const getListPrice = (
  { isCreditsEnabled, isMoneyEnabled }: { isCreditsEnabled?: boolean; isMoneyEnabled?: boolean },
  { credits, money }: Price,
): Price => ({ credits: isCreditsEnabled ? credits : null, money: isMoneyEnabled ? money : null });

/** The highest discount of the plans that somebody has, by themselves or with their company. */
function getDiscount({ companies, memberships }: Data, { area, organizationRef }: Offer, userRef: string | undefined) {
  const { discount, isOfNetwork } = areas[area];
  const own = memberships.filter(
    (membership) => membership.userRef === userRef && (isOfNetwork || membership.organizationRef === organizationRef),
  );
  const plans = [...own, ...companies.filter(({ id }) => own.some(({ companyRef }) => companyRef === id))];
  return Math.max(0, ...plans.map((plan) => (plan.planPeriod ? Number(plan[discount] ?? 0) : 0)));
}

/** What somebody pays for one unit. */
export function getPrice(data: Data, offer: Offer, userRef: string | undefined): Price {
  const { organizationRef, price } = offer;
  const organization = data.organizations.find(({ id }) => id === organizationRef);
  return {
    credits: organization?.creditsEnabled === false ? null : price.credits,
    money: price.money && toCents((price.money * (100 - getDiscount(data, offer, userRef))) / 100),
  };
}
