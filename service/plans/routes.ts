/*
 * Manages the plans of a location and gives them to members and companies, whose records carry the
 * terms, dates and credits of their plan. Assigning sets the credits, then setPlan works out dates
 * and price and calls billPlan, and the first period is billed last. Changing a plan goes through
 * setPlan alone, and ending one clears its terms before billPlan runs again.
 */
import { randomUUID } from 'node:crypto';
import type { Company } from '@/suite/community/companies/types';
import type { Membership } from '@/suite/organizations/types';
import type { User } from '@/suite/people/types';
import type { Plan, PlanAssignment } from '@/suite/plans/types';
import { billFirstPeriod, billPlan } from '../bills/plans';
import type { Data } from '../data';
import { findById, removeById } from '../lists';
import { allow, findForAdmin, isAdmin } from '../rights';
import { Refusal, route } from '../router';
import { getPlanDates } from './periods';

/**
 * Both kinds carry the same plan fields, so one set of functions serves the routes of either.
 */
type Owner = Company | Membership;

const findPlan = (data: Data, user: User, planId: string) => findForAdmin(data, user, data.plans, planId);

/**
 * The type parameter keeps the kind of the list, so the routes can return a membership or a
 * company as such.
 */
const findOwner = <Item extends Owner>(data: Data, user: User, list: Item[], id: string) =>
  findForAdmin(data, user, list, id, 'EXCEPTION_USER_NOT_FOUND');

/** Works out what follows from a plan's terms: its dates, and what it costs with its add-ons. */
function setPlan<Item extends Owner>(data: Data, owner: Item, plan: PlanAssignment): Item {
  const { planDateStart, planIntervalDateStart, planPeriod, planRepeat } = plan;
  // Periods begin and end by the calendar of the owner's location, hence its time zone.
  const { timezoneId } = findById(data.organizations, owner.organizationRef);
  // The terms sent must be complete: what the owner already has does not fill a gap.
  if (!planDateStart || !planPeriod || !planRepeat) throw new Refusal('EXCEPTION_INVALID_PARAMS');
  // A plan that is changed goes on from its running period.
  const course = { planDateStart: planIntervalDateStart ?? planDateStart, planPeriod, planRepeat };
  // The spread comes last, so an add-on that already has a createDate keeps it and only a new one
  // gets the present time.
  const addons = (plan.planAddons ?? []).map((addon) => ({ createDate: new Date().toISOString(), ...addon }));
  // Later values win. getPlanDates hands back the start it was given, which may be that of the
  // running period, so the original planDateStart is put back after it. A plan begun on 1 January
  // and now in its March period is counted from March but still says January. The total is summed
  // afresh: 890 with add-ons of 20 and 15 gives 925.
  Object.assign(owner, plan, getPlanDates(course, new Date(), timezoneId), {
    planAddons: addons,
    planDateStart,
    planWithAddonsPrice: addons.reduce((sum, { amount }) => sum + amount, plan.planPrice ?? 0),
  });
  billPlan(data, owner);
  return owner;
}

/** The credits of the first period are there at once. */
function assign<Item extends Owner>(
  data: Data,
  owner: Item,
  { planCreditsAmount = 0, ...terms }: PlanAssignment & { planCreditsAmount?: number },
): Item {
  // With a planRef, the plan's period and title replace those sent, while the price still comes
  // from the terms. Without one, the terms stand alone.
  const template = terms.planRef ? findById(data.plans, terms.planRef) : undefined;
  const credits = (owner.creditsBalancePermanent ?? 0) + planCreditsAmount;
  // The balance starts from the permanent credits, so what is left of an earlier plan's credits
  // does not add up. With 5 permanent ones and 24 from the plan, the balance is 29, of which 24
  // expire.
  Object.assign(owner, { creditsBalance: credits, creditsBalanceExpiring: planCreditsAmount });
  setPlan(data, owner, {
    ...terms,
    planCredits: planCreditsAmount,
    planPeriod: template?.period ?? terms.planPeriod,
    planTitle: template?.title ?? terms.planTitle,
  });
  // This needs the dates and price that setPlan has just written to the owner.
  billFirstPeriod(data, owner);
  return owner;
}

/** The credits that it brought go with it. */
function end(data: Data, owner: Owner) {
  // Only the permanent credits remain: 29 with 5 permanent falls to 5. planRef and planTitle are
  // not cleared, so planPeriod is what tells whether a plan still runs.
  Object.assign(owner, {
    creditsBalance: owner.creditsBalancePermanent ?? 0,
    creditsBalanceExpiring: 0,
    planCredits: null,
    planDateStart: null,
    planIntervalDateEnd: undefined,
    planIntervalDateStart: undefined,
    planPeriod: null,
    planRepeat: null,
  });
  billPlan(data, owner);
}

export const planRoutes = [
  route('GET', '/plans/v1.0', ({ data, query, user }) => {
    const organizationId = query.get('organizationRef') ?? '';
    allow(isAdmin(data, user, organizationId));
    return { plans: data.plans.filter(({ organizationRef }) => organizationRef === organizationId) };
  }),
  route('GET', '/plans/v1.0/:planId', ({ data, params, user }) => ({ plan: findPlan(data, user, params.planId) })),
  route('POST', '/plans/v1.0', ({ body, data, user }) => {
    const { plan: draft } = body<{ plan: Omit<Plan, 'id'> }>();
    allow(isAdmin(data, user, draft.organizationRef));
    // Date and id come after the draft, so values sent for them are replaced.
    const plan: Plan = { ...draft, createDate: new Date().toISOString(), id: randomUUID() };
    data.plans.push(plan);
    return { plan };
  }),
  route('PUT', '/plans/v1.0/:planId', ({ body, data, params, user }) => ({
    plan: Object.assign(findPlan(data, user, params.planId), body<{ plan: Plan }>().plan),
  })),
  route('DELETE', '/plans/v1.0/:planId', ({ data, params, user }) => {
    const { id } = findPlan(data, user, params.planId);
    // An ended plan leaves its planRef behind, so the reference alone does not count as use; there
    // must be a period as well.
    const isInUse = ({ planPeriod, planRef }: PlanAssignment) => planRef === id && Boolean(planPeriod);
    if ([...data.companies, ...data.memberships].some(isInUse)) {
      throw new Refusal('EXCEPTION_ORGANIZATION_PLAN_ALREADY_PURCHASED');
    }
    removeById(data.plans, id);
  }),

  route('POST', '/memberships/v1.2/:id/plan/assign', ({ body, data, params, user }) => ({
    membership: assign(data, findOwner(data, user, data.memberships, params.id), body()),
  })),
  route('PUT', '/memberships/v1.3/:id/plan', ({ body, data, params, user }) => ({
    membership: setPlan(
      data,
      findOwner(data, user, data.memberships, params.id),
      body<{ membership: Membership }>().membership,
    ),
  })),
  route('DELETE', '/memberships/v1.2/:id/plan', ({ data, params, user }) =>
    end(data, findOwner(data, user, data.memberships, params.id)),
  ),
  route('POST', '/companies/v1.0/:id/plan/assign', ({ body, data, params, user }) => ({
    company: assign(data, findOwner(data, user, data.companies, params.id), body()),
  })),
  route('PUT', '/companies/v1.1/:id/plan', ({ body, data, params, user }) => ({
    company: setPlan(data, findOwner(data, user, data.companies, params.id), body<{ company: Company }>().company),
  })),
  route('DELETE', '/companies/v1.0/:id/plan', ({ data, params, user }) =>
    end(data, findOwner(data, user, data.companies, params.id)),
  ),
];
