import type { Made } from '@/store/creations/made';
import type { Thunk } from '@/store/store';
import { paymentTypeIsGateway } from './payment-types';
import type { PaymentType } from './types';

/** A payment that was begun on the page of a gateway. */
interface BegunPayment {
  paymentRequestId?: string | null;
  paymentType?: PaymentType | null;
  paymentUrl?: string | null;
}

/** The gateway in whose payment window it is paid, if in any. */
export const getGateway = (type: PaymentType | null | undefined) =>
  type && paymentTypeIsGateway(type) ? type : undefined;

/**
 * What is held for somebody only until they pay for it in the payment window. A bank that has the payment under way has
 * left no page to pay on.
 */
export function getReservation(
  { paymentRequestId, paymentType, paymentUrl }: BegunPayment,
  status: string | null | undefined,
  giveUp: Thunk<Promise<unknown>>,
): Made<unknown>['reservation'] {
  const gateway = getGateway(paymentType);
  return gateway && paymentRequestId && paymentUrl && status !== 'APPROVED' ? { gateway, giveUp } : undefined;
}
