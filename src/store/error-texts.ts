/*
 * Turns a failure into the sentence a person reads, in the language of the `intl` that the caller
 * hands in. The error's type is looked up in a table of message descriptors; a type without an
 * entry falls back to a text for missing records or to a general one. For a short list of types
 * the message that came with the error wins over the table. The alert variant takes its text from
 * the same lookup and adds a title, so both say the same about the same error. Nothing is
 * translated while the module loads, as `defineMessage` hands back its descriptor unchanged and
 * the formatting waits for the call.
 */
import { defineMessage, type IntlShape, type TypedMessageDescriptor } from 'react-intl';
import * as types from './error-types';
import {
  CREDENTIALS_REFUSED,
  FETCH_FAILURE_UNAUTHORIZED,
  isRecordMissing,
  RECORD_MOVED,
  RECORD_REMOVED,
  REQUEST_ANSWERED,
} from './errors';

/**
 * The last resort, for a type that has no entry and isn't recognised as a missing record. It is
 * also entered in the table for a membership request that isn't found: an entry is looked up
 * before the fallbacks, so that type can't end up with the text below, which speaks of deletion.
 */
const internalError = defineMessage({
  id: 'suite-alerts-errors-internal-error',
  defaultMessage: 'Something went wrong. Try again.',
});
/**
 * Stands in no entry of the table. It is reached only if the type has no text of its own and
 * `isRecordMissing` recognises the error, so a more exact text, such as the one for a missing
 * booking or desk, goes first.
 */
const recordMissing = defineMessage({ defaultMessage: 'This is missing or has been deleted.' });
/**
 * Shared by the bill and the booking price, so a new wording changes both. A payment price that
 * isn't valid has a text of its own, which mentions the limits of the payment system.
 */
const priceInvalid = defineMessage({
  id: 'suite-alerts-errors-price-invalid',
  defaultMessage: 'The price is invalid. Check all fields and try again.',
});
/**
 * For credentials that somebody can check and enter again. Which types get this text is decided by
 * their entries and not by their names: some that end in UNAUTHORIZED are mapped here, others to
 * `unauthorized`.
 */
const credentialsRefused = defineMessage({
  defaultMessage: 'The credentials were refused. Check them and try again.',
});
/**
 * Says only that access was refused and asks for nothing. For `EXCEPTION_KISI_UNAUTHORIZED` it is
 * merely the substitute when the error brings no message, because that type is also in
 * `typesWithOwnWords`.
 */
const unauthorized = defineMessage({
  id: 'suite-alerts-errors-unauthorized',
  defaultMessage: 'Authorization failed.',
});

/**
 * Keyed by the values of the constants, so if two of them were equal, the later entry would win.
 * The value type includes `undefined` to make every lookup deal with a type that has no entry; a
 * new error type works without one, but gets a fallback text. Translations are found by `id`, and
 * some ids differ from the name of their type, as with the credits balance, whose id speaks of
 * points. Bringing such an id into line would cut the text off from translations stored under the
 * old one, and `defaultMessage` would appear instead.
 */
