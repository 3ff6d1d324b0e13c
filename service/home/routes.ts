/*
 * Gathers what lies ahead of the signed-in person into one answer. Other areas work out their own
 * lists from the data, and the entries are reduced or tagged here so that the app can tell the
 * kinds apart by type. Bills, desk bookings and room bookings are also answered whole, next to the
 * items that only refer to them.
 */
import type { WidgetItem } from '@/suite/home/types';
import type { User } from '@/suite/people/types';
import { getBillsToPay } from '../bills/routes';
import type { Data } from '../data';
import { getDeskBookingsAhead } from '../desks/bookings';
import { getTicketsAhead } from '../events/tickets';
import { isAdminAnywhere } from '../rights';
import { getBookingsAhead } from '../rooms/bookings';
import { route } from '../router';
import { getVisitsAhead } from '../visitors/visits';

/** The latest news about the app, for those who run a location and haven't read it. */
function getProductUpdateUnseen(data: Data, user: User): WidgetItem[] {
  // Only the first entry counts, so an older unread one isn't shown once the first has been read.
  // Without updates it is undefined, and the empty list adds nothing to the items.
  const [latest] = data.productUpdates;
  if (!latest || !isAdminAnywhere(data, user) || data.productUpdatesSeenBy.has(user.id)) return [];
  return [{ productUpdateId: latest.id, title: latest.title, type: 'WIDGET_ITEM_TYPE_PRODUCT_UPDATE' }];
}

export const homeRoutes = [
  /** What needs the person's attention soon. */
  route('GET', '/widget/v1.0/items', ({ data, user }) => {
    const bills = getBillsToPay(data, user);
    const deskBookings = getDeskBookingsAhead(data, user);
    const roomBookings = getBookingsAhead(data, user);
    const items: WidgetItem[] = [
      ...roomBookings.map(({ id }) => ({ roomBookingRef: id, type: 'WIDGET_ITEM_TYPE_BOOKING' as const })),
      ...deskBookings.map(({ id }) => ({ deskBookingRef: id, type: 'WIDGET_ITEM_TYPE_DESK_BOOKING' as const })),
      ...bills.map(({ id }) => ({ billRef: id, type: 'WIDGET_ITEM_TYPE_BILL' as const })),
      ...getTicketsAhead(data, user).map((ticket) => ({ ...ticket, type: 'WIDGET_ITEM_TYPE_EVENT_USER' as const })),
      ...getVisitsAhead(data, user).map((visit) => ({ ...visit, type: 'WIDGET_ITEM_TYPE_VISIT' as const })),
      ...getProductUpdateUnseen(data, user),
    ];
    return {
      bills,
      deskBookings,
      items,
      roomBookings,
    };
  }),
];
