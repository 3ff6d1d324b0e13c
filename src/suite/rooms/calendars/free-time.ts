import { parseDateToTimestamp } from '@/utils/dates';
import type { RoomBooking } from '../bookings/types';

export interface TimeSpan {
  from: number;
  until: number;
}

/** The time of the span that none of the bookings takes; they come from the earliest. */
export function getFreeTime(bookings: readonly RoomBooking[], { from, until }: TimeSpan): TimeSpan[] {
  const free: TimeSpan[] = [];
  let freeFrom = from;
  for (const { dateEnd, dateStart } of bookings) {
    const start = parseDateToTimestamp(dateStart);
    if (start > freeFrom) free.push({ from: freeFrom, until: start });
    freeFrom = Math.max(freeFrom, parseDateToTimestamp(dateEnd));
  }
  return freeFrom < until ? [...free, { from: freeFrom, until }] : free;
}
