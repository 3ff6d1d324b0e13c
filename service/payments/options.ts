import type { Membership } from '@/suite/organizations/types';
import type { PaymentOption, PaymentType } from '@/suite/payments/types';
import type { User } from '@/suite/people/types';
import { type CreditOwner, getSpendable } from '../credits/ledger';
import type { Data } from '../data';
import { getAccountKey } from '../integrations/sample';
import { findById } from '../lists';
import { isAdmin } from '../rights';
import { Refusal } from '../router';
import type { Card } from './cards';
import { areas, getPrice, type Offer } from './prices';
import { getPaymentWindowUrl } from './window';

interface Buyer {
  /** Pays for itself: its members' own ways to pay aren't offered. */
  companyRef?: string;
  organizationRef: string;
  url: URL;
  /** Whom it is for. */
  userRef: string;
}

interface Purchase extends Buyer, Offer {
  organizationRef: string;
  user: User;
}

type Option = Omit<PaymentOption, 'id'>;

/** A ticket doesn't say whose credits pay: those from here do, and only without any those of another location. */
export function findTicketPayer({ memberships }: Data, organizationRef: string, userRef: string) {
  const own = memberships.filter((membership) => membership.userRef === userRef);
  return own.find((membership) => membership.organizationRef === organizationRef) ?? own[0];
}

/** Members of the network's other locations can spend a part of their credits, but not in its shop. */
function getCreditOptions(data: Data, { area, organizationRef, userRef }: Purchase): Option[] {
  const ticketPayer = area === 'events' ? findTicketPayer(data, organizationRef, userRef) : undefined;
  const isUsable = (membership: Membership) =>
    membership.userRef === userRef &&
    (!ticketPayer || membership === ticketPayer) &&
    (membership.organizationRef === organizationRef ||
      (area !== 'services' && getSpendable(data, membership, organizationRef).quotePercent));
  return data.memberships.filter(isUsable).flatMap((membership) => {
    const home = data.organizations.find((each) => each.id === membership.organizationRef);
    if (!home?.creditsEnabled) return [];
    const account = (owner: CreditOwner) => ({
      ...getSpendable(data, owner, organizationRef),
      creditsEmoji: data.network.creditsEmoji,
      membershipRefOwner: String(membership.id),
      organizationRef: membership.organizationRef,
      organizationTitle: home.title,
    });
    const company = data.companies.find((known) => known.id === membership.companyRef);
    const isSold = data.creditOptions.some(({ organizationRef }) => organizationRef === membership.organizationRef);
    const personal: Option = {
      ...account(membership),
      isCreditsPurchaseAvailable: isSold,
      type: 'PAYMENT_TYPE_CREDITS_PERSONAL',
    };
    if (!company) return [personal];
    const ofCompany: Option = {
      ...account(company),
      companyTitle: company.title,
      isCreditsPurchaseAvailable: isSold && membership.companyPermission === 'USER_TEAM_ADMIN',
      isCreditsPurchaseAvailableByCompanyManager: isSold,
      type: 'PAYMENT_TYPE_CREDITS_COMPANY',
    };
    return [personal, ofCompany];
  });
}

/** On the bill of one's own or of one's company, as far as their plans and the company let one. */
function getBillOptions(
  data: Data,
  { area, companyRef, organizationRef, userRef }: Purchase,
  currencyCode: string,
): Option[] {
  const { billed, billedByMembers } = areas[area];
  const membership = data.memberships.find((own) => own.userRef === userRef && own.organizationRef === organizationRef);
  if (!membership) return [];
  const bill = { currencyCode, membershipRefOwner: String(membership.id) };
  const company = data.companies.find(({ id }) => id === membership.companyRef);
  const isForCompany =
    company?.planPeriod &&
    company[billed] &&
    (membership.companyPermission === 'USER_TEAM_ADMIN' || company[billedByMembers]);
  return [
    ...(isForCompany ? [{ ...bill, type: 'PAYMENT_TYPE_CHARGE_CARD' as const }] : []),
    ...(!companyRef && membership.planPeriod && membership[billed]
      ? [{ ...bill, type: 'PAYMENT_TYPE_USER_BILL' as const }]
      : []),
  ];
}

/** A company says for each of its cards who may pay with it. */
function mayUseCard({ companyPermission }: Pick<Membership, 'companyPermission'>, permission = 'companyManagers') {
  return permission === 'everyone' || (permission === 'companyManagers' && companyPermission === 'USER_TEAM_ADMIN');
}

const gateways = {
  flow: 'PAYMENT_TYPE_FLOW',
  kakaopay: 'PAYMENT_TYPE_KAKAOPAY',
  paybox: 'PAYMENT_TYPE_PAYBOX',
  stripe: 'PAYMENT_TYPE_STRIPE',
  wayforpay: 'PAYMENT_TYPE_WAYFORPAY',
} as const satisfies Record<string, PaymentType>;

