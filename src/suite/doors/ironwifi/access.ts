/*
 * Holds the choices that access rules can take, with their texts, and condenses a portal's rules
 * into one line. The two arrays set the order of the choices, while the label tables are looked up
 * by value. `getAccessSummary` combines a type label, a period label and the labels of those
 * `conditions` whose flag is set in the rules.
 */
import { defineMessage, defineMessages, type IntlShape } from 'react-intl';
import type { AccessPeriod, AccessRules, AccessType } from './types';

/**
 * `satisfies` checks that each entry is an `AccessType` but not that the list is complete, so a
 * type added to the union must be added here by hand.
 */
export const accessTypes = ['admins', 'members', 'networkMembers', 'public'] as const satisfies AccessType[];
/**
 * Runs from the shortest period to the longest, unlike the union, which is alphabetical.
 */
export const accessPeriods = ['day', 'week', 'month', 'forever'] as const satisfies AccessPeriod[];

/**
 * Keyed by the union, so an access type without a label doesn't compile.
 */
const typeLabels = defineMessages<AccessType>({
  admins: { id: 'utils-access-label-admins', defaultMessage: 'Administrators' },
  members: { id: 'utils-access-label-members', defaultMessage: 'Location' },
  networkMembers: { id: 'utils-access-label-network-members', defaultMessage: 'Network' },
  public: { id: 'utils-access-label-public', defaultMessage: 'Public' },
});

const periodLabels = defineMessages<AccessPeriod>({
  day: { id: 'utils-access-period-day', defaultMessage: '1 day' },
  forever: { id: 'utils-access-period-forever', defaultMessage: 'Unlimited Time' },
  month: { id: 'utils-access-period-month', defaultMessage: '1 month' },
  week: { id: 'utils-access-period-week', defaultMessage: '1 week' },
});

/**
 * A value outside the union, which can still arrive at run time, gives `undefined` and leaves the
 * fallback to the caller.
 */
export const getAccessTypeLabel = (intl: IntlShape, accessType: AccessType): string | undefined =>
  typeLabels[accessType] && intl.formatMessage(typeLabels[accessType]);

/**
 * Unlike the type label, an unknown period gets a text of its own, so the result is a string in
 * either case.
 */
export const getAccessPeriodTranslated = (intl: IntlShape, accessPeriod: AccessPeriod): string =>
  periodLabels[accessPeriod]
    ? intl.formatMessage(periodLabels[accessPeriod])
    : intl.formatMessage({ id: 'utils-access-period-unsupported', defaultMessage: 'Unsupported Period' });

/** Each lets people in by itself, in the order in which they are shown. */
export const conditions = [
  {
    key: 'planAccess',
    label: defineMessage({ defaultMessage: 'Plan' }),
    text: defineMessage({
      defaultMessage:
        'Member has an active personal or company plan. Network connection persists for the duration of the active plan period.',
    }),
  },
  {
    key: 'deskBookingAccess',
    label: defineMessage({ defaultMessage: 'Desk Booking' }),
    text: defineMessage({
      defaultMessage:
        'User has an active desk booking. Network connection persists through the entire day of the booking.',
    }),
  },
  {
    key: 'roomBookingAccess',
    label: defineMessage({ defaultMessage: 'Room Booking' }),
    text: defineMessage({
      defaultMessage:
        'User has an active room booking. Access is granted 30 minutes before the booking starts and continues for up to 30 minutes after the booking ends.',
    }),
  },
  {
    key: 'eventUserAccess',
    label: defineMessage({ defaultMessage: 'Ticket' }),
    text: defineMessage({
      defaultMessage:
        'User has a ticket for an ongoing event. Access is granted 30 minutes before the event starts and continues for up to 30 minutes after the event ends.',
    }),
  },
  {
    key: 'visitAccess',
    label: defineMessage({ defaultMessage: 'Visit' }),
    text: defineMessage({
      defaultMessage:
        'User is a preliminary registered visitor or successfully checked in at the visitor display. Network connection persists through the entire day of the visit.',
    }),
  },
] as const;

/** Whom a portal lets in, in one line. */
export function getAccessSummary(intl: IntlShape, rules: AccessRules): string {
  // An unknown type shows as a dash, so the line still has something in front of the brackets.
  const accessType = getAccessTypeLabel(intl, rules.accessType) ?? '-';
  const accessPeriod = getAccessPeriodTranslated(intl, rules.accessPeriod);
  // The order comes from `conditions`, not from the rules: with `visitAccess` and `planAccess`
  // set, the labels are Plan, then Visit.
  const granted = conditions.filter(({ key }) => rules[key]).map(({ label }) => intl.formatMessage(label));
  // Needs its own message, because the longer one would end in a comma with nothing after it.
  // Members for a week without conditions read "Location (1 week)".
  if (granted.length === 0) {
    return intl.formatMessage({ defaultMessage: '{accessType} ({accessPeriod})' }, { accessPeriod, accessType });
  }
  // `formatList` joins by the rules of the language. In English, Plan and Visit make the whole
  // line "Location (1 week), Plan and Visit".
  const value = intl.formatList(granted, { type: 'conjunction' });
  return intl.formatMessage(
    { defaultMessage: '{accessType} ({accessPeriod}), {value}' },
    { accessPeriod, accessType, value },
  );
}
