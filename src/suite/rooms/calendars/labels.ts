import type { IntlShape } from 'react-intl';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { humanizeTime } from '@/utils/durations';
import { formatInterval, getTimeConfig } from '@/utils/time-formats';
import type { RoomBooking } from '../bookings/types';
import type { TimeSpan } from './free-time';

/** "8:30 – 9:30 AM": in a narrow column the half of the day that both times share stands once. */
export function shortenInterval(from: string, to: string): string {
  const [after = ''] = from.match(/\D*$/) ?? [];
  const [before = ''] = from.match(/^\D*/) ?? [];
  if (after && to.endsWith(after)) return formatInterval(from.slice(0, -after.length), to);
  return formatInterval(from, before && to.startsWith(before) ? to.slice(before.length) : to);
}

export const getTimes = ({ formatTime }: IntlShape, { from, until }: TimeSpan, timezoneId: string) =>
  [formatTime(from, getTimeConfig(timezoneId)), formatTime(until, getTimeConfig(timezoneId))] as const;

/** "8:30 AM – 9:30 AM". What begins and ends at the same time of day, such as a whole one, is told by its length. */
export function getTimesText(intl: IntlShape, span: TimeSpan, timezoneId: string): string {
  const [from, until] = getTimes(intl, span, timezoneId);
  return from === until ? humanizeTime(span.until - span.from, intl.formatNumber) : formatInterval(from, until);
}

/** Whose booking it is; one without an owner shows what it is for, if it says so. */
export function getRoomBookingText(
  intl: IntlShape,
  { title, userOwner }: RoomBooking,
  ownText: string | false,
): string | undefined {
  if (ownText) return ownText;
  if (userOwner) return getUserFullNameForMembershipActivated(intl, userOwner);
  return title?.trim() ? undefined : intl.formatMessage({ defaultMessage: 'No Title' });
}
