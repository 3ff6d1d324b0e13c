/*
 * Builds the text that sums up a room's booking conditions, one row per line. Helpers turn groups
 * of fields into rows and return false, undefined or an empty list where there is nothing to tell.
 * getRoomDetailsOverview puts their results in order, drops the empty ones and joins the rest.
 * Each row needs exactly one leading dash: some messages contain it, others get it from the
 * surrounding template, so a new row has to do one or the other.
 */
import type { IntlShape } from 'react-intl';
import type { Company } from '@/suite/community/companies/types';
import type { Organization } from '@/suite/organizations/types';
import { isGiven } from '@/utils/is-given';
import {
  getRoomBookingAutoReleaseTimeIntervalLabel,
  getRoomBookingCheckInTimeIntervalLabel,
  getRoomBookingTimeLabel,
  getRoomPreparationTimeIntervalLabel,
} from './booking-times';
import { getRoomBookingPriceSentence, getShownPrice } from './bookings/price-labels';
import { getRefundDurationLabel } from './refunds';
import type { Room } from './types';

/**
 * What the sentences need besides the room itself.
 */
interface Surroundings {
  /** Those of the location that the app knows of. */
  companies: readonly Company[];
  creditsEmoji: string | null | undefined;
  intl: IntlShape;
  organization: Organization;
}

/**
 * A duration whose label is empty leaves out its row, so the result can hold entries that the
 * caller has to filter.
 */
function getTimeRows(intl: IntlShape, { maximumTime, minimumTime, preparationMinutes }: Room) {
  const shortest = getRoomBookingTimeLabel(intl, minimumTime);
  const longest = getRoomBookingTimeLabel(intl, maximumTime);
  // A missing preparation time and the zero constant both mean that there is no row.
  const hasPreparation = preparationMinutes && preparationMinutes !== 'PROPERTY_PREPARATION_MINUTES_ZERO_MINUTES';
  return [
    shortest &&
      intl.formatMessage(
        {
          id: 'suite-page-organization-bookings-property-details-overview-min-booking-time',
          defaultMessage: '- Minimum booking time is {duration}.',
        },
        { duration: shortest },
      ),
    longest &&
      intl.formatMessage(
        {
          id: 'suite-page-organization-bookings-property-details-overview-max-booking-time',
          defaultMessage: '- Maximum booking time is {duration}.',
        },
        { duration: longest },
      ),
    hasPreparation &&
      intl.formatMessage(
        {
          id: 'suite-page-organization-bookings-property-details-overview-preparation-time',
          defaultMessage: '- Preparation time between bookings is {preparationMinutes}.',
        },
        { preparationMinutes: getRoomPreparationTimeIntervalLabel(intl, preparationMinutes) },
      ),
  ];
}

function getRefundRow(intl: IntlShape, threshold: NonNullable<Room['bookingRefundThreshold']>) {
  // Has to be handled before the label is made, because this threshold stands for infinitely many
  // minutes in refunds.ts and has no duration to name.
  if (threshold === 'REFUND_THRESHOLD_NO_REFUND') {
    return `- ${intl.formatMessage({ defaultMessage: 'Deleted bookings will not be refunded.' })}`;
  }
  // A two-hour threshold gives "2 hours" and the first sentence; a threshold without a label falls
  // through to "any time".
  const duration = getRefundDurationLabel(intl, threshold);
  return duration
    ? intl.formatMessage(
        { defaultMessage: '- Bookings deleted {duration} before a starting time will be refunded.' },
        { duration },
      )
    : intl.formatMessage({ defaultMessage: '- Bookings deleted any time before a starting time will be refunded.' });
}

