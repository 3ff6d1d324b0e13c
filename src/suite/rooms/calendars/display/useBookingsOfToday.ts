import { useEffect, useEffectEvent, useState } from 'react';
import { EXCEPTION_ROOM_NOT_FOUND, EXCEPTION_USER_HAS_NO_PERMISSION } from '@/store/error-types';
import { toTypedError } from '@/store/errors';
import { getBookingWindow } from '@/suite/organizations/booking-window';
import type { Organization } from '@/suite/organizations/types';
import { convertFromMinToMsec, convertFromSecToMsec } from '@/utils/units';
import { useNow } from '@/utils/useNow';
import { isRoomBookingDateDisabled } from '../../bookings/days';
import { getSortedBookingsAsc } from '../../bookings/order';
import type { RoomBooking } from '../../bookings/types';
import { fetchRoomBookingsDisplayModeGet } from './requests';

const REFRESH_MSEC = convertFromSecToMsec(30);
/** How long the last answer holds while nobody gives a new one: a meeting may have been booked since. */
const SILENCE_MSEC = convertFromMinToMsec(5);

const refusals = [EXCEPTION_ROOM_NOT_FOUND, EXCEPTION_USER_HAS_NO_PERMISSION] as const;
type Refusal = (typeof refusals)[number];

/** Nobody books a room that has closed, or a day on which it stays closed. */
const canChange = (organization: Organization, now: number) =>
  now < getBookingWindow(organization, now).until && !isRoomBookingDateDisabled(organization, now);

/** The room's bookings today, once they are known, kept fresh until the service says that they can't be shown here any more. */
export function useBookingsOfToday(organization: Organization, roomId: string) {
  const now = useNow();
  const [latest, setLatest] = useState<{ bookings: readonly RoomBooking[]; from: number }>();
  const [refusal, setRefusal] = useState<Refusal>();
  /** When the first of the latest requests got no answer. */
  const [silentFrom, setSilentFrom] = useState<number>();

  const load = useEffectEvent(() => {
    const { from, until } = getBookingWindow(organization, Date.now());
    fetchRoomBookingsDisplayModeGet({ endDate: until, roomId, startDate: from }).then(
      (answer) => {
        setLatest({ bookings: getSortedBookingsAsc(answer), from });
        setSilentFrom(undefined);
      },
      (error) => {
        const refused = refusals.find((type) => type === toTypedError(error).type);
        // What fails later, for another reason, doesn't undo it.
        if (refused) setRefusal(refused);
        setSilentFrom((first) => first ?? Date.now());
      },
    );
  });
  // Yesterday's bookings say nothing of today.
  const bookings = latest?.from === getBookingWindow(organization, now).from ? latest.bookings : undefined;
  const refresh = useEffectEvent(() => {
    if (!bookings || canChange(organization, Date.now())) load();
  });
  useEffect(() => {
    if (refusal) return undefined;
    load();
    const timer = setInterval(refresh, REFRESH_MSEC);
    return () => clearInterval(timer);
  }, [refusal]);

  const setCheckedIn = (bookingId: string) =>
    setLatest(
      (held) =>
        held && {
          ...held,
          bookings: held.bookings.map((each) => (each.id === bookingId ? { ...each, isCheckedIn: true } : each)),
        },
    );
  const isSilent = silentFrom !== undefined && now - silentFrom >= SILENCE_MSEC;
  return { bookings, isUnknown: isSilent && (!bookings || canChange(organization, now)), refusal, setCheckedIn };
}
