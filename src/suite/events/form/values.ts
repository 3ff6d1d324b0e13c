import type { Organization } from '@/suite/organizations/types';
import { isFilled, isNumberAboveZero, isWholeNumberAboveZero, parseNumberFromString } from '@/utils/checks';
import { convertFromHoursToMsec } from '@/utils/units';
import type { Event, EventDraft } from '../types';

const HOUR = convertFromHoursToMsec(1);

const newEvent: Partial<Event> = { creditsPrice: 1, isMoneyEnabled: true, maxAttendees: 10, moneyPrice: 10 };

type Dates = Pick<EventDraft, 'endDate' | 'startDate'>;

/** All of an event, but for the dates that nobody has chosen. */
export type EventFields = Omit<EventDraft, keyof Dates> & Partial<Dates>;

interface Times {
  endDate: number;
  startDate: number;
}

/** What the form begins with: numbers that are typed are texts, dates are instants. */
export function getEventValues(organization: Organization, event?: Event) {
  const { creditsEnabled, currencyCode, timezoneId } = organization;
  const source: Partial<Event> = event ?? { ...newEvent, isCreditsEnabled: creditsEnabled };
  return {
    applicationType: source.applicationType ?? 'purchase',
    confirmationEmailEnabled: source.confirmationEmailEnabled ?? false,
    confirmationEmailTemplate: source.confirmationEmailTemplate ?? '',
    creditsPrice: String(source.creditsPrice ?? ''),
    currencyCode: source.currencyCode ?? currencyCode,
    description: source.description ?? '',
    hasLimitedAttendees: source.hasLimitedAttendees ?? false,
    imageKey: source.imageKey ?? null,
    imageUrl: source.imageUrl ?? null,
    isCreditsEnabled: source.isCreditsEnabled ?? false,
    isMoneyEnabled: source.isMoneyEnabled ?? false,
    isPrivate: source.isPrivate ?? false,
    link: source.link ?? '',
    location: source.location ?? '',
    maxAttendees: String(source.maxAttendees ?? ''),
    moneyPrice: String(source.moneyPrice ?? ''),
    organizationIds: source.organizationIds ?? [],
    refundThreshold: source.refundThreshold ?? 'REFUND_THRESHOLD_NO_REFUND',
    /** Of a new event; unless somebody chooses them, it begins now. */
    times: event && { endDate: Date.parse(event.endDate), startDate: Date.parse(event.startDate) },
    timezoneId: source.timezoneId ?? timezoneId,
    title: source.title ?? '',
    visibilityType: source.visibilityType ?? 'public',
  };
}

export type EventValues = ReturnType<typeof getEventValues>;

/** In the order in which invalid fields get the focus. What isn't shown can't hold up the form. */
export const getEventRules = ({ creditsEnabled }: Organization) => ({
  title: isFilled,
  link: (link: string, { applicationType }: EventValues) => applicationType !== 'link' || isFilled(link),
  maxAttendees: (count: string, { hasLimitedAttendees }: EventValues) =>
    !hasLimitedAttendees || isWholeNumberAboveZero(count),
  moneyPrice: (price: string, { applicationType, isMoneyEnabled }: EventValues) =>
    applicationType !== 'purchase' || !isMoneyEnabled || isNumberAboveZero(price),
  creditsPrice: (price: string, { applicationType, isCreditsEnabled }: EventValues) =>
    applicationType !== 'purchase' || !creditsEnabled || !isCreditsEnabled || isNumberAboveZero(price),
});

export const getTimesFrom = (startDate: number): Times => ({ endDate: startDate + HOUR, startDate });

/** An event never ends before it starts: the other end moves along, an hour away. */
export const withStart = ({ endDate }: Times, startDate: number): Times => ({
  endDate: startDate < endDate ? endDate : startDate + HOUR,
  startDate,
});
export const withEnd = ({ startDate }: Times, endDate: number): Times => ({
  endDate,
  startDate: startDate < endDate ? startDate : endDate - HOUR,
});

export const getDates = ({ endDate, startDate }: Times): Dates => ({
  endDate: new Date(endDate).toISOString(),
  startDate: new Date(startDate).toISOString(),
});

/** What is saved. A number that nobody sees and nobody can read goes as it was. */
export function getEventDraft(
  { times, ...values }: EventValues,
  { networkRef }: Organization,
  event?: Event,
): EventFields {
  const getNumber = (key: 'creditsPrice' | 'maxAttendees' | 'moneyPrice') =>
    parseNumberFromString(values[key]) ?? event?.[key] ?? 0;
  return {
    ...values,
    ...(times && getDates(times)),
    creditsPrice: getNumber('creditsPrice'),
    // Only a photo that was there can be taken away.
    imageKey: values.imageKey ?? (event ? null : undefined),
    imageUrl: values.imageUrl ?? (event ? null : undefined),
    link: values.applicationType === 'link' ? values.link : null,
    maxAttendees: getNumber('maxAttendees'),
    moneyPrice: getNumber('moneyPrice'),
    networkRef,
  };
}
