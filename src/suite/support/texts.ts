/*
 * Puts the values that the service uses for tickets into words in the person's language. Two
 * tables of messages are the source for the rest: the lists to choose from, the checks for known
 * values and the translated names all come from their keys. A type, status or event that isn't
 * known gives undefined instead of a raw value. Callers rely on that: TicketStatusBadge then draws
 * nothing, and TicketLog leaves the entry out.
 */
import { defineMessages, type IntlShape } from 'react-intl';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { getKeys } from '@/utils/keys';
import type { TicketActivity, TicketStatus, TicketType } from './types';

// In the order in which they are offered.
const types = defineMessages<TicketType>({
  access: { defaultMessage: 'Access' },
  accountAndBilling: { defaultMessage: 'Account and Billing' },
  bookings: { defaultMessage: 'Bookings' },
  cleaning: { defaultMessage: 'Cleaning' },
  discriminationAndHarassment: { defaultMessage: 'Discrimination / Harassment' },
  internet: { defaultMessage: 'Internet' },
  mailAndPackages: { defaultMessage: 'Mail and Packages' },
  noiseAndAcoustics: { defaultMessage: 'Noise and Acoustics' },
  printing: { defaultMessage: 'Printing' },
  repairAndMaintenance: { defaultMessage: 'Repair and Maintenance' },
  temperatureAndVentilation: { defaultMessage: 'Temperature and Ventilation' },
  websiteAndApp: { defaultMessage: 'Website and App' },
  other: { defaultMessage: 'Other' },
});

/**
 * The order of the keys is the order of ticketStatuses. The explicit id of the first keeps it
 * apart from another message that also reads New.
 */
const statuses = defineMessages<TicketStatus>({
  new: { id: 'ticket-status-new', defaultMessage: 'New' },
  inProgress: { defaultMessage: 'In Progress' },
  solved: { defaultMessage: 'Solved' },
  closed: { defaultMessage: 'Closed' },
});

/**
 * Taken from the table, so a type added there is offered and recognised without a second list to
 * keep up.
 */
export const ticketTypes = getKeys(types);
export const ticketStatuses = getKeys(statuses);

/**
 * Looks at the table's own keys, so that a name which every object inherits, such as toString,
 * doesn't pass for a type.
 */
const isTicketType = (type: string): type is TicketType => Object.hasOwn(types, type);
const isTicketStatus = (status: string): status is TicketStatus => Object.hasOwn(statuses, status);

/** What a ticket is about; a type that the app doesn't know yet has no name. */
export const getTicketTypeTranslated = (intl: IntlShape, type: string): string | undefined =>
  isTicketType(type) ? intl.formatMessage(types[type]) : undefined;

export const getTicketStatusTranslated = (intl: IntlShape, status: string): string | undefined =>
  isTicketStatus(status) ? intl.formatMessage(statuses[status]) : undefined;

/**
 * The part of an activity that decides the wording; author, date and media play no role in it.
 */
type Event = Pick<
  TicketActivity,
  | 'ticketStatusAfter'
  | 'type'
  | 'userAssigneeAfter'
  | 'userAssigneeBefore'
  | 'userRefAssigneeAfter'
  | 'userRefAssigneeBefore'
>;

/** What somebody has done to a ticket, to be read after their name; nothing for what the app doesn't know. */
export function getTicketEventText(intl: IntlShape, event: Event): string | undefined {
  const { ticketStatusAfter, type, userAssigneeAfter, userAssigneeBefore } = event;
  if (type === 'ticketCreated') return intl.formatMessage({ defaultMessage: 'created this ticket' });
  if (type === 'statusUpdated') {
    const status = getTicketStatusTranslated(intl, ticketStatusAfter ?? '');
    return intl.formatMessage({ defaultMessage: 'changed status to {status}' }, { status });
  }
  // Has to come before the assignee is looked at, or an unknown type such as merged would read as
  // an assignment.
  if (type !== 'assigneeUpdated') return undefined;
  // Decided by the references and not by the user objects, which may be missing. From bo to ann
  // reads as assigned; from ann to nobody reads as removed.
  if (event.userRefAssigneeBefore && !event.userRefAssigneeAfter) {
    const assigneeBefore = getUserFullNameForMembershipActivated(intl, userAssigneeBefore);
    return intl.formatMessage({ defaultMessage: 'removed {assigneeBefore} from this ticket' }, { assigneeBefore });
  }
  // Also reached when both references are missing. The name then falls back to the one for an
  // unknown user, as in "assigned Member to this ticket".
  const assigneeAfter = getUserFullNameForMembershipActivated(intl, userAssigneeAfter);
  return intl.formatMessage({ defaultMessage: 'assigned {assigneeAfter} to this ticket' }, { assigneeAfter });
}
