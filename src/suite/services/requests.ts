/*
 * Describes the requests for products, their categories and their orders. Those made with
 * `dispatching` name the action type that goes with their answer, while those made with `plain`
 * are called directly and return the answer to the caller. Updates pair a way to fetch the present
 * record with a way to send the new one. Requests that create something also say how to find one
 * that was already made, which for orders takes a comparison of its own.
 */
import { defineMessage } from 'react-intl';
import { agreesWith, inList, toMade } from '@/store/creations/made';
import { dispatching, plain } from '@/store/request';
import type { Thunk } from '@/store/store';
import { updating } from '@/store/updating';
import { getGateway } from '@/suite/payments/reservation';
import type { ServiceApplication, ServiceCategory } from './types';

export const fetchServicesByNetworkRefGet = dispatching('FETCH_SERVICES_IN_NETWORK_GET_SUCCESS', {
  path: '/services/v1.0',
  list: 'services',
  query: ({ networkRef }) => ({ networkRef }),
});

/**
 * Same path as the request by network; only the query and the action type tell them apart.
 */
export const fetchServicesByCategoryRefGet = dispatching('FETCH_SERVICES_IN_CATEGORY_GET_SUCCESS', {
  path: '/services/v1.0',
  list: 'services',
  query: ({ serviceCategoryRef }) => ({ serviceCategoryRef }),
  // Names the category as the record to remove, since it is what was asked for; the products
  // aren't mentioned.
  gone: ({ serviceCategoryRef: id }) => ({ type: 'RECORD_REMOVE', id, list: 'serviceCategories' }),
});

export const fetchServiceGet = dispatching('FETCH_SERVICE_GET_SUCCESS', {
  path: '/services/v1.0/:serviceId',
  gone: ({ serviceId: id }) => ({ type: 'RECORD_REMOVE', id, list: 'services' }),
});

/**
 * An earlier product is looked for in the list of its own category, by title. Without a category
 * the reference sent is an empty text.
 */
export const fetchServiceCreate = dispatching('FETCH_SERVICE_CREATE_SUCCESS', {
  method: 'POST',
  path: '/services/v1.0',
  body: ({ service }) => ({ service }),
  creates: {
    name: 'service',
    label: defineMessage({ defaultMessage: 'Product' }),
    find: inList(
      (service) => fetchServicesByCategoryRefGet({ serviceCategoryRef: service.serviceCategoryRef ?? '' }),
      'services',
      ['title'],
    ),
  },
});

const sendService = dispatching('FETCH_SERVICE_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/services/v1.0/:serviceId',
  body: ({ service }) => ({ service }),
});

/**
 * Callers use this one; `sendService` stays private to the module, so that an update goes through
 * `updating` with a fetch of the product at hand.
 */
export const fetchServiceUpdate = updating('service', fetchServiceGet, sendService);

export const fetchServiceDelete = dispatching('FETCH_SERVICE_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/services/v1.0/:serviceId',
  answer: 'ignored',
});

export const fetchServiceTranslation = plain({
  path: '/services/v1.0/:serviceId/translation',
  // `serviceId` is in the type because the path needs it, but only `locale` goes into the query.
  query: ({ locale }: { locale: string; serviceId: string }) => ({ locale }),
  answer: (body: { text: string }) => body,
});

