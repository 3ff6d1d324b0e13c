import type { PlanPeriod } from '@/suite/plans/types';

/** What a series counts at the tick that `x` names. */
export interface Point {
  value: number;
  x: number | string;
}

/** A place on the axis, and what it stands for: a day, a month, or the number of a weekday. */
export interface Tick {
  value: number | string;
  x: number | string;
}

/** How some figures went over time. What a series doesn't say is nought. */
export type Course<Key extends string = never> = { axisX: Tick[] } & { [Series in Key]?: Point[] | null };

interface Titled {
  title: string;
  value: number;
}

/** The largest by name, and what the rest comes to. */
type Ranking<Key extends string> = { [List in Key]?: Titled[] | null } & { other?: number | null };

type PaymentKey = 'bills' | 'credits' | 'free' | 'paymentGateway';
type BillKey = 'notReady' | 'paid' | 'unpaid';

interface RevenueByCurrency extends Course<'values'> {
  currency?: string | null;
}

export type RevenueSource = 'credits' | 'customItems' | 'desks' | 'events' | 'plans' | 'rooms' | 'services';

/** What the service answers for each area. It leaves out what it has no figures for. */
export interface AreaFigures {
  benefits: {
    benefitApplications?: { email?: number } | null;
    benefitApplicationsOverTime?: Course<'email'> | null;
    benefits?: number;
  };
  bills: {
    billsQuantity?: Course<BillKey> | null;
    billsRevenue?: Course<BillKey> | null;
  };
  community: {
    companies?: number;
    members?: number;
    membersByCompany?: Ranking<'companies'> | null;
  };
  desks: {
    deskBookingsByDate?: Course<'active' | 'deleted'> | null;
    deskBookingsByPaymentType?: Course<'externalPayment' | PaymentKey> | null;
    deskBookingsQuantityByDesk?: Ranking<'desks'> | null;
    deskBookingsRevenue?: Course<'values'> | null;
    deskBookingsRevenueByDesk?: Ranking<'desks'> | null;
  };
  events: {
    events?: { active?: number; canceled?: number } | null;
    eventUsersByPaymentType?: Course<PaymentKey> | null;
    eventUsersOverTime?: Course<'active' | 'deleted'> | null;
    /** The service spells it so. */
    eventUsersRevenueBuCurrency?: RevenueByCurrency[] | null;
  };
  finance: {
    revenuesBySource?: (Course<RevenueSource> & { currencyCode?: string | null })[] | null;
  };
  plans: {
    company?: { plans?: number; total?: number } | null;
    membership?: { plans?: number; total?: number } | null;
    plansActive?: { companies?: number; members?: number } | null;
    plansByPeriod?: { period: PlanPeriod; value: number }[] | null;
    plansByTemplate?: (Ranking<'plans'> & { custom?: number }) | null;
  };
  rooms: {
    /** Hours, by the days of the week from its first one on. */
    roomBookingsAvgHoursByWeekday?: Course<'active'> | null;
    roomBookingsByDate?: Course<'active' | 'deleted'> | null;
    roomBookingsByPaymentType?: Course<'externalPayment' | PaymentKey> | null;
    roomBookingsQuantityByRoom?: Ranking<'rooms'> | null;
    roomBookingsRevenue?: Course<'values'> | null;
    roomBookingsRevenueByRoom?: Ranking<'rooms'> | null;
  };
  services: {
    ordersByPaymentType?: Course<PaymentKey> | null;
    serviceApplications?: { free?: number; paid?: number } | null;
    services?: number;
    /** The service spells it so. */
    shopRevenueBuCurrency?: RevenueByCurrency[] | null;
  };
  stream: {
    streamActivities?: number;
    streamActivityOverTime?: Course<'activities' | 'comments' | 'likes'> | null;
    streamComments?: number;
    streamLikes?: number;
  };
  support: {
    ticketsByType?: { other?: number | null; types?: { type: string; value: number }[] | null } | null;
    ticketsOverTime?: Course<'closed' | 'inProgress' | 'new' | 'solved'> | null;
  };
  visits: {
    visitRequestsByStatus?: { approved?: number; pending?: number; rejected?: number } | null;
    visitRequestsOverTime?: Course<'approved' | 'pending' | 'rejected'> | null;
    visitsByType?: { approvedRequests?: number; registrations?: number } | null;
    visitsOverTime?: Course<'approvedRequests' | 'registrations'> | null;
  };
}

export type Area = keyof AreaFigures;

type Counted<Key extends string> = { [Figure in Key]?: number | null };

/** The month's, where there is a `period`; what holds now otherwise. */
type CountedInMonth<Key extends string> = Counted<Key> & { period?: string | null };

/** What the service answers for a location as a whole. */
export interface HeadlineFigures {
  benefits?: CountedInMonth<'applications'> | null;
  bills?: CountedInMonth<BillKey> | null;
  community?: Counted<'companies' | 'users'> | null;
  desks?: CountedInMonth<'bookings' | 'revenue'> | null;
  events?: CountedInMonth<'attendees' | 'revenue'> | null;
  finance?: CountedInMonth<'revenue'> | null;
  plans?: Counted<'active'> | null;
  rooms?: CountedInMonth<'bookings' | 'revenue'> | null;
  shop?: CountedInMonth<'orders' | 'revenue'> | null;
  stream?: CountedInMonth<'activities' | 'comments' | 'likes'> | null;
  support?: Counted<'tickets'> | null;
  visitors?: CountedInMonth<'visits'> | null;
}
