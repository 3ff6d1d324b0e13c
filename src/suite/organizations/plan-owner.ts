import type { PlanAssignment } from '@/suite/plans/types';

/** Members and companies alike have a plan and credits. */
interface PlanOwner {
  creditsBalance?: number | null;
  creditsBalanceExpiring?: number | null;
  creditsBalancePermanent?: number | null;
}

/** What the end of a plan takes away; its title, price and end stay for those who look back. */
export const endedPlan: PlanAssignment = {
  planCredits: null,
  planDateStart: null,
  planIntervalCredits: undefined,
  planIntervalDateEnd: undefined,
  planIntervalDateStart: undefined,
  planIntervalPeriod: undefined,
  planPeriod: null,
  planRepeat: null,
};

/** The balances after a transaction, whose amount is negative when credits were taken. */
export const getCreditBalances =
  ({ amount, type }: { amount: number; type: string }) =>
  (owner: PlanOwner): PlanOwner => ({
    creditsBalance: (owner.creditsBalance ?? 0) + amount,
    ...(type.endsWith('_ADMIN_EXPIRING') && {
      creditsBalanceExpiring: (owner.creditsBalanceExpiring ?? 0) + amount,
    }),
    ...(type.endsWith('_ADMIN_PERMANENT') && {
      creditsBalancePermanent: (owner.creditsBalancePermanent ?? 0) + amount,
    }),
  });
