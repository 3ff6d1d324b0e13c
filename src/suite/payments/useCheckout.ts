import { type RefObject, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import type { useForm } from '../../components/helpers/useForm';
import { isAnswerLost } from '../../store/errors';
import { getPaymentUrlByPaymentMethodType } from './gateway';
import { paymentTypeIsGateway } from './payment-types';
import type { PaymentOption } from './types';
import { usePaymentWindow } from './usePaymentWindow';

interface Purchase<Values, Bought> {
  /** Whatever isn't paid in the payment window is charged by this request. */
  create: (values: Values, paymentMethod: PaymentOption) => Promise<Bought>;
  /** Whether the service has the money; for what is paid in the payment window. */
  fetchIsPaid: (bought: Bought) => Promise<boolean>;
  /**
   * Looks for what a try has made whose answer got lost, as another try would pay again. The values are those of that
   * try, which may have changed since; the way to pay is the one of now.
   */
  findMade?: (values: Values, paymentMethod: PaymentOption) => Promise<Bought | undefined>;
  /** Follows what was paid at once; the form stays busy until it ends. */
  onBought: (bought: Bought) => unknown;
}

/** Makes something that mustn't be made twice, also when the service did it and the answer got lost. */
export async function makeOnce<Bought>(
  create: () => Promise<Bought>,
  findMade: () => Promise<Bought | undefined>,
  isInDoubt: RefObject<boolean>,
): Promise<Bought> {
  const earlier = isInDoubt.current ? await findMade() : undefined;
  if (earlier) return earlier;
  try {
    const bought = await create();
    isInDoubt.current = false;
    return bought;
  } catch (error) {
    isInDoubt.current = isAnswerLost(error);
    const made = isInDoubt.current ? await findMade().catch(() => undefined) : undefined;
    if (made) return made;
    throw error;
  }
}

/** The roads from the tap that buys something to its end: at once, or through the payment window. */
export function useCheckout<
  Values extends { paymentMethod: PaymentOption | undefined },
  Bought extends { paymentRequest?: { id: string } | null },
>(
  form: Pick<ReturnType<typeof useForm<Values>>, 'isBusy' | 'submit' | 'values'>,
  { create, fetchIsPaid, findMade = async () => undefined, onBought }: Purchase<Values, Bought>,
) {
  const intl = useIntl();
  const payment = usePaymentWindow();
  const isInDoubt = useRef(false);
  const lastTried = useRef<Values>(undefined);
  const [unpaid, setUnpaid] = useState<Bought>();

  const make = (values: Values, paymentMethod: PaymentOption) =>
    makeOnce(
      () => {
        lastTried.current = values;
        return create(values, paymentMethod);
      },
      () => findMade(lastTried.current ?? values, paymentMethod),
      isInDoubt,
    );

  const payInWindow = (values: Values, paymentMethod: PaymentOption) =>
    payment.pay(async () => {
      const bought = await make(values, paymentMethod);
      setUnpaid(bought);
      return {
        fetchIsPaid: () => fetchIsPaid(bought),
        url: getPaymentUrlByPaymentMethodType({
          locale: intl.locale,
          paymentsRequestId: bought.paymentRequest?.id,
          paymentType: paymentMethod.type,
          paymentUrl: paymentMethod.paymentUrl,
        }),
      };
    });

  const buy = () => {
    const { paymentMethod } = form.values;
    if (!paymentMethod) return;
    // A browser opens the payment window only within the tap.
    if (paymentTypeIsGateway(paymentMethod.type)) void payInWindow(form.values, paymentMethod);
    else void form.submit(async (values) => onBought(await make(values, paymentMethod)));
  };

  return {
    buy,
    isBusy: form.isBusy || payment.state === 'requesting',
    payment,
    /** What the payment window was opened for. */
    unpaid,
  };
}
