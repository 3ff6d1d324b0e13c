import { visitPage } from './browser';

export interface PaymentOutcome {
  errorMessage?: string;
  /** The page was never shown. */
  isBlocked?: boolean;
  /** The gateway said no; without it a window that paid nothing was just closed. */
  isDeclined?: boolean;
  isPaid: boolean;
  /** The person is back, but the page may still be open, and paid on. */
  isUnknown?: boolean;
}

export interface PaymentWindow {
  /** For when the request before the payment fails. */
  close: () => void;
  /** The browser didn't open it, though it may for another tap. */
  isBlocked?: boolean;
  /**
   * Shows the gateway's page and answers how it ended. A window closed before its end has paid nothing; for one that was
   * left open its end comes later, if at all.
   */
  pay: (url: string, onLateEnd?: (outcome: PaymentOutcome) => void) => Promise<PaymentOutcome>;
}

function getOutcome(answer: URLSearchParams): PaymentOutcome {
  const isDeclined = answer.get('status') === 'failure';
  return { errorMessage: answer.get('errorMessage') || undefined, isDeclined, isPaid: !isDeclined };
}

/** Called within the tap, before any request: a browser opens windows at no other time. */
export function openPaymentWindow(): PaymentWindow {
  return {
    close: () => undefined,
    pay: async (url, onLateEnd) => {
      const { answer, isLeftOpen } = await visitPage((returnTo) => `${url}&redirectUrl=${returnTo}`, {
        isPrivate: true,
        onLateAnswer: (late) => onLateEnd?.(getOutcome(late)),
      });
      return answer ? getOutcome(answer) : { isPaid: false, isUnknown: isLeftOpen };
    },
  };
}
