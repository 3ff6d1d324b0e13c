/*
 * Turns the service's cards into cards with the records that they show. `getWidgets` passes each
 * item with the relevant slices to `getWidget`, which looks up what the item refers to and gives
 * nothing if a needed record is missing. The time isn't part of that selection: `isWidgetOver`
 * takes `now` from its caller, so a card can run out without any change in the store.
 */
import { createAppSelector, type RootState } from '@/store/store';
import { isBillPaymentRunning } from '@/suite/bills/rules';
import type { Bill } from '@/suite/bills/types';
import type { DeskBooking } from '@/suite/desks/types';
import type { Event, EventUser } from '@/suite/events/types';
import type { Organization } from '@/suite/organizations/types';
import type { User } from '@/suite/people/types';
import type { RoomBooking } from '@/suite/rooms/bookings/types';
import type { Visit } from '@/suite/visitors/types';
import { isDatePast } from '@/utils/dates';
import type { WidgetItem } from './types';

/** A card of the home page with the records that it shows. */
export type Widget = { id: string } & (
  | { bill: Bill; type: 'WIDGET_ITEM_TYPE_BILL' }
  | { roomBooking: RoomBooking; timezoneId: string; type: 'WIDGET_ITEM_TYPE_BOOKING' }
  | { deskBooking: DeskBooking; type: 'WIDGET_ITEM_TYPE_DESK_BOOKING' }
  | { event: Event; eventUser: EventUser; type: 'WIDGET_ITEM_TYPE_EVENT_USER' }
  | { productUpdateId: number; title: string; type: 'WIDGET_ITEM_TYPE_PRODUCT_UPDATE' }
  | { organization: Organization; type: 'WIDGET_ITEM_TYPE_VISIT'; userHost?: User; visit: Visit }
);

/**
 * Whole slices rather than their lists, so that a `RootState` would fit as well.
 */
type Records = Pick<
  RootState,
  'billsReducers' | 'deskBookingsReducers' | 'organizationsReducers' | 'roomBookingsReducers'
>;

/** Nothing for an item whose records aren't there. */
function getWidget(item: WidgetItem, records: Records): Widget | undefined {
  const findOrganization = (organizationRef: string | undefined) =>
    records.organizationsReducers.organizations.find(({ id }) => id === organizationRef);
  // Switching on this constant narrows `item` too, which holds only while `item` isn't reassigned.
  const { type } = item;
  switch (type) {
    case 'WIDGET_ITEM_TYPE_BILL': {
      const bill = records.billsReducers.bills.find(({ id }) => id === item.billRef);
      if (!bill) return undefined;
      // One that comes to nothing would ask for its payment for good, and one that was just paid until the next refresh.
      const isOver = bill.amount <= 0 || ['APPROVED', 'PENDING'].includes(bill.transactionMoneyStatus ?? '');
      // A running payment outweighs `isOver`. A `PENDING` bill of 20 therefore stays while
      // `isBillPaymentRunning` holds and goes otherwise. A missing status becomes an empty string,
      // which isn't in the list, so that bill stays.
      return isBillPaymentRunning(bill) || !isOver ? { bill, id: bill.id, type } : undefined;
    }
    case 'WIDGET_ITEM_TYPE_BOOKING': {
      const roomBooking = records.roomBookingsReducers.roomBookings.find(({ id }) => id === item.roomBookingRef);
      // The organization is needed for its time zone. If the booking is missing, the reference is
      // undefined and no organization is found either.
      const organization = findOrganization(roomBooking?.organizationRef);
      return (
        roomBooking && organization && { id: roomBooking.id, roomBooking, timezoneId: organization.timezoneId, type }
      );
    }
    case 'WIDGET_ITEM_TYPE_DESK_BOOKING': {
      const deskBooking = records.deskBookingsReducers.deskBookings.find(({ id }) => id === item.deskBookingRef);
      // The organization is only required to exist; the card doesn't carry it.
      return deskBooking && findOrganization(deskBooking.organizationRef) && { deskBooking, id: deskBooking.id, type };
    }
    case 'WIDGET_ITEM_TYPE_EVENT_USER': {
      // Both records come within the item, so nothing is looked up in the store.
      const { event, eventUser } = item;
      return event && eventUser && { event, eventUser, id: eventUser.id, type };
    }
    case 'WIDGET_ITEM_TYPE_PRODUCT_UPDATE':
      // `id` has to be text in every card, so 3 becomes `3`.
      return { ...item, id: String(item.productUpdateId) };
    case 'WIDGET_ITEM_TYPE_VISIT': {
      // Only the organization is required here; a missing `userHost` doesn't hold the card back.
      const organization = findOrganization(item.visit.organizationRef);
      return organization && { ...item, id: item.visit.id, organization };
    }
    // The types rule this out, but the items come from the service, and a type unknown here is
    // left out instead of breaking the list.
    default:
      return undefined;
  }
}

/** What needs the person's attention soon, in the service's order. */
export const getWidgets = createAppSelector(
  [
    (state) => state.widgetsReducers.items,
    (state) => state.billsReducers,
    (state) => state.deskBookingsReducers,
    (state) => state.organizationsReducers,
    (state) => state.roomBookingsReducers,
  ],
  (items, billsReducers, deskBookingsReducers, organizationsReducers, roomBookingsReducers) => {
    const records = { billsReducers, deskBookingsReducers, organizationsReducers, roomBookingsReducers };
    // `flatMap` adds nothing for an empty array, so missing cards leave no gap and the others keep
    // their order.
    return items.flatMap((item) => getWidget(item, records) ?? []);
  },
);

/** A room booking that has ended needs nobody's attention, whenever the service was last asked. */
export const isWidgetOver = (widget: Widget, now: number) =>
  widget.type === 'WIDGET_ITEM_TYPE_BOOKING' && isDatePast(widget.roomBooking.dateEnd, now);
