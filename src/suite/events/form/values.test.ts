/*
 * Tests the way from an event to the form's values and back to a draft, then the rules for single
 * fields and the functions that move the times.
 */
import type { Organization } from '@/suite/organizations/types';
import type { Event } from '../types';
import { type EventValues, getEventDraft, getEventRules, getEventValues, withEnd, withStart } from './values';

const organization: Organization = {
  creditsEnabled: true,
  currencyCode: 'EUR',
  id: 'house',
  networkRef: 'network',
  timezoneId: 'Europe/Berlin',
  title: 'House',
};
/**
 * Currency, timezone and application type differ from what the organization or the defaults would
 * supply, so a fallback taken by mistake shows up in the draft.
 */
const event: Event = {
  applicationType: 'link',
  attendeesCount: 3,
  confirmationEmailEnabled: true,
  confirmationEmailTemplate: 'Welcome.',
  creditsPrice: 2.5,
  currencyCode: 'CAD',
  description: '',
  endDate: '2026-10-13T12:00:00.000Z',
  hasLimitedAttendees: true,
  id: 'breakfast',
  imageKey: 'photo',
  imageUrl: 'https://photo.example',
  isCreditsEnabled: false,
  isMoneyEnabled: true,
  isPrivate: true,
  link: 'breakfast.example',
  locale: 'de',
  location: '',
  maxAttendees: 12,
  moneyPrice: 0,
  networkRef: 'network',
  organizationIds: ['house'],
  refundThreshold: 'REFUND_THRESHOLD_ONE_DAY',
  startDate: '2026-10-13T10:00:00.000Z',
  timezoneId: 'America/Halifax',
  title: 'Breakfast',
  visibilityType: 'admins',
};

test('an event that is saved untouched stays as it is', () => {
  // The draft is the pattern and the event is what gets matched: each field of the draft must be
  // equal in the event, while fields that only the event has, such as id and attendeesCount, are
  // ignored.
  expect(event).toMatchObject(getEventDraft(getEventValues(organization, event), organization, event));
});

test('numbers that nobody sees don’t hold the form up, and go as they were', () => {
  const values: EventValues = {
    ...getEventValues(organization, event),
    applicationType: 'none',
    creditsPrice: '',
    isCreditsEnabled: true,
    moneyPrice: 'ten',
  };
  const rules = getEventRules(organization);
  expect([rules.creditsPrice('', values), rules.moneyPrice('ten', values), rules.link('', values)]).toEqual([
    true,
    true,
    true,
  ]);
  // Neither '' nor 'ten' can be read as a number, so the event's own 2.5 and 0 are used. The link
  // becomes null because the type is now 'none'.
  expect(getEventDraft(values, organization, event)).toMatchObject({ creditsPrice: 2.5, link: null, moneyPrice: 0 });
});

test.each<[keyof ReturnType<typeof getEventRules>, Partial<EventValues>, boolean]>([
  ['title', { title: '  ' }, false],
  ['link', { applicationType: 'link', link: ' ' }, false],
  ['maxAttendees', { hasLimitedAttendees: true, maxAttendees: '2.5' }, false],
  ['maxAttendees', { hasLimitedAttendees: false, maxAttendees: '' }, true],
  ['moneyPrice', { moneyPrice: '0' }, false],
  ['moneyPrice', { moneyPrice: '0.5' }, true],
  ['creditsPrice', { creditsPrice: '' }, false],
])('%s %j', (key, changes, isValid) => {
  // No event is passed, so the defaults count: 'purchase' with money switched on, and credits on
  // because the organization has them. That is why the price cases needn't set a switch.
  const values = { ...getEventValues(organization), ...changes };
  expect(getEventRules(organization)[key](values[key], values)).toBe(isValid);
});

test('whoever moves one end of an event past the other moves both', () => {
  const hour = 60 * 60 * 1000;
  const times = { endDate: 2 * hour, startDate: hour };
  // The event lasts from hour 1 to hour 2. A start at 2 is no longer before the end, which moves
  // to 3; an end at 1 is no longer after the start, which moves to 0. The other two calls keep the
  // order and leave the other end alone.
  expect([withStart(times, 2 * hour), withStart(times, 0), withEnd(times, hour), withEnd(times, 3 * hour)]).toEqual([
    { endDate: 3 * hour, startDate: 2 * hour },
    { endDate: 2 * hour, startDate: 0 },
    { endDate: hour, startDate: 0 },
    { endDate: 3 * hour, startDate: hour },
  ]);
});