/** Those of them that keep cards. */
const cardTypes = {
  stripe: 'PAYMENT_TYPE_STRIPE_CARD',
  wayforpay: 'PAYMENT_TYPE_WAYFORPAY_CARD',
} as const satisfies Record<string, PaymentType>;

/** What is paid in the payment window. */
export const isGateway = (paymentType: PaymentType | undefined) =>
  Object.values<PaymentType | undefined>(gateways).includes(paymentType);

export const keepsCards = (paymentType: PaymentType | undefined) =>
  paymentType === gateways.stripe || paymentType === gateways.wayforpay;

/** Whether the location's account with a gateway is there, and switched on for something. */
function isOn(data: Data, vendor: string, organizationRef: string, gatewaySwitch: string) {
  const account = data.integrationAccounts.get(getAccountKey(vendor, organizationRef));
  return account?.connectionStatus === 'INTEGRATION_CONNECTION_STATUS_CONNECTED' && account[gatewaySwitch] === true;
}

/** How saved cards are charged, if they can be. */
export const getCardType = (data: Data, organizationRef: string, gatewaySwitch: string) =>
  (['stripe', 'wayforpay'] as const)
    .filter((vendor) => isOn(data, vendor, organizationRef, gatewaySwitch))
    .map((vendor) => cardTypes[vendor])[0];

/** Saved cards and the pages of gateways. */
export function getOnlineOptions(
  data: Data,
  { companyRef, organizationRef, url, userRef }: Buyer,
  { card, gateway }: { card?: string; gateway: string },
): Option[] {
  const cardType = getCardType(data, organizationRef, gateway);
  const membership = data.memberships.find((own) => own.userRef === userRef && own.organizationRef === organizationRef);
  const mayPay = (held: Card) => {
    if (!held.companyRef) return held.userRef === userRef && !companyRef;
    // Nobody pays their own bill with the company's card.
    const isForCompany = held.companyRef === membership?.companyRef && Boolean(card ?? companyRef);
    return isForCompany && mayUseCard(membership, card && held.permissions?.[card]);
  };
  const cards = data.cards.filter((held) => cardType && held.organizationRef === organizationRef && mayPay(held));
  return [
    ...cards.flatMap(({ id, label }) => (cardType ? [{ label, paymentMethodId: id, type: cardType }] : [])),
    ...Object.entries(gateways)
      .filter(([vendor]) => isOn(data, vendor, organizationRef, gateway))
      .map(([, type]) => ({ paymentUrl: getPaymentWindowUrl(url), type })),
  ];
}

/** In which ways it may be paid. */
export function getPaymentOptions(data: Data, purchase: Purchase): Option[] {
  const { area, organizationRef, user, userRef } = purchase;
  const organization = findById(data.organizations, organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
  if (area === 'credits' && !organization.creditsEnabled) return [];
  const { credits, money } = getPrice(data, purchase, userRef);
  // What a discount makes free in money takes no credits either.
  if (money === 0 || (!credits && !money)) return [{ type: 'PAYMENT_TYPE_FREE' }];
  const { chargeCardEnabled, currencyCode } = organization;
  // A bill has one currency.
  const isForBill = chargeCardEnabled && (purchase.currencyCode ?? currencyCode) === currencyCode;
  const options = credits ? getCreditOptions(data, purchase) : [];
  if (money) {
    options.push(...getOnlineOptions(data, purchase, areas[area]));
    if (isForBill) options.push(...getBillOptions(data, purchase, currencyCode));
    if (isAdmin(data, user, organizationRef)) options.push({ currencyCode, type: 'PAYMENT_TYPE_EXTERNAL' });
  }
  return options;
}

interface Choice {
  /** Who pays. */
  membershipId?: number | string | null;
  /** A saved card. */
  paymentMethodId?: string;
  paymentType?: PaymentType;
}

/** What was offered may have been switched off since, and nobody pays with what belongs to others. */
export function refuseUnoffered(
  data: Data,
  purchase: Purchase,
  { membershipId, paymentMethodId, paymentType }: Choice,
) {
  const { organizationRef, userRef } = purchase;
  const own = data.memberships.find((each) => each.userRef === userRef && each.organizationRef === organizationRef);
  const isChosen = (option: Option) =>
    option.type === paymentType &&
    option.paymentMethodId === paymentMethodId &&
    (!membershipId || String(membershipId) === (option.membershipRefOwner ?? String(own?.id)));
  if (!getPaymentOptions(data, purchase).some(isChosen)) throw new Refusal('EXCEPTION_PAYMENT_METHOD_NOT_VALID');
}
