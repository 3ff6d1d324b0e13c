import type { Membership, Organization } from '../../src/suite/organizations/types';
import type { PaymentOption, Price } from '../../src/suite/payments/types';
import type { User } from '../../src/suite/people/types';
import { isAdmin } from '../community/memberships';
import type { Data } from '../data';
import { findById } from '../lists';
import { getPaymentWindowUrl } from './window';

/** Something that can be bought at a location. */
export interface Offer {
  /** Which of a company's rules lets its members put it on the bill. */
  billedBy:
    | 'billMembersCredits'
    | 'billMembersDeskBooking'
    | 'billMembersEvent'
    | 'billMembersRoomBooking'
    | 'billMembersService';
  /** Takes no credits of the network's other locations. */
  isLocal?: boolean;
  organizationRef: string;
  price: Price;
}

interface Purchase extends Offer {
  /** Pays for itself: its members' own ways to pay aren't offered. */
  companyRef?: string;
  url: URL;
  user: User;
  /** Whom it is for. */
  userRef: string;
}

type Option = Omit<PaymentOption, 'id'>;

/** Members of the network's other locations can spend a part of their credits. */
function getCreditOptions(data: Data, { creditsBranchQuote = 0, id }: Organization, purchase: Purchase): Option[] {
  const { isLocal, userRef } = purchase;
  const isUsable = (membership: Membership) =>
    membership.userRef === userRef && (membership.organizationRef === id || (!isLocal && creditsBranchQuote > 0));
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
    const isSold = data.creditOptions.some(({ organizationRef }) => organizationRef === membership.organizationRef);
    const personal: Option = {
      ...account(membership.creditsBalance ?? 0),
      isCreditsPurchaseAvailable: isSold,
      type: 'PAYMENT_TYPE_CREDITS_PERSONAL',
    };
    if (!company) return [personal];
    const { creditsBalance, title: companyTitle } = company;
    const ofCompany: Option = {
      ...account(creditsBalance ?? 0),
      companyTitle,
      isCreditsPurchaseAvailable: isSold && membership.companyPermission === 'USER_TEAM_ADMIN',
      isCreditsPurchaseAvailableByCompanyManager: isSold,
      type: 'PAYMENT_TYPE_CREDITS_COMPANY',
    };
    return [personal, ofCompany];
  });
}

/** Whoever belongs to a company puts things on its bill, if it lets them. */
function getBillOptions(data: Data, { billedBy, organizationRef, userRef }: Purchase, currencyCode: string): Option[] {
  const membership = data.memberships.find((own) => own.userRef === userRef && own.organizationRef === organizationRef);
  if (!membership) return [];
  const bill = { currencyCode, membershipRefOwner: String(membership.id) };
  const company = data.companies.find((known) => known.id === membership.companyRef);
  if (!company) return [{ ...bill, type: 'PAYMENT_TYPE_USER_BILL' }];
  const isAllowed = membership.companyPermission === 'USER_TEAM_ADMIN' || company[billedBy];
  return isAllowed ? [{ ...bill, type: 'PAYMENT_TYPE_CHARGE_CARD' }] : [];
}

/** A company says for each of its cards who may pay with it. */
function mayUseCard({ companyPermission }: Pick<Membership, 'companyPermission'>, permission = 'companyManagers') {
  return permission === 'everyone' || (permission === 'companyManagers' && companyPermission === 'USER_TEAM_ADMIN');
}

function getCardOptions(data: Data, { companyRef, organizationRef, user, userRef }: Purchase): Option[] {
  const membership = data.memberships.find((own) => own.userRef === user.id && own.companyRef === companyRef) ?? {};
  return data.cards
    .filter((card) => card.organizationRef === organizationRef)
    .filter((card) =>
      companyRef
        ? card.companyRef === companyRef && mayUseCard(membership, card.permissions?.credits)
        : card.userRef === userRef && !card.companyRef,
    )
    .map(({ id: paymentMethodId, label }) => ({ label, paymentMethodId, type: 'PAYMENT_TYPE_STRIPE_CARD' }));
}

/** In which ways it may be paid. */
export function getPaymentOptions(data: Data, purchase: Purchase): Option[] {
  const { organizationRef, price, url, user } = purchase;
  if (!price.credits && !price.money) return [{ type: 'PAYMENT_TYPE_FREE' }];
  const organization = findById(data.organizations, organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
  const { currencyCode } = organization;
  const options = price.credits ? getCreditOptions(data, organization, purchase) : [];
  if (price.money) {
    options.push(...getCardOptions(data, purchase));
    options.push(...getBillOptions(data, purchase, currencyCode));
    options.push({ paymentUrl: getPaymentWindowUrl(url), type: 'PAYMENT_TYPE_STRIPE' });
    if (isAdmin(data, user, organizationRef)) options.push({ currencyCode, type: 'PAYMENT_TYPE_EXTERNAL' });
  }
  return options;
}
