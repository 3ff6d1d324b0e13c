import type { Membership, MembershipId } from '@/suite/organizations/types';
import { paymentMethodsCompare } from '@/suite/payments/payment-methods';
import type { PlanAssignment } from '@/suite/plans/types';
import { parseDateToTimestamp } from '@/utils/dates';
import { compareTexts } from '@/utils/search';

export type SortColumn =
  | 'title'
  | 'planTitle'
  | 'planIntervalDateEnd'
  | 'planDateEnd'
  | 'paymentMethod'
  | 'creditsBalance'
  | 'billBalanceTotal';

export interface SortBy {
  column: SortColumn;
  order: 'asc' | 'desc';
}

/** Whoever has a plan, credits and bills of their own: a member or a company. */
export interface Holder
  extends PlanAssignment,
    Pick<Membership, 'billAutoChargeFailed' | 'billBalanceTotal' | 'creditsBalance' | 'paymentMethod'> {
  id?: MembershipId;
}

export interface Listed {
  holder: Holder;
  name: string | undefined;
}

type Compare = (first: Listed, second: Listed) => number;

const byNumber =
  (getNumber: (holder: Holder) => number | null | undefined, missing = 0): Compare =>
  (first, second) =>
    (getNumber(first.holder) ?? missing) - (getNumber(second.holder) ?? missing);

/** Whoever has no plan stands behind all who have one. */
const byPlan =
  (compare: Compare): Compare =>
  (first, second) =>
    Number(!first.holder.planPeriod) - Number(!second.holder.planPeriod) || compare(first, second);

const byDate = (field: 'planDateEnd' | 'planIntervalDateEnd') =>
  byPlan(byNumber((holder) => parseDateToTimestamp(holder[field]), Number.MAX_SAFE_INTEGER));

const comparisons: Record<SortColumn, Compare> = {
  title: (first, second) => compareTexts(first.name, second.name),
  planTitle: byPlan((first, second) => compareTexts(first.holder.planTitle, second.holder.planTitle)),
  planIntervalDateEnd: byDate('planIntervalDateEnd'),
  planDateEnd: byDate('planDateEnd'),
  paymentMethod: (first, second) => paymentMethodsCompare(first.holder.paymentMethod, second.holder.paymentMethod),
  creditsBalance: byNumber(({ creditsBalance }) => creditsBalance),
  billBalanceTotal: byNumber(({ billBalanceTotal }) => billBalanceTotal),
};

/** A second tap on a column turns its order round. */
export const getNextSortBy = ({ column, order }: SortBy, tapped: SortColumn): SortBy => ({
  column: tapped,
  order: column === tapped && order === 'asc' ? 'desc' : 'asc',
});

/** Takes a list that stands in the order of its names, and leaves what is equal in that order. */
export function sortListed<Item>(
  items: readonly Item[],
  { column, order }: SortBy,
  getListed: (item: Item) => Listed,
): readonly Item[] {
  if (column === 'title' && order === 'asc') return items;
  const compare = comparisons[column];
  const sign = order === 'asc' ? 1 : -1;
  // Putting a name together takes longer than comparing it, and each one is compared a dozen times.
  return items
    .map((item) => ({ item, listed: getListed(item) }))
    .sort((first, second) => sign * compare(first.listed, second.listed))
    .map(({ item }) => item);
}
