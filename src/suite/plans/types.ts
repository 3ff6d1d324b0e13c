/*
 * Describes plan data in types alone, so none of it exists at run time. `Plan` holds the terms of
 * a template, and `PlanAssignment` holds much the same terms under names that begin with `plan`.
 * `PlanActions` ties each plan request's parameters to its answer, keyed by action name.
 */
import type { Fetched } from '@/store/actions';

export type PlanPeriod = 'DAY' | 'WEEK' | 'MONTH' | 'YEAR';

/**
 * These are strings, so comparing or sorting them doesn't follow the counts: 'PLAN_REPEAT_EIGHT'
 * sorts before 'PLAN_REPEAT_ONE'.
 */
export type PlanRepeat =
  | 'PLAN_REPEAT_NEVER'
  | 'PLAN_REPEAT_ONE'
  | 'PLAN_REPEAT_TWO'
  | 'PLAN_REPEAT_THREE'
  | 'PLAN_REPEAT_FOUR'
  | 'PLAN_REPEAT_FIVE'
  | 'PLAN_REPEAT_SIX'
  | 'PLAN_REPEAT_SEVEN'
  | 'PLAN_REPEAT_EIGHT'
  | 'PLAN_REPEAT_NINE'
  | 'PLAN_REPEAT_TEN'
  | 'PLAN_REPEAT_ELEVEN'
  | 'PLAN_REPEAT_TWELVE'
  | 'PLAN_REPEAT_FOREVER';

/** A template from which administrators give members and companies their plans. */
export interface Plan {
  createDate?: string;
  credits: number;
  discountCredits?: number;
  discountDeskBooking?: number;
  discountEvent?: number;
  discountRoomBooking?: number;
  discountService?: number;
  id: string;
  kisiGroupRef?: number | null;
  organizationRef: string;
  period: PlanPeriod;
  price: number;
  title: string;
}

/** Doors that open together. */
export interface KisiGroup {
  id: number;
  name: string;
}

export interface PlanAddon {
  amount: number;
  createDate?: string;
  id: string;
  title: string;
}

/** The plan that a membership or a company has: they have one exactly while `planPeriod` is set. */
export interface PlanAssignment {
  /**
   * As every field here is optional and `kisiGroupRef` is shared, the compiler accepts a `Plan`
   * variable as an assignment. Its `period` isn't `planPeriod`, so it would then count as having
   * no plan.
   */
  billAutoFinalize?: boolean;
  billCreditsEnabled?: boolean;
  billDeskBookingEnabled?: boolean;
  billEventEnabled?: boolean;
  billRoomBookingEnabled?: boolean;
  billServiceEnabled?: boolean;
  kisiGroupRef?: number | null;
  kisiGroupSyncError?: string | null;
  kisiGroupSyncStatus?: string | null;
  planAddons?: PlanAddon[] | null;
  planCredits?: number | null;
  planDateEnd?: string | null;
  planDateStart?: string | null;
  planDiscountCredits?: number | null;
  planDiscountDeskBooking?: number | null;
  planDiscountEvent?: number | null;
  planDiscountRoomBooking?: number | null;
  planDiscountService?: number | null;
  planIntervalCredits?: number | null;
  planIntervalDateEnd?: string | null;
  planIntervalDateStart?: string | null;
  planIntervalPeriod?: PlanPeriod | null;
  planPeriod?: PlanPeriod | null;
  planPrice?: number | null;
  planRef?: string | null;
  planRepeat?: PlanRepeat | null;
  planTitle?: string | null;
  planWithAddonsPrice?: number | null;
}

export interface PlanActions {
  FETCH_PLANS_GET_SUCCESS: Fetched<{ organizationId: string }, { plans: Plan[] }>;
  /**
   * The plan goes out without an `id` and comes back with one, so take the id from the answer.
   */
  FETCH_PLAN_CREATE_SUCCESS: Fetched<{ plan: Omit<Plan, 'id'> }, { plan: Plan }>;
  /**
   * No answer type is given, so the deleted plan is identified by the request's `planId`.
   */
  FETCH_PLAN_DELETE_SUCCESS: Fetched<{ planId: string }>;
  FETCH_PLAN_GET_SUCCESS: Fetched<{ planId: string }, { plan: Plan }>;
  FETCH_PLAN_UPDATE_SUCCESS: Fetched<{ plan: Plan; planId: string }, { plan: Plan }>;
}
