/*
 * Serves the shop's products and the orders placed for them. The catalogue's shared routes are
 * fitted to services by a few small functions, and two routes for orders follow. Placing an order
 * checks, charges and then stores it, so that whatever is refused on the way never reaches the
 * list of orders.
 */
import { randomUUID } from 'node:crypto';
import type { Service, ServiceApplication, ServiceApplicationDraft } from '@/suite/services/types';
import { allowFeature } from '../account/visibility';
import { createCatalogueRoutes } from '../catalogue/routes';
import { findById, getPage } from '../lists';
import { refuseUnoffered } from '../payments/options';
import { getPrice } from '../payments/prices';
import { allowOwn } from '../rights';
import { route } from '../router';
import { chargeOrder, getOffer, getServiceOptionOffer } from './charges';

/**
 * The payment method travels beside the draft, not within it, so spreading the draft into an order
 * doesn't store it.
 */
interface Order {
  paymentMethodId?: string;
  serviceApplication: ServiceApplicationDraft;
}

export const serviceRoutes = [
  ...createCatalogueRoutes<Service>({
    getCategories: ({ serviceCategories }) => serviceCategories,
    getCategoryRef: ({ serviceCategoryRef }) => serviceCategoryRef,
    getOffers: ({ services }) => services,
    getSubject: (id) => ({ serviceRef: id, type: 'NOTIFICATION_TYPE_SERVICE' }),
    missing: 'EXCEPTION_SERVICE_NOT_FOUND',
    name: 'service',
    // The discounted price belongs to whoever is looking, so it is worked out for each answer and
    // put on copies, and the stored options stay without it.
    present: (data, service, user) => ({
      ...service,
      options: service.options.map((option) => ({
        ...option,
        moneyPriceDiscounted: getPrice(data, getOffer(option), user?.id).money,
      })),
    }),
  }),
  route('POST', '/service_applications/v1.0', ({ body, data, url, user }) => {
    const { paymentMethodId, serviceApplication: draft } = body<Order>();
    const service = findById(data.services, draft.serviceRef, 'EXCEPTION_SERVICE_NOT_FOUND');
    const { organizationRef, paymentType, serviceOptionRef } = draft;
    allowFeature(data, user, organizationRef, 'services');
    // What is given away has no price, whatever its options cost.
    const isFree =
      service.applicationType === 'SERVICE_APPLICATION_TYPE_BY_EMAIL' && paymentType === 'PAYMENT_TYPE_FREE';
    // A product without options, like the House Bicycle, has no offer to check.
    if (serviceOptionRef && !isFree) {
      const offer = getServiceOptionOffer(data, serviceOptionRef, organizationRef);
      refuseUnoffered(data, { ...offer, url, user, userRef: user.id }, { paymentMethodId, paymentType });
    }
    // The draft is spread first, so an id, date or user sent along with it is replaced by the ones
    // set here.
    const order: ServiceApplication = {
      ...draft,
      createDate: new Date().toISOString(),
      id: randomUUID(),
      service,
      serviceOption: service.options.find(({ id }) => id === draft.serviceOptionRef),
      user,
      userRef: user.id,
    };
    const paymentRequest = chargeOrder(data, order, paymentMethodId);
    // Goes to the front, since the list runs from the latest to the oldest, as it does in the
    // sample.
    data.serviceApplications.unshift(order);
    return { paymentRequest };
  }),
  route('GET', '/service_applications/v1.0', ({ data, query, user }) => {
    const userRef = query.get('userRef');
    // Without a userRef the request is for everybody's orders at the location, so the missing
    // value is passed on to the check as well.
    allowOwn(data, user, { organizationRef: query.get('organizationRef'), userRef });
    // Filtered before it is cut into pages, so a page isn't thinned out by other people's orders.
    const { items, searchQueryNext } = getPage(
      data.serviceApplications.filter(
        (order) => order.organizationRef === query.get('organizationRef') && (!userRef || order.userRef === userRef),
      ),
      query,
    );
    return { searchQueryNext, serviceApplications: items };
  }),
];
