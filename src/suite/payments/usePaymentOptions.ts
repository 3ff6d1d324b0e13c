import { useEffectEvent, useLayoutEffect } from 'react';
import { useRequest } from '@/store/useRequest';
import { fetchPaymentOptionsGet } from './requests';
import type { PaymentOptions } from './types';

/** The ways to pay for something, asked for anew when it is for somebody else. `adopt` chooses among them. */
export function usePaymentOptions(
  purchase: Parameters<typeof fetchPaymentOptionsGet>[0],
  adopt: (options: PaymentOptions) => void,
) {
  const request = useRequest(fetchPaymentOptionsGet, purchase);
  const { answer } = request;
  const onArrived = useEffectEvent(adopt);
  // Before the options are seen: none of them would be chosen.
  useLayoutEffect(() => {
    if (answer) onArrived(answer);
  }, [answer]);
  return request;
}
