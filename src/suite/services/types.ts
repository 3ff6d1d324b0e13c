/*
 * Describes products, their options and orders, and the actions that report successful requests
 * about them. In each action the first argument of `Fetched` is what was asked, which reducers
 * read as `meta`, and the second is the answer, read as `payload`. Deletions have no second
 * argument, so reducers must find the entry through `meta`. Products point to their category, and
 * orders to a product and perhaps one of its options, by fields ending in `Ref`.
 */
import type { Fetched } from '@/store/actions';
import type { Category, Offer } from '@/suite/catalogue/types';
import type { PaymentType, PurchaseAnswer } from '@/suite/payments/types';
import type { User } from '@/suite/people/types';

export type ServiceApplicationType =
  | 'SERVICE_APPLICATION_TYPE_NONE'
  /** In the app, at no price. */
  | 'SERVICE_APPLICATION_TYPE_BY_EMAIL'
  | 'SERVICE_APPLICATION_TYPE_BY_LINK'
  | 'SERVICE_APPLICATION_TYPE_BY_PURCHASE';

export type ServiceApplyButtonType =
  /** "New Order". */
  | 'SERVICE_APPLY_BUTTON_TYPE_APPLY'
  | 'SERVICE_APPLY_BUTTON_TYPE_BUY'
  | 'SERVICE_APPLY_BUTTON_TYPE_CONTACT'
  | 'SERVICE_APPLY_BUTTON_TYPE_GET'
  | 'SERVICE_APPLY_BUTTON_TYPE_LEARN_MORE';

/** What one can buy of a product. An option that takes neither credits nor money is free. */
export interface ServiceOption {
  description?: string | null;
  id: string;
  /**
   * An option may take credits, money or both, so the checkout can offer one option as €24.00 or 8
   * credits.
   */
  isCreditsEnabled?: boolean;
  isMoneyEnabled?: boolean;
  /** The price for the signed-in person, which only the service sets. */
  moneyPriceDiscounted?: number | null;
  priceCredits?: number;
  priceMoney?: number;
  title: string;
}

/** A product of the network's shop. */
export interface Service extends Offer {
  applicationType: ServiceApplicationType;
  applyButtonType?: ServiceApplyButtonType;
  currencyCode: string;
  options: ServiceOption[];
  /**
   * The id of a category. Deleting that category removes the products that hold it here.
   */
  serviceCategoryRef: string;
}

/**
 * What is known before a product is created. The answer to its creation is a full `Service`, with
 * the two omitted fields.
 */
export type ServiceDraft = Omit<Service, 'id' | 'networkRef'>;

export type ServiceCategory = Category;

/** An order. */
export interface ServiceApplication {
  billItem?: { company?: { title?: string | null } | null; currencyCode: string; grossAmount: number } | null;
  comment?: string | null;
  createDate: string;
  id: string;
  organizationRef: string;
  paymentType?: PaymentType;
  quantity: number;
  /**
   * An order carries its product along, so showing one needs no lookup in the list of products.
   */
  service: Service;
  serviceOption?: ServiceOption | null;
  serviceOptionRef?: string | null;
  serviceRef: string;
  /**
   * May be missing or null. Two pieces at 8 credits give an amount of -16.
   */
  transaction?: {
    /** Signed, when it is an amount of credits. */
    amount: number;
    company?: { title?: string | null } | null;
    currencyCode?: string | null;
    paymentMethodLabel?: string | null;
    status?: string | null;
  } | null;
  user?: User | null;
  userRef: string;
}

/**
 * Holds no price: the client says what is ordered, how many and how it is paid, and what it has
 * cost comes back in the order's `transaction`.
 */
export type ServiceApplicationDraft = Pick<
  ServiceApplication,
  'comment' | 'organizationRef' | 'paymentType' | 'quantity' | 'serviceOptionRef' | 'serviceRef'
>;

interface ServicesAnswer {
  serviceCategories: ServiceCategory[];
  services: Service[];
}

export interface ServiceActions {
  FETCH_SERVICES_IN_CATEGORY_GET_SUCCESS: Fetched<{ serviceCategoryRef: string }, ServicesAnswer>;
  FETCH_SERVICES_IN_NETWORK_GET_SUCCESS: Fetched<{ networkRef: string }, ServicesAnswer>;
  /**
   * The payment method travels beside the order and isn't a field of it.
   */
  FETCH_SERVICE_APPLY_SUCCESS: Fetched<
    { paymentMethodId?: string; serviceApplication: ServiceApplicationDraft },
    PurchaseAnswer
  >;
  FETCH_SERVICE_CATEGORIES_GET_SUCCESS: Fetched<{ networkRef: string }, { serviceCategories: ServiceCategory[] }>;
  FETCH_SERVICE_CATEGORY_CREATE_SUCCESS: Fetched<
    { serviceCategory: Pick<ServiceCategory, 'networkRef' | 'title'> },
    { serviceCategory: ServiceCategory }
  >;
  FETCH_SERVICE_CATEGORY_DELETE_SUCCESS: Fetched<{ serviceCategoryId: string }>;
  FETCH_SERVICE_CATEGORY_GET_SUCCESS: Fetched<{ serviceCategoryId: string }, { serviceCategory: ServiceCategory }>;
  FETCH_SERVICE_CATEGORY_UPDATE_SUCCESS: Fetched<
    { serviceCategory: ServiceCategory; serviceCategoryId: string },
    { serviceCategory: ServiceCategory }
  >;
  FETCH_SERVICE_CREATE_SUCCESS: Fetched<{ service: ServiceDraft }, { service: Service }>;
  FETCH_SERVICE_DELETE_SUCCESS: Fetched<{ serviceId: string }>;
  /**
   * The category may be absent, so the reducer that stores it has to cope with undefined.
   */
  FETCH_SERVICE_GET_SUCCESS: Fetched<{ serviceId: string }, { service: Service; serviceCategory?: ServiceCategory }>;
  FETCH_SERVICE_UPDATE_SUCCESS: Fetched<{ service: Service; serviceId: string }, { service: Service }>;
}
