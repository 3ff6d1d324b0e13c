import { randomUUID } from 'node:crypto';
import type { Company } from '@/suite/community/companies/types';
import type { TransactionCredits } from '@/suite/credits/types';
import type { Membership } from '@/suite/organizations/types';
import type { Data } from '../data';
import { Refusal } from '../router';

/** Whose credits they are. */
export type CreditOwner = Company | Membership;

export type CreditMovement = Pick<TransactionCredits, 'amount' | 'type'> & Partial<TransactionCredits>;

const isCompany = (owner: CreditOwner): owner is Company => 'title' in owner;

export const getOwnerRef = (owner: CreditOwner) =>
  isCompany(owner) ? { companyRef: owner.id } : { membershipRefOwner: owner.id };

/** What expires first is spent first; a refund, a purchase and a gift that says so stay. */
function getExpiring({ creditsBalanceExpiring }: CreditOwner, { amount, type }: CreditMovement): number {
  const expiring = creditsBalanceExpiring ?? 0;
  if (/_(EXPIRING|EXPIRATION|RENEWAL)$/.test(type)) return expiring + amount;
  return amount > 0 || type.endsWith('_PERMANENT') ? expiring : Math.max(0, expiring + amount);
}

/** Gives credits, or takes them when the amount is negative, and writes it into the owner's history. */
export function moveCredits(data: Data, owner: CreditOwner, movement: CreditMovement): TransactionCredits {
  const creditsBalance = (owner.creditsBalance ?? 0) + movement.amount;
  const creditsBalanceExpiring = getExpiring(owner, movement);
  Object.assign(owner, {
    creditsBalance,
    creditsBalanceExpiring,
    creditsBalancePermanent: creditsBalance - creditsBalanceExpiring,
  });
  const transaction = {
    ...movement,
    ...getOwnerRef(owner),
    date: new Date().toISOString(),
    id: randomUUID(),
    organizationRef: owner.organizationRef,
  };
  data.transactionsCredits.unshift(transaction);
  return transaction;
}

/** How many of them can be spent at a location: elsewhere a part of them, as their own location says. */
export function getSpendable({ organizations }: Data, owner: CreditOwner, organizationRef: string) {
  const balance = owner.creditsBalance ?? 0;
  if (owner.organizationRef === organizationRef) return { balance };
  const quotePercent = organizations.find(({ id }) => id === owner.organizationRef)?.creditsBranchQuote ?? 0;
  return { balance: (balance * quotePercent) / 100, balanceInBranch: balance, quotePercent };
}

/** Takes credits for something at a location, or gives them back when the amount is positive. */
export function payCredits(
  data: Data,
  payer: CreditOwner | undefined,
  organizationRef: string,
  movement: CreditMovement,
) {
  const { balance } = payer ? getSpendable(data, payer, organizationRef) : { balance: 0 };
  if (movement.amount < 0 && balance + movement.amount < 0) {
    throw new Refusal('EXCEPTION_BOOKING_POINT_BALANCE_INVALID');
  }
  // Whoever has left gets nothing back.
  if (payer && movement.amount) moveCredits(data, payer, movement);
}
