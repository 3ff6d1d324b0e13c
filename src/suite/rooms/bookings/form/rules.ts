import { isMembershipAdmin } from '@/suite/organizations/rules';
import type { MembershipOrNetworkMembership } from '@/suite/organizations/types';
import { isDatePast } from '@/utils/dates';
import { isFullDayInMinutes } from '../../booking-times';
import { isRefundThresholdPassed } from '../../refunds';
import type { Room } from '../../types';
import { isMembershipCanChangeBookingDuration } from '../rules';
import type { RoomBooking } from '../types';
import { getPriceKind } from './changes';

interface Editor {
  membership: MembershipOrNetworkMembership | undefined;
  now: number;
  userRef: string | undefined;
}

/** What somebody can change about a booking now. */
export function getEditLimits(booking: RoomBooking, room: Room, { membership, now, userRef }: Editor) {
  const isAdmin = isMembershipAdmin(membership);
  const isOver = isDatePast(booking.dateEnd, now);
  return {
    /** The room is booked for whole days. */
    areTimesFixed: !isAdmin && isFullDayInMinutes(room.minimumTime),
    canChangeDuration: isMembershipCanChangeBookingDuration({ booking, membership, userRef }, room),
    isOver,
    /** Whoever can't get a refund any more can't move the booking away either. */
    isStartLocked: isOver || (!isAdmin && isRefundThresholdPassed(booking.dateStart, room.bookingRefundThreshold, now)),
    /** What a new price can be typed in, if any can. */
    priceKind: isAdmin && !isOver ? getPriceKind(booking) : undefined,
  };
}
