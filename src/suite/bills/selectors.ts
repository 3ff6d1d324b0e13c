/*
 * Reads bills and their items from the store by id, by bill or by payer. Lists are filtered before
 * they are sorted, because `sort` works in place and would otherwise reorder the array in the
 * store. The payer is broken down into plain ids first, so a new owner object with the same id
 * doesn't cause a new list. Membership ids are compared as strings on both sides.
 */
import { createAppSelector, type RootState } from '@/store/store';
import type { MembershipId } from '@/suite/organizations/types';
import { parseDateToTimestamp } from '@/utils/dates';
import { compareTexts } from '@/utils/search';
import type { Bill, BillItem } from './types';

const getBills = ({ billsReducers }: RootState) => billsReducers.bills;

/**
 * Second minus first puts the larger timestamp in front. A date that gives no timestamp counts as
 * 0 and sinks below anything later than 1970.
 */
const compareNewestFirst = (first: { createDate?: string }, second: { createDate?: string }) =>
  (parseDateToTimestamp(second.createDate) ?? 0) - (parseDateToTimestamp(first.createDate) ?? 0);

/**
 * Undefined while the bill isn't in the store, also after it has been removed.
 */
export const getBillById = (state: RootState, billId: string): Bill | undefined =>
  getBills(state).find(({ id }) => id === billId);

/** The latest first. */
export const getBillItemsByBillId = createAppSelector(
  [({ billItemsReducers }) => billItemsReducers.billItems, (_state, billId: string) => billId],
  (billItems, billId): BillItem[] => billItems.filter(({ billRef }) => billRef === billId).sort(compareNewestFirst),
);

/** Who pays the bills of a list. */
export type BillOwner = { companyId: string } | { membershipId: MembershipId };

/** Titles run backwards, so that next to each other stand those that say when they are from. */
export const getBillsByOwner = createAppSelector(
  [
    getBills,
    (_state, owner: BillOwner) => ('companyId' in owner ? owner.companyId : undefined),
    (_state, owner: BillOwner) => ('membershipId' in owner ? String(owner.membershipId) : undefined),
  ],
  (bills, companyId, membershipId): Bill[] =>
    bills
      .filter(({ companyRef, membershipRef }) =>
        companyId ? companyRef === companyId : Boolean(membershipRef) && String(membershipRef) === membershipId,
      )
      .sort((first, second) => compareTexts(second.title, first.title) || compareNewestFirst(first, second)),
);
