import { defineMessages, type IntlShape, type TypedMessageDescriptor } from 'react-intl';
import {
  getOrganizationCustomDateFromMsec,
  getOrganizationCustomDateToMsec,
} from '@/suite/organizations/booking-window';
import type { Organization } from '@/suite/organizations/types';
import { type DateObject, type DateValue, parseDateToTimestamp } from '@/utils/dates';
import { getKeys } from '@/utils/keys';
import { getWallClock } from '@/utils/time-zones';
import { convertFromMinToMsec } from '@/utils/units';
import type { AutoReleaseInterval, CheckInInterval, Room, RoomPreparationMinutes } from './types';

/** As a room's shortest booking it stands for the whole time that the location takes bookings on a day. */
const FULL_DAY_MINUTES = 1440;

/** The lengths that a room's shortest and longest booking can have, in minutes. */
export const BOOKING_DURATION_MINUTES_ARRAY: readonly number[] = [
  5,
  10,
  15,
  30,
  45,
  60,
  120,
  180,
  240,
  360,
  FULL_DAY_MINUTES,
];

/** The steps in which the times of bookings can move. */
export const BOOKING_STEP_MINUTES_ARRAY: readonly number[] = [5, 10, 15, 30];

export const isFullDayInMinutes = (minutes: number) => minutes === FULL_DAY_MINUTES;

const preparationMinutes: Record<RoomPreparationMinutes, number> = {
  PROPERTY_PREPARATION_MINUTES_ZERO_MINUTES: 0,
  ROOM_PREPARATION_MINUTES_FIVE_MINUTES: 5,
  ROOM_PREPARATION_MINUTES_TEN_MINUTES: 10,
  PROPERTY_PREPARATION_MINUTES_FIFTEEN_MINUTES: 15,
  PROPERTY_PREPARATION_MINUTES_THIRTY_MINUTES: 30,
};

const checkInMinutes: Record<CheckInInterval, number> = {
  CHECK_IN_INTERVAL_TYPE_ZERO_MINUTES: 0,
  CHECK_IN_INTERVAL_TYPE_FIVE_MINUTES: 5,
  CHECK_IN_INTERVAL_TYPE_TEN_MINUTES: 10,
  CHECK_IN_INTERVAL_TYPE_FIFTEEN_MINUTES: 15,
};

const autoReleaseMinutes: Record<AutoReleaseInterval, number> = {
  AUTO_RELEASE_INTERVAL_TYPE_FIVE_MINUTES: 5,
  AUTO_RELEASE_INTERVAL_TYPE_TEN_MINUTES: 10,
  AUTO_RELEASE_INTERVAL_TYPE_FIFTEEN_MINUTES: 15,
};

export const ROOM_PREPARATION_MINUTES_ARRAY = getKeys(preparationMinutes);
export const CHECK_IN_INTERVAL_TYPES_ARRAY = getKeys(checkInMinutes);
export const AUTO_RELEASE_INTERVAL_TYPES_ARRAY = getKeys(autoReleaseMinutes);

/** How long the room stays free between bookings. */
export const convertFromPreparationToMin = (preparation: RoomPreparationMinutes | undefined) =>
  (preparation && preparationMinutes[preparation]) ?? 0;

/** How long before a booking its people can check in. */
export const convertFromCheckInIntervalToMin = (interval: CheckInInterval | undefined) =>
  (interval && checkInMinutes[interval]) ?? 0;

const durationLabels: { [minutes: number]: TypedMessageDescriptor | undefined } = defineMessages({
  5: { defaultMessage: '5 minutes' },
  10: { defaultMessage: '10 minutes' },
  15: { id: 'utils-time-15-min', defaultMessage: '15 minutes' },
  30: { id: 'utils-time-30-min', defaultMessage: '30 minutes' },
  45: { id: 'utils-time-45-min', defaultMessage: '45 minutes' },
  60: { id: 'utils-time-1-hour', defaultMessage: '1 hour' },
  120: { id: 'utils-time-2-hours', defaultMessage: '2 hours' },
  180: { id: 'utils-time-3-hours', defaultMessage: '3 hours' },
  240: { id: 'utils-time-4-hours', defaultMessage: '4 hours' },
  360: { id: 'utils-time-6-hours', defaultMessage: '6 hours' },
  720: { id: 'utils-time-12-hours', defaultMessage: '12 hours' },
  1440: { id: 'utils-time-1-day', defaultMessage: '1 day' },
});

/** Nothing for a length that no setting has. */
export function getRoomBookingTimeLabel(intl: IntlShape, minutes: number | undefined): string | undefined {
  const label = minutes === undefined ? undefined : durationLabels[minutes];
  return label && intl.formatMessage(label);
}

const getIntervalLabel = (intl: IntlShape, minutes: number | undefined) =>
  minutes === 0
    ? intl.formatMessage({ id: 'no-interval', defaultMessage: 'None' })
    : getRoomBookingTimeLabel(intl, minutes);

export const getRoomPreparationTimeIntervalLabel = (intl: IntlShape, preparation: RoomPreparationMinutes) =>
  getIntervalLabel(intl, preparationMinutes[preparation]);

export const getRoomBookingCheckInTimeIntervalLabel = (intl: IntlShape, interval: CheckInInterval) =>
  getIntervalLabel(intl, checkInMinutes[interval]);

export const getRoomBookingAutoReleaseTimeIntervalLabel = (intl: IntlShape, interval: AutoReleaseInterval) =>
  getIntervalLabel(intl, autoReleaseMinutes[interval]);

/** On the location's clocks: where they are 45 minutes off, a whole hour there is none in UTC. */
export function getRoomBookingMsecRoundedDown(stepMinutes: number, timestamp: number, timezoneId: string): number {
  return timestamp - (getWallClock(timestamp, timezoneId).getTime() % convertFromMinToMsec(stepMinutes));
}

/** Whether a booking takes some of the time between two instants; one that only touches them doesn't. */
export const isRoomBookingInInterval = (
  { dateEnd, dateStart }: { dateEnd: DateValue; dateStart: DateValue },
  from: number,
  to: number,
) => parseDateToTimestamp(dateStart) < to && parseDateToTimestamp(dateEnd) > from;

interface MinimumTime {
  /** Days of clock changes are shorter or longer. */
  date: DateObject;
  /** Administrators can book a single step. */
  membershipIsAdmin?: boolean;
  organization: Organization;
  room: Pick<Room, 'bookingStepMinutes' | 'minimumTime'>;
}

/** The shortest booking that somebody can make on a day. */
export function getRoomBookingMinimumTimeMsec({ date, membershipIsAdmin, organization, room }: MinimumTime): number {
  if (membershipIsAdmin) return convertFromMinToMsec(room.bookingStepMinutes);
  if (!isFullDayInMinutes(room.minimumTime)) return convertFromMinToMsec(room.minimumTime);
  return getOrganizationCustomDateToMsec(organization, date) - getOrganizationCustomDateFromMsec(organization, date);
}
