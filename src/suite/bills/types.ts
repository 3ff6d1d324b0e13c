/*
 * Describes bills, their items and the actions that carry them to the store. Stored items point to
 * their bill through `billRef` and are kept apart from it, while upcoming ones travel inside the
 * bill in the same shape. The action map ties each action type to what its request was called with
 * and what came back, and the requests take their argument types from there.
 */
import type { Fetched } from '@/store/actions';
import type { TransactionMoneyPaymentType, TransactionMoneyStatus } from '@/suite/credits/types';
import type { MembershipId } from '@/suite/organizations/types';
import type { PaymentType, PurchaseAnswer } from '@/suite/payments/types';

/**
 * A new member also needs a case in `getBillItemTypeTranslated`, or its lines are labelled
 * "Other".
 */
export type BillItemType =
  | 'BILL_ITEM_TYPE_CREDITS'
  | 'BILL_ITEM_TYPE_CUSTOM'
  | 'BILL_ITEM_TYPE_DESK_BOOKING'
  | 'BILL_ITEM_TYPE_EVENT_USER'
  | 'BILL_ITEM_TYPE_PLAN'
  | 'BILL_ITEM_TYPE_PLAN_ADDON'
  | 'BILL_ITEM_TYPE_SERVICE_APPLICATION'
  | 'BOOKING_PAYMENT_INVOICE';

/** One line of a bill. Fields of other types than its own are absent or empty. */
export interface BillItem {
  /**
   * The currency of the `alt` amounts below; while it is empty they aren't shown.
   */
  altCurrencyCode?: string | null;
  altGrossAmount?: number | null;
  altTaxAmount?: number | null;
  /** For one unit. */
  amount: number;
  /**
   * The id of the bill, by which the selector gathers a bill's items.
   */
  billRef: string;
  /**
   * Orders the items of a bill, and is the date shown for those without a plan period.
   */
  createDate?: string;
  currencyCode: string;
  /**
   * The label itself for custom items and plan add-ons; other types build theirs from other
   * fields.
   */
  description?: string | null;
  deskBookingDate?: string | null;
  deskBookingDeleteDate?: string | null;
  deskBookingUserNameDeletedBy?: string | null;
  deskBookingUserNameOwner?: string | null;
  deskBookingUserSurnameDeletedBy?: string | null;
  deskBookingUserSurnameOwner?: string | null;
  deskTitle?: string | null;
  eventEndDate?: string | null;
  eventStartDate?: string | null;
  eventTimezoneId?: string | null;
  eventTitle?: string | null;
  eventUserName?: string | null;
  eventUserSurname?: string | null;
  /** The whole line with taxes. */
  grossAmount: number;
  id: string;
  planEndDate?: string | null;
  planStartDate?: string | null;
  planTitle?: string | null;
  quantity: number;
  roomBookingDeleteDate?: string | null;
  roomBookingEndDate?: string | null;
  roomBookingStartDate?: string | null;
  roomBookingUserNameDeletedBy?: string | null;
  roomBookingUserNameOwner?: string | null;
  roomBookingUserSurnameDeletedBy?: string | null;
  roomBookingUserSurnameOwner?: string | null;
  roomTitle?: string | null;
  serviceOptionTitle?: string | null;
  serviceTitle?: string | null;
  /**
   * 0 and missing differ: a tax of 0 is shown, a missing one isn't.
   */
  taxAmount?: number | null;
  taxIsInclusive?: boolean;
  taxRate?: number | null;
  transactionCreditsAmount?: number | null;
  type: BillItemType;
}

/**
 * What is sent for a new item. It has no id, tax or gross amount; those belong to the stored item.
 */
export type BillItemDraft = Pick<BillItem, 'amount' | 'billRef' | 'currencyCode' | 'description' | 'quantity' | 'type'>;

