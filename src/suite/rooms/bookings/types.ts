import type { Fetched } from '@/store/actions';
import type { PaymentType, PurchaseAnswer } from '@/suite/payments/types';
import type { User } from '@/suite/people/types';
import type { RefundThreshold } from '../types';

/** The service sends date texts, the app sends epoch milliseconds. */
type Instant = number | string;

interface CompanyTitle {
  title?: string | null;
}

export interface RoomBookingAttendee {
  /** The invitation's own id, not the person's. */
  id: string;
  user: User;
}

export interface BookingTransaction {
  credits?: { amount: number; company?: CompanyTitle | null } | null;
  money?: {
    amount: number;
    currencyCode: string;
    id: string;
    /** `amount` is before taxes. */
    item?: { amount?: number; taxIsInclusive?: boolean; taxRate?: number | null } | null;
    /** A payment that was begun in the payment window. */
    payment?: { requestId?: string | null; url?: string | null } | null;
    paymentMethodLabel?: string | null;
    status: 'APPROVED' | 'CANCELED' | 'FAILED' | 'PENDING' | 'REFUNDED' | 'UNPAID';
  } | null;
}

export interface BookingBillItem {
  /** Before taxes, negative for a charge. */
  amount: number;
  company?: CompanyTitle | null;
  currencyCode: string;
  grossAmount: number;
  taxIsInclusive?: boolean;
  taxRate?: number | null;
}

export interface RoomBooking {
  attendees?: RoomBookingAttendee[] | null;
  billItem?: BookingBillItem | null;
  dateEnd: Instant;
  dateStart: Instant;
  id: string;
  isCheckedIn?: boolean;
  isCheckInRequired?: boolean;
  memo?: string | null;
  organizationRef: string;
  paymentType?: PaymentType;
  /** `BOOKING_PURCHASE_IN_PROCESS` while its payment is still running. */
  purchaseStatus?: string | null;
  refundThreshold?: RefundThreshold;
  roomRef: string;
  roomTitle?: string | null;
  title?: string | null;
  transaction?: BookingTransaction | null;
  userCreator?: User | null;
  /** The owner's name, as a room's display at the door gets it. */
  userName?: string | null;
  userOwner?: (User & { company?: CompanyTitle | null }) | null;
}

/** A booking as it is made: the service adds the rest. */
export interface RoomBookingDraft {
  attendees: { user: { id: string } }[];
  dateEnd: number;
  dateStart: number;
  id: string;
  memo: string;
  paymentType?: PaymentType;
  roomRef: string;
  title: string;
  userRefOwner: string;
}

/** The part of all bookings that a list asked for. */
export interface RoomBookingsScope {
  /** In epoch milliseconds; without it the range has no end. */
  endDate?: number;
  limit?: number;
  offset?: number;
  orderDirection?: 'asc' | 'desc';
  orderField?: string;
  organizationRef?: string;
  roomId?: string;
  /** Set on every page but the first. */
  searchQueryNext?: string;
  /** In epoch milliseconds; without it the range has no start. */
  startDate?: number;
  /** The owner whose bookings were asked for. */
  userRef?: string;
}

export interface Refund {
  credits?: number | null;
  money?: number | null;
}

/** What a deletion gives back; nothing is known of it where there was nothing left to delete. */
export type Refunded = { refund?: Refund | null } | undefined;

export interface RoomBookingActions {
  FETCH_ROOM_BOOKINGS_GET_SUCCESS: Fetched<
    RoomBookingsScope,
    { roomBookings: RoomBooking[]; searchQueryNext?: string }
  >;
  FETCH_ROOM_BOOKING_ATTENDEE_REMOVE_SUCCESS: Fetched<{ attendeeId: string; roomBookingId: string }>;
  FETCH_ROOM_BOOKING_CREATE_SUCCESS: Fetched<
    { booking: RoomBookingDraft },
    PurchaseAnswer & { roomBooking: RoomBooking }
  >;
  FETCH_ROOM_BOOKING_DELETE_SUCCESS: Fetched<{ bookingId: string }, Refunded>;
  FETCH_ROOM_BOOKING_GET_SUCCESS: Fetched<{ bookingId: string }, { roomBooking: RoomBooking }>;
  FETCH_ROOM_BOOKING_UPDATE_SUCCESS: Fetched<{ bookingId: string }, { roomBooking: RoomBooking }>;
  ROOM_BOOKING_DELETE: { roomBookingId: string };
  ROOM_BOOKING_GET: { roomBooking: RoomBooking };
}
