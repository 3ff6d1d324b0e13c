import { useRef } from 'react';
import { useAppDispatch } from '@/store/store';
import { fetchCreditOwnerGet } from './requests';
import type { CreditOwnerRef } from './types';

/** What is paid in the payment window has no transaction until then: the owner's balance alone shows whether it was. */
export function useBalanceWatch(owner: CreditOwnerRef) {
  const dispatch = useAppDispatch();
  const before = useRef<number>(undefined);
  const fetchBalance = async () => (await dispatch(fetchCreditOwnerGet(owner))).creditsBalance ?? 0;
  return {
    /** Right before the payment is asked for. */
    begin: async () => {
      before.current = await fetchBalance();
    },
    getChange: async () => (before.current === undefined ? 0 : (await fetchBalance()) - before.current),
  };
}
