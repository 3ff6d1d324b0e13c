/*
 * Checks which window messages count as the end of a payment, and that anything else, even broken
 * JSON or data that isn't text, gives undefined instead of throwing.
 */
import { readPaymentMessage } from './payment-window.web';

const page = 'https://pay.example/stripe';
/**
 * `answer` is spread last, so a case can replace `href` to speak for another page.
 */
const say = (answer: object) => `PAYMENT_DONE:${JSON.stringify({ href: `${page}?paymentsRequestId=1`, ...answer })}`;

test.each([
  ['a payment', say({ status: 'success' }), { isDeclined: false, isPaid: true }],
  [
    'a failure with its words',
    say({ errorMessage: 'No funds.', status: 'PAYMENT_STATUS_FAILURE' }),
    { errorMessage: 'No funds.', isDeclined: true, isPaid: false },
  ],
  ['the word of phones for a failure', say({ status: 'failure' }), { isDeclined: true, isPaid: false }],
  ['the end of another page', say({ href: 'https://pay.example/other', status: 'success' }), undefined],
  ['another message', 'resize:300', undefined],
  ['a broken one', 'PAYMENT_DONE:{', undefined],
  ['data of another kind', { status: 'success' }, undefined],
])('%s', (_, data, outcome) => {
  expect(readPaymentMessage(data, page)).toEqual(outcome);
});
