import { getBillsToPay } from '../bills/routes';
import { getDeskBookingsAhead } from '../desks/bookings';
import { getTicketsAhead } from '../events/tickets';
import { getBookingsAhead } from '../rooms/bookings';
import { route } from '../router';

export const homeRoutes = [
  /** What needs the person's attention soon. */
  route('GET', '/widget/v1.0/items', ({ data, user }) => {
    const bills = getBillsToPay(data, user);
    const deskBookings = getDeskBookingsAhead(data, user);
    const roomBookings = getBookingsAhead(data, user);
    return {
      bills,
      deskBookings,
      items: [
        ...roomBookings.map(({ id }) => ({ roomBookingRef: id, type: 'WIDGET_ITEM_TYPE_BOOKING' })),
        ...deskBookings.map(({ id }) => ({ deskBookingRef: id, type: 'WIDGET_ITEM_TYPE_DESK_BOOKING' })),
        ...bills.map(({ id }) => ({ billRef: id, type: 'WIDGET_ITEM_TYPE_BILL' })),
        ...getTicketsAhead(data, user).map((ticket) => ({ ...ticket, type: 'WIDGET_ITEM_TYPE_EVENT_USER' })),
      ],
      roomBookings,
    };
  }),
];
