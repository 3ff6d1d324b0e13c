/*
 * Describes the records of the credit system: transactions in credits and in money, the packages
 * for sale, and the actions that carry them to the store. Both kinds of transaction extend the
 * same optional subject fields and differ in their `type`, which decides the title and tells the
 * kinds apart. A draft is what is sent to move credits, and the answer may bring back the finished
 * transaction. These are types alone, so nothing here checks what arrives at run time.
 */
import type { Fetched } from '@/store/actions';
import type { MembershipId } from '@/suite/organizations/types';
import type { PaymentType, PurchaseAnswer } from '@/suite/payments/types';

/**
 * The common prefix matters: `isTransactionCredits` goes by it, so a member without it would be
 * taken for money. A new member also needs a case in `getTransactionCreditsType`, or it is titled
 * "Transaction", and an entry in `typesIncoming` if it brings credits.
 */
export type TransactionCreditsType =
  | 'TRANSACTION_CREDITS_TYPE_BOOKING'
  | 'TRANSACTION_CREDITS_TYPE_BOOKING_REFUND'
  | 'TRANSACTION_CREDITS_TYPE_CHARGE_ADMIN_EXPIRING'
  | 'TRANSACTION_CREDITS_TYPE_CHARGE_ADMIN_PERMANENT'
  | 'TRANSACTION_CREDITS_TYPE_DESK_BOOKING'
  | 'TRANSACTION_CREDITS_TYPE_DESK_BOOKING_REFUND'
  | 'TRANSACTION_CREDITS_TYPE_EVENT_USER'
  | 'TRANSACTION_CREDITS_TYPE_EVENT_USER_REFUND'
  | 'TRANSACTION_CREDITS_TYPE_MONTHLY_SUBSCRIPTION_EXPIRATION'
  | 'TRANSACTION_CREDITS_TYPE_MONTHLY_SUBSCRIPTION_RENEWAL'
  | 'TRANSACTION_CREDITS_TYPE_PURCHASE_ALLOCATION'
  | 'TRANSACTION_CREDITS_TYPE_SERVICE_APPLICATION'
  | 'TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_EXPIRING'
  | 'TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_PERMANENT';

export type TransactionMoneyStatus = 'APPROVED' | 'CANCELED' | 'FAILED' | 'PENDING' | 'REFUNDED' | 'UNPAID';

export type TransactionMoneyPaymentType =
  | 'BANK_TRANSFER_PAYMENT_TYPE'
  | 'EXTERNAL_PAYMENT_TYPE'
  | 'FLOW_PAYMENT_TYPE'
  | 'KAKAOPAY_PAYMENT_TYPE'
  | 'NOT_SELECTED_PAYMENT_TYPE'
  | 'PAYBOX_PAYMENT_TYPE'
  | 'STRIPE_PAYMENT_TYPE'
  | 'WAYFORPAY_PAYMENT_TYPE';

/** What was paid for: only the fields of one subject are there. */
export interface TransactionSubject {
  deskBookingDate?: string | null;
  deskBookingDeleteDate?: string | null;
  /**
   * With the surname below, the booker named in a desk booking's title; rooms have their own pair.
   */
  deskBookingUserNameCreator?: string | null;
  deskBookingUserNameDeletedBy?: string | null;
  deskBookingUserSurnameCreator?: string | null;
  deskBookingUserSurnameDeletedBy?: string | null;
  deskTitle?: string | null;
  eventEndDate?: string | null;
  eventStartDate?: string | null;
  eventTimezoneId?: string | null;
  eventTitle?: string | null;
  /**
   * Who holds the ticket. For tickets paid with credits, the event's title is shown only if this
   * or the surname gives a name.
   */
  eventUserName?: string | null;
  eventUserSurname?: string | null;
  roomBookingDeleteDate?: string | null;
  roomBookingEndDate?: string | null;
  roomBookingStartDate?: string | null;
  roomBookingUserNameCreator?: string | null;
  roomBookingUserNameDeletedBy?: string | null;
  roomBookingUserSurnameCreator?: string | null;
  roomBookingUserSurnameDeletedBy?: string | null;
  roomTitle?: string | null;
  serviceApplicationQuantity?: number | null;
  /**
   * Shown in brackets after `serviceTitle`, and not at all without it.
   */
  serviceOptionTitle?: string | null;
  serviceTitle?: string | null;
}

export interface TransactionCredits extends TransactionSubject {
  /** Negative where credits were taken. */
  amount: number;
  /** Set where a company's balance changes, `membershipRefOwner` where a member's does. */
  companyRef?: string | null;
  creditOptionRef?: string | null;
  date: string;
  /**
   * The reason for an administrator's gift or charge. It takes the place of "Added" or "Charged"
   * in the title; an empty one counts as none.
   */
  description?: string | null;
  id: string;
  membershipRefOwner?: number | string | null;
  organizationRef: string;
  status?: TransactionMoneyStatus | null;
  type: TransactionCreditsType;
  /**
   * Who made an administrator's change. Without this and the surname the title says
   * "Administrator".
   */
  userNameCreator?: string | null;
  userSurnameCreator?: string | null;
}

