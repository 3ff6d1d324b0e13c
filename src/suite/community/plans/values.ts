import type { Membership, Organization } from '@/suite/organizations/types';
import { discounts } from '@/suite/plans/discounts';
import { getRepeatLeft, getSortedPlanAddons } from '@/suite/plans/rules';
import { getTerms, getTermsValues, type TermsValues } from '@/suite/plans/terms';
import type { Plan, PlanAddon, PlanAssignment, PlanPeriod, PlanRepeat } from '@/suite/plans/types';
import type { Company } from '../companies/types';

/** Who has a plan. */
export type PlanOwner = Company | Membership;

/** What may be put on a bill that comes with the plan, and whether that bill goes out by itself. */
interface BillValues {
  billAutoFinalize: boolean;
  billCreditsEnabled: boolean;
  billDeskBookingEnabled: boolean;
  billEventEnabled: boolean;
  billRoomBookingEnabled: boolean;
  billServiceEnabled: boolean;
}

/** A plan while it is being given to somebody, or changed. */
export interface AssignmentValues extends BillValues, TermsValues {
  planAddons: PlanAddon[];
  /** Of a new plan; unless somebody chooses it, that is now. */
  planDateStart?: number;
  planPeriod: PlanPeriod;
  /** The template that it was made from; none for one made for this owner alone. */
  planRef: string | null;
  planRepeat: PlanRepeat;
  planTitle: string;
}

const getBillValues = (from: Partial<BillValues>): BillValues => ({
  billAutoFinalize: from.billAutoFinalize ?? false,
  billCreditsEnabled: from.billCreditsEnabled ?? false,
  billDeskBookingEnabled: from.billDeskBookingEnabled ?? false,
  billEventEnabled: from.billEventEnabled ?? false,
  billRoomBookingEnabled: from.billRoomBookingEnabled ?? false,
  billServiceEnabled: from.billServiceEnabled ?? false,
});

export const getValuesToAssign = ({ chargeCardEnabled }: Organization): AssignmentValues => ({
  ...getBillValues({ billAutoFinalize: chargeCardEnabled }),
  ...getTermsValues({}),
  planAddons: [],
  planPeriod: 'MONTH',
  planRef: null,
  planRepeat: 'PLAN_REPEAT_FOREVER',
  planTitle: '',
});

export const getValuesToChange = (owner: PlanOwner): AssignmentValues => ({
  ...getBillValues(owner),
  ...getTermsValues({
    credits: owner.planCredits ?? 0,
    discountCredits: owner.planDiscountCredits ?? 0,
    discountDeskBooking: owner.planDiscountDeskBooking ?? 0,
    discountEvent: owner.planDiscountEvent ?? 0,
    discountRoomBooking: owner.planDiscountRoomBooking ?? 0,
    discountService: owner.planDiscountService ?? 0,
    kisiGroupRef: owner.kisiGroupRef,
    price: owner.planPrice ?? 0,
  }),
  planAddons: owner.planAddons ?? [],
  planPeriod: owner.planPeriod ?? 'MONTH',
  planRef: owner.planRef ?? null,
  planRepeat: getRepeatLeft(owner) ?? 'PLAN_REPEAT_FOREVER',
  planTitle: owner.planTitle ?? '',
});

/** What both ways of saving send. A template gives the plan its name. */
export function getAssignment(
  values: AssignmentValues,
  organization: Organization,
  plans: readonly Plan[],
): PlanAssignment {
  const { credits, kisiGroupRef, price, ...terms } = getTerms(values, organization);
  return {
    ...getBillValues(values),
    ...Object.fromEntries(discounts.map(({ key }) => [`planDiscount${key}`, terms[`discount${key}`]])),
    ...(kisiGroupRef !== undefined && { kisiGroupRef }),
    planAddons: values.planAddons,
    planCredits: credits,
    planPrice: price,
    planRef: values.planRef,
    planRepeat: values.planRepeat,
    planTitle: plans.find(({ id }) => id === values.planRef)?.title ?? values.planTitle,
  };
}

/** Whether the next bill will differ from what the owner pays now. */
export function isPriceChanged(values: AssignmentValues, owner: PlanOwner): boolean {
  const former = getValuesToChange(owner);
  const write = (addons: readonly PlanAddon[]) => JSON.stringify(getSortedPlanAddons(addons));
  return values.price !== former.price || write(values.planAddons) !== write(former.planAddons);
}
