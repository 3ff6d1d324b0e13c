import { randomUUID } from 'node:crypto';
import type { Company } from '../../src/suite/community/companies/types';
import type { TransactionCredits } from '../../src/suite/credits/types';
import type { Membership } from '../../src/suite/organizations/types';
import type { Data } from '../data';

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