export const fetchServiceApplicationCreate = dispatching('FETCH_SERVICE_APPLY_SUCCESS', {
  method: 'POST',
  path: '/service_applications/v1.0',
  body: ({ paymentMethodId, serviceApplication }) => ({ paymentMethodId, serviceApplication }),
  creates: {
    name: 'serviceApplication',
    label: defineMessage({ defaultMessage: 'Order' }),
    getGateway: ({ serviceApplication }) => getGateway(serviceApplication.paymentType),
    // Leaves the payment type out, so two orders that differ only in how they are paid have the
    // same subject.
    subject: ({ serviceApplication: { paymentType: _, ...order } }) => order,
    // Looks among the person's orders in this organization for one that matches.
    // `fetchServiceApplicationsGet` is defined further down, which works because this runs only
    // when called, after the module has loaded.
    find:
      ({ serviceApplication: order }) =>
      async (_dispatch, getState) => {
        const { userRef } = getState().settingsReducers;
        const { organizationRef } = order;
        // Awaited without dispatch, as it is a plain request, so the orders fetched here are used
        // only for the comparison.
        const { serviceApplications } = await fetchServiceApplicationsGet({ organizationRef, userRef });
        // One for the payment window costs nothing until it is paid there.
        const isPaid = ({ paymentType, transaction }: ServiceApplication) =>
          !getGateway(paymentType) || transaction?.status === 'APPROVED';
        // Payment type isn't compared. An order of 2 pieces doesn't match an earlier one of 1, and
        // another comment makes it a different order too.
        const isSame = agreesWith(order, 'comment', 'quantity', 'serviceOptionRef', 'serviceRef');
        // Unpaid orders are dropped first. Of two equal orders through the payment window, one
        // pending and one approved, only the approved one is left, which is why `isPaid` can be
        // true for whatever remains.
        return toMade(serviceApplications.filter(isPaid).filter(isSame), () => ({ isPaid: true }));
      },
  },
});

interface ApplicationsPage {
  searchQueryNext?: string | null;
  serviceApplications: ServiceApplication[];
}

/** Orders, the newest first. */
export const fetchServiceApplicationsGet = plain({
  path: '/service_applications/v1.0',
  list: 'serviceApplications',
  // Without `userRef` the query names only the organization.
  query: ({ organizationRef, userRef }: { organizationRef: string; userRef?: string }) => ({
    organizationRef,
    userRef,
  }),
  answer: (body: ApplicationsPage) => body,
});

export const fetchServiceCategoriesGet = dispatching('FETCH_SERVICE_CATEGORIES_GET_SUCCESS', {
  path: '/service_categories/v1.0',
  list: 'serviceCategories',
  query: ({ networkRef }) => ({ networkRef }),
});

/**
 * Titles are compared within the categories of one network, so the new category has to carry its
 * `networkRef`.
 */
export const fetchServiceCategoryCreate = dispatching('FETCH_SERVICE_CATEGORY_CREATE_SUCCESS', {
  method: 'POST',
  path: '/service_categories/v1.0',
  body: ({ serviceCategory }) => ({ serviceCategory }),
  creates: {
    name: 'serviceCategory',
    label: defineMessage({ defaultMessage: 'Category' }),
    find: inList((category) => fetchServiceCategoriesGet({ networkRef: category.networkRef }), 'serviceCategories', [
      'title',
    ]),
  },
});

/**
 * The id picks the category and fills the path; the network is needed to fetch the list it is
 * picked from.
 */
interface OfCategory {
  serviceCategoryId: string;
  networkRef: string;
}

const sendServiceCategory = dispatching('FETCH_SERVICE_CATEGORY_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/service_categories/v1.0/:serviceCategoryId',
  body: ({ serviceCategory }) => ({ serviceCategory }),
});

/**
 * The present category is taken from the list of its network, fetched anew through the store. When
 * the id isn't in that list, `serviceCategory` is undefined, which the return type allows for.
 */
export const fetchServiceCategoryUpdate = updating(
  'serviceCategory',
  ({ serviceCategoryId, networkRef }: OfCategory): Thunk<Promise<{ serviceCategory?: ServiceCategory }>> =>
    async (dispatch) => {
      const { serviceCategories } = await dispatch(fetchServiceCategoriesGet({ networkRef }));
      return { serviceCategory: serviceCategories.find(({ id }) => id === serviceCategoryId) };
    },
  sendServiceCategory,
);

export const fetchServiceCategoryDelete = dispatching('FETCH_SERVICE_CATEGORY_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/service_categories/v1.0/:serviceCategoryId',
  answer: 'ignored',
});
