import type { Fetched } from '../../store/actions';

export type PaymentType =
  | 'PAYMENT_TYPE_CARD'
  | 'PAYMENT_TYPE_CHARGE_CARD'
  | 'PAYMENT_TYPE_CREDITS_COMPANY'
  | 'PAYMENT_TYPE_CREDITS_PERSONAL'
  | 'PAYMENT_TYPE_EXTERNAL'
  | 'PAYMENT_TYPE_FLOW'
  | 'PAYMENT_TYPE_FREE'
  | 'PAYMENT_TYPE_KAKAOPAY'
  | 'PAYMENT_TYPE_PAYBOX'
  | 'PAYMENT_TYPE_STRIPE'
  | 'PAYMENT_TYPE_STRIPE_CARD'
  | 'PAYMENT_TYPE_USER_BILL'
  | 'PAYMENT_TYPE_WAYFORPAY'
  | 'PAYMENT_TYPE_WAYFORPAY_CARD';

/** A second currency in which a location bills some of its members and companies. */
export interface AltCurrency {
  currencyCode: string;
  /** Units of this currency for one of the location's own. */
  exchangeRate: number;
  id: string;
  isAutoUpdate?: boolean;
  organizationRef: string;
}

export interface PaymentActions {
  FETCH_ALT_CURRENCY_CREATE_SUCCESS: Fetched<{ altCurrency: Omit<AltCurrency, 'id'> }, { altCurrency: AltCurrency }>;
  FETCH_ALT_CURRENCY_DELETE_SUCCESS: Fetched<{ altCurrency: AltCurrency }>;
  FETCH_ALT_CURRENCY_UPDATE_SUCCESS: Fetched<{ altCurrency: AltCurrency }, { altCurrency: AltCurrency }>;
}