/** What a member or a company owes a location for a billing period. */
export interface Bill {
  /**
   * Shown once `finalizeDate` is set and `altCurrencyCode` says which currency it is in.
   */
  altAmount?: number | null;
  /** Set where the bill is paid in another currency than the location's. */
  altCurrencyCode?: string | null;
  amount: number;
  /**
   * The sum that the texts show and the payment rules go by; at 0 or less there is nothing to pay.
   */
  amountWithUpcomingItems: number;
  autoChargeFailed?: boolean;
  /**
   * If `membershipRef` is set as well, `isBillPayer` demands that both match.
   */
  companyRef?: string | null;
  createDate?: string;
  currencyCode: string;
  endDate?: string | null;
  /** Until it is set, administrators may still change the items. */
  finalizeDate?: string | null;
  id: string;
  isActive?: boolean;
  isAutoChargeAvailable?: boolean;
  isAutoFinalizeEnabled?: boolean;
  isPrepaid?: boolean;
  /**
   * Compared through `String()`, so that an id held as a number and the same one held as text
   * still match.
   */
  membershipRef?: MembershipId | null;
  organizationRef: string;
  /** What an automatic charge will use. */
  paymentMethod?: { label?: string | null } | null;
  /** Set together with `paymentUrl` while a payment is still running. */
  paymentRequestId?: string | null;
  paymentType?: PaymentType | null;
  paymentUrl?: string | null;
  /**
   * Lists of bills are sorted by it in descending order; the creation date decides between equal
   * titles.
   */
  title: string;
  transactionMoneyPaymentType?: TransactionMoneyPaymentType | null;
  /**
   * "APPROVED" means paid. "CANCELED", "FAILED" and "UNPAID" let the payer choose how to pay,
   * provided the bill is finalized, has an amount and no payment is running.
   */
  transactionMoneyStatus?: TransactionMoneyStatus | null;
  transactionPaymentMethodLabel?: string | null;
  /** What the coming period of a plan will add. */
  upcomingItems: BillItem[];
}

/**
 * The first argument of `Fetched` describes the request, the second its answer. Where the second
 * is absent, the request ignores what the server answers.
 */
export interface BillActions {
  BILL_REMOVE: { meta: { billId: string } };
  FETCH_BILLS_GET_SUCCESS: Fetched<{ companyId?: string; membershipId?: MembershipId }, { bills: Bill[] }>;
  FETCH_BILL_CANCEL_PAYMENT_SUCCESS: Fetched<{ billId: string }, { bill: Bill }>;
  FETCH_BILL_CREATE_SUCCESS: Fetched<{ bill: Pick<Bill, 'companyRef' | 'membershipRef'> }, { bill: Bill }>;
  FETCH_BILL_DELETE_SUCCESS: Fetched<{ billId: string }>;
  /**
   * The items are optional here, so code that handles the action has to cope with a bill that
   * comes alone.
   */
  FETCH_BILL_FINALIZE_SUCCESS: Fetched<{ billId: string }, { bill: Bill; billItems?: BillItem[] }>;
  FETCH_BILL_ITEMS_GET_SUCCESS: Fetched<{ billId: string }, { bill: Bill; billItems: BillItem[] }>;
  /**
   * Optional because an item that `find` recognizes as already made is reported with an empty
   * payload.
   */
  FETCH_BILL_ITEM_CREATE_SUCCESS: Fetched<{ billItem: BillItemDraft }, { billItem?: BillItem }>;
  FETCH_BILL_ITEM_DELETE_SUCCESS: Fetched<{ billItem: BillItem }>;
  /**
   * Carries the item before and after the change, so the two can be compared.
   */
  FETCH_BILL_ITEM_UPDATE_SUCCESS: Fetched<{ billItemOld: BillItem }, { billItem: BillItem }>;
  FETCH_BILL_PAY_SUCCESS: Fetched<
    { billId: string; paymentMethodId?: string; paymentType: PaymentType },
    PurchaseAnswer & { bill: Bill }
  >;
  FETCH_BILL_TRANSACTION_UPDATE_SUCCESS: Fetched<{ billId: string; paymentType: TransactionMoneyPaymentType }>;
}
