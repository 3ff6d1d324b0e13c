/*
 * Describes the cards as the service sends them and the store actions of the home page. Bills and
 * bookings are named by reference only, whereas events, visits and product updates come within the
 * card, and `type` tells them apart.
 */
import type { Fetched } from '@/store/actions';
import type { Bill } from '@/suite/bills/types';
import type { DeskBooking } from '@/suite/desks/types';
import type { Event, EventUser } from '@/suite/events/types';
import type { User } from '@/suite/people/types';
import type { RoomBooking } from '@/suite/rooms/bookings/types';
import type { Visit } from '@/suite/visitors/types';
import type { PushActions } from './push/types';

/** A card of the home page, of what needs attention soon. */
export type WidgetItem =
  | { billRef: string; type: 'WIDGET_ITEM_TYPE_BILL' }
  | { roomBookingRef: string; type: 'WIDGET_ITEM_TYPE_BOOKING' }
  | { deskBookingRef: string; type: 'WIDGET_ITEM_TYPE_DESK_BOOKING' }
  | { event?: Event; eventUser?: EventUser; type: 'WIDGET_ITEM_TYPE_EVENT_USER' }
  | { productUpdateId: number; title: string; type: 'WIDGET_ITEM_TYPE_PRODUCT_UPDATE' }
  | { type: 'WIDGET_ITEM_TYPE_VISIT'; userHost?: User; visit: Visit };

/**
 * Includes the push actions, so that a message's action can be dispatched like any other.
 */
export interface HomeActions extends PushActions {
  /**
   * The records that `items` refers to come in the same answer, each list optional.
   */
  FETCH_WIDGET_ITEMS_GET_SUCCESS: Fetched<
    { networkRef?: string },
    { bills?: Bill[]; deskBookings?: DeskBooking[]; items: WidgetItem[]; roomBookings?: RoomBooking[] }
  >;
}
