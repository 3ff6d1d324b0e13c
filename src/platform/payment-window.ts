import { visitPage } from './browser';

export interface PaymentOutcome {
  errorMessage?: string;
  /** The gateway said no; without it a window that paid nothing was just closed. */
  isDeclined?: boolean;
  isPaid: boolean;
}

export interface PaymentWindow {
  /** For when the request before the payment fails. */
  close: () => void;
  /** Shows the gateway's page and answers how it ended. A window closed before its end has paid nothing. */
  pay: (url: string) => Promise<PaymentOutcome>;
}

/** Called within the tap, before any request: a browser opens windows at no other time. */
export function openPaymentWindow(): PaymentWindow {
  return {
    close: () => undefined,
    pay: async (url) => {
      const answer = await visitPage((returnTo) => `${url}&redirectUrl=${returnTo}`, true);
      const isDeclined = answer?.get('status') === 'failure';
      return {
        errorMessage: answer?.get('errorMessage') || undefined,
        isDeclined,
        isPaid: answer !== undefined && !isDeclined,
      };
    },
  };
}
