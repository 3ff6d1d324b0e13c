import type { Fetched } from '@/store/actions';
import type { VisibilityType } from '@/suite/organizations/types';

export type RoomPreparationMinutes =
  | 'PROPERTY_PREPARATION_MINUTES_ZERO_MINUTES'
  | 'ROOM_PREPARATION_MINUTES_FIVE_MINUTES'
  | 'ROOM_PREPARATION_MINUTES_TEN_MINUTES'
  | 'PROPERTY_PREPARATION_MINUTES_FIFTEEN_MINUTES'
  | 'PROPERTY_PREPARATION_MINUTES_THIRTY_MINUTES';

/** Until how long before its start something that was paid is given back when it is cancelled. */
export type RefundThreshold =
  | 'REFUND_THRESHOLD_NO_REFUND'
  | 'REFUND_THRESHOLD_ZERO_MINUTES'
  | 'REFUND_THRESHOLD_FIFTEEN_MINUTES'
  | 'REFUND_THRESHOLD_THIRTY_MINUTES'
  | 'REFUND_THRESHOLD_ONE_HOUR'
  | 'REFUND_THRESHOLD_TWO_HOURS'
  | 'REFUND_THRESHOLD_FOUR_HOURS'
  | 'REFUND_THRESHOLD_SIX_HOURS'
  | 'REFUND_THRESHOLD_TWELVE_HOURS'
  | 'REFUND_THRESHOLD_ONE_DAY';

export type CheckInInterval =
  | 'CHECK_IN_INTERVAL_TYPE_ZERO_MINUTES'
  | 'CHECK_IN_INTERVAL_TYPE_FIVE_MINUTES'
  | 'CHECK_IN_INTERVAL_TYPE_TEN_MINUTES'
  | 'CHECK_IN_INTERVAL_TYPE_FIFTEEN_MINUTES';

export type AutoReleaseInterval =
  | 'AUTO_RELEASE_INTERVAL_TYPE_FIVE_MINUTES'
  | 'AUTO_RELEASE_INTERVAL_TYPE_TEN_MINUTES'
  | 'AUTO_RELEASE_INTERVAL_TYPE_FIFTEEN_MINUTES';

export interface Room {
  /** Bookings that nobody checks in to are given free again. */
  bookingAutoReleaseEnabled?: boolean;
  bookingAutoReleaseInterval?: AutoReleaseInterval;
  bookingCheckInInterval?: CheckInInterval;
  bookingRefundThreshold?: RefundThreshold;
  bookingStepMinutes: number;
  /** The companies whose members see a private room. */
  companyIds?: string[] | null;
  createDate?: string;
  description?: string | null;
  googleCalendarId?: string | null;
  id: string;
  /** The key of a photo that was just uploaded. */
  imageKey?: string | null;
  imageUrl?: string | null;
  isCreditsEnabled?: boolean;
  isMoneyEnabled?: boolean;
  isPrivate?: boolean;
  /** The language of the description. */
  locale?: string | null;
  /** In minutes, for members. */
  maximumTime: number;
  minimumTime: number;
  /** The price an hour after the signed-in person's discount. */
  moneyPriceDiscounted?: number | null;
  numberOfSeats?: number | null;
  organizationRef: string;
  preparationMinutes?: RoomPreparationMinutes;
  priceCredits?: number | null;
  priceMoney?: number | null;
  title: string;
  visibilityType?: VisibilityType;
}

/** What a form sends of a room that doesn't exist yet. */
export type RoomDraft = Omit<Room, 'id'>;

export interface RoomActions {
  FETCH_ROOMS_GET_SUCCESS: Fetched<{ organizationId: string }, { rooms: Room[] }>;
  FETCH_ROOM_CREATE_SUCCESS: Fetched<{ room: RoomDraft }, { room: Room }>;
  FETCH_ROOM_DELETE_SUCCESS: Fetched<{ roomId: string }>;
  FETCH_ROOM_GET_SUCCESS: Fetched<{ roomId: string }, { room: Room }>;
  FETCH_ROOM_UPDATE_SUCCESS: Fetched<{ room: Room; roomId: string }, { room: Room }>;
}
