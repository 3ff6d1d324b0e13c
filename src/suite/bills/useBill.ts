import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { fetchBillItemsGet } from './requests';
import { getBillById, getBillItemsByBillId } from './selectors';

/** A bill with what is on it; before that is known there is no bill, though a list may have brought it. */
export function useBill(billId: string) {
  const bill = useAppSelector((state) => getBillById(state, billId));
  const hasItems = useAppSelector((state) => getBillItemsByBillId(state, billId).length > 0);
  const request = useRequest(fetchBillItemsGet, { billId });
  return { bill: hasItems || request.answer ? bill : undefined, request };
}