const texts: { [type: string]: TypedMessageDescriptor | undefined } = {
  [types.EXCEPTION_BENEFIT_ALREADY_APPLIED]: defineMessage({
    id: 'suite-alerts-errors-benefit-already-applied',
    defaultMessage: "You can't apply more than once.",
  }),
  [types.EXCEPTION_BILL_ALREADY_FINALIZED]: defineMessage({
    id: 'suite-alerts-errors-bill-already-finalized',
    defaultMessage: 'The bill has already been sent. Refresh the page.',
  }),
  [types.EXCEPTION_BILL_IS_EMPTY]: defineMessage({
    id: 'suite-alerts-errors-bill-empty',
    defaultMessage: 'Unable to finalize an empty bill. Add items first.',
  }),
  [types.EXCEPTION_BILL_NOT_FINISHED]: defineMessage({
    id: 'suite-alerts-errors-bill-not-finished',
    defaultMessage: "The month isn't over yet. Try again when the month ends.",
  }),
  [types.EXCEPTION_BILL_PRICE_IS_NOT_VALID]: priceInvalid,
  [types.EXCEPTION_BOOKING_PRICE_IS_NOT_VALID]: priceInvalid,
  [types.EXCEPTION_BOOKING_ALREADY_STARTED]: defineMessage({
    id: 'suite-alerts-errors-booking-already-started',
    defaultMessage: 'Unable to reschedule the booking that has already started.',
  }),
  [types.EXCEPTION_BOOKING_BILL_PRICE_CHANGE_NOT_ALLOWED]: defineMessage({
    id: 'suite-alerts-errors-booking-charge-card-price-change-not-allowed',
    defaultMessage: 'Unable to change price for current booking.',
  }),
  [types.EXCEPTION_BOOKING_BOOKER_INVALID]: defineMessage({
    id: 'suite-alerts-errors-booking-booker-invalid',
    defaultMessage: 'Booker has no permission to book in private room.',
  }),
  [types.EXCEPTION_BOOKING_CONFLICT]: defineMessage({
    id: 'suite-alerts-errors-booking-conflict',
    defaultMessage: 'Another booking already exists at the same time.',
  }),
  [types.EXCEPTION_BOOKING_CREDITS_BALANCE_INVALID]: defineMessage({
    id: 'suite-alerts-errors-booking-point-balance-invalid',
    defaultMessage: 'No available credits.',
  }),
  [types.EXCEPTION_BOOKING_INVALID]: defineMessage({
    id: 'suite-alerts-errors-booking-invalid',
    defaultMessage: 'Failed to book. Check all fields and try again.',
  }),
  [types.EXCEPTION_BOOKING_NOT_FOUND]: defineMessage({
    id: 'suite-alerts-errors-booking-not-found',
    defaultMessage: 'Booking is missing or has been deleted.',
  }),
  [types.EXCEPTION_BOOKING_PAST_DATE]: defineMessage({
    id: 'suite-alerts-errors-booking-past-date',
    defaultMessage: 'Unable to book in the past.',
  }),
  [types.EXCEPTION_BOOKING_PURPOSE_NOT_VALID]: defineMessage({
    id: 'suite-alerts-errors-booking-title-not-valid',
    defaultMessage: 'Title is invalid.',
  }),
  [types.EXCEPTION_BOOKING_ROOM_MIN_TIME_INVALID]: defineMessage({
    id: 'suite-alerts-errors-booking-property-min-time-invalid',
    defaultMessage: 'Selected time period is less than the minimum allowed.',
  }),
  [types.EXCEPTION_BOOKING_UNALLOWED_TIME_PERIOD]: defineMessage({
    id: 'suite-alerts-errors-booking-unallowed-time-period',
    defaultMessage: 'The booking period is invalid.',
  }),
  [types.EXCEPTION_CAMERA_INVALID_IMAGE]: defineMessage({
    id: 'suite-alerts-errors-camera-invalid-image',
    defaultMessage: 'Failed to upload the image.',
  }),
  [types.EXCEPTION_CHARGE_TRANSACTION_COMPANY_AMOUNT_IS_NOT_VALID]: defineMessage({
    id: 'suite-alerts-errors-charge-transaction-company-amount-is-invalid',
    defaultMessage: "You can't charge more that the company has.",
  }),
  [types.EXCEPTION_CHARGE_TRANSACTION_USER_AMOUNT_IS_NOT_VALID]: defineMessage({
    id: 'suite-alerts-errors-charge-transaction-user-amount-is-invalid',
    defaultMessage: "You can't charge more that the member has.",
  }),
  [types.EXCEPTION_CODE_NOT_VALID]: defineMessage({
    id: 'suite-alerts-errors-auth-code-invalid',
    defaultMessage: 'Type a valid code from a text message.',
  }),
  [types.EXCEPTION_CREATED_ALREADY]: defineMessage({
    defaultMessage:
      'Your last attempt went through, even though the connection was lost. Check it before you send again.',
  }),
  [types.EXCEPTION_CREATION_UNKNOWN]: defineMessage({
    defaultMessage: "We can't tell whether your last try went through. Check before you send it again.",
  }),
  [types.EXCEPTION_DESK_NOT_FOUND]: defineMessage({
    id: 'suite-alerts-errors-desk-not-found',
    defaultMessage: 'Desk is missing or has been deleted.',
  }),
  [types.EXCEPTION_EMAIL_NOT_VALID]: defineMessage({
    id: 'suite-alerts-errors-email-not-valid',
    defaultMessage: 'The email is incorrect.',
  }),
  [types.EXCEPTION_EVENT_USER_ALREADY_CHECKED_IN]: defineMessage({
    defaultMessage: 'The user has already checked in.',
  }),
  [CREDENTIALS_REFUSED]: credentialsRefused,
  [types.EXCEPTION_GOOGLE_CREDENTIALS_NOT_VALID]: credentialsRefused,
  [types.EXCEPTION_IW_UNAUTHORIZED]: credentialsRefused,
  [types.EXCEPTION_MAILCHIMP_CREDENTIALS_NOT_VALID]: credentialsRefused,
  [types.EXCEPTION_PROXY_UNAUTHORIZED]: credentialsRefused,
  [types.EXCEPTION_SALTOKS_CREDENTIALS_NOT_VALID]: credentialsRefused,
  [types.EXCEPTION_STRIPE_CREDENTIALS_NOT_VALID]: credentialsRefused,
  [types.EXCEPTION_TWILIO_UNAUTHORIZED]: credentialsRefused,
  [types.EXCEPTION_EZEEP_UNAUTHORIZED]: unauthorized,
  [types.EXCEPTION_KISI_UNAUTHORIZED]: unauthorized,
  [types.EXCEPTION_UNAUTHORIZED]: unauthorized,
  [FETCH_FAILURE_UNAUTHORIZED]: unauthorized,
  [types.EXCEPTION_FILE_NOT_FOUND]: defineMessage({
    id: 'suite-alerts-errors-file-not-found',
    defaultMessage: 'The file was not uploaded.',
  }),
  [types.EXCEPTION_IW_CAPTIVE_PORTAL_NOT_FOUND]: defineMessage({
    defaultMessage: 'There was an issue with granting you access. Contact an administrator for assistance.',
  }),
  [types.EXCEPTION_KISI_INTERNAL_SERVER_ERROR]: defineMessage({ defaultMessage: 'Kisi server is not responding.' }),
  [types.EXCEPTION_KISI_ORGANIZATION_UNAUTHORIZED]: defineMessage({
    defaultMessage: 'Use organization owner account to connect.',
  }),
  [types.EXCEPTION_MEMBERSHIP_ALREADY_EXISTS]: defineMessage({
    id: 'suite-alerts-errors-membership-already-exists',
    defaultMessage: 'Such member already exists.',
  }),
  [types.EXCEPTION_MEMBERSHIP_REQUEST_ALREADY_EXISTS]: defineMessage({
    id: 'suite-alerts-errors-membership-request-already-exists',
    defaultMessage: "You've already sent a request.",
  }),
  // It may have been approved, and nobody has deleted it.
  [types.EXCEPTION_MEMBERSHIP_REQUEST_NOT_FOUND]: internalError,
  [types.EXCEPTION_NO_ALTERNATIVE_LOGIN_METHODS]: defineMessage({
    id: 'suite-alerts-errors-last-integration-delete',
    defaultMessage: "Last login method can't be deleted.",
  }),
  [types.EXCEPTION_NO_INTERNET]: defineMessage({
    id: 'suite-alerts-errors-no-internet',
    defaultMessage: 'No internet connection.',
  }),
  [types.EXCEPTION_NO_PRINTERS_CONNECTION]: defineMessage({
    id: 'suite-alerts-errors-no-printers-connections',
    defaultMessage: 'The location has no printer integration.',
  }),
  [types.EXCEPTION_ORGANIZATION_PLAN_ALREADY_PURCHASED]: defineMessage({
    id: 'suite-alerts-errors-plan-delete-reject',
    defaultMessage: 'Unable to delete. Plan in use.',
  }),
  [types.EXCEPTION_ORGANIZATION_PLAN_PERIODS_EMPTY]: defineMessage({
    id: 'suite-alerts-errors-plan-periods-empty',
    defaultMessage: 'Plan must have at least 1 period.',
  }),
  [types.EXCEPTION_ORGANIZATION_UPDATE_INVALID_PARAMS]: defineMessage({
    id: 'suite-alerts-errors-organization-update-params-invalid',
    defaultMessage: 'Failed to update location. Check all fields and try again.',
  }),
  [types.EXCEPTION_ORGANIZATION_USER_ALREADY_ACTIVATED]: defineMessage({
    id: 'suite-alerts-errors-user-already-activated',
    defaultMessage: 'Membership is already activated.',
  }),
  [types.EXCEPTION_PAYMENT_ALREADY_FINISHED]: defineMessage({
    defaultMessage: 'This transaction is already processing.',
  }),
  [types.EXCEPTION_PAYMENT_AUTHENTICATION_REQUIRED]: defineMessage({
    defaultMessage: 'This transaction requires authentication.',
  }),
  [types.EXCEPTION_PAYMENT_METHOD_IS_IN_USE]: defineMessage({ defaultMessage: 'The payment method is in use.' }),
  [types.EXCEPTION_PAYMENT_METHOD_NOT_VALID]: defineMessage({ defaultMessage: 'Payment method is not valid.' }),
  [types.EXCEPTION_PAYMENT_PRICE_LIMIT_HIGH]: defineMessage({
    id: 'suite-alerts-errors-payment-price-high',
    defaultMessage: 'The total amount is higher than the payment system allows.',
  }),
  [types.EXCEPTION_PAYMENT_PRICE_LIMIT_LOW]: defineMessage({
    id: 'suite-alerts-errors-payment-price-low',
    defaultMessage: 'The total amount is smaller than the payment system allows.',
  }),
  [types.EXCEPTION_PAYMENT_PRICE_NOT_VALID]: defineMessage({
    id: 'suite-alerts-errors-payment-price-invalid',
    defaultMessage: "The price is invalid. Make sure it's within the minimum-maximum limits of your payment system.",
  }),
  [types.EXCEPTION_PERMISSION_CAMERA_OR_LIBRARY_DENIED]: defineMessage({
    id: 'suite-alerts-errors-permission-library-or-camera-denied',
    defaultMessage: 'We need access to your photo library or camera. Give permission in Settings and try again.',
  }),
  [types.EXCEPTION_PLAN_ASSIGN_DATE_END_INVALID]: defineMessage({
    id: 'suite-alerts-errors-plan-assign-date-invalid',
    defaultMessage: "Can't assign a plan that starts and ends in the past.",
  }),
  [types.EXCEPTION_ROOM_BOOK_FOR_FREE_LIMIT_EXCEEDED]: defineMessage({
    id: 'suite-alerts-errors-room-book-for-free-limit-exceeded',
    defaultMessage: 'You already have an active free booking.',
  }),
  [types.EXCEPTION_ROOM_NOT_FOUND]: defineMessage({
    id: 'suite-alerts-errors-property-is-missing',
    defaultMessage: 'Failed to book for this room.',
  }),
  [types.EXCEPTION_USER_HAS_NO_PERMISSION]: defineMessage({
    id: 'suite-alerts-errors-user-have-no-permission',
    defaultMessage: 'No permission to complete the action.',
  }),
  [types.EXCEPTION_USER_HAS_NO_WIFI_ACCESS]: defineMessage({
    defaultMessage:
      "You don't have access to this network. Choose another network or contact an administrator to get access.",
  }),
  [RECORD_MOVED]: defineMessage({
    defaultMessage: 'The date has been changed in the meantime. Open the form again to save your changes.',
  }),
  [RECORD_REMOVED]: defineMessage({
    defaultMessage: "This has been deleted in the meantime. Your changes can't be saved.",
  }),
  [REQUEST_ANSWERED]: defineMessage({ defaultMessage: 'Your request has already been answered.' }),
};

