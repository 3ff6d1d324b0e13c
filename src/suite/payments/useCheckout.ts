import { useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { alertSuccess } from '@/components/feedback/alerts';
import type { useForm } from '@/components/helpers/useForm';
import { useIsOpen } from '@/components/helpers/useIsOpen';
import { isUnread } from '@/platform/double-taps';
import { triggerHapticFeedback } from '@/platform/haptics';
import { useAppSelector } from '@/store/store';
import { getNetworkOfBuild } from '@/suite/organizations/selectors';
import { toServiceTime } from '@/utils/service-time';
import { type Sum, tellOtherPrice } from './charged';
import { getPaymentUrlByPaymentMethodType } from './gateway';
import { paymentTypeIsGateway } from './payment-types';
import type { PaymentOption, PurchaseAnswer } from './types';
import { usePaymentWindow } from './usePaymentWindow';

interface Purchase<Values, Bought> {
  /** Whatever isn't paid in the payment window is charged by this request. */
  create: (values: Values, paymentMethod: PaymentOption) => Promise<Bought>;
  /** What that has cost; nothing where the service doesn't say. Whatever was made before `sentDate` is something else. */
  fetchCharged?: (bought: Bought, sentDate: number) => Promise<Sum | undefined>;
  /** Whether the service has the money; for what is paid in the payment window. */
  fetchIsPaid: (bought: Bought) => Promise<boolean>;
  /** The money is still on its way, as from a bank account: then nobody is told yet that it was paid. */
  isPending?: (bought: Bought) => boolean;
  /** Shows what was paid at once, or answers how the form closes, which stays busy until then. */
  onBought: (bought: Bought) => (() => Promise<void>) | undefined;
  /** What the person is told that it costs. */
  sumToPay?: number;
  /** Says that it was bought where the form doesn't, as it closes or the person has left it. */
  textBought: string;
}

/** The roads from the tap that buys something to its end: at once, or through the payment window. */
export function useCheckout<Values extends { paymentMethod: PaymentOption | undefined }, Bought extends PurchaseAnswer>(
  form: Pick<ReturnType<typeof useForm<Values>>, 'isBusy' | 'submit' | 'values'>,
  { create, fetchCharged, fetchIsPaid, isPending, onBought, sumToPay, textBought }: Purchase<Values, Bought>,
) {
  const intl = useIntl();
  const payment = usePaymentWindow();
  const [unpaid, setUnpaid] = useState<Bought>();
  const isOpen = useIsOpen();
  // On a slow line the price comes late, and with it what buys under the finger that has opened the form.
  const hasPrice = form.values.paymentMethod !== undefined;
  const priceShownAt = useRef(0);
  useEffect(() => {
    if (hasPrice) priceShownAt.current = Date.now();
  }, [hasPrice]);
  // An earlier try may have been paid with credits, whatever is chosen now.
  const creditsEmoji = useAppSelector(getNetworkOfBuild)?.creditsEmoji;

  const checkPrice = async (bought: Bought, { type: paymentType }: PaymentOption, sentDate: number) => {
    const charged = await fetchCharged?.(bought, sentDate).catch(() => undefined);
    tellOtherPrice({ creditsEmoji, intl }, { paymentType, sumToPay }, charged);
  };

  const payAtOnce = async (values: Values, paymentMethod: PaymentOption) => {
    const sentDate = toServiceTime(Date.now());
    const bought = await create(values, paymentMethod);
    triggerHapticFeedback('notificationSuccess');
    void checkPrice(bought, paymentMethod, sentDate);
    const close = onBought(bought);
    if ((close || !isOpen.current) && !isPending?.(bought)) alertSuccess({ text: textBought });
    await close?.();
  };

  const payInWindow = async (values: Values, paymentMethod: PaymentOption) => {
    const outcome = await payment.pay(async () => {
      const sentDate = toServiceTime(Date.now());
      const bought = await create(values, paymentMethod);
      setUnpaid(bought);
      if (bought.isPaid) void checkPrice(bought, paymentMethod, sentDate);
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
    if (!paymentMethod || isUnread(priceShownAt.current)) return;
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
