/*
 * Prices what can be bought, lists the methods that may pay for it, and keeps the cards of people
 * and companies. A new card is not stored at once: a request goes into data.paymentRequests, and
 * its pay callback stores the card when the payment window reports success. Routes that change or
 * remove one card look it up through findCard, which checks rights first. When a card is removed
 * or made the default, carryDefaults must follow, because members and companies hold their default
 * card themselves.
 */
import type { PaymentMethod, PaymentMethodSetup } from '@/suite/payments/types';
import type { User } from '@/suite/people/types';
import { getBillPayment } from '../bills/routes';
import { getCreditOptionOffer } from '../credits/options';
import type { Data } from '../data';
import { getDeskOffer } from '../desks/routes';
import { getEventOffer } from '../events/routes';
import { findById, removeById } from '../lists';
import { allowOwn, allowOwnCompany } from '../rights';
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
  // Listing has an effect: each call registers a payment request under the setup's own id,
  // replacing the one from the call before. Without it the window would find nothing to finish for
  // that id.
  const setups = data.paymentSetups.filter((setup) => setup.userRef === userRef);
  // Taking isActionRequired out here keeps it off the card that is made from the rest.
  for (const { isActionRequired: _, ...method } of setups) {
    // The setup becomes a card with the same id. It is not a default, so the owner's present
    // default stays and carryDefaults need not run.
    const pay = () => {
      removeById(data.paymentSetups, method.id);
      data.cards.push({ ...method, isDefault: false, organizations: [] });
    };
    // With no cancel callback, the request is passed over by cancelUnpaid and does not run out.
    data.paymentRequests.set(method.id, { pay });
  }
  return setups.map((setup) => ({ ...setup, setupUrl: getPaymentWindowUrl(url) }));
}

/**
 * A company's cards belong together whoever added them, and a personal card matches only cards
 * without a company. In the sample data the two cards of kiln-studio share an owner, while
 * visa-of-nora stands apart although all three have the userRef nora.
 */
const isSameOwner = (first: Card, second: Card) =>
  first.companyRef ? first.companyRef === second.companyRef : !second.companyRef && first.userRef === second.userRef;

/** The card, for its owner or whoever runs the location. */
function findCard(data: Data, user: User, id: string): Card {
  const card = findById(data.cards, id, 'EXCEPTION_PAYMENT_METHOD_NOT_VALID');
  // For a company's card the right comes from the company, not from the userRef of the person who
  // added it.
  if (card.companyRef) allowOwnCompany(data, user, card.companyRef);
  else allowOwn(data, user, card);
  return card;
}

/**
 * The path's type demands :cardId at its end, since the handler reads that parameter.
 */
const removing = (path: `${string}/:cardId`) =>
  route('DELETE', path, ({ data, params, user }) => {
    // findCard runs before the removal, so a user without the right is refused while the card is
    // still there.
    removeById(data.cards, findCard(data, user, params.cardId).id);
    // If the default was removed, its owner is left without one: no other card moves up.
    carryDefaults(data);
  });

const settingDefault = (path: `${string}/:cardId/default`) =>
  route('PUT', path, ({ data, params, user }) => {
    const chosen = findCard(data, user, params.cardId);
    // The comparison is by identity, so findCard has to hand back the very object in data.cards.
    // Choosing account-of-kiln-studio turns amex-of-kiln-studio off and leaves visa-of-nora alone.
    for (const card of data.cards.filter((each) => isSameOwner(chosen, each))) card.isDefault = card === chosen;
    carryDefaults(data);
  });

export const paymentRoutes = [
  route('GET', '/payments/v1.1/methods', ({ data, query, url, user }) => {
    const billId = query.get('billRef');
    // A bill takes precedence: with billRef present, the other keys are not looked at.
    if (billId) return getBillPayment(data, { billId, url, user });
    // The first key of the query that names an offer decides. Without one, key and id stay
    // undefined and the request is refused below.
    const [key, id] = [...query].find(([name]) => name in offers) ?? [];
    const offer = offers[key ?? '']?.(data, id ?? '', query.get('organizationRef') ?? '');
    if (!offer?.organizationRef) throw new Refusal('EXCEPTION_INVALID_PARAMS');
    const { organizationRef } = offer;
    const companyRef = query.get('companyRef') ?? undefined;
    // Without a userRef, options and price are worked out for the person who asks.
    const userRef = query.get('userRef') ?? user.id;
    return {
      paymentMethods: getPaymentOptions(data, { ...offer, companyRef, organizationRef, url, user, userRef }),
      price: getPrice(data, offer, userRef),
    };
  }),
  route('POST', '/payments/v1.1/methods', ({ body, data, url, user }) => {
    const owner = body<CardOwner>();
    // The right is checked now, before a request exists, as the window only runs the callback.
    if (owner.companyRef) allowOwnCompany(data, user, owner.companyRef);
    const paymentMethodSetupId = requestPayment(data, { pay: () => addCard(data, user, owner) });
    return { paymentMethodSetupId, setupUrl: getPaymentWindowUrl(url) };
  }),
  route('PUT', '/payments/v1.1/methods/:id', ({ body, data, params, user }) => ({
    paymentMethod: Object.assign(
      findCard(data, user, params.id),
      body<{ paymentMethod: PaymentMethod }>().paymentMethod,
    ),
  })),
  route('DELETE', '/payments/v1.1/setups/:id', ({ data, params, user }) => {
    const setup = findById(data.paymentSetups, params.id, 'EXCEPTION_PAYMENT_METHOD_NOT_VALID');
    // The setup is looked up first because its own userRef and organizationRef decide who may
    // remove it.
    allowOwn(data, user, setup);
    removeById(data.paymentSetups, setup.id);
  }),
  route('GET', '/settings/v1.0/payment_methods', ({ data, user }) => ({
    paymentMethods: data.cards.filter(({ companyRef, userRef }) => userRef === user.id && !companyRef),
  })),
  removing('/settings/v1.0/payment_methods/:cardId'),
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
    // The membership yields both person and location, so the path needs no more than its id.
    const { organizationRef, userRef } = findById(data.memberships, params.membershipId, 'EXCEPTION_USER_NOT_FOUND');
    allowOwn(data, user, { organizationRef, userRef });
    // Company cards carry the userRef of a person too, so they must be left out here.
    const isOwn = (card: Card) => card.userRef === userRef && !card.companyRef;
    return { paymentMethods: data.cards.filter((card) => isOwn(card) && card.organizationRef === organizationRef) };
  }),
  settingDefault('/memberships/v1.3/:membershipId/payment_methods/:cardId/default'),
  route('GET', '/companies/v1.1/:companyId/payment_methods', ({ data, params, user }) => {
    allowOwnCompany(data, user, params.companyId);
    // Setups are found by person, so a company answers with an empty list.
    return {
      paymentMethods: data.cards.filter(({ companyRef }) => companyRef === params.companyId),
      paymentMethodSetups: [],
    };
  }),
  settingDefault('/companies/v1.1/:companyId/payment_methods/:cardId/default'),
  removing('/companies/v1.1/:companyId/payment_methods/:cardId'),
];