/**
 * The prefixes vary, but none is that of the credit types.
 * `TRANSACTION_MONEY_TYPE_CREDITS_PURCHASE_CARD` has "CREDITS" further in, which is why the guard
 * tests the start of the type and not whether it contains the word.
 */
export type TransactionMoneyType =
  | 'BOOKING_PAYMENT_CARD'
  | 'BOOKING_PAYMENT_CASH'
  | 'INVOICE_PAYMENT_BANK_TRANSFER'
  | 'INVOICE_PAYMENT_CARD'
  | 'PAYMENT_INVOICE'
  | 'TRANSACTION_MONEY_TYPE_CREDITS_PURCHASE_CARD'
  | 'TRANSACTION_MONEY_TYPE_DESK_BOOKING_CARD'
  | 'TRANSACTION_MONEY_TYPE_DESK_BOOKING_EXTERNAL'
  | 'TRANSACTION_MONEY_TYPE_EVENT_USER_CARD'
  | 'TRANSACTION_MONEY_TYPE_SERVICE_APPLICATION_CARD';

export interface TransactionMoney extends TransactionSubject {
  amount: number;
  billTitle?: string | null;
  /**
   * The credits bought, apart from `amount`; the title shows 0 when this is missing.
   */
  creditsPurchasedAmount?: number | null;
  currency: string;
  date: string;
  /** Why the payment failed, in the service's words. */
  errorDescription?: string | null;
  id: string;
  /** The saved method that paid. */
  paymentMethodLabel?: string | null;
  /** How a bill was paid. */
  paymentType?: TransactionMoneyPaymentType | null;
  /** Set once the money has gone back, whatever the status. */
  refund?: unknown;
  status?: TransactionMoneyStatus | null;
  type: TransactionMoneyType;
}

/**
 * The two unions of `type` share no member, so a check of `type` narrows a transaction to one
 * kind.
 */
export type Transaction = TransactionCredits | TransactionMoney;

/** Whose credits they are: a company's or a member's. */
export type CreditOwnerRef =
  { companyRef: string; membershipRefOwner?: undefined } | { companyRef?: undefined; membershipRefOwner: MembershipId };

/** A gift, a charge or a purchase as it is sent. */
export interface TransactionCreditsDraft {
  paymentMethodId?: string;
  paymentType?: PaymentType;
  transactionCredits: Partial<TransactionCredits> & Pick<TransactionCredits, 'organizationRef' | 'type'>;
}

/** A package of credits that a location sells. */
export interface CreditOption {
  /**
   * How many credits the package holds; what it costs is in `price`.
   */
  amount: number;
  createDate?: string;
  description?: string | null;
  id: string;
  organizationRef: string;
  /** Before taxes. */
  price: number;
  priceDiscounted?: number | null;
}

/** Whoever bought through a payment window has no transaction yet. */
export interface TransactionAnswer extends PurchaseAnswer {
  /**
   * Can be absent or null, so a caller has to handle an answer without a transaction.
   */
  transactionCredits?: TransactionCredits | null;
}

/**
 * Each key is the name of an action; the first argument of `Fetched` is what was asked, the
 * second, where there is one, what was answered.
 */
export interface CreditActions {
  FETCH_COMPANY_POINT_TRANSACTION_CREATE_SUCCESS: Fetched<TransactionCreditsDraft, TransactionAnswer>;
  FETCH_CREDIT_OPTIONS_GET_SUCCESS: Fetched<{ organizationId: string }, { creditOptions: CreditOption[] }>;
  /**
   * Creation sends three fields; the id is known only from the option in the answer.
   */
  FETCH_CREDIT_OPTION_CREATE_SUCCESS: Fetched<
    { creditOption: Pick<CreditOption, 'amount' | 'organizationRef' | 'price'> },
    { creditOption: CreditOption }
  >;
  /**
   * No answer is typed, so the id of the option to take out has to come from the request.
   */
  FETCH_CREDIT_OPTION_DELETE_SUCCESS: Fetched<{ creditOptionId: string }>;
  FETCH_CREDIT_OPTION_GET_SUCCESS: Fetched<{ creditOptionId: string }, { creditOption: CreditOption }>;
  FETCH_CREDIT_OPTION_UPDATE_SUCCESS: Fetched<
    { creditOption: CreditOption; creditOptionId: string },
    { creditOption: CreditOption }
  >;
  FETCH_USER_POINT_TRANSACTION_CREATE_SUCCESS: Fetched<TransactionCreditsDraft, TransactionAnswer>;
}
