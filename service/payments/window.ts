import { randomUUID } from 'node:crypto';
import type { Data } from '../data';
import { openRoute, Refusal } from '../router';
import { addCard, type CardOwner } from './cards';

/** What a payment or a new card leads to, once the person has decided in the payment window. */
interface Outcomes {
  /** Gives free what was reserved: after a failure, or when nobody has paid in time. */
  cancel?: () => void;
  /** Where the card that pays is kept for the next time. */
  cardOwner?: CardOwner;
  /** Only after a failure. */
  fail?: () => void;
  pay: () => void;
}

const RESERVATION_MSEC = 15 * 60 * 1000;

export const createPaymentRequests = () => new Map<string, Outcomes & { startMsec?: number }>();

const path = '/payments/v1.1/window';

export const getPaymentWindowUrl = ({ origin }: URL) => `${origin}${path}`;

export function requestPayment(data: Data, outcomes: Outcomes): string {
  const id = randomUUID();
  data.paymentRequests.set(id, { ...outcomes, startMsec: Date.now() });
  return id;
}

/** Nobody pays any more for what is given up. */
export function endPayment({ paymentRequests }: Data, id: string | null | undefined) {
  const request = paymentRequests.get(id ?? '');
  paymentRequests.delete(id ?? '');
  request?.fail?.();
}

/** Ends the reservations that nobody has paid for in time. */
export function cancelUnpaid({ paymentRequests }: Data) {
  for (const [id, { cancel, startMsec = Date.now() }] of paymentRequests) {
    if (!cancel || Date.now() - startMsec < RESERVATION_MSEC) continue;
    paymentRequests.delete(id);
    cancel();
  }
}

const page = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Payment</title>
<style>
  body { font: 16px/1.5 system-ui; margin: 48px auto; max-width: 320px; padding: 0 24px; text-align: center }
  button { background: #914c00; border: 0; border-radius: 24px; color: #fff; cursor: pointer; display: block; font: inherit; height: 48px; margin: 12px 0; width: 100% }
  button + button { background: #f2dfd1; color: #231a13 }
</style>
<h1>Payment</h1>
<p>No money moves here: choose how it ends.</p>
<button value="success">Pay</button>
<button value="failure">Fail</button>
<button value="">Close</button>
<script>
  const query = new URLSearchParams(location.search)
  const id = query.get('paymentsRequestId') ?? query.get('paymentMethodSetupId')
  const end = (answer) => {
    const back = query.get('redirectUrl')
    if (opener) opener.postMessage('PAYMENT_DONE:' + JSON.stringify({ ...answer, href: location.href }), '*')
    else if (back && !/^(javascript|data):/i.test(back)) location.href = back + (back.includes('?') ? '&' : '?') + new URLSearchParams(answer)
  }
  for (const button of document.querySelectorAll('button')) button.onclick = async () => {
    const status = button.value
    if (!status) return close()
    await fetch('/payments/v1.1/window/' + id + '/' + status, { method: 'POST' })
    end(status === 'failure' ? { errorMessage: 'The card was declined.', status } : { status })
  }
</script>
</html>`;

export const paymentWindowRoutes = [
  openRoute('GET', path, () => new Response(page, { headers: { 'content-type': 'text/html' } })),
  openRoute('POST', `${path}/:id/:status`, ({ data, params, user }) => {
    const outcomes = data.paymentRequests.get(params.id);
    if (!outcomes) throw new Refusal('EXCEPTION_PAYMENT_ALREADY_FINISHED');
    data.paymentRequests.delete(params.id);
    if (params.status !== 'success') {
      outcomes.fail?.();
      outcomes.cancel?.();
      return;
    }
    outcomes.pay();
    if (user && outcomes.cardOwner) addCard(data, user, outcomes.cardOwner);
  }),
];
