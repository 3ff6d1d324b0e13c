import { useState } from 'react';
import { useIntl } from 'react-intl';
import { alertSuccess } from '@/components/feedback/alerts';
import type { useForm } from '@/components/helpers/useForm';
import { useIsOpen } from '@/components/helpers/useIsOpen';
import { triggerHapticFeedback } from '@/platform/haptics';
import { getPaymentUrlByPaymentMethodType } from './gateway';
import { paymentTypeIsGateway } from './payment-types';
import type { PaymentOption, PurchaseAnswer } from './types';
import { usePaymentWindow } from './usePaymentWindow';

interface Purchase<Values, Bought> {
  /** Whatever isn't paid in the payment window is charged by this request. */
  create: (values: Values, paymentMethod: PaymentOption) => Promise<Bought>;
  /** Whether the service has the money; for what is paid in the payment window. */
  fetchIsPaid: (bought: Bought) => Promise<boolean>;
  /** Shows what was paid at once, or answers how the form closes, which stays busy until then. */
  onBought: (bought: Bought) => (() => Promise<void>) | undefined;
  /** Says that it was bought where the form doesn't, as it closes or the person has left it. */
  textBought: string;
}

/** The roads from the tap that buys something to its end: at once, or through the payment window. */
export function useCheckout<Values extends { paymentMethod: PaymentOption | undefined }, Bought extends PurchaseAnswer>(
  form: Pick<ReturnType<typeof useForm<Values>>, 'isBusy' | 'submit' | 'values'>,
  { create, fetchIsPaid, onBought, textBought }: Purchase<Values, Bought>,
) {
  const intl = useIntl();
  const payment = usePaymentWindow();
  const [unpaid, setUnpaid] = useState<Bought>();
  const isOpen = useIsOpen();

  const payAtOnce = async (values: Values, paymentMethod: PaymentOption) => {
    const bought = await create(values, paymentMethod);
    triggerHapticFeedback('notificationSuccess');
    const close = onBought(bought);
    if (close || !isOpen.current) alertSuccess({ text: textBought });
    await close?.();
  };

  const payInWindow = async (values: Values, paymentMethod: PaymentOption) => {
    const outcome = await payment.pay(async () => {
      const bought = await create(values, paymentMethod);
      setUnpaid(bought);
      return {
        fetchIsPaid: async () => bought.isPaid || fetchIsPaid(bought),
        url: getPaymentUrlByPaymentMethodType({
          locale: intl.locale,
          paymentsRequestId: bought.paymentRequest?.id,
          paymentType: paymentMethod.type,
          paymentUrl: paymentMethod.paymentUrl,
        }),
      };
    });
    if (outcome?.isPaid && !isOpen.current) alertSuccess({ text: textBought });
  };

  const buy = () => {
    const { paymentMethod } = form.values;
    if (!paymentMethod) return;
    // A browser opens the payment window only within the tap.
    if (paymentTypeIsGateway(paymentMethod.type)) void payInWindow(form.values, paymentMethod);
    else void form.submit((values) => payAtOnce(values, paymentMethod));
  };

  return {
    buy,
    isBusy: form.isBusy || payment.state === 'requesting',
    payment,
    /** What the payment window was opened for. */
    unpaid,
  };
}
