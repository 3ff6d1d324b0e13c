/*
 * Opens the gateway's page in a window of its own and waits until that window either reports an
 * end or is closed. The window is opened empty first and gets its address only in `pay`, since the
 * address comes from a request that outlasts the tap. A message counts only if its source, its
 * origin and the page that it names all fit.
 */
import type { PaymentOutcome, PaymentWindow } from './payment-window';

const LOOK_EVERY_MSEC = 300;
const failures: readonly unknown[] = ['failure', 'PAYMENT_STATUS_FAILURE'];

/** What the gateway's page says at its end; nothing for any other message. */
export function readPaymentMessage(data: unknown, gatewayPage: string): PaymentOutcome | undefined {
  // Data that isn't text and text without the mark both end up undefined here, before any parsing.
  const text = typeof data === 'string' ? /PAYMENT_DONE:(.*)$/.exec(data)?.[1] : undefined;
  if (text === undefined) return undefined;
  try {
    const { errorMessage, href, status } = JSON.parse(text) as Record<string, unknown>;
    if (!String(href).startsWith(gatewayPage)) return undefined;
    const isDeclined = failures.includes(status);
    return { errorMessage: errorMessage ? String(errorMessage) : undefined, isDeclined, isPaid: !isDeclined };
  } catch {
    return undefined;
  }
}

function waitForEnd(page: Window | null, url: string): Promise<PaymentOutcome> {
  // The query is cut off, as the `href` in the message may carry another one.
  const gatewayPage = url.split('?')[0] ?? url;
  const { origin } = new URL(url);
  return new Promise((resolve) => {
    // Reads `timer` and `onMessage`, which are set below; that works because it runs only from
    // their callbacks, later.
    const end = (outcome: PaymentOutcome) => {
      clearInterval(timer);
      window.removeEventListener('message', onMessage);
      page?.close();
      resolve(outcome);
    };
    const onMessage = (event: MessageEvent) => {
      if (event.source !== page || event.origin !== origin) return;
      const outcome = readPaymentMessage(event.data, gatewayPage);
      if (outcome) end(outcome);
    };
    // A window tells nobody that it was closed.
    const timer = setInterval(() => {
      // Without a window the first look, after 300 ms, ends the wait as unpaid.
      if (!page || page.closed) end({ isPaid: false });
    }, LOOK_EVERY_MSEC);
    window.addEventListener('message', onMessage);
  });
}

export function openPaymentWindow(): PaymentWindow {
  const page = window.open('', '_blank', 'popup,width=480,height=720');
  return {
    close: () => page?.close(),
    isBlocked: !page,
    pay: (url) => {
      if (page) page.location.href = url;
      return waitForEnd(page, url);
    },
  };
}
