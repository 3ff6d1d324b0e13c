/*
 * Converts between a room and the values of its form, and holds the rules for valid input.
 * getRoomValues fills gaps with defaults and turns seats and prices into texts, RoomValues is
 * derived from its result, and getRoomDraft parses those texts back into numbers. The rules
 * receive the whole set of values besides their own, as some depend on a switch or another field.
 */
import type { Organization } from '@/suite/organizations/types';
import { isFilled, isNumberAboveZero, isWholeNumberAboveZeroOrEmpty, parseNumberFromString } from '@/utils/checks';
import type { Room, RoomDraft } from '../types';

/**
 * Applies to new rooms only. An existing room that lacks a maximumTime gets 0 from the fallbacks
 * in getRoomValues, not 1440.
 */
const newRoom: Partial<Room> = {
  bookingStepMinutes: 15,
  isMoneyEnabled: true,
  maximumTime: 1440,
  minimumTime: 15,
  priceCredits: 1,
  priceMoney: 10,
};

/** What the form begins with: numbers that are typed are texts. */
export function getRoomValues({ creditsEnabled }: Organization, room?: Room) {
  const source: Partial<Room> = room ?? { ...newRoom, isCreditsEnabled: creditsEnabled };
  // The ?? fallbacks replace only null and undefined, so 0 and false survive: 0 seats become '0',
  // while null becomes ''.
  return {
    bookingAutoReleaseEnabled: source.bookingAutoReleaseEnabled ?? false,
    bookingAutoReleaseInterval: source.bookingAutoReleaseInterval ?? 'AUTO_RELEASE_INTERVAL_TYPE_FIVE_MINUTES',
    bookingCheckInInterval: source.bookingCheckInInterval ?? 'CHECK_IN_INTERVAL_TYPE_ZERO_MINUTES',
    bookingRefundThreshold: source.bookingRefundThreshold ?? 'REFUND_THRESHOLD_ZERO_MINUTES',
    bookingStepMinutes: source.bookingStepMinutes ?? 0,
    companyIds: source.companyIds ?? [],
    description: source.description ?? '',
    googleCalendarId: source.googleCalendarId ?? null,
    imageKey: source.imageKey,
    imageUrl: source.imageUrl,
    isCreditsEnabled: source.isCreditsEnabled ?? false,
    isMoneyEnabled: source.isMoneyEnabled ?? false,
    isPrivate: source.isPrivate ?? false,
    maximumTime: source.maximumTime ?? 0,
    minimumTime: source.minimumTime ?? 0,
    numberOfSeats: String(source.numberOfSeats ?? ''),
    preparationMinutes: source.preparationMinutes ?? 'PROPERTY_PREPARATION_MINUTES_ZERO_MINUTES',
    priceCredits: String(source.priceCredits ?? ''),
    priceMoney: String(source.priceMoney ?? ''),
    title: source.title ?? '',
    visibilityType: source.visibilityType ?? 'public',
  };
}

/**
 * A field added to getRoomValues joins this type by itself and reaches the draft through the
 * spread there.
 */
export type RoomValues = ReturnType<typeof getRoomValues>;

/** In the order in which invalid fields get the focus. */
export const getRoomRules = ({ creditsEnabled }: Organization) => ({
  title: isFilled,
  numberOfSeats: isWholeNumberAboveZeroOrEmpty,
  // A switched-off price passes whatever its text is; '0' fails only while the switch is on.
  priceMoney: (price: string, { isMoneyEnabled }: RoomValues) => !isMoneyEnabled || isNumberAboveZero(price),
  // Without credits in the location nobody sees the field, so it can't hold up the form.
  priceCredits: (price: string, { isCreditsEnabled }: RoomValues) =>
    !creditsEnabled || !isCreditsEnabled || isNumberAboveZero(price),
  // Equality is allowed: with a step of 30, a minimum of 30 passes and 15 fails.
  minimumTime: (minimumTime: number, { bookingStepMinutes }: RoomValues) => bookingStepMinutes <= minimumTime,
});

/** What is saved; a room that exists keeps the prices that are switched off. */
export function getRoomDraft(values: RoomValues, organization: Organization, room?: Room): RoomDraft {
  const { bookingAutoReleaseEnabled, isCreditsEnabled, isMoneyEnabled } = values;
  // With the switch off, '3' is saved as 3 for an existing room but as 0 for a new one. Text that
  // yields no number is saved as 0.
  const getPrice = (isEnabled: boolean, price: string) => (isEnabled || room ? (parseNumberFromString(price) ?? 0) : 0);
  // The spread has to come first, or the typed texts would overwrite the parsed numbers.
  return {
    ...values,
    ...(!bookingAutoReleaseEnabled && {
      bookingAutoReleaseInterval: 'AUTO_RELEASE_INTERVAL_TYPE_FIVE_MINUTES',
      bookingCheckInInterval: 'CHECK_IN_INTERVAL_TYPE_ZERO_MINUTES',
    }),
    numberOfSeats: parseNumberFromString(values.numberOfSeats) ?? null,
    organizationRef: organization.id,
    priceCredits: getPrice(isCreditsEnabled, values.priceCredits),
    priceMoney: getPrice(isMoneyEnabled, values.priceMoney),
  };
}