function getPriceRows({ creditsEmoji, intl, organization }: Surroundings, room: Room) {
  const texts = { creditsEmoji, intl, organization };
  // The minimum time goes along with the price that getShownPrice picks for this room and
  // organization.
  const price = getRoomBookingPriceSentence(texts, getShownPrice(room, organization), room.minimumTime);
  // Leaving here also drops the refund row, so a room without a price says nothing about refunds.
  if (!price) return [];
  const { bookingRefundThreshold } = room;
  // Without a threshold only the price is told; the false entry is filtered out later.
  return [`- ${price}`, isGiven(bookingRefundThreshold) && getRefundRow(intl, bookingRefundThreshold)];
}

/**
 * Distinguishes a room that isn't private, one without companies, one whose companies are known,
 * and one whose companies can't be named.
 */
function getPrivateRow({ companies, intl }: Surroundings, { companyIds, isPrivate }: Room) {
  if (!isPrivate) return undefined;
  // Covers both a missing list and an empty one.
  if (!companyIds?.length) {
    return intl.formatMessage({
      defaultMessage: "- The room is private and visible to selected companies only. You didn't select any company.",
    });
  }
  // Only administrators get to know the location's companies.
  const titles = companies.filter(({ id }) => companyIds.includes(id)).map(({ title }) => title);
  // Ids without a known company are left out of the sentence. If none is known there is no row at
  // all, because the room does have companies and the text about an empty selection would be
  // untrue. The filter keeps the order of the known companies, whatever the order of the ids.
  return (
    titles.length > 0 &&
    intl.formatMessage(
      {
        id: 'suite-page-organization-bookings-property-details-overview-company-access',
        defaultMessage: '- The room is private and visible only to {companyTitles}.',
      },
      { companyTitles: intl.formatList(titles, { type: 'conjunction' }) },
    )
  );
}

function getCheckInRows(intl: IntlShape, room: Room) {
  const { bookingAutoReleaseEnabled, bookingAutoReleaseInterval, bookingCheckInInterval } = room;
  // The intervals can still be set while check-in is off, so the switch decides and not their
  // presence.
  if (!bookingAutoReleaseEnabled) return [];
  // A missing or zero lead still produces a row, saying that check-in starts with the booking. A
  // missing auto-release interval, in contrast, leaves its row out.
  const hasLead = bookingCheckInInterval && bookingCheckInInterval !== 'CHECK_IN_INTERVAL_TYPE_ZERO_MINUTES';
  return [
    bookingAutoReleaseInterval &&
      `- ${intl.formatMessage(
        { defaultMessage: 'If nobody checks in, bookings auto-cancel after {interval}.' },
        { interval: getRoomBookingAutoReleaseTimeIntervalLabel(intl, bookingAutoReleaseInterval) },
      )}`,
    hasLead
      ? intl.formatMessage(
          {
            id: 'suite-page-organization-bookings-property-details-overview-booking-check-in-interval',
            defaultMessage: '- Check in starts {interval} before a booking.',
          },
          { interval: getRoomBookingCheckInTimeIntervalLabel(intl, bookingCheckInInterval) },
        )
      : `- ${intl.formatMessage({ defaultMessage: 'Check in starts when booking starts.' })}`,
  ];
}

/** How the room can be booked and what that costs, a sentence a line. */
export function getRoomDetailsOverview(surroundings: Surroundings, room: Room): string {
  const { intl } = surroundings;
  const { numberOfSeats } = room;
  // The order here is the order of the lines. Seats are tested with isGiven and not for
  // truthiness, so a room with 0 seats still gets its row.
  const rows = [
    ...getTimeRows(intl, room),
    isGiven(numberOfSeats) &&
      intl.formatMessage(
        {
          id: 'suite-page-organization-bookings-property-details-overview-seats',
          defaultMessage: '- This room can fit up to {numberOfSeats} people.',
        },
        { numberOfSeats: String(numberOfSeats) },
      ),
    ...getPriceRows(surroundings, room),
    getPrivateRow(surroundings, room),
    ...getCheckInRows(intl, room),
  ];
  // Removes false, undefined and empty texts before joining, so no blank lines appear; with no
  // rows left the result is an empty string.
  return rows.filter(Boolean).join('\n');
}
