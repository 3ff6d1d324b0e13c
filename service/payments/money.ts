import type { TransactionMoney, TransactionSubject } from '@/suite/credits/types';
import type { PaymentType } from '@/suite/payments/types';
import type { CreditOwner } from '../credits/ledger';
import { recordMoney } from '../credits/transactions';
import type { Data } from '../data';
import { getAccountKey } from '../integrations/sample';
import { isGateway, keepsCards } from './options';
import { requestPayment } from './window';

interface Sale
  extends Pick<TransactionMoney, 'amount' | 'billTitle' | 'creditsPurchasedAmount' | 'type'>,
    TransactionSubject {
  /** That of the location, unless what is sold has one of its own. */
  currency?: string;
  organizationRef: string;
  /** A saved card. */
  paymentMethodId?: string;
  paymentType?: PaymentType;
}

interface Outcomes {
  /** Gives free what was reserved, once nobody pays for it any more. */
  cancel?: () => void;
  /** Only after a failure. */
  fail?: () => void;
  pay?: () => void;
}

/** Takes money at once, or leaves it to the payment window, and writes it into the history of whoever pays. */
export function takeMoney(
  data: Data,
  payer: CreditOwner | undefined,
  { organizationRef, paymentMethodId, paymentType, ...sale }: Sale,
  { cancel, fail, pay }: Outcomes,
) {
  const money = recordMoney(data, payer, organizationRef, {
    ...sale,
    paymentMethodLabel: data.cards.find(({ id }) => id === paymentMethodId)?.label,
    status: isGateway(paymentType) ? 'PENDING' : 'APPROVED',
  });
  if (!isGateway(paymentType)) return { money };
  const id = requestPayment(data, {
    cancel:
      cancel &&
      (() => {
        money.status = 'FAILED';
        cancel();
      }),
    cardOwner: keepsCards(paymentType) ? { organizationRef } : undefined,
    fail: () => {
      money.status = 'FAILED';
      fail?.();
    },
    pay: () => {
      money.status = 'APPROVED';
      pay?.();
    },
  });
  return { money, paymentRequest: { id } };
}

/** What a gateway gives back by itself. All others leave it to the location's administrators. */
export function returnMoney(data: Data, id: string | undefined, paymentType: PaymentType | undefined) {
  const money = data.transactionsMoney.find((transaction) => transaction.id === id);
  const account = data.integrationAccounts.get(getAccountKey('kakaopay', money?.organizationRef ?? ''));
  if (money?.status !== 'APPROVED' || !account?.refundEnabled || paymentType !== 'PAYMENT_TYPE_KAKAOPAY')
    return undefined;
  money.refund = { date: new Date().toISOString() };
  return money.amount;
}
