import { randomUUID } from 'node:crypto';
import type { Service, ServiceApplication, ServiceApplicationDraft } from '../../src/suite/services/types';
import { createCatalogueRoutes } from '../catalogue/routes';
import { findById, getPage, removeById } from '../lists';
import { requestPayment } from '../payments/window';
import { route } from '../router';
import { chargeOrder } from './charges';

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
    prepare: (service) => ({
      ...service,
      options: service.options.map((option) => ({
        ...option,
        moneyPriceDiscounted: option.isMoneyEnabled ? option.priceMoney : null,
      })),
    }),
  }),
  route('POST', '/service_applications/v1.0', ({ body, data, user }) => {
    const { paymentMethodId, serviceApplication: draft } = body<Order>();
    const service = findById(data.services, draft.serviceRef, 'EXCEPTION_SERVICE_NOT_FOUND');
    const order: ServiceApplication = {
      ...draft,
      createDate: new Date().toISOString(),
      id: randomUUID(),
      service,
      serviceOption: service.options.find(({ id }) => id === draft.serviceOptionRef),
      user,
      userRef: user.id,
    };
    Object.assign(order, chargeOrder(data, order, paymentMethodId));
    data.serviceApplications.unshift(order);
    const { transaction } = order;
    if (order.paymentType !== 'PAYMENT_TYPE_STRIPE' || !transaction) return {};
    transaction.status = 'PENDING';
    const id = requestPayment(data, {
      cardOwner: { organizationRef: order.organizationRef },
      fail: () => removeById(data.serviceApplications, order.id),
      pay: () => {
        transaction.status = 'APPROVED';
      },
    });
    return { paymentRequest: { id } };
  }),
  route('GET', '/service_applications/v1.0', ({ data, query }) => {
    const userRef = query.get('userRef');
    const { items, searchQueryNext } = getPage(
      data.serviceApplications.filter(
        (order) => order.organizationRef === query.get('organizationRef') && (!userRef || order.userRef === userRef),
      ),
      query,
    );
    return { searchQueryNext, serviceApplications: items };
  }),
];
