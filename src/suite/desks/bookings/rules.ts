import {
  EXCEPTION_BOOKING_DAY_UNAVAILABLE,
  EXCEPTION_BOOKING_PAST_DATE,
  EXCEPTION_BOOKING_UNALLOWED_TIME_PERIOD,
} from '@/store/error-types';
import { isMembershipAdmin } from '@/suite/organizations/rules';
import type { MembershipOrNetworkMembership, Organization } from '@/suite/organizations/types';
import {
  getDateObjectFromQuerystring,
  getWeekdayFromObject,
  isDateQuerystringFuture,
  isDateQuerystringPast,
} from '@/utils/dates';
import { toServiceTime } from '@/utils/service-time';
import { isDeskBookingDateLimitExceed, isDeskBookingWeekdayDisabled } from '../rules';
import type { DeskBooking } from '../types';

interface Viewer {
  /** The signed-in person's place at the booking's location. */
  membership: MembershipOrNetworkMembership | undefined;
  now: number;
  userRef: string | undefined;
}

/** What somebody may do with a booking. */
export function getDeskBookingPermissions(
  { date, paymentType, userRefOwner }: DeskBooking,
  { timezoneId }: Organization,
  { membership, now, userRef }: Viewer,
) {
  const isAdmin = isMembershipAdmin(membership);
  const isOwner = userRef !== undefined && userRefOwner === userRef;
  return {
    /** What was paid outside the app is settled by the administrators. */
    mayDelete: isAdmin || (isOwner && paymentType !== 'PAYMENT_TYPE_EXTERNAL'),
    /** Members can't move a booking any more once its day has begun. */
    mayMove: isAdmin
      ? !isDateQuerystringPast(date, timezoneId, now)
      : isOwner && isDateQuerystringFuture(date, timezoneId, now),
    maySeePayment: isAdmin || isOwner,
  };
}

/** Seats are refunded until their day begins. */
export const isDeskRefundPassed = (date: string, { timezoneId }: Organization, now: number) =>
  !isDateQuerystringFuture(date, timezoneId, toServiceTime(now));

/** Why a booking can't be moved to a day. */
export function getDayErrorType(
  organization: Organization,
  date: string,
  { isAdmin, now }: { isAdmin: boolean; now: number },
): string | undefined {
  if (isDateQuerystringPast(date, organization.timezoneId, now)) return EXCEPTION_BOOKING_PAST_DATE;
  const weekday = getWeekdayFromObject(getDateObjectFromQuerystring(date));
  if (isDeskBookingWeekdayDisabled(organization, weekday)) return EXCEPTION_BOOKING_DAY_UNAVAILABLE;
  const isTooFar = !isAdmin && isDeskBookingDateLimitExceed(organization, date, now);
  return isTooFar ? EXCEPTION_BOOKING_UNALLOWED_TIME_PERIOD : undefined;
}
