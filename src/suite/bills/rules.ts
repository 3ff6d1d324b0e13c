import type { MembershipOrNetworkMembership } from '@/suite/organizations/types';
import type { Bill } from './types';

/** Whether a payment was begun in the payment window and can still be completed or given up there. */
export const isBillPaymentRunning = ({ paymentRequestId, paymentUrl }: Bill) =>
  Boolean(paymentRequestId) && Boolean(paymentUrl);

/** A bill can also come to nothing: then nobody pays it, and it counts as unpaid for good. */
export const hasAmountToPay = ({ amountWithUpcomingItems }: Bill) => amountWithUpcomingItems > 0;

/** Whether the money has arrived; from a bank account that takes days. */
export const isBillPaid = ({ transactionMoneyStatus }: Bill) => transactionMoneyStatus === 'APPROVED';

/** Whether the payer is to choose how to pay. A payment that failed or was given up leaves the bill unpaid. */
export const isBillToPay = (bill: Bill) =>
  Boolean(bill.finalizeDate) &&
  hasAmountToPay(bill) &&
  ['CANCELED', 'FAILED', 'UNPAID'].includes(bill.transactionMoneyStatus ?? '') &&
  !isBillPaymentRunning(bill);

/** A member pays their own bills, a company's managers those of the company. */
export function isBillPayer(
  { companyRef, membershipRef }: Bill,
  membership: MembershipOrNetworkMembership | undefined,
): boolean {
  if (!membership) return false;
  if (companyRef && (membership.companyRef !== companyRef || membership.companyPermission !== 'USER_TEAM_ADMIN')) {
    return false;
  }
  return !membershipRef || String(membership.id) === String(membershipRef);
}
