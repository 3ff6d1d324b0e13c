/*
 * Builds the plans that two sample locations offer and fills in the details for members and
 * companies that so far only name a plan by its title. Short tuples are spread out into full
 * plans, then each owner is matched to one by location and title. The dates are counted back from
 * the given moment, so the running periods fit whatever day the service starts.
 */
import type { Company } from '@/suite/community/companies/types';
import type { Membership, Organization } from '@/suite/organizations/types';
import type { Plan, PlanAddon, PlanAssignment, PlanPeriod, PlanRepeat } from '@/suite/plans/types';
import { getInstant, hourMsec } from '../time';
import { getPlanDates } from './periods';

/** Discounts in percent, and the group of doors that the plan opens. */
type Extras = Partial<Record<'credits' | 'desks' | 'doors' | 'events' | 'rooms' | 'shop', number>>;
/**
 * The order of the values matters, as createPlans takes them apart by position.
 */
type Offer = [title: string, period: PlanPeriod, price: number, credits: number, extras?: Extras];

/**
 * The keys are the ids of the locations and end up as each plan's organizationRef.
 */
const offers: Record<string, Offer[]> = {
  'harbour-loft': [
    ['Flex 10', 'MONTH', 140, 10],
    ['Skipper', 'MONTH', 320, 30, { rooms: 25 }],
  ],
  'old-brewery': [
    ['Day Pass', 'DAY', 25, 2],
    ['Fixed Desk', 'MONTH', 240, 24, { desks: 100, rooms: 10 }],
    ['Flex 10', 'MONTH', 95, 10, { desks: 20 }],
    ['Night Owl', 'MONTH', 120, 6],
    ['Team Room', 'MONTH', 890, 120, { credits: 10, events: 50, rooms: 30 }],
    ['Team Studio', 'MONTH', 290, 20, { events: 50, rooms: 20 }],
    ['Trial Week', 'WEEK', 45, 5],
    ['Visiting Fellow', 'YEAR', 1900, 200, { credits: 5, desks: 100, doors: 12, events: 100, rooms: 20, shop: 10 }],
  ],
};

/**
 * The id joins location and title, which keeps the two plans named Flex 10 apart:
 * old-brewery-flex-10 and harbour-loft-flex-10. Discounts not given become 0, and a missing door
 * group becomes null.
 */
const createPlans = (): Plan[] =>
  Object.entries(offers).flatMap(([organizationRef, list]) =>
    list.map(([title, period, price, credits, extras = {}]) => ({
      createDate: '2024-03-04T09:00:00.000Z',
      credits,
      discountCredits: extras.credits ?? 0,
      discountDeskBooking: extras.desks ?? 0,
      discountEvent: extras.events ?? 0,
      discountRoomBooking: extras.rooms ?? 0,
      discountService: extras.shop ?? 0,
      id: `${organizationRef}-${title.toLowerCase().replace(/\W/g, '-')}`,
      kisiGroupRef: extras.doors ?? null,
      organizationRef,
      period,
      price,
      title,
    })),
  );

/** What the plans of some people and companies have of their own. */
const particulars: Record<
  string,
  { addons?: [title: string, amount: number][]; monthsAgo?: number; repeat?: PlanRepeat }
> = {
  'Day Pass': { repeat: 'PLAN_REPEAT_NEVER' },
  'Fixed Desk': { addons: [['Locker', 15]] },
  'Team Room': {
    addons: [
      ['Mailbox', 20],
      ['Locker', 15],
    ],
    repeat: 'PLAN_REPEAT_ELEVEN',
  },
  'Team Studio': { addons: [['Locker', 15]], monthsAgo: 3, repeat: 'PLAN_REPEAT_FIVE' },
};

/** All that can be put on a bill. */
const billing = {
  billAutoFinalize: true,
  billCreditsEnabled: true,
  billDeskBookingEnabled: true,
  billEventEnabled: true,
  billRoomBookingEnabled: true,
  billServiceEnabled: true,
};

/** The day in the location's calendar, as if it were there at noon UTC. */
const getDay = (now: Date, timeZone: string) =>
  new Date(`${new Intl.DateTimeFormat('sv-SE', { timeZone }).format(now)}T12:00Z`);

/** The same for everybody who has it: since the first of a month, or for today alone. */
function getAssignment(plan: Plan, now: Date, timeZone: string): PlanAssignment {
  // The title alone is the key here, so plans of the same name share these details in either
  // location. A title not listed has no add-ons, began this month and renews forever, which
  // getPlanDates turns into an end date of null. PLAN_REPEAT_FIVE means five renewals, thus six
  // periods.
  const { addons = [], monthsAgo = 0, repeat: planRepeat = 'PLAN_REPEAT_FOREVER' } = particulars[plan.title] ?? {};
  const today = getDay(now, timeZone);
  // A copy, since setUTCMonth changes the date it is called on and today is needed below.
  const first = new Date(today);
  // Month and day are set in one call. Going back three months from 31 May with the day kept would
  // ask for 31 February and spill into March.
  first.setUTCMonth(today.getUTCMonth() - monthsAgo, 1);
  // Both dates stand at noon UTC, so they differ by whole days: on 15 May with monthsAgo 0 the
  // result is 14. A day plan always starts today.
  const daysAgo = plan.period === 'DAY' ? 0 : Math.round((today.getTime() - first.getTime()) / (24 * hourMsec));
  // The days are subtracted in the location's calendar, so the start is midnight there and not
  // midnight UTC.
  const planDateStart = getInstant(now, -daysAgo, '00:00', timeZone).toISOString();
  const planAddons: PlanAddon[] = addons.map(([title, amount]) => ({
    amount,
    createDate: planDateStart,
    id: title,
    title,
  }));
  // Price and discounts are copied to the owner, so changing the plan later leaves them as they
  // are. For Team Studio the total is 290 and 15, thus 305.
  return {
    ...getPlanDates({ planDateStart, planPeriod: plan.period, planRepeat }, now, timeZone),
    ...billing,
    planAddons,
    planCredits: plan.credits,
    planDiscountCredits: plan.discountCredits,
    planDiscountDeskBooking: plan.discountDeskBooking,
    planDiscountEvent: plan.discountEvent,
    planDiscountRoomBooking: plan.discountRoomBooking,
    planDiscountService: plan.discountService,
    planPeriod: plan.period,
    planPrice: plan.price,
    planRef: plan.id,
    planRepeat,
    planTitle: plan.title,
    planWithAddonsPrice: planAddons.reduce((sum, { amount }) => sum + amount, plan.price),
  };
}

interface Places {
  companies: Company[];
  memberships: Membership[];
  organizations: Organization[];
}

/** The plans that locations offer. Whoever is said to have one gets all that belongs to it. */
export function createPlanData(now: Date, { companies, memberships, organizations }: Places) {
  const plans = createPlans();
  // The owners are changed in place, and only the plans are returned.
  for (const owner of [...companies, ...memberships]) {
    // The title needs the location beside it, because both offer a Flex 10 at different prices.
    const plan = plans.find((each) => each.organizationRef === owner.organizationRef && each.title === owner.planTitle);
    const organization = organizations.find(({ id }) => id === owner.organizationRef);
    // An owner whose title matches no plan of its location stays as it was.
    if (plan && organization) Object.assign(owner, getAssignment(plan, now, organization.timezoneId));
  }
  return { plans };
}
