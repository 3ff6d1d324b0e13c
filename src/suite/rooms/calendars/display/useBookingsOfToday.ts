import { useEffect, useEffectEvent, useState } from 'react';
import { EXCEPTION_ROOM_NOT_FOUND, EXCEPTION_USER_HAS_NO_PERMISSION } from '../../../../store/error-types';
import { toTypedError } from '../../../../store/errors';
import { convertFromSecToMsec } from '../../../../utils/units';
import { getBookingWindow } from '../../../organizations/booking-window';
import type { Organization } from '../../../organizations/types';
import { isRoomBookingDateDisabled } from '../../bookings/days';
import { getSortedBookingsAsc } from '../../bookings/order';
import type { RoomBooking } from '../../bookings/types';
import { fetchRoomBookingsDisplayModeGet } from './requests';

const REFRESH_MSEC = convertFromSecToMsec(30);

const refusals = [EXCEPTION_ROOM_NOT_FOUND, EXCEPTION_USER_HAS_NO_PERMISSION] as const;
type Refusal = (typeof refusals)[number];

/** Nobody books a room that has closed, or a day on which it stays closed. */
const canChange = (organization: Organization) =>
  Date.now() < getBookingWindow(organization, Date.now()).until && !isRoomBookingDateDisabled(organization, Date.now());

/** The room's bookings today, once they are known, kept fresh until the service says that they can't be shown here any more. */
export function useBookingsOfToday(organization: Organization, roomId: string) {
  const [bookings, setBookings] = useState<readonly RoomBooking[]>();
  const [refusal, setRefusal] = useState<Refusal>();

  const load = useEffectEvent(() => {
    const { from, until } = getBookingWindow(organization, Date.now());
    fetchRoomBookingsDisplayModeGet({ endDate: until, roomId, startDate: from }).then(
      (answer) => setBookings(getSortedBookingsAsc(answer)),
      (error) => {
        const refused = refusals.find((type) => type === toTypedError(error).type);
        // What fails later, for another reason, doesn't undo it.
        if (refused) setRefusal(refused);
      },
    );
  });
  const refresh = useEffectEvent(() => {
    if (canChange(organization)) load();
  });
  useEffect(() => {
    if (refusal) return undefined;
    load();
    const timer = setInterval(refresh, REFRESH_MSEC);
    return () => clearInterval(timer);
  }, [refusal]);

  const setCheckedIn = (bookingId: string) =>
    setBookings((latest) =>
      latest?.map((booking) => (booking.id === bookingId ? { ...booking, isCheckedIn: true } : booking)),
    );
  return { bookings, refusal, setCheckedIn };
}
