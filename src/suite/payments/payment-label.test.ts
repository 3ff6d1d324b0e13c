/*
 * Gives `getPaymentLabel` one payment per case and compares the whole text, so wording, choice of
 * amount and number format are checked together.
 */
import { createIntl } from 'react-intl';
import { getPaymentLabel, type Paid } from './payment-label';

/**
 * Without messages of its own it falls back to the default English texts.
 */
const intl = createIntl({ locale: 'en' });

/**
 * It has no company, so the case that needs a title adds one and the next shows the general
 * wording.
 */
const billItem = { currencyCode: 'EUR', grossAmount: 18 };
const company = { title: 'Kiln Studio' };
const money = { amount: 18, currencyCode: 'EUR' };

// Several types come twice, with and without the data they need. Credits spent are negative in the
// transaction and read as positive: -3 becomes "✦ 3".
test.each<[Paid, string]>([
  [{ billItem: { ...billItem, company }, paymentType: 'PAYMENT_TYPE_CHARGE_CARD' }, 'Kiln Studio Bill (€18.00)'],
  [{ billItem, paymentType: 'PAYMENT_TYPE_CHARGE_CARD' }, 'Company Bill (€18.00)'],
  [{ paymentType: 'PAYMENT_TYPE_CHARGE_CARD' }, 'Free'],
  [{ billItem, paymentType: 'PAYMENT_TYPE_USER_BILL' }, 'Personal Bill (€18.00)'],
  [{ paymentType: 'PAYMENT_TYPE_EXTERNAL', transaction: { money } }, 'External Payment (€18.00)'],
  [{ paymentType: 'PAYMENT_TYPE_EXTERNAL' }, 'External Payment'],
  [
    { paymentType: 'PAYMENT_TYPE_CREDITS_COMPANY', transaction: { credits: { amount: -3, company } } },
    'Kiln Studio Credits (✦ 3)',
  ],
  [
    { paymentType: 'PAYMENT_TYPE_CREDITS_PERSONAL', transaction: { credits: { amount: -3 } } },
    'Personal Credits (✦ 3)',
  ],
  [{ paymentType: 'PAYMENT_TYPE_STRIPE', transaction: { money } }, 'Money (€18.00)'],
  [
    { paymentType: 'PAYMENT_TYPE_STRIPE_CARD', transaction: { money: { ...money, paymentMethodLabel: 'Visa 4242' } } },
    'Visa 4242 (€18.00)',
  ],
  [{ paymentType: 'PAYMENT_TYPE_FREE' }, 'Free'],
])('%j reads %s', (paid, label) => {
  expect(getPaymentLabel(intl, '✦', paid)).toBe(label);
});
