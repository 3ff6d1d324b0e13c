import type { Organization } from '@/suite/organizations/types';
import { isFilled, isNumberAboveZero, isWholeNumberAboveZero, parseNumberFromString } from '@/utils/checks';
import { parseDateToTimestamp } from '@/utils/dates';
import { convertFromHoursToMsec } from '@/utils/units';
import type { Event, EventDraft } from '../types';

const HOUR = convertFromHoursToMsec(1);

const newEvent: Partial<Event> = { creditsPrice: 1, isMoneyEnabled: true, maxAttendees: 10, moneyPrice: 10 };

/** What the form begins with: numbers that are typed are texts, dates are instants. */
export function getEventValues(organization: Organization, now: number, event?: Event) {
  const { creditsEnabled, currencyCode, timezoneId } = organization;
  const source: Partial<Event> = event ?? { ...newEvent, isCreditsEnabled: creditsEnabled };
  return {
    applicationType: source.applicationType ?? 'purchase',
    confirmationEmailEnabled: source.confirmationEmailEnabled ?? false,
    confirmationEmailTemplate: source.confirmationEmailTemplate ?? '',
    creditsPrice: String(source.creditsPrice ?? ''),
    currencyCode: source.currencyCode ?? currencyCode,
    description: source.description ?? '',
    endDate: parseDateToTimestamp(source.endDate) ?? now + HOUR,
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
    startDate: parseDateToTimestamp(source.startDate) ?? now,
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

type Times = Pick<EventValues, 'endDate' | 'startDate'>;

/** An event never ends before it starts: the other end moves along, an hour away. */
export const withStart = ({ endDate }: Times, startDate: number): Times => ({
  endDate: startDate < endDate ? endDate : startDate + HOUR,
  startDate,
});
export const withEnd = ({ startDate }: Times, endDate: number): Times => ({
  endDate,
  startDate: startDate < endDate ? startDate : endDate - HOUR,
});

/** What is saved. A number that nobody sees and nobody can read goes as it was. */
export function getEventDraft(values: EventValues, { networkRef }: Organization, event?: Event): EventDraft {
  const getNumber = (key: 'creditsPrice' | 'maxAttendees' | 'moneyPrice') =>
    parseNumberFromString(values[key]) ?? event?.[key] ?? 0;
  return {
    ...values,
    creditsPrice: getNumber('creditsPrice'),
    endDate: new Date(values.endDate).toISOString(),
    // Only a photo that was there can be taken away.
    imageKey: values.imageKey ?? (event ? null : undefined),
    imageUrl: values.imageUrl ?? (event ? null : undefined),
    link: values.applicationType === 'link' ? values.link : null,
    maxAttendees: getNumber('maxAttendees'),
    moneyPrice: getNumber('moneyPrice'),
    networkRef,
    startDate: new Date(values.startDate).toISOString(),
  };
}
