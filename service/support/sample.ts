/*
 * Builds the support tickets that the service starts with from short handwritten reports. Times
 * are minutes before a moment handed in by the caller, and small helpers write the log entries.
 * createTickets turns each report into a stored ticket, puts the creation in front of its log and
 * derives ids and dates. Status and assignee are not worked out from the log, so a report has to
 * state them itself.
 */
import type { Ticket, TicketActivity, TicketType } from '@/suite/support/types';

/** Whether the locations offer it, and who sees it there. */
export const supportFeatures = { supportEnabled: true, supportVisibilityType: 'members' } as const;

type StoredActivity = Omit<TicketActivity, 'user' | 'userAssigneeAfter' | 'userAssigneeBefore'>;

/** People are kept by their ids. */
export interface StoredTicket extends Omit<Ticket, 'activities' | 'userAssignee'> {
  activities: StoredActivity[];
}

/**
 * The last part needs only what is special to the entry, as createTickets adds the date, id,
 * ticket and person.
 */
type Entry = [minutesAgo: number, userRef: string, happened: Partial<StoredActivity>];

interface Report extends Pick<Ticket, 'description' | 'number' | 'status' | 'userRefAssignee'> {
  /** After the report itself, from the first to the last. */
  log?: Entry[];
  organizationRef?: string;
  /**
   * When and by whom. It gives the ticket its createDate and requester, and the log its first
   * entry.
   */
  reported: [minutesAgo: number, userRef: string];
  type: TicketType;
}

/**
 * In minutes, the unit of the times below: 3 * hour - 2 is 178 minutes ago, two minutes after a
 * report of 3 * hour.
 */
const hour = 60;
const day = 24 * hour;

/**
 * Here and below, "as const" keeps the type as the literal 'comment'; a plain string would not fit
 * a list of allowed types.
 */
const comment = (text: string) => ({ text, type: 'comment' }) as const;
/**
 * A photo is a comment without text, and each is given the same size of 880 by 660.
 */
const photo = (name: string) =>
  ({ media: { height: 660, mime: 'image/jpeg', url: `/storage/${name}`, width: 880 }, type: 'comment' }) as const;
/**
 * Adds only the log entry. The report's own userRefAssignee has to be set as well, just as status
 * goes with changed below.
 */
const assigned = (userRef: string) => ({ type: 'assigneeUpdated', userRefAssigneeAfter: userRef }) as const;
const changed = (ticketStatusAfter: Ticket['status']) => ({ ticketStatusAfter, type: 'statusUpdated' }) as const;

const reports: Report[] = [
  {
    description: 'The Wi-Fi drops out during calls in the Linden Room, always for about a minute.',
    number: 130,
    reported: [35, 'leo'],
    status: 'new',
    type: 'internet',
  },
  {
    description: 'These cups have been on the kitchen shelf since Friday. The oranges too.',
    log: [[3 * hour - 2, 'clara', photo('shelf.jpg')]],
    number: 129,
    reported: [3 * hour, 'clara'],
    status: 'new',
    type: 'cleaning',
  },
  {
    description: 'The first lamp over the long table flickers as soon as it’s dimmed.',
    log: [
      [5 * hour - 1, 'elif', photo('lamp.jpg')],
      [4 * hour, 'nora', assigned('nora')],
      [hour, 'nora', changed('inProgress')],
      [12, 'nora', comment('The new dimmer is in. Fixed by four.')],
    ],
    number: 128,
    reported: [5 * hour, 'elif'],
    status: 'inProgress',
    type: 'repairAndMaintenance',
    userRefAssignee: 'nora',
  },
  {
    description: 'The Hall is cold until ten in the morning.',
    log: [
      [day + 3 * hour, 'nora', assigned('nora')],
      [day + 2 * hour, 'nora', changed('inProgress')],
      [day, 'nora', comment('The heating now starts at six. Is it warmer tomorrow?')],
    ],
    number: 127,
    reported: [2 * day, 'jonas'],
    status: 'inProgress',
    type: 'temperatureAndVentilation',
    userRefAssignee: 'nora',
  },
  {
    description: 'The printer on the first floor takes no A3.',
    log: [
      [3 * day, 'nora', comment('There was a label in the tray. Please try again.')],
      [3 * day - 5, 'nora', changed('solved')],
    ],
    number: 126,
    reported: [3 * day + 4 * hour, 'leo'],
    status: 'solved',
    type: 'printing',
    userRefAssignee: 'nora',
  },
  {
    description: 'Could the phone booths get a timer?',
    log: [[4 * day, 'nora', changed('closed')]],
    number: 125,
    reported: [6 * day, 'amir'],
    status: 'closed',
    type: 'other',
  },
  {
    description: 'The door to the pier only opens with a good push.',
    number: 14,
    organizationRef: 'harbour-loft',
    reported: [day + 2 * hour, 'ines'],
    status: 'new',
    type: 'repairAndMaintenance',
  },
];

/**
 * log and reported are taken out here, so the spread further down puts neither on the ticket.
 */
const createTickets = (now: Date): StoredTicket[] =>
  reports.map(({ log = [], reported: [minutesAgo, userRefRequester], ...ticket }) => {
    // Made from the number, such as 'ticket-130', so numbers must not repeat, not even between
    // locations.
    const id = `ticket-${ticket.number}`;
    const getDate = (minutes: number) => new Date(now.getTime() - minutes * 60 * 1000).toISOString();
    // The report itself becomes entry 1. For number 128 four more follow, and the last comment is
    // 'ticket-128-entry-5'.
    const entries: Entry[] = [[minutesAgo, userRefRequester, { type: 'ticketCreated' }], ...log];
    // What happened is spread last, so its type replaces the default 'comment'.
    const activities = entries.map(([minutes, userRef, happened], index) => ({
      createDate: getDate(minutes),
      id: `${id}-entry-${index + 1}`,
      ticketRef: id,
      type: 'comment' as const,
      userRef,
      ...happened,
    }));
    // The default location stands before the spread, so a report that names its own keeps it.
    // updateDate is that of the last entry, which is why logs must run from old to new; without a
    // log it equals createDate.
    return {
      organizationRef: 'old-brewery',
      ...ticket,
      activities,
      createDate: getDate(minutesAgo),
      id,
      updateDate: activities.at(-1)?.createDate,
      userRefRequester,
    };
  });

export const createSupportData = (now: Date) => ({ tickets: createTickets(now) });
