import type { Fetched } from '@/store/actions';
import type { VisibilityType } from '@/suite/organizations/types';
import type { PaymentType, PurchaseAnswer } from '@/suite/payments/types';
import type { User } from '@/suite/people/types';
import type { BookingBillItem, BookingTransaction, Refunded } from '@/suite/rooms/bookings/types';

export interface DeskSeat {
  /** Bookings keep pointing at a seat that was removed; nobody can book it any more. */
  deleteDate?: string | null;
  id: string;
  number: number;
}

export interface Desk {
  /** The companies whose members may use a private desk. */
  companyIds?: string[] | null;
  createDate?: string;
  /** Prices are for one seat and one day. */
  creditsPrice?: number | null;
  description?: string | null;
  id: string;
  /** The key of a photo that was just uploaded. */
  imageKey?: string | null;
  imageUrl?: string | null;
  isCreditsEnabled?: boolean;
  isMoneyEnabled?: boolean;
  isPrivate?: boolean;
  /** The language of the title and the description. */
  locale?: string | null;
  moneyPrice?: number | null;
  moneyPriceDiscounted?: number | null;
  organizationRef: string;
  seats: DeskSeat[];
  title: string;
  visibilityType?: VisibilityType;
}

/** A desk as it is made: the service numbers its seats. */
export type DeskDraft = Omit<Desk, 'id' | 'seats'> & { seats: Pick<DeskSeat, 'id'>[] };

export interface DeskBooking {
  billItem?: BookingBillItem | null;
  /** A day of the location's calendar, such as 2024-05-10. */
  date: string;
  deskRef: string;
  deskTitle?: string | null;
  id: string;
  organizationRef: string;
  paymentType?: PaymentType;
  seats: DeskSeat[];
  transaction?: BookingTransaction | null;
  userCreator?: User | null;
  userOwner?: (User & { company?: { title?: string | null } | null }) | null;
  userRefCreator?: string | null;
  userRefOwner: string;
}

export interface DeskBookingDraft
  extends Pick<DeskBooking, 'date' | 'deskRef' | 'paymentType' | 'seats' | 'userRefCreator' | 'userRefOwner'> {}

/** The part of all bookings that a list asked for. */
export interface DeskBookingsScope {
  /** One day, or all days from `gte` up to `lte`. */
  date?: string | { gte?: string; lte?: string };
  limit?: number;
  offset?: number;
  order?: 'asc' | 'desc';
  organizationRef: string;
  /** Set on every page but the first. */
  searchQueryNext?: string;
  /** The owner whose bookings were asked for. */
  userRef?: string;
}

export interface DeskActions {
  DESK_BOOKING_DELETE: { deskBookingId: string };
  DESK_BOOKING_GET: { deskBooking: DeskBooking };
  FETCH_DESKS_GET_SUCCESS: Fetched<{ organizationId: string }, { desks: Desk[] }>;
  FETCH_DESK_BOOKINGS_GET_SUCCESS: Fetched<
    DeskBookingsScope,
    { deskBookings: DeskBooking[]; searchQueryNext?: string }
  >;
  FETCH_DESK_BOOKING_CREATE_SUCCESS: Fetched<
    { deskBooking: DeskBookingDraft },
    PurchaseAnswer & { deskBooking: DeskBooking }
  >;
  FETCH_DESK_BOOKING_DELETE_SUCCESS: Fetched<{ deskBookingId: string }, Refunded>;
  FETCH_DESK_BOOKING_GET_SUCCESS: Fetched<{ deskBookingId: string }, { deskBooking: DeskBooking }>;
  FETCH_DESK_BOOKING_UPDATE_SUCCESS: Fetched<
    { deskBooking: DeskBooking; deskBookingId: string },
    { deskBooking: DeskBooking }
  >;
  FETCH_DESK_CREATE_SUCCESS: Fetched<{ desk: DeskDraft }, { desk: Desk }>;
  FETCH_DESK_DELETE_SUCCESS: Fetched<{ deskId: string }>;
  FETCH_DESK_GET_SUCCESS: Fetched<{ deskId: string }, { desk: Desk }>;
  FETCH_DESK_UPDATE_SUCCESS: Fetched<{ desk: Desk; deskId: string }, { desk: Desk }>;
}
