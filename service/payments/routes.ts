import { randomUUID } from 'node:crypto';
import type { Membership, Organization } from '../../src/suite/organizations/types';
import type { PaymentOption, Price } from '../../src/suite/payments/types';
import type { User } from '../../src/suite/people/types';
import { isAdmin } from '../community/memberships';
import type { Data } from '../data';
import { findById, removeById } from '../lists';
import { findRoom } from '../rooms/routes';
import { Refusal, route } from '../router';
import { getPaymentWindowUrl, requestPayment } from './window';

/** A saved card, of a person or of a company. */
export interface Card {
  card: { type: string };
  companyRef?: string;
  id: string;
  isDefault: boolean;
  label: string;
  mask: string;
  organizationRef: string;
  organizations: string[];
  type: 'card';
  userRef: string;
}

type Option = Omit<PaymentOption, 'id'>;

/** Members of the network's other locations can spend a part of their credits. */
function getCreditOptions(data: Data, { creditsBranchQuote = 0, id }: Organization, userRef: string): Option[] {
  const isUsable = (membership: Membership) =>
    membership.userRef === userRef && (membership.organizationRef === id || creditsBranchQuote > 0);
  return data.memberships.filter(isUsable).flatMap((membership) => {
    const isHere = membership.organizationRef === id;
    const account = (balance: number) => ({
      balance: isHere ? balance : (balance * creditsBranchQuote) / 100,
      creditsEmoji: data.network.creditsEmoji,
      membershipRefOwner: String(membership.id),
      organizationRef: membership.organizationRef,
      organizationTitle: data.organizations.find((home) => home.id === membership.organizationRef)?.title,
      ...(!isHere && { balanceInBranch: balance, quotePercent: creditsBranchQuote }),
    });
    const company = data.companies.find((known) => known.id === membership.companyRef);
    const personal: Option = { ...account(membership.creditsBalance ?? 0), type: 'PAYMENT_TYPE_CREDITS_PERSONAL' };
    if (!company) return [personal];
    const { creditsBalance, title: companyTitle } = company;
    return [personal, { ...account(creditsBalance ?? 0), companyTitle, type: 'PAYMENT_TYPE_CREDITS_COMPANY' }];
  });
}

/** Whoever belongs to a company puts things on its bill, if it lets them. */
function getBillOptions(data: Data, { currencyCode, id }: Organization, userRef: string): Option[] {
  const membership = data.memberships.find((own) => own.userRef === userRef && own.organizationRef === id);
  if (!membership) return [];
  const bill = { currencyCode, membershipRefOwner: String(membership.id) };
  const company = data.companies.find((known) => known.id === membership.companyRef);
  if (!company) return [{ ...bill, type: 'PAYMENT_TYPE_USER_BILL' }];
  const isAllowed = membership.companyPermission === 'USER_TEAM_ADMIN' || company.billMembersRoomBooking;
  return isAllowed ? [{ ...bill, type: 'PAYMENT_TYPE_CHARGE_CARD' }] : [];
}

interface Purchase {
  organization: Organization;
  price: Price;
  url: URL;
  user: User;
  /** Whom it is for. */
  userRef: string;
}

/** In which ways a price may be paid at a location. */
function getOptions(data: Data, { organization, price, url, user, userRef }: Purchase): Option[] {
  if (!price.credits && !price.money) return [{ type: 'PAYMENT_TYPE_FREE' }];
  const { currencyCode, id } = organization;
  const options = price.credits ? getCreditOptions(data, organization, userRef) : [];
  if (price.money) {
    const cards = data.cards.filter((card) => card.userRef === userRef && card.organizationRef === id);
    for (const { id: paymentMethodId, label } of cards) {
      options.push({ label, paymentMethodId, type: 'PAYMENT_TYPE_STRIPE_CARD' });
    }
    options.push(...getBillOptions(data, organization, userRef));
    options.push({ paymentUrl: getPaymentWindowUrl(url), type: 'PAYMENT_TYPE_STRIPE' });
    if (isAdmin(data, user, id)) options.push({ currencyCode, type: 'PAYMENT_TYPE_EXTERNAL' });
  }
  return options;
}

