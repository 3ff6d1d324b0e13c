import type { Fetched } from '../../store/actions';
import type { VisibilityType } from '../organizations/types';
import type { PaymentType } from '../payments/types';
import type { User } from '../people/types';

export type ServiceApplicationType =
  | 'SERVICE_APPLICATION_TYPE_NONE'
  | 'SERVICE_APPLICATION_TYPE_BY_EMAIL'
  | 'SERVICE_APPLICATION_TYPE_BY_LINK'
  | 'SERVICE_APPLICATION_TYPE_BY_PURCHASE';

/** What one can buy of a product. An option that takes neither credits nor money is free. */
export interface ServiceOption {
  description?: string | null;
  id: string;
  isCreditsEnabled?: boolean;
  isMoneyEnabled?: boolean;
  /** The price for the signed-in person, which only the service sets. */
  moneyPriceDiscounted?: number | null;
  priceCredits?: number;
  priceMoney?: number;
  title: string;
}

/** A product of the network's shop. */
export interface Service {
  applicationLink?: string | null;
  applicationType: ServiceApplicationType;
  applyButtonType?: string;
  confirmationEmailEnabled?: boolean;
  coverUrl?: string | null;
  createDate?: string;
  currencyCode: string;
  description?: string | null;
  emailOrganization?: string | null;
  emailProvider?: string | null;
  id: string;
  imageKey?: string | null;
  isFeatured?: boolean;
  isPrivate?: boolean;
  /** The language of the description. */
  locale?: string | null;
  networkRef: string;
  options: ServiceOption[];
  /** The locations that show a private product. */
  organizationIds?: string[] | null;
  serviceCategoryRef: string;
  templateEmail?: string | null;
  title: string;
  updateDate?: string;
  visibilityType?: VisibilityType;
}

export interface ServiceCategory {
  createDate?: string;
  id: string;
  networkRef: string;
  title: string;
}

/** An order. */
export interface ServiceApplication {
  billItem?: { company?: { title?: string | null } | null; currencyCode: string; grossAmount: number } | null;
  comment?: string | null;
  createDate?: string;
  id: string;
  organizationRef: string;
  paymentType?: PaymentType;
  quantity: number;
  service?: Service | null;
  serviceOption?: ServiceOption | null;
  serviceOptionRef?: string | null;
  serviceRef: string;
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

interface ServicesAnswer {
  serviceCategories: ServiceCategory[];
  services: Service[];
}

export interface ServiceActions {
  FETCH_SERVICES_IN_CATEGORY_GET_SUCCESS: Fetched<{ serviceCategoryRef: string }, ServicesAnswer>;
  FETCH_SERVICES_IN_NETWORK_GET_SUCCESS: Fetched<{ networkRef: string }, ServicesAnswer>;
  FETCH_SERVICE_APPLY_SUCCESS: Fetched<void, { paymentRequest?: { id: string } | null }>;
  FETCH_SERVICE_CATEGORIES_GET_SUCCESS: Fetched<{ networkRef: string }, { serviceCategories: ServiceCategory[] }>;
  FETCH_SERVICE_CATEGORY_CREATE_SUCCESS: Fetched<
    { serviceCategory: Omit<ServiceCategory, 'id'> },
    { serviceCategory: ServiceCategory }
  >;
  FETCH_SERVICE_CATEGORY_DELETE_SUCCESS: Fetched<{ serviceCategoryId: string }>;
  FETCH_SERVICE_CATEGORY_GET_SUCCESS: Fetched<{ serviceCategoryId: string }, { serviceCategory: ServiceCategory }>;
  FETCH_SERVICE_CATEGORY_UPDATE_SUCCESS: Fetched<
    { serviceCategory: ServiceCategory; serviceCategoryId: string },
    { serviceCategory: ServiceCategory }
  >;
  FETCH_SERVICE_CREATE_SUCCESS: Fetched<{ service: Omit<Service, 'id'> }, { service: Service }>;
  FETCH_SERVICE_DELETE_SUCCESS: Fetched<{ serviceId: string }>;
  FETCH_SERVICE_GET_SUCCESS: Fetched<{ serviceId: string }, { service: Service; serviceCategory?: ServiceCategory }>;
  FETCH_SERVICE_UPDATE_SUCCESS: Fetched<{ service: Service; serviceId: string }, { service: Service }>;
}
