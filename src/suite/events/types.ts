/*
 * Describes events, the tickets that people hold for them, and the store actions that carry both.
 * A ticket points to its event and its holder by `eventRef` and `userRef`, and may bring either
 * along as an object. In `EventActions` each fetch is typed by its request and its answer, which
 * reducers receive as `meta` and `payload`. The code of a ticket is kept apart from it, under the
 * same id.
 */
import type { Fetched } from '@/store/actions';
import type { FeedRequest } from '@/store/feed';
import type { TransactionMoneyStatus } from '@/suite/credits/types';
import type { VisibilityType } from '@/suite/organizations/types';
import type { PaymentType, PurchaseAnswer } from '@/suite/payments/types';
import type { User } from '@/suite/people/types';
import type { Refunded } from '@/suite/rooms/bookings/types';
import type { RefundThreshold } from '@/suite/rooms/types';

/** How one takes part: not at all, through `link`, or with a ticket. */
export type EventApplicationType = 'link' | 'none' | 'purchase';

/** An event of a network. */
export interface Event {
  applicationType: EventApplicationType;
  attendeesCount?: number;
  cancelDate?: string | null;
  confirmationEmailEnabled?: boolean;
  confirmationEmailTemplate?: string | null;
  creditsPrice?: number | null;
  currencyCode: string;
  description?: string | null;
  endDate: string;
  hasLimitedAttendees?: boolean;
  id: string;
  /** The key of a photo that was just uploaded. */
  imageKey?: string | null;
  imageUrl?: string | null;
  isCreditsEnabled?: boolean;
  /** The signed-in person has a ticket. */
  isJoined?: boolean;
  isMoneyEnabled?: boolean;
  isPrivate?: boolean;
  link?: string | null;
  /** The language of the description. */
  locale?: string | null;
  location?: string | null;
  maxAttendees?: number | null;
  /** Before taxes. */
  moneyPrice?: number | null;
  moneyPriceDiscounted?: number | null;
  networkRef: string;
  /** The locations whose members see a private event. */
  organizationIds?: string[] | null;
  /**
   * Together with `startDate` it decides whether a cancellation still gives the payment back.
   */
  refundThreshold?: RefundThreshold;
  startDate: string;
  timezoneId: string;
  title: string;
  visibilityType?: VisibilityType;
}

/**
 * A new event has no id yet; the answer to its creation brings the complete event.
 */
export type EventDraft = Omit<Event, 'id'>;

type EventRole = 'EVENT_ROLE_TYPE_ATTENDEE' | 'EVENT_ROLE_TYPE_HOST';

/** A person's place at an event: their ticket. */
export interface EventUser {
  billItemCompanyTitle?: string | null;
  /**
   * Its presence is what makes a bill: without it `getPaid` leaves the bill item out, even if an
   * amount is set.
   */
  billItemCurrencyCode?: string | null;
  /**
   * Missing beside a currency, it is read as 0.
   */
  billItemGrossAmount?: number | null;
  checkInDate?: string | null;
  createDate?: string;
  /** Only in lists of one person's tickets. */
  event?: Event | null;
  eventRef: string;
  id: string;
  paymentMethodLabel?: string | null;
  /** Set together with `paymentUrl` while a payment is still running. */
  paymentRequestId?: string | null;
  /**
   * Decides which of the bill, credits and money fields are read for the price, so the others may
   * be empty.
   */
  paymentType?: PaymentType;
  paymentUrl?: string | null;
  role: EventRole;
  /**
   * Negative when credits were spent, as -10 for a ticket of 10; displays use the absolute value.
   * Zero or nothing means that there are no credits to refund.
   */
  transactionCreditsAmount?: number | null;
  transactionCreditsCompanyTitle?: string | null;
  /**
   * Zero is treated like a missing amount, so no price is shown for it.
   */
  transactionMoneyAmount?: number | null;
  transactionMoneyCurrencyCode?: string | null;
  /**
   * 'PENDING' on a card payment marks a ticket whose payment isn't completed.
   */
  transactionMoneyStatus?: TransactionMoneyStatus | null;
  user?: User | null;
  userRef: string;
}

/** The link that a ticket's code holds. */
export interface TicketCode {
  /** The ticket's. */
  id: string;
  link: string;
}

/**
 * The draft doesn't say whose ticket it will be; the organization and the payment method travel
 * beside it in the request.
 */
export type EventUserDraft = Pick<EventUser, 'eventRef' | 'paymentType' | 'role'>;

interface EventsPage {
  events: Event[];
  eventsDeleted?: string[] | null;
  searchQueryNext?: string | null;
  searchToken: string;
}

export interface EventActions {
  /**
   * This action and the next carry their data directly, without the request and answer of a fetch.
   */
  EVENT_USER_ADD: { eventUser: EventUser };
  EVENT_USER_DELETE: { eventUserId: string };
  FETCH_EVENT_CANCEL_SUCCESS: Fetched<{ eventId: string }, { event: Event }>;
  FETCH_EVENT_CREATE_SUCCESS: Fetched<{ event: EventDraft }, { event: Event }>;
  FETCH_EVENT_DELETE_SUCCESS: Fetched<{ eventId: string }>;
  /**
   * Tickets and people may come along with the event, but both can be missing, so a reducer has to
   * allow for that.
   */
  FETCH_EVENT_GET_SUCCESS: Fetched<{ eventId: string }, { event: Event; eventUsers?: EventUser[]; users?: User[] }>;
  FETCH_EVENT_UPDATE_SUCCESS: Fetched<{ event: Event; eventId: string }, { event: Event }>;
  FETCH_EVENT_USERS_HOSTS_ADD_SUCCESS: Fetched<
    { eventId: string; eventUsers: Pick<EventUser, 'role' | 'userRef'>[]; organizationId: string },
    { eventUsers?: EventUser[]; users?: User[] }
  >;
  FETCH_EVENT_USER_CHECKIN_SUCCESS: Fetched<{ eventUserId: string }, { eventUser: EventUser }>;
  FETCH_EVENT_USER_CREATE_SUCCESS: Fetched<
    { eventUser: EventUserDraft; organizationId: string; paymentMethodId?: string },
    PurchaseAnswer & { eventUser: EventUser }
  >;
  /**
   * The answer tells what was refunded, while the ticket's id is found only in the request; the
   * kept code is removed by it.
   */
  FETCH_EVENT_USER_DELETE_SUCCESS: Fetched<{ eventUserId: string }, Refunded>;
  FETCH_EVENT_USER_GET_SUCCESS: Fetched<{ eventUserId: string }, { eventUser: EventUser; user?: User }>;
  /**
   * The payload is the bare link, so the ticket it belongs to has to be taken from the request.
   */
  FETCH_EVENT_USER_LINK_SUCCESS: Fetched<{ eventUserId: string }, string>;
  /**
   * Some fields of the ticket are enough for the request; the answer holds all of it.
   */
  FETCH_EVENT_USER_UPDATE_SUCCESS: Fetched<
    { eventUser: Partial<EventUser>; eventUserId: string },
    { eventUser: EventUser }
  >;
  /**
   * The lists of a network and of a location share one form of page and differ in the reference
   * that the request names.
   */
  FETCH_NETWORK_EVENTS_GET_SUCCESS: Fetched<FeedRequest & { networkRef: string }, EventsPage>;
  FETCH_ORGANIZATION_EVENTS_GET_SUCCESS: Fetched<FeedRequest & { organizationRef: string }, EventsPage>;
}
