import type { PaymentMethod, PaymentMethodSetup } from '../../src/suite/payments/types';
import { getBillPayment } from '../bills/routes';
import { allowOwn, allowOwnCompany } from '../community/memberships';
import { getCreditOptionOffer } from '../credits/options';
import type { Data } from '../data';
import { getDeskOffer } from '../desks/routes';
import { getEventOffer } from '../events/routes';
import { findById, removeById, updateById } from '../lists';
import { getRoomOffer } from '../rooms/routes';
import { Refusal, route } from '../router';
import { getServiceOptionOffer } from '../services/charges';
import { addCard, type Card, type CardOwner } from './cards';
import { getPaymentOptions } from './options';
import { getPrice, type Offer } from './prices';
import { carryDefaults } from './sample';
import { getPaymentWindowUrl, requestPayment } from './window';

/** What can be bought, under the query's key that names it. */
const offers: Record<string, (data: Data, id: string, organizationRef: string) => Offer> = {
  creditOptionRef: getCreditOptionOffer,
  deskRef: getDeskOffer,
  eventRef: getEventOffer,
  roomRef: getRoomOffer,
  serviceOptionRef: getServiceOptionOffer,
};

/** Those that somebody has yet to verify in the payment window. */
function getSetups(data: Data, url: URL, userRef: string): PaymentMethodSetup[] {
  const setups = data.paymentSetups.filter((setup) => setup.userRef === userRef);
  for (const { isActionRequired: _, ...method } of setups) {
    const pay = () => {
      removeById(data.paymentSetups, method.id);
      data.cards.push({ ...method, isDefault: false, organizations: [] });
    };
    data.paymentRequests.set(method.id, { pay });
  }
  return setups.map((setup) => ({ ...setup, setupUrl: getPaymentWindowUrl(url) }));
}

function removeCard(data: Data, id: string) {
  removeById(data.cards, id);
  carryDefaults(data);
}

const setDefault = (data: Data, isOfOwner: (card: Card) => boolean, id: string) => {
  for (const card of data.cards.filter(isOfOwner)) card.isDefault = card.id === id;
  carryDefaults(data);
};

export const paymentRoutes = [
  route('GET', '/payments/v1.1/methods', ({ data, query, url, user }) => {
    const billId = query.get('billRef');
    if (billId) return getBillPayment(data, { billId, url, user });
    const [key, id] = [...query].find(([name]) => name in offers) ?? [];
    const offer = offers[key ?? '']?.(data, id ?? '', query.get('organizationRef') ?? '');
    if (!offer?.organizationRef) throw new Refusal('EXCEPTION_INVALID_PARAMS');
    const { organizationRef } = offer;
    const companyRef = query.get('companyRef') ?? undefined;
    const userRef = query.get('userRef') ?? user.id;
    return {
      paymentMethods: getPaymentOptions(data, { ...offer, companyRef, organizationRef, url, user, userRef }),
      price: getPrice(data, offer, userRef),
    };
  }),
  route('POST', '/payments/v1.1/methods', ({ body, data, url, user }) => {
    const owner = body<CardOwner>();
    const paymentMethodSetupId = requestPayment(data, { pay: () => addCard(data, user, owner) });
    return { paymentMethodSetupId, setupUrl: getPaymentWindowUrl(url) };
  }),
  route('PUT', '/payments/v1.1/methods/:id', ({ body, data, params }) => {
    const { paymentMethod } = body<{ paymentMethod: PaymentMethod }>();
    return { paymentMethod: updateById(data.cards, params.id, paymentMethod, 'EXCEPTION_PAYMENT_METHOD_NOT_VALID') };
  }),
  route('DELETE', '/payments/v1.1/setups/:id', ({ data, params }) => removeById(data.paymentSetups, params.id)),
  route('GET', '/settings/v1.0/payment_methods', ({ data, user }) => ({
    paymentMethods: data.cards.filter(({ companyRef, userRef }) => userRef === user.id && !companyRef),
  })),
  route('DELETE', '/settings/v1.0/payment_methods/:id', ({ data, params, user }) => {
    const card = findById(data.cards, params.id, 'EXCEPTION_PAYMENT_METHOD_NOT_VALID');
    if (card.userRef !== user.id) throw new Refusal('EXCEPTION_USER_HAS_NO_PERMISSION', 403);
    removeCard(data, params.id);
  }),
  route('GET', '/users/v1.1/:userRef/payment_methods', ({ data, params, query, url, user }) => {
    allowOwn(data, user, { organizationRef: query.get('organizationRef'), userRef: params.userRef });
    return {
      paymentMethods: data.cards.filter(
        ({ companyRef, organizationRef, userRef }) =>
          userRef === params.userRef && organizationRef === query.get('organizationRef') && !companyRef,
      ),
      paymentMethodSetups: getSetups(data, url, params.userRef),
    };
  }),
  route('GET', '/memberships/v1.3/:membershipId/payment_methods', ({ data, params, user }) => {
    const { organizationRef, userRef } = findById(data.memberships, params.membershipId, 'EXCEPTION_USER_NOT_FOUND');
    allowOwn(data, user, { organizationRef, userRef });
    const isOwn = (card: Card) => card.userRef === userRef && !card.companyRef;
    return { paymentMethods: data.cards.filter((card) => isOwn(card) && card.organizationRef === organizationRef) };
  }),
  route('PUT', '/memberships/v1.3/:membershipId/payment_methods/:id/default', ({ data, params }) => {
    const { userRef } = findById(data.memberships, params.membershipId, 'EXCEPTION_USER_NOT_FOUND');
    setDefault(data, (card) => card.userRef === userRef && !card.companyRef, params.id);
  }),
  route('GET', '/companies/v1.1/:companyId/payment_methods', ({ data, params, user }) => {
    allowOwnCompany(data, user, params.companyId);
    return {
      paymentMethods: data.cards.filter(({ companyRef }) => companyRef === params.companyId),
      paymentMethodSetups: [],
    };
  }),
  route('PUT', '/companies/v1.1/:companyId/payment_methods/:id/default', ({ data, params }) =>
    setDefault(data, ({ companyRef }) => companyRef === params.companyId, params.id),
  ),
  route('DELETE', '/companies/v1.1/:companyId/payment_methods/:id', ({ data, params }) => removeCard(data, params.id)),
];
