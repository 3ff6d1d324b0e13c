/*
 * Turns a plan into the values of a form and back into the terms to send. Price and credits are
 * text while they are edited and numbers again afterwards.
 */
import { hasOrganizationAccessKisi } from '@/suite/organizations/rules';
import type { Organization } from '@/suite/organizations/types';
import { isNumberZeroOrMore, parseNumberFromString } from '@/utils/checks';
import type { discounts } from './discounts';
import type { Plan } from './types';

/**
 * Derived from `discounts`, as in `discountRoomBooking`: a new entry there makes `getTermsValues`
 * fail to compile until it fills the field.
 */
type DiscountKey = `discount${(typeof discounts)[number]['key']}`;

/** What a plan brings and costs, while it is edited. */
export interface TermsValues extends Record<DiscountKey, number> {
  credits: string;
  kisiGroupRef: number | null;
  price: string;
}

export const termsRules = { price: isNumberZeroOrMore, credits: isNumberZeroOrMore };

/**
 * Accepts a partial plan, so a new one starts with zeros. A `kisiGroupRef` of 0 becomes null, as a
 * missing one does.
 */
export const getTermsValues = (plan: Partial<Plan>): TermsValues => ({
  credits: String(plan.credits ?? 0),
  discountCredits: plan.discountCredits ?? 0,
  discountDeskBooking: plan.discountDeskBooking ?? 0,
  discountEvent: plan.discountEvent ?? 0,
  discountRoomBooking: plan.discountRoomBooking ?? 0,
  discountService: plan.discountService ?? 0,
  kisiGroupRef: plan.kisiGroupRef || null,
  price: String(plan.price ?? 0),
});

/** Doors are left as they are while the location has no account for them. */
export function getTerms({ kisiGroupRef, ...values }: TermsValues, organization: Organization) {
  // Text that can't be parsed counts as 0. Without Kisi access the spread adds nothing, so
  // `kisiGroupRef` is absent rather than null.
  return {
    credits: parseNumberFromString(values.credits) ?? 0,
    discountCredits: values.discountCredits,
    discountDeskBooking: values.discountDeskBooking,
    discountEvent: values.discountEvent,
    discountRoomBooking: values.discountRoomBooking,
    discountService: values.discountService,
    price: parseNumberFromString(values.price) ?? 0,
    ...(hasOrganizationAccessKisi(organization) && { kisiGroupRef }),
  };
}
