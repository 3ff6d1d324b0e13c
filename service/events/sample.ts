/*
 * Builds the example events and tickets, with times counted from the given `now`. Each plan is
 * laid over the `common` defaults, and its day offset and local times are turned into ISO start
 * and end dates. Tickets come from `people`, whose keys have to be ids of plans, since the two are
 * made separately and nothing here compares them. The number of attendees is not stored with an
 * event, because the routes count it from these tickets.
 */
import type { Event, EventUser } from '@/suite/events/types';
import whiteLabel from '../../config/white-label.json';
import { getInstant } from '../time';

/** Whether the locations offer it, and who sees it there. */
export const eventFeatures = { eventsEnabled: true, eventsVisibilityType: 'members' } as const;

/** How many people come, and who is one of them, is told from the tickets. */
export type StoredEvent = Omit<Event, 'attendeesCount' | 'isJoined' | 'moneyPriceDiscounted'>;

/**
 * The organization also decides who pays and which taxes apply when the ticket is charged.
 */
export interface StoredTicket extends EventUser {
  /** Where its holder joined. */
  organizationRef: string;
  /** Its payment in the holder's history. */
  transactionMoneyRef?: string;
}

/**
 * Both times are local to the event's time zone and share one day offset, so a plan starts and
 * ends on the same date.
 */
type Time = [dayOffset: number, from: string, until: string];
type Plan = Partial<Event> & Pick<Event, 'id' | 'title'> & { time: Time };

/**
 * A plan may override any of these. `satisfies` checks the fields against `Event` but keeps the
 * literal types, so `timezoneId` is known to be set when the times are worked out.
 */
const common = {
  applicationType: 'purchase',
  currencyCode: 'EUR',
  locale: 'en',
  networkRef: whiteLabel.config.networkId,
  refundThreshold: 'REFUND_THRESHOLD_ONE_HOUR',
  timezoneId: 'Europe/Berlin',
  visibilityType: 'networkMembers',
} satisfies Partial<Event>;

/**
 * The plans cover the cases that the routes tell apart: free and paid, limited, cancelled,
 * private, already over, and with a link or no application at all. The generated ones lie a week
 * apart, from day 2 for `yoga-1` to day 79 for `yoga-12`.
 */
const plans: Plan[] = [
  {
    description: 'Bread, eggs and the week’s news in the kitchen.',
    id: 'breakfast',
    location: 'Kitchen',
    time: [0, '08:30', '11:00'],
    title: 'Early Breakfast',
  },
  {
    creditsPrice: 3,
    description:
      'Elif cooks two pots of soup, one of them vegan. Bring a bowl, stay for a game of cards and meet whoever moved in this month.',
    hasLimitedAttendees: true,
    id: 'soup-evening',
    isCreditsEnabled: true,
    isMoneyEnabled: true,
    location: 'The long table',
    maxAttendees: 9,
    moneyPrice: 12,
    time: [1, '18:30', '20:30'],
    title: 'Soup Evening',
  },
  {
    confirmationEmailEnabled: true,
    confirmationEmailTemplate: 'See you in the Hall. Bring a question and a **price** of your own.',
    creditsPrice: 4,
    description:
      'Clara has run a studio for ten years and shows her **numbers**.\n\n- What an hour really costs\n- How to say a price\n- What to do when they laugh',
    hasLimitedAttendees: true,
    id: 'pricing-talk',
    imageUrl: '/storage/hall.png',
    isCreditsEnabled: true,
    isMoneyEnabled: true,
    location: 'Brew Hall',
    maxAttendees: 40,
    moneyPrice: 15,
    time: [3, '17:00', '18:30'],
    title: 'What Is Your Work Worth?',
  },
  {
    cancelDate: '2024-03-04T09:00:00.000Z',
    description: 'The projector is broken.',
    id: 'film-night',
    location: 'Brew Hall',
    time: [4, '20:00', '22:30'],
    title: 'The Film Night',
  },
  {
    applicationType: 'link',
    description: 'Twelve companies of the neighbourhood show what they are making.',
    id: 'open-studios',
    link: 'fernhill.example/open-studios',
    location: 'Yard and all floors',
    time: [5, '14:00', '20:00'],
    title: 'Open Studios',
    visibilityType: 'public',
  },
  {
    applicationType: 'none',
    description: 'The bell rings for two minutes. Please leave by the nearest stairs.',
    id: 'fire-drill',
    time: [6, '10:00', '10:15'],
    title: 'Fire Drill',
  },
  {
    description: 'We sail to the lighthouse and back. Warm clothes, please.',
    id: 'boat-trip',
    isPrivate: true,
    location: 'Pier 4',
    organizationIds: ['harbour-loft'],
    time: [8, '09:00', '13:00'],
    timezoneId: 'America/Halifax',
    title: 'To the Lighthouse',
  },
  {
    description: 'Where everything is, and why the lift has a name.',
    id: 'house-tour',
    location: 'Front door',
    time: [-6, '16:00', '17:00'],
    title: 'A Tour of the House',
  },
  // More than a page of the list.
  ...Array.from(
    { length: 12 },
    (_, week): Plan => ({
      creditsPrice: 1,
      description: 'Mats are there. Beginners too.',
      hasLimitedAttendees: true,
      id: `yoga-${week + 1}`,
      isCreditsEnabled: true,
      location: 'Brew Hall',
      maxAttendees: 12,
      time: [2 + 7 * week, '07:30', '08:30'],
      title: 'Morning Yoga',
    }),
  ),
];

