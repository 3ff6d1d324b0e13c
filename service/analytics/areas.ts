/*
 * Turns the records of one location into the figures of each analytics area. A Location carries
 * the data, the calendar and the income worked out beforehand, and it is handed to each helper.
 * The helpers narrow a table to the location's own records and put a `day` on copies of them,
 * leaving the stored records as they are. The functions in `areas` then sort these entries into
 * named series and pass them to getDaily, getMonthly or rank. The headline figures and the reports
 * use some of the same helpers, so a change to one shows there too.
 */
import type { Area, AreaFigures } from '@/suite/analytics/types';
import type { PaymentType } from '@/suite/payments/types';
import type { PlanAssignment } from '@/suite/plans/types';
import type { Data } from '../data';
import { hourMsec } from '../time';
import type { Income } from './income';
import { type Calendar, type Entry, getDaily, getMonthly, rank, sum } from './ticks';

/** What the figures of a location are made of. */
export interface Location {
  /**
   * Made from the location's time zone, and used wherever an instant has to become a day.
   */
  calendar: Calendar;
  data: Data;
  /**
   * Entries in several currencies can stand side by side here, which is why getRevenueByCurrency
   * and the finance area split them before adding up.
   */
  income: Income[];
  organizationRef: string;
  /** 0 is Sunday. */
  weekStart: number;
}

/** The location's own records. */
export const getOwn = <Item extends { organizationRef: string }>(
  items: readonly Item[],
  { organizationRef }: Location,
) => items.filter((item) => item.organizationRef === organizationRef);

/**
 * A booking counts wholly on the day on which it starts, even if it runs past midnight.
 */
export const getCourseOfRoomBookings = (location: Location) =>
  getOwn(location.data.roomBookings, location).map((booking) => ({
    ...booking,
    day: location.calendar.getDay(booking.dateStart),
  }));

/**
 * A desk booking already names its day, so it is taken over as it stands, without the calendar.
 */
export const getCourseOfDeskBookings = (location: Location) =>
  getOwn(location.data.deskBookings, location).map((booking) => ({ ...booking, day: booking.date }));

/**
 * Goes by the day on which the ticket was made, not by that of the event. A ticket without such a
 * date counts as made now, and roles other than attendee are left out.
 */
export const getAttendees = (location: Location) =>
  getOwn(location.data.eventUsers, location)
    .filter(({ role }) => role === 'EVENT_ROLE_TYPE_ATTENDEE')
    .map((ticket) => ({ ...ticket, day: location.calendar.getDay(ticket.createDate ?? Date.now()) }));

/** Records by the day on which they were made. */
export const getByCreation = <Item extends { createDate: string }>(items: readonly Item[], { calendar }: Location) =>
  items.map((item) => ({ ...item, day: calendar.getDay(item.createDate) }));

/**
 * Goes by the date of the visit itself, where getByCreation would take the day on which the record
 * was made.
 */
export const getCourseOfVisits = (location: Location) =>
  getOwn(location.data.visits, location).map((visit) => ({ ...visit, day: location.calendar.getDay(visit.date) }));

/** What was posted, and what others said to it. A like that has no day of its own counts on the post's. */
export function getCourseOfStream(location: Location) {
  // Has to come first, because the reactions below find both their location and their fallback day
  // through these activities.
  const activities = getByCreation(getOwn(location.data.activities, location), location);
  // Reactions are tied to a location only through their activity. One whose activity isn't among
  // the location's own gives an empty list, which flatMap drops.
  const reactions = location.data.reactions.flatMap(({ activityRef, createDate, type }) => {
    const activity = activities.find(({ id }) => id === activityRef);
    return activity ? [{ day: createDate ? location.calendar.getDay(createDate) : activity.day, type }] : [];
  });
  return {
    activities,
    comments: reactions.filter(({ type }) => type === 'comment'),
    likes: reactions.filter(({ type }) => type === 'like'),
  };
}