/** The service's own words say more than ours for these. */
const typesWithOwnWords: readonly (string | undefined)[] = [
  types.EXCEPTION_KISI_UNAUTHORIZED,
  types.EXCEPTION_KISI_UNLOCK_ERROR,
  types.EXCEPTION_PAYMENT_FAILED,
];

/**
 * Asks for as little as possible, so that an `Error`, a plain object or something stored can be
 * passed as it is. Both fields may be absent, and the functions below take `null` and `undefined`
 * in place of the whole error too.
 */
interface ErrorLike {
  /**
   * Shown to a person only for the types in `typesWithOwnWords`. An empty or `null` message counts
   * as none, and the lookup goes on to the table.
   */
  message?: string | null;
  /**
   * The key into `texts`. As it may be absent, `typesWithOwnWords` is declared with `undefined`
   * among its element types; otherwise `includes` wouldn't accept this field without a cast.
   */
  type?: string;
}

/** What a person reads about a failure. */
export function getErrorTypeForSuite(error: ErrorLike | null | undefined, intl: IntlShape): string {
  // Both conditions are needed. `EXCEPTION_PAYMENT_FAILED` with the message "Card declined"
  // returns exactly that, untranslated; with a `null` message it goes on to the next line, where
  // it has no entry and gets a fallback. `EXCEPTION_BOOKING_CONFLICT` gets the text of the table
  // even if it carries a message.
  if (error?.message && typesWithOwnWords.includes(error.type)) return error.message;
  // The parentheses matter: `??` binds tighter than `?:`, so without them a text that was found
  // would only serve as the condition and never be shown. `isRecordMissing` is asked only when the
  // table has nothing, and it must cope with `null`, since a missing error gets this far. For
  // example, `EXCEPTION_BOOKING_NOT_FOUND` gives "Booking is missing or has been deleted."
  // whatever `isRecordMissing` would say, while an unlisted type that it recognises gives "This is
  // missing or has been deleted."
  return intl.formatMessage(texts[error?.type ?? ''] ?? (isRecordMissing(error) ? recordMissing : internalError));
}

/**
 * Gives a title and a text even for `null` or `undefined`, so a caller needn't check first whether
 * there is an error.
 */
export function getAlertErrorForSuite(error: ErrorLike | null | undefined, intl: IntlShape) {
  // Both are finished strings and no descriptors: if the language changes afterwards, this has to
  // be called again with the new `intl`. The title is the same for all errors; only the text
  // depends on the type.
  return {
    title: intl.formatMessage({ id: 'alert-error-title', defaultMessage: 'Error' }),
    text: getErrorTypeForSuite(error, intl),
  };
}
