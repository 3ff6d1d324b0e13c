/*
 * Decides on which days rooms can be booked and words the refusal when a chosen day is wrong. Two
 * rules apply: the organization's switch for each weekday, and a last day derived from its booking
 * period. Timestamps are turned into days in the organization's time zone, not the device's. The
 * error text reuses the same last day as the check, so the two agree.
 */
import type { IntlShape } from 'react-intl';
import {
  EXCEPTION_BOOKING_DAY_UNAVAILABLE,
  EXCEPTION_BOOKING_PAST_DATE,
  EXCEPTION_BOOKING_UNALLOWED_TIME_PERIOD,
} from '../../store/error-types';
import {
  getDateObjectFromDate,
  getDateQuerystring,
  getDateQuerystringFromDate,
  getWeekdayFromTimestamp,
} from '../../utils/dates';
import { getDateYearMonthNumericDayConfig } from '../../utils/time-formats';
import type { Organization } from '../organizations/types';
import { getBookingPeriodAvailabilityLimit } from '../rooms/booking-period';

/**
 * The order must follow the weekday numbers from 0, and the spelling must match the organization's
 * fields: 1 gives Monday, which reads roomBookingMondayEnabled.
 */
const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'] as const;

/** 0 is Sunday. */
export function isRoomBookingWeekdayDisabled(organization: Organization, weekday: number): boolean {
  const name = weekdays[weekday];
  // A number outside 0 to 6 has no name and counts as not disabled.
  return name !== undefined && !organization[`roomBooking${name}Enabled`];
}

export const isRoomBookingDateDisabled = (organization: Organization, timestamp: number) =>
  isRoomBookingWeekdayDisabled(organization, getWeekdayFromTimestamp(timestamp, organization.timezoneId));

/**
 * The period is counted from today as the organization's time zone sees it. The last day itself
 * can still be booked, because isRoomBookingDateLimitExceed looks for days strictly after it.
 */
const getLastDay = ({ roomBookingPeriod, timezoneId }: Organization, now: number) =>
  getBookingPeriodAvailabilityLimit(roomBookingPeriod, getDateObjectFromDate(now, timezoneId));

/** Whether a day lies further ahead than members can book. */
export const isRoomBookingDateLimitExceed = (organization: Organization, timestamp: number, now: number) =>
  getDateQuerystringFromDate(timestamp, organization.timezoneId) > getDateQuerystring(getLastDay(organization, now));

interface StartDateError {
  /**
   * An undefined or unfamiliar type ends in the general "Select a correct date."
   */
  errorType: string | undefined;
  intl: IntlShape;
  now: number;
  organization: Organization;
}

/** Why a booking can't begin on the chosen day. */
export function getRoomBookingStartDateErrorTranslated({ errorType, intl, now, organization }: StartDateError): string {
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
    case EXCEPTION_BOOKING_UNALLOWED_TIME_PERIOD: {
      const { day, month, year } = getLastDay(organization, now);
      // The day is built as midnight UTC and formatted in UTC too. With any zone behind UTC in the
      // format, the text would name the day before. Date.UTC counts months from 0, so the month
      // from getLastDay is passed on unchanged.
      return intl.formatMessage(
        {
          id: 'suite-modal-organization-bookings-booking-edit-error-date-invalid-future',
          defaultMessage: 'Select a correct date. You can only book before {date}.',
        },
        { date: intl.formatDate(Date.UTC(year, month, day), getDateYearMonthNumericDayConfig('UTC')) },
      );
    }
    default:
      return intl.formatMessage({
        id: 'suite-modal-organization-bookings-booking-edit-error-date-invalid',
        defaultMessage: 'Select a correct date.',
      });
  }
}