/**
 * The names double as the keys of the series that getByPayment returns.
 */
type PaymentSeries = 'bills' | 'credits' | 'externalPayment' | 'free' | 'paymentGateway';

/**
 * A record without a payment type counts as free through the default. The checks run from exact
 * names to a prefix, and what is left falls to the last line, so each type ends in exactly one
 * series.
 */
function getPaymentSeries(paymentType: PaymentType = 'PAYMENT_TYPE_FREE'): PaymentSeries {
  if (paymentType === 'PAYMENT_TYPE_FREE') return 'free';
  if (paymentType === 'PAYMENT_TYPE_EXTERNAL') return 'externalPayment';
  if (paymentType.startsWith('PAYMENT_TYPE_CREDITS')) return 'credits';
  // Whatever no earlier check has claimed lands in paymentGateway, including a payment type that
  // is added later, unless its name begins with the credits prefix.
  return ['PAYMENT_TYPE_CHARGE_CARD', 'PAYMENT_TYPE_USER_BILL'].includes(paymentType) ? 'bills' : 'paymentGateway';
}

/**
 * Since getPaymentSeries gives one answer per item, the five series share out the items without
 * overlap or loss.
 */
function getByPayment(calendar: Calendar, items: readonly (Entry & { paymentType?: PaymentType })[]) {
  const pick = (series: PaymentSeries) => items.filter(({ paymentType }) => getPaymentSeries(paymentType) === series);
  return getMonthly(calendar, {
    bills: pick('bills'),
    credits: pick('credits'),
    externalPayment: pick('externalPayment'),
    free: pick('free'),
    paymentGateway: pick('paymentGateway'),
  });
}

/**
 * Takes one or more sources and keeps the order of the income.
 */
export const getIncomeFrom = ({ income }: Location, ...sources: Income['source'][]) =>
  income.filter(({ source }) => sources.includes(source));

/**
 * Income without a title can't be ranked by room or desk, so it is left out of those rankings
 * altogether, `other` included.
 */
const getTitled = (income: readonly Income[]) =>
  income.flatMap(({ title, value }) => (title ? [{ title, value }] : []));

/**
 * A Set keeps the order of first appearance, so the currencies come in the order in which the
 * income first mentions them.
 */
const getCurrencies = (income: readonly Income[]) => [...new Set(income.map(({ currency }) => currency))];

/**
 * One result per currency, since amounts in different ones can't be added. Income in EUR, USD and
 * EUR gives two results, the first made of two entries. Without income the list is empty.
 */
const getRevenueByCurrency = (location: Location, source: Income['source']) => {
  const income = getIncomeFrom(location, source);
  return getCurrencies(income).map((currency) => ({
    currency,
    ...getMonthly(location.calendar, { values: income.filter((entry) => entry.currency === currency) }),
  }));
};

/**
 * Sorts bills into three states that don't overlap. Payment outweighs finalizing: a bill that is
 * approved but has no finalizeDate is `paid`, not `notReady`.
 */
function getBillStates(location: Location) {
  const bills = getOwn(location.data.bills, location).map((bill) => ({
    day: location.calendar.getDay(bill.createDate ?? Date.now()),
    isPaid: bill.transactionMoneyStatus === 'APPROVED',
    isReady: Boolean(bill.finalizeDate),
    value: bill.amount,
  }));
  return {
    notReady: bills.filter(({ isPaid, isReady }) => !isReady && !isPaid),
    paid: bills.filter(({ isPaid }) => isPaid),
    unpaid: bills.filter(({ isPaid, isReady }) => isReady && !isPaid),
  };
}

/** How many there are, whatever they come to. */
const toCounts = <Key extends string>(series: Record<Key, readonly Entry[]>) =>
  Object.fromEntries(
    Object.entries<readonly Entry[]>(series).map(([key, entries]) => [key, entries.map(({ day }) => ({ day }))]),
  ) as Record<Key, Entry[]>;

