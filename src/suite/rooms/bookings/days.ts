/*
 * Decides which days a room can be booked on and words the reason when a day is refused.
 * Timestamps are turned into days in the location's own time zone, not the reader's. The limit
 * ahead compares two date strings as text, so both helpers must write dates that sort in calendar
 * order. The check and the error text take the last day from the same `getLastBookingDay`, which
 * keeps them in agreement.
 */
import type { IntlShape } from 'react-intl';
import {
  EXCEPTION_BOOKING_DAY_UNAVAILABLE,
  EXCEPTION_BOOKING_PAST_DATE,
  EXCEPTION_BOOKING_UNALLOWED_TIME_PERIOD,
} from '@/store/error-types';
import { type Bookable, getLastBookingDay, isBookingWeekdayDisabled } from '@/suite/organizations/booking-days';
import type { Organization } from '@/suite/organizations/types';
import { withoutLastDot } from '@/utils/date-labels';
import { getDateQuerystring, getDateQuerystringFromDate, getWeekdayFromTimestamp } from '@/utils/dates';
import { getDateYearMonthNumericDayConfig } from '@/utils/time-formats';

/** 0 is Sunday. */
const isRoomBookingWeekdayDisabled = (organization: Organization, weekday: number) =>
  isBookingWeekdayDisabled(organization, 'roomBooking', weekday);

/**
 * The same moment can fall on different weekdays around the world, so the weekday is read in
 * `timezoneId`.
 */
export const isRoomBookingDateDisabled = (organization: Organization, timestamp: number) =>
  isRoomBookingWeekdayDisabled(organization, getWeekdayFromTimestamp(timestamp, organization.timezoneId));

/** Whether a day lies further ahead than members can book. */
export const isRoomBookingDateLimitExceed = (organization: Organization, timestamp: number, now: number) =>
  getDateQuerystringFromDate(timestamp, organization.timezoneId) >
  getDateQuerystring(getLastBookingDay(organization, 'roomBooking', now));

interface StartDateError {
  /**
   * Matters only for the limit ahead, which is looked up per kind of booking; the other texts
   * ignore it.
   */
  bookable?: Bookable;
  errorType: string | undefined;
  intl: IntlShape;
  /**
   * In milliseconds. The last day is counted from it, so it should be the same moment that the day
   * was checked against.
   */
  now: number;
  organization: Organization;
}

/** Why a booking can't begin on the chosen day. */
export function getBookingDayErrorText({
  bookable = 'roomBooking',
  errorType,
  intl,
  now,
  organization,
}: StartDateError): string {
  switch (errorType) {
    case EXCEPTION_BOOKING_DAY_UNAVAILABLE:
      return intl.formatMessage({
        id: 'suite-modal-organization-bookings-booking-edit-error-date-day-disabled',
        defaultMessage: 'Select a correct date. This day is not available.',
      });
    case EXCEPTION_BOOKING_PAST_DATE:
      return intl.formatMessage({
        id: 'suite-modal-organization-bookings-booking-edit-error-date-invalid-past',
        defaultMessage: "Select a correct date. The date can't be in the past.",
      });
    // `month` counts from 0, as `Date.UTC` expects. A last day of 9 March 2026 gives
    // `Date.UTC(2026, 2, 10)`, shown as March 10. At the end of a month the extra day rolls over:
    // 31 March becomes 1 April. The date is built at midnight UTC and must be formatted in UTC
    // too, or readers west of it would see the day before.
    case EXCEPTION_BOOKING_UNALLOWED_TIME_PERIOD: {
      const { day, month, year } = getLastBookingDay(organization, bookable, now);
      return intl.formatMessage(
        {
          id: 'suite-modal-organization-bookings-booking-edit-error-date-invalid-future',
          defaultMessage: 'Select a correct date. You can only book before {date}.',
        },
        {
          // The last day itself can be booked.
          date: withoutLastDot(
            intl.formatDate(Date.UTC(year, month, day + 1), getDateYearMonthNumericDayConfig('UTC')),
          ),
        },
      );
    }
    // An error type that is undefined or not listed above still gets a text, so callers have a
    // string in every case.
    default:
      return intl.formatMessage({
        id: 'suite-modal-organization-bookings-booking-edit-error-date-invalid',
        defaultMessage: 'Select a correct date.',
      });
  }
}