function addCard(
  data: Data,
  user: User,
  { companyRef, organizationRef }: Pick<Card, 'companyRef' | 'organizationRef'>,
) {
  const mask = String(4242 + data.cards.length);
  data.cards.push({
    card: { type: 'visa' },
    companyRef,
    id: randomUUID(),
    isDefault: !data.cards.some((card) => card.userRef === user.id),
    label: `Visa •••• ${mask}`,
    mask,
    organizationRef,
    organizations: data.organizations.filter(({ id }) => id === organizationRef).map(({ title }) => title),
    type: 'card',
    userRef: user.id,
  });
}

const setDefault = (data: Data, isOfOwner: (card: Card) => boolean, id: string) => {
  for (const card of data.cards.filter(isOfOwner)) card.isDefault = card.id === id;
};

export const paymentRoutes = [
  route('GET', '/payments/v1.1/methods', ({ data, query, url, user }) => {
    const room = findRoom(data, query.get('roomRef') ?? '');
    const organization = findById(data.organizations, room.organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
    const price = {
      credits: room.isCreditsEnabled ? room.priceCredits : null,
      money: room.isMoneyEnabled ? room.moneyPriceDiscounted : null,
    };
    const userRef = query.get('userRef') ?? user.id;
    return { paymentMethods: getOptions(data, { organization, price, url, user, userRef }), price };
  }),
  route('POST', '/payments/v1.1/methods', ({ body, data, url, user }) => {
    const owner = body<Pick<Card, 'companyRef' | 'organizationRef'>>();
    const paymentMethodSetupId = requestPayment(data, { pay: () => addCard(data, user, owner) });
    return { paymentMethodSetupId, setupUrl: getPaymentWindowUrl(url) };
  }),
  route('GET', '/settings/v1.0/payment_methods', ({ data, user }) => ({
    paymentMethods: data.cards.filter(({ companyRef, userRef }) => userRef === user.id && !companyRef),
  })),
  route('DELETE', '/settings/v1.0/payment_methods/:id', ({ data, params, user }) => {
    const card = findById(data.cards, params.id, 'EXCEPTION_PAYMENT_METHOD_NOT_VALID');
    if (card.userRef !== user.id) throw new Refusal('EXCEPTION_USER_HAS_NO_PERMISSION', 403);
    removeById(data.cards, params.id);
  }),
  route('GET', '/users/v1.1/:userRef/payment_methods', ({ data, params, query }) => ({
    paymentMethods: data.cards.filter(
      ({ companyRef, organizationRef, userRef }) =>
        userRef === params.userRef && organizationRef === query.get('organizationRef') && !companyRef,
    ),
    paymentMethodSetups: [],
  })),
  route('PUT', '/memberships/v1.3/:membershipId/payment_methods/:id/default', ({ data, params }) => {
    const { userRef } = findById(data.memberships, params.membershipId, 'EXCEPTION_USER_NOT_FOUND');
    setDefault(data, (card) => card.userRef === userRef && !card.companyRef, params.id);
  }),
  route('GET', '/companies/v1.1/:companyId/payment_methods', ({ data, params }) => ({
    paymentMethods: data.cards.filter(({ companyRef }) => companyRef === params.companyId),
    paymentMethodSetups: [],
  })),
  route('PUT', '/companies/v1.1/:companyId/payment_methods/:id/default', ({ data, params }) =>
    setDefault(data, ({ companyRef }) => companyRef === params.companyId, params.id),
  ),
  route('DELETE', '/companies/v1.1/:companyId/payment_methods/:id', ({ data, params }) =>
    removeById(data.cards, params.id),
  ),
];