/**
 * Drops the amounts and keeps the days, so that a bill of 120 and one of 80 count as 2, not as
 * 200.
 */
export const getBillCounts = (location: Location) => toCounts(getBillStates(location));

/**
 * Goes by the period and not by planRef, because a custom plan has no template to refer to and
 * still counts.
 */
const hasPlan = ({ planPeriod }: PlanAssignment) => Boolean(planPeriod);

/**
 * A membership that has ended keeps its record with a deleteDate, so counting the table directly
 * would include former members.
 */
export const getMembers = (location: Location) =>
  getOwn(location.data.memberships, location).filter(({ deleteDate }) => !deleteDate);

/**
 * A plan can hang on a company or on a single membership. The two stay apart because the plans
 * area shows them separately as well as together.
 */
export const getPlanOwners = (location: Location) => {
  const companies = getOwn(location.data.companies, location).filter(hasPlan);
  return { companies, members: getMembers(location).filter(hasPlan) };
};

/** Hours that are booked on an average day of the week, from the first one on that the person's week has. */
function getHoursByWeekday(location: Location) {
  const { calendar, weekStart } = location;
  // The empty fallbacks only matter for a calendar without months or days; the division below is
  // guarded for that case.
  const [from = ''] = calendar.months;
  const until = calendar.days.at(-1) ?? '';
  // Days are written year first with fixed widths, so comparing them as text puts them in order of
  // time. Bookings outside the calendar must go, or the average would divide too many hours by too
  // few weeks.
  const bookings = getCourseOfRoomBookings(location).filter(({ day }) => from <= day && day <= until);
  // Gives the place of a day in the person's own week. With weekStart 1, a Wednesday becomes (3 +
  // 7 - 1) % 7 = 2 and a Sunday (0 + 7 - 1) % 7 = 6; without the 7, Sunday would come out as -1.
  // Parsing and reading both in UTC keeps the server's time zone from shifting the day.
  const getWeekday = (day: string) => (new Date(`${day}T00:00Z`).getUTCDay() + 7 - weekStart) % 7;
  // A started week counts as a whole one: 30 days between the two ends are 4.3 weeks and give 5.
  // The 1 steps in when the result is 0 or not a number, so the hours are never divided by either.
  const weeks = Math.ceil((Date.parse(until) - Date.parse(from)) / (7 * 24 * hourMsec)) || 1;
  const weekdays = [0, 1, 2, 3, 4, 5, 6];
  // `x` counts from the start of the person's week, not from Sunday, in both lists. Ten hours
  // booked on Mondays over 5 weeks give a value of 2.
  return {
    active: weekdays.map((weekday) => ({
      value:
        sum(
          bookings
            .filter(({ day }) => getWeekday(day) === weekday)
            .map(({ dateEnd, dateStart }) => (dateEnd - dateStart) / hourMsec),
        ) / weeks,
      x: weekday,
    })),
    axisX: weekdays.map((weekday) => ({ value: weekday, x: weekday })),
  };
}

/**
 * The mapped type asks for a function for each Area and ties it to that area's figures, so a new
 * area doesn't compile until it has one here. The routes also use these keys to tell which names
 * in a path are valid.
 */
