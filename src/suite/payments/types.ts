import type { Fetched } from '@/store/actions';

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

/** One way to pay for something that is about to be bought. */
export interface PaymentOption {
  /** Credits that can be spent, where credits pay. */
  balance?: number;
  /** What is left of the credits in their own location. */
  balanceInBranch?: number;
  /** The company whose credits these are. */
  companyTitle?: string | null;
  creditsEmoji?: string | null;
  /** Of a price that may be typed. */
  currencyCode?: string;
  /** Made when the options arrive: the service sends none. */
  id: string;
  isCreditsPurchaseAvailable?: boolean;
  isCreditsPurchaseAvailableByCompanyManager?: boolean;
  /** The saved card, as the service names it. */
  label?: string | null;
  /** The membership that pays, where credits or a bill do. */
  membershipRefOwner?: string | null;
  /** The location whose credits these are. */
  organizationRef?: string;
  organizationTitle?: string | null;
  /** The saved card to charge. */
  paymentMethodId?: string;
  /** The gateway's page. */
  paymentUrl?: string;
  /** How many percent of another location's credits can be spent here. */
  quotePercent?: number;
  type: PaymentType;
}

/** What the service says of a purchase. */
export interface PurchaseAnswer {
  /** Only of one that an earlier try has made, whose own answer got lost. */
  isPaid?: boolean;
  /** Of what is left to the payment window. */
  paymentRequest?: { id: string } | null;
}

/** For one unit of what is bought, such as an hour of a room. Without a price it can't be paid that way. */
export interface Price {
  credits?: number | null;
  money?: number | null;
}

/** What a checkout offers. */
export interface PaymentOptions {
  paymentMethods: PaymentOption[];
  price: Price;
}

/** A second currency in which a location bills some of its members and companies. */
export interface AltCurrency {
  currencyCode: string;
  /** Units of this currency for one of the location's own. */
  exchangeRate: number;
  id: string;
  isAutoUpdate?: boolean;
  organizationRef: string;
}

/** Who in a company may pay with its saved method. */
export type PaymentMethodPermission = 'none' | 'companyManagers' | 'everyone';

/** What a row shows of a card or bank account; another `type` may come too. */
export interface PaymentMethodLook {
  bankAccount?: { type?: string | null } | null;
  card?: { type?: string | null } | null;
  label?: string | null;
  type: string;
}

/** A card or bank account that the payment gateway keeps for a member or a company. */
export interface PaymentMethod extends PaymentMethodLook {
  id: string;
  /** The one that bills are charged to. */
  isDefault?: boolean;
  mask?: string | null;
  /** The titles of the locations that charge it; only the person's own list says them. */
  organizations?: string[];
  /** Of a company's method, by what is bought. */
  permissions?: { [feature: string]: PaymentMethodPermission };
}

/** A method that is still being added. */
export interface PaymentMethodSetup extends PaymentMethodLook {
  id: string;
  /** The person has to verify it at the gateway. */
  isActionRequired?: boolean;
  setupUrl: string;
}

/** What a member or a company has at a location. */
export interface PaymentMethodLists {
  paymentMethodSetups: PaymentMethodSetup[];
  paymentMethods: PaymentMethod[];
}

export interface PaymentActions {
  FETCH_ALT_CURRENCY_CREATE_SUCCESS: Fetched<{ altCurrency: Omit<AltCurrency, 'id'> }, { altCurrency: AltCurrency }>;
  FETCH_ALT_CURRENCY_DELETE_SUCCESS: Fetched<{ altCurrency: AltCurrency }>;
  FETCH_ALT_CURRENCY_UPDATE_SUCCESS: Fetched<{ altCurrency: AltCurrency }, { altCurrency: AltCurrency }>;
}
