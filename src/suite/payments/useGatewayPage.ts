/*
 * Pays in a window that the browser may have blocked. As long as the window at hand is blocked, a
 * dialog asks for another tap, and that tap opens the next one. The caller gets the page's own
 * outcome, or a blocked and unpaid one after a cancel.
 */
import { defineMessage, useIntl } from 'react-intl';
import { alertConfirmation } from '@/components/feedback/alerts';
import { openPaymentWindow, type PaymentOutcome, type PaymentWindow } from '@/platform/payment-window';

export const paymentPageBlocked = defineMessage({ defaultMessage: 'Payment Page Blocked' });

/** Shows a gateway's page in the window that the tap has opened, or by another tap where the browser has blocked it. */
export function useGatewayPage() {
  const intl = useIntl();

  const reopen = () =>
    new Promise<PaymentWindow | undefined>((resolve) =>
      alertConfirmation({
        buttonNoLabel: intl.formatMessage({ defaultMessage: 'Cancel' }),
        buttonYesLabel: intl.formatMessage({ defaultMessage: 'Open' }),
        onButtonNoPress: () => resolve(undefined),
        // Opened within the press handler itself, as browsers tend to block a window that no tap
        // has asked for.
        onButtonYesPress: () => resolve(openPaymentWindow()),
        text: intl.formatMessage({ defaultMessage: 'Your browser has blocked the payment page. Open it now?' }),
        title: intl.formatMessage(paymentPageBlocked),
      }),
    );

  return async function show(
    page: PaymentWindow,
    ...payment: Parameters<PaymentWindow['pay']>
  ): Promise<PaymentOutcome> {
    if (!page.isBlocked) return page.pay(...payment);
    const reopened = await reopen();
    // The new window may be blocked too, so it goes through the same check.
    return reopened ? show(reopened, ...payment) : { isBlocked: true, isPaid: false };
  };
}
