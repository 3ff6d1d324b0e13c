/*
 * Holds the wording of the booking settings twice, for desks and for meeting rooms, under the same
 * keys. A caller picks a set from bookingTexts by its Bookable and then reads a heading, a helper
 * text or the name of a period, without caring which kind it deals with.
 */
import { defineMessages, type TypedMessageDescriptor } from 'react-intl';
import type { Bookable } from '@/suite/organizations/booking-days';
import type { BookingPeriod } from '@/suite/organizations/types';

/**
 * The periods are part of the key, so each set must name every BookingPeriod to compile. That is
 * what lets a caller write texts[period] without a fallback.
 */
type Texts = Record<BookingPeriod | 'ahead' | 'aheadHelper' | 'days' | 'daysHelper', TypedMessageDescriptor>;

/**
 * An id can't be worked out from its key: BOOKING_PERIOD_SIX_MONTHS ends in "half-year".
 * Translations are found by id, so a changed id loses its translation and the default message
 * shows instead.
 */
const desks: Texts = defineMessages({
  BOOKING_PERIOD_ONE_WEEK: {
    id: 'suite-page-organization-settings-desks-desk-booking-period-one-week',
    defaultMessage: '1 week',
  },
  BOOKING_PERIOD_TWO_WEEKS: {
    id: 'suite-page-organization-settings-desks-desk-booking-period-two-weeks',
    defaultMessage: '2 weeks',
  },
  BOOKING_PERIOD_ONE_MONTH: {
    id: 'suite-page-organization-settings-desks-desk-booking-period-one-month',
    defaultMessage: '1 month',
  },
  BOOKING_PERIOD_THREE_MONTHS: {
    id: 'suite-page-organization-settings-desks-desk-booking-period-three-months',
    defaultMessage: '3 months',
  },
  BOOKING_PERIOD_SIX_MONTHS: {
    id: 'suite-page-organization-settings-desks-desk-booking-period-half-year',
    defaultMessage: '6 months',
  },
  BOOKING_PERIOD_ONE_YEAR: {
    id: 'suite-page-organization-settings-desks-desk-booking-period-one-year',
    defaultMessage: '1 year',
  },
  ahead: { id: 'suite-page-organization-settings-desks-booking-period', defaultMessage: 'Book Ahead' },
  aheadHelper: {
    id: 'suite-page-organization-settings-desks-booking-period-desc',
    defaultMessage: 'Members will be able to book ahead up to the selected period above.',
  },
  days: { id: 'suite-page-organization-settings-desks-available-days-title', defaultMessage: 'Available Days' },
  daysHelper: {
    id: 'suite-page-organization-settings-desks-available-days-desc',
    defaultMessage: 'The days when members can book desks.',
  },
});

/**
 * Only daysHelper differs from the desks in its default message. The other texts still have ids of
 * their own, so a language can word them differently for rooms.
 */
const rooms: Texts = defineMessages({
  BOOKING_PERIOD_ONE_WEEK: {
    id: 'suite-page-organization-settings-bookings-booking-period-one-week',
    defaultMessage: '1 week',
  },
  BOOKING_PERIOD_TWO_WEEKS: {
    id: 'suite-page-organization-settings-bookings-booking-period-two-weeks',
    defaultMessage: '2 weeks',
  },
  BOOKING_PERIOD_ONE_MONTH: {
    id: 'suite-page-organization-settings-bookings-booking-period-one-month',
    defaultMessage: '1 month',
  },
  BOOKING_PERIOD_THREE_MONTHS: {
    id: 'suite-page-organization-settings-bookings-booking-period-three-months',
    defaultMessage: '3 months',
  },
  BOOKING_PERIOD_SIX_MONTHS: {
    id: 'suite-page-organization-settings-bookings-booking-period-half-year',
    defaultMessage: '6 months',
  },
  BOOKING_PERIOD_ONE_YEAR: {
    id: 'suite-page-organization-settings-bookings-booking-period-one-year',
    defaultMessage: '1 year',
  },
  ahead: { id: 'suite-page-organization-settings-bookings-booking-period', defaultMessage: 'Book Ahead' },
  aheadHelper: {
    id: 'suite-page-organization-settings-bookings-booking-period-desc',
    defaultMessage: 'Members will be able to book ahead up to the selected period above.',
  },
  days: { id: 'suite-page-organization-settings-bookings-available-days-title', defaultMessage: 'Available Days' },
  daysHelper: {
    id: 'suite-page-organization-settings-bookings-available-days-desc',
    defaultMessage: 'The days when members can book meeting rooms.',
  },
});

/**
 * These keys are also the start of field names such as deskBookingPeriod, so they can't be renamed
 * here alone.
 */
export const bookingTexts: Record<Bookable, Texts> = { deskBooking: desks, roomBooking: rooms };