export const areas: { [Name in Area]: (location: Location) => AreaFigures[Name] } = {
  benefits: (location) => {
    // The total counts all applications of the location, however old, while the course over time
    // is laid out on the calendar.
    const applications = getByCreation(getOwn(location.data.benefitApplications, location), location);
    return {
      benefitApplications: { email: applications.length },
      benefitApplicationsOverTime: getDaily(location.calendar, { email: applications }),
      benefits: location.data.benefits.length,
    };
  },
  // The same three states twice: once as numbers of bills, once with their amounts.
  bills: (location) => ({
    billsQuantity: getMonthly(location.calendar, getBillCounts(location)),
    billsRevenue: getMonthly(location.calendar, getBillStates(location)),
  }),
  community: (location) => {
    const members = getMembers(location);
    const companies = getOwn(location.data.companies, location);
    // Each member adds the title of their company once, so the ranking is by number of members,
    // not by number of companies.
    const { other, ranked } = rank(
      members
        .flatMap(({ companyRef }) => companies.filter(({ id }) => id === companyRef))
        .map(({ title }) => ({ title })),
    );
    // Members without a company have no title to rank, so they are added to `other`: if the
    // ranking leaves 3 there and 2 people are alone, it shows 5.
    const alone = members.filter(({ companyRef }) => !companyRef).length;
    return {
      companies: companies.length,
      members: members.length,
      membersByCompany: { companies: ranked, other: other + alone },
    };
  },
  desks: (location) => {
    const { calendar, data } = location;
    const bookings = getCourseOfDeskBookings(location);
    const income = getIncomeFrom(location, 'desks');
    // Each booking contributes the title of its desk. One whose desk isn't found contributes
    // nothing and is missing from the ranking.
    const quantity = rank(
      bookings.flatMap(({ deskRef }) => data.desks.filter(({ id }) => id === deskRef).map(({ title }) => ({ title }))),
    );
    // Revenue is ranked from the income entries, not from the bookings, so it follows what was
    // paid or billed.
    const revenue = rank(getTitled(income));
    return {
      deskBookingsByDate: getDaily(calendar, { active: bookings, deleted: [] }),
      deskBookingsByPaymentType: getByPayment(calendar, bookings),
      deskBookingsQuantityByDesk: { desks: quantity.ranked, other: quantity.other },
      deskBookingsRevenue: getMonthly(calendar, { values: income }),
      deskBookingsRevenueByDesk: { desks: revenue.ranked, other: revenue.other },
    };
  },
  events: (location) => {
    const { calendar, data } = location;
    const attendees = getAttendees(location);
    // The active ones are the remainder, so the two figures add up to the number of events.
    const canceled = data.events.filter(({ cancelDate }) => cancelDate).length;
    return {
      events: { active: data.events.length - canceled, canceled },
      eventUsersByPaymentType: getByPayment(calendar, attendees),
      eventUsersOverTime: getDaily(calendar, { active: attendees, deleted: [] }),
      eventUsersRevenueBuCurrency: getRevenueByCurrency(location, 'events'),
    };
  },
  finance: (location) => ({
    revenuesBySource: getCurrencies(location.income).map((currencyCode) => {
      // Narrowed to one currency before the sources are picked, so no series mixes currencies.
      const income = location.income.filter(({ currency }) => currency === currencyCode);
      const pick = (wanted: Income['source']) => income.filter(({ source }) => source === wanted);
      return {
        currencyCode,
        ...getMonthly(location.calendar, {
          credits: pick('credits'),
          customItems: pick('customItems'),
          desks: pick('desks'),
          events: pick('events'),
          plans: pick('plans'),
          rooms: pick('rooms'),
          services: pick('services'),
        }),
      };
    }),
  }),
  plans: (location) => {
    const { companies, members } = getPlanOwners(location);
    // Companies and members are pooled because the periods and templates are counted over all
    // running plans, whoever holds them.
    const active = [...companies, ...members];
    const templates = getOwn(location.data.plans, location);
    const { other, ranked } = rank(
      active.flatMap(({ planRef }) => templates.filter(({ id }) => id === planRef)).map(({ title }) => ({ title })),
    );
    // Also sets the order of the answer. Periods that nobody has are dropped: three monthly plans
    // and a yearly one give MONTH 3 and YEAR 1.
    const periods = ['DAY', 'WEEK', 'MONTH', 'YEAR'] as const;
    return {
      company: { plans: companies.length, total: getOwn(location.data.companies, location).length },
      membership: { plans: members.length, total: getMembers(location).length },
      plansActive: { companies: companies.length, members: members.length },
      plansByPeriod: periods
        .map((period) => ({ period, value: active.filter(({ planPeriod }) => planPeriod === period).length }))
        .filter(({ value }) => value > 0),
      plansByTemplate: { custom: active.filter(({ planRef }) => !planRef).length, other, plans: ranked },
    };
  },
  rooms: (location) => {
    const { calendar, data } = location;
    // All of the location's bookings; getHoursByWeekday collects its own and cuts them to the
    // calendar.
    const bookings = getCourseOfRoomBookings(location);
    const income = getIncomeFrom(location, 'rooms');
    const quantity = rank(
      bookings.flatMap(({ roomRef }) => data.rooms.filter(({ id }) => id === roomRef).map(({ title }) => ({ title }))),
    );
    const revenue = rank(getTitled(income));
    return {
      roomBookingsAvgHoursByWeekday: getHoursByWeekday(location),
      roomBookingsByDate: getDaily(calendar, { active: bookings, deleted: [] }),
      roomBookingsByPaymentType: getByPayment(calendar, bookings),
      roomBookingsQuantityByRoom: { other: quantity.other, rooms: quantity.ranked },
      roomBookingsRevenue: getMonthly(calendar, { values: income }),
      roomBookingsRevenueByRoom: { other: revenue.other, rooms: revenue.ranked },
    };
  },
  services: (location) => {
    const orders = getByCreation(getOwn(location.data.serviceApplications, location), location);
    // Includes orders without a payment type. Everything else counts as paid, credits and bills
    // too: 10 orders with 4 free ones leave 6.
    const free = orders.filter(({ paymentType }) => getPaymentSeries(paymentType) === 'free').length;
    return {
      ordersByPaymentType: getByPayment(location.calendar, orders),
      serviceApplications: { free, paid: orders.length - free },
      services: location.data.services.length,
      shopRevenueBuCurrency: getRevenueByCurrency(location, 'services'),
    };
  },
  stream: (location) => {
    // Passed to getDaily as a whole, so the keys that getCourseOfStream returns become the names
    // of the series.
    const course = getCourseOfStream(location);
    return {
      streamActivities: course.activities.length,
      streamActivityOverTime: getDaily(location.calendar, course),
      streamComments: course.comments.length,
      streamLikes: course.likes.length,
    };
  },
  support: (location) => {
    const tickets = getByCreation(getOwn(location.data.tickets, location), location);
    const pick = (wanted: (typeof tickets)[number]['status']) => tickets.filter(({ status }) => status === wanted);
    // The ranking works on titles, so the type goes in under that name and is renamed on the way
    // out.
    const { other, ranked } = rank(tickets.map(({ type }) => ({ title: type })));
    return {
      ticketsByType: { other, types: ranked.map(({ title, value }) => ({ type: title, value })) },
      ticketsOverTime: getMonthly(location.calendar, {
        closed: pick('closed'),
        inProgress: pick('inProgress'),
        new: pick('new'),
        solved: pick('solved'),
      }),
    };
  },
  visits: (location) => {
    const visits = getCourseOfVisits(location);
    // These are dated by their creation, whereas the approved ones are visits and count on the day
    // of the visit.
    const pending = getByCreation(getOwn(location.data.visitRequests, location), location);
    // A visit that refers to a request came from an approved one; the rest were registered
    // directly. Of 12 visits with 5 such references, 5 are approved requests and 7 registrations.
    const approvedRequests = visits.filter(({ visitRequestRef }) => visitRequestRef);
    const registrations = visits.filter(({ visitRequestRef }) => !visitRequestRef);
    return {
      visitRequestsByStatus: { approved: approvedRequests.length, pending: pending.length, rejected: 0 },
      visitRequestsOverTime: getDaily(location.calendar, { approved: approvedRequests, pending, rejected: [] }),
      visitsByType: { approvedRequests: approvedRequests.length, registrations: registrations.length },
      visitsOverTime: getDaily(location.calendar, { approvedRequests, registrations }),
    };
  },
};