const createEvents = (now: Date): StoredEvent[] =>
  plans.map(({ time: [dayOffset, from, until], ...plan }) => {
    // Merging comes before the times, because a plan may bring its own time zone: 09:00 for
    // `boat-trip` is read in Halifax, not in Berlin.
    const event = { ...common, ...plan };
    const getTime = (time: string) => getInstant(now, dayOffset, time, event.timezoneId).toISOString();
    return { ...event, endDate: getTime(until), startDate: getTime(from) };
  });

/**
 * Places are counted from `attendees` alone; `soup-evening` has seven of them against a maximum of
 * nine, so two places are left.
 */
const people: Record<string, { attendees: string[]; hosts?: string[] }> = {
  breakfast: { attendees: ['mei', 'jonas'] },
  'house-tour': { attendees: ['leo', 'nora'], hosts: ['amir'] },
  'pricing-talk': { attendees: ['amir', 'mei'], hosts: ['clara'] },
  'soup-evening': { attendees: ['leo', 'amir', 'nora', 'clara', 'jonas', 'mei', 'piotr'], hosts: ['elif'] },
};

/**
 * Hosts come first, and the index becomes the last digit of the minute: the eight people of
 * `soup-evening` joined from 09:00 to 09:07. One digit is enough for ten people per event. Day -8
 * lies before the earliest event, on day -6, so nobody joins after the end. The tickets are free
 * and carry no amounts, so there is nothing to give back for them.
 */
const createEventUsers = (now: Date): StoredTicket[] =>
  Object.entries(people).flatMap(([eventRef, { attendees, hosts = [] }]) =>
    [...hosts, ...attendees].map((userRef, index) => ({
      createDate: getInstant(now, -8, `09:0${index}`, common.timezoneId).toISOString(),
      eventRef,
      id: `${userRef}-at-${eventRef}`,
      organizationRef: 'old-brewery',
      paymentType: 'PAYMENT_TYPE_FREE',
      role: hosts.includes(userRef) ? 'EVENT_ROLE_TYPE_HOST' : 'EVENT_ROLE_TYPE_ATTENDEE',
      userRef,
    })),
  );

export const createEventData = (now: Date) => ({
  events: createEvents(now),
  eventUsers: createEventUsers(now),
});
