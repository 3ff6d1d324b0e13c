import { useRef } from 'react';
import { useAppDispatch } from '../../store/store';
import { fetchCreditOwnerGet } from './requests';
import type { CreditOwnerRef } from './types';

/**
 * Transactions have no id until the service answers: when the answer is lost, or a payment comes first, the owner's
 * balance alone shows whether one was made.
 */
export function useBalanceWatch(owner: CreditOwnerRef) {
  const dispatch = useAppDispatch();
  const before = useRef<number>(undefined);
  const fetchBalance = async () => (await dispatch(fetchCreditOwnerGet(owner))).creditsBalance ?? 0;
  return {
    /** Right before the transaction is asked for. */
    begin: async () => {
      before.current = await fetchBalance();
    },
    getChange: async () => (before.current === undefined ? 0 : (await fetchBalance()) - before.current),
  };
}
