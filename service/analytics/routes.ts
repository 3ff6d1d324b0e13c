/*
 * Answers the analytics requests: headline figures, a report to download, or the figures of one
 * area. Each route passes its call through getLocation, which finds the organization, checks the
 * person's rights and only then prepares the calendar and the income. The resulting Location is
 * all that the figures and reports work from.
 */
import type { Area, HeadlineFigures } from '@/suite/analytics/types';
import type { User } from '@/suite/people/types';
import type { Ticket } from '@/suite/support/types';
import type { Data } from '../data';
import { findById } from '../lists';
import { allow, isAdmin } from '../rights';
import { Refusal, route } from '../router';
import {
  areas,
  getAttendees,
  getBillCounts,
  getByCreation,
  getCourseOfDeskBookings,
  getCourseOfRoomBookings,
  getCourseOfStream,
  getCourseOfVisits,
  getIncomeFrom,
  getMembers,
  getOwn,
  getPlanOwners,
  type Location,
} from './areas';
import { getIncome } from './income';
import { createReport } from './reports';
import { createCalendar, type Entry, isInMonth, sum } from './ticks';

/** Where the app begins weeks on Sunday. */
const hasSundayFirst = (language: string) => /^(en(?!-GB)|ko|pt)/.test(language);

/**
 * The parts of a call that getLocation reads, so the routes can hand over the whole call.
 */
interface Asked {
  data: Data;
  query: URLSearchParams;
  request: Request;
  user: User;
}

/** Figures are for the people who run the location. */
function getLocation({ data, query, request, user }: Asked): Location {
  const organizationRef = query.get('organizationRef') ?? '';
  // Looked up before the rights are checked, so an unknown location is reported as not found.
  const organization = findById(data.organizations, organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
  allow(isAdmin(data, user, organizationRef));
  const calendar = createCalendar(organization.timezoneId);
  const settings = data.settings.find(({ userRef }) => userRef === user.id);
  // The saved locale goes before the browser's header. The test looks at the start of the text
  // only, so a header like "en-US,en;q=0.9" works as it is and gives Sunday, while "en-GB" or "de"
  // gives Monday.
  const language = settings?.locale ?? request.headers.get('accept-language') ?? 'en';
  const income = getIncome(data, organizationRef, calendar);
  return { calendar, data, income, organizationRef, weekStart: hasSundayFirst(language) ? 0 : 1 };
}

/**
 * Solved and closed tickets don't count as open.
 */
const isOpen = ({ status }: Pick<Ticket, 'status'>) => status === 'new' || status === 'inProgress';

/** What happened in the running month, and what holds now. */
function getHeadlines(location: Location): HeadlineFigures {
  const { calendar, data } = location;
  // The last month of the calendar is the running one, and it is sent along with the figures that
  // are limited to it.
  const period = calendar.months.at(-1);
  const count = (entries: readonly Entry[]) => entries.filter(isInMonth(period)).length;
  // Entries without a value add 0 to the revenue.
  const getRevenue = (income: readonly Entry[]) => sum(income.filter(isInMonth(period)).map(({ value = 0 }) => value));
  // Only the number of bills is needed here, so the amounts are already stripped.
  const { notReady, paid, unpaid } = getBillCounts(location);
  const { companies, members } = getPlanOwners(location);
  const stream = getCourseOfStream(location);
  return {
    benefits: { applications: count(getByCreation(getOwn(data.benefitApplications, location), location)), period },
    bills: { notReady: count(notReady), paid: count(paid), period, unpaid: count(unpaid) },
    community: { companies: getOwn(data.companies, location).length, users: getMembers(location).length },
    desks: {
      bookings: count(getCourseOfDeskBookings(location)),
      period,
      revenue: getRevenue(getIncomeFrom(location, 'desks')),
    },
    events: {
      attendees: count(getAttendees(location)),
      period,
      revenue: getRevenue(getIncomeFrom(location, 'events')),
    },
    finance: { period, revenue: getRevenue(location.income) },
    plans: { active: companies.length + members.length },
    rooms: {
      bookings: count(getCourseOfRoomBookings(location)),
      period,
      revenue: getRevenue(getIncomeFrom(location, 'rooms')),
    },
    shop: {
      orders: count(getByCreation(getOwn(data.serviceApplications, location), location)),
      period,
      revenue: getRevenue(getIncomeFrom(location, 'services')),
    },
    stream: {
      activities: count(stream.activities),
      comments: count(stream.comments),
      likes: count(stream.likes),
      period,
    },
    support: { tickets: getOwn(data.tickets, location).filter(isOpen).length },
    visitors: { period, visits: count(getCourseOfVisits(location)) },
  };
}

/**
 * Looks at own keys only, so an inherited name such as "toString" isn't taken for an area. It also
 * narrows the type, which lets the route index `areas`.
 */
const isArea = (name: string): name is Area => Object.hasOwn(areas, name);

/**
 * The path of the report also fits the pattern with :area, where it would be refused because no
 * area has that name, so it stands first.
 */
export const analyticsRoutes = [
  route('GET', '/analytics/v1.0', (call) => getHeadlines(getLocation(call))),
  route('GET', '/analytics/v1.0/report', (call) => createReport(getLocation(call), call.query)),
  route('GET', '/analytics/v1.0/:area', (call) => {
    // The name is checked before getLocation runs, so an unknown area gets a 404 without any
    // figures being prepared.
    const { area } = call.params;
    if (!isArea(area)) throw new Refusal('EXCEPTION_INVALID_PARAMS', 404);
    return areas[area](getLocation(call));
  }),
];
