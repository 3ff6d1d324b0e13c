import { EXCEPTION_BOOKING_PAST_DATE, EXCEPTION_BOOKING_ROOM_MIN_TIME_INVALID } from '@/store/error-types';
import { getErrorWithType } from '@/store/errors';
import type { Organization } from '@/suite/organizations/types';
import { getDateObjectFromQuerystring } from '@/utils/dates';
import { convertFromMinToMsec } from '@/utils/units';
import {
  convertFromPreparationToMin,
  getRoomBookingMinimumTimeMsec,
  getRoomBookingMsecRoundedDown,
} from '../booking-times';
import type { CalendarColumn } from './columns';
import type { TimeSpan } from './free-time';

export interface FreeTimeTap {
  column: CalendarColumn;
  free: TimeSpan;
  /** The instant that was tapped. */
  time: number;
}

interface Viewer {
  isAdmin: boolean;
  now: number;
  organization: Organization;
}

/** What a booking form starts with after a tap on free time. Throws when the tapped time can't take a booking. */
export function getBookingProposal(
  { column: { day, room }, free, time }: FreeTimeTap,
  { isAdmin, now, organization }: Viewer,
) {
  const date = getDateObjectFromQuerystring(day.date);
  const stepMsec = convertFromMinToMsec(room.bookingStepMinutes);
  const preparationMsec = convertFromMinToMsec(convertFromPreparationToMin(room.preparationMinutes));
  const usualMsec = getRoomBookingMinimumTimeMsec({ date, organization, room });
  const minimumMsec = getRoomBookingMinimumTimeMsec({ date, membershipIsAdmin: isAdmin, organization, room });

  // The room is prepared between two bookings, not for the first or after the last of a day.
  const from = free.from === day.from ? free.from : free.from + preparationMsec;
  const until = free.until === day.until ? free.until : free.until - preparationMsec;
  const durationMsec = Math.max(Math.min(usualMsec, until - from), minimumMsec);

  if (free.until <= now) throw getErrorWithType(EXCEPTION_BOOKING_PAST_DATE);
  if (until - from < durationMsec) throw getErrorWithType(EXCEPTION_BOOKING_ROOM_MIN_TIME_INVALID);

  const firstStep = day.from + Math.ceil((from - day.from) / stepMsec) * stepMsec;
  const isOver = time + durationMsec < now;
  const nextStep = getRoomBookingMsecRoundedDown(room.bookingStepMinutes, now, organization.timezoneId) + stepMsec;
  const wanted = isOver ? nextStep - durationMsec : time;
  return { dateStart: Math.min(Math.max(wanted, firstStep), until - durationMsec), durationMsec };
}
