/*
 * Defines the requests for reading, adding, changing and deleting payment methods of members and
 * companies. The three list requests share one reader, so callers get the same shape whoever the
 * owner is. Adding takes two steps: the service creates a setup with a URL, and the person
 * finishes it on the gateway's page. Requests that set a default or delete return nothing to read,
 * so callers must update their own lists.
 */
import { plain } from '@/store/request';
import { updating } from '@/store/updating';
import type { PaymentMethod, PaymentMethodLists } from '@/suite/payments/types';

/**
 * Makes both lists present whatever the service leaves out: an answer of {} becomes two empty
 * arrays. A null paymentMethods is covered too, while the default for paymentMethodSetups applies
 * to undefined alone.
 */
const readLists = ({ paymentMethodSetups = [], paymentMethods }: Partial<PaymentMethodLists>): PaymentMethodLists => ({
  paymentMethodSetups,
  paymentMethods: paymentMethods ?? [],
});

/** The signed-in person's own at a location. */
export const fetchUserPaymentMethodsGet = plain({
  path: '/users/v1.1/:userId/payment_methods',
  // The scope also carries userId, which belongs to the path; just the location goes into the
  // query.
  query: ({ organizationRef }: { organizationRef: string }) => ({ organizationRef }),
  answer: readLists,
});

export const fetchCompanyPaymentMethodsGet = plain({
  path: '/companies/v1.1/:companyId/payment_methods',
  answer: readLists,
});

/** Any member's, for administrators. */
export const fetchMembershipPaymentMethodsGet = plain({
  path: '/memberships/v1.3/:membershipId/payment_methods',
  answer: readLists,
});

interface Setup {
  paymentMethodSetupId: string;
  setupUrl: string;
}

/** Begins to add a card or an account, of a company if one is given; the gateway's page does the rest. */
export const fetchPaymentMethodCreate = plain({
  method: 'POST',
  path: '/payments/v1.1/methods',
  // Without a companyRef the key is undefined, and JSON leaves such a key out.
  body: ({ companyRef, organizationRef }: { companyRef?: string; organizationRef: string }) => ({
    companyRef,
    organizationRef,
  }),
  answer: ({ paymentMethodSetupId, setupUrl }: Setup): Setup => ({ paymentMethodSetupId, setupUrl }),
});

/**
 * The whole method is sent, not just the changed fields, and its own id completes the path.
 */
const sendPaymentMethod = plain({
  method: 'PUT',
  path: '/payments/v1.1/methods/:paymentMethod.id',
  body: ({ paymentMethod }: { paymentMethod: PaymentMethod }) => ({ paymentMethod }),
  answer: (body: { paymentMethod: PaymentMethod }) => body,
});

/** Of a company's method. */
export const fetchPaymentMethodUpdate = updating(
  'paymentMethod',
  async ({ companyId, paymentMethodId }: { companyId: string; paymentMethodId: string }) => {
    // Looks the method up in the company's full list. An id that isn't there gives an undefined
    // paymentMethod.
    const { paymentMethods } = await fetchCompanyPaymentMethodsGet({ companyId });
    return { paymentMethod: paymentMethods.find(({ id }) => id === paymentMethodId) };
  },
  sendPaymentMethod,
);

export const fetchMembershipPaymentMethodSetDefault = plain({
  method: 'PUT',
  path: '/memberships/v1.3/:membershipId/payment_methods/:paymentMethodId/default',
  answer: 'ignored',
});

export const fetchCompanyPaymentMethodSetDefault = plain({
  method: 'PUT',
  path: '/companies/v1.1/:companyId/payment_methods/:paymentMethodId/default',
  answer: 'ignored',
});

export const fetchPaymentMethodDelete = plain({
  method: 'DELETE',
  path: '/settings/v1.0/payment_methods/:paymentMethodId',
  answer: 'ignored',
});

export const fetchCompanyPaymentMethodDelete = plain({
  method: 'DELETE',
  path: '/companies/v1.1/:companyId/payment_methods/:paymentMethodId',
  answer: 'ignored',
});

/**
 * Setups have a path and an id of their own; a saved method's id doesn't belong here.
 */
export const fetchPaymentMethodSetupDelete = plain({
  method: 'DELETE',
  path: '/payments/v1.1/setups/:paymentMethodSetupId',
  answer: 'ignored',
});
