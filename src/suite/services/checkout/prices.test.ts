/*
 * Checks the texts around the checkout button: what it says for each way to pay, and what is said
 * when the credits don't suffice. Both tables run against the real helpers, with small objects
 * cast to the full types, so a helper that starts to read another field needs it added here.
 */
import { createIntl } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import type { PaymentOption } from '@/suite/payments/types';
import type { Service, ServiceApplicationType } from '../types';
import { getServiceApplyButtonLabel, getShortageText } from './prices';

/**
 * No messages are loaded, so the expected texts are the default ones in the code.
 */
const intl = createIntl({ locale: 'en' });
/**
 * The extra fields come last and may replace the defaults.
 */
const getMethod = (type: string, fields: Partial<PaymentOption> = {}) =>
  ({ creditsEmoji: '✦', type: `PAYMENT_TYPE_${type}`, ...fields }) as PaymentOption;

// The amounts are for two pieces. Credits give 3 × 2 = 6. Money gives 8 × 2 = 16, and 20% tax
// makes it 19.20; the undiscounted 10 would give 24.00, so the row also proves which price is
// used.
test.each<[string, ServiceApplicationType, PaymentOption | undefined, string]>([
  ['credits', 'SERVICE_APPLICATION_TYPE_BY_PURCHASE', getMethod('CREDITS_COMPANY'), 'Get for ✦ 6'],
  ['money, with the discount and taxes', 'SERVICE_APPLICATION_TYPE_BY_PURCHASE', getMethod('STRIPE'), 'Get for €19.20'],
  ['nothing', 'SERVICE_APPLICATION_TYPE_BY_PURCHASE', getMethod('FREE'), 'Get for free'],
  ['a way to pay that isn’t known yet', 'SERVICE_APPLICATION_TYPE_BY_PURCHASE', undefined, 'Place'],
  ['a mail to the location', 'SERVICE_APPLICATION_TYPE_BY_EMAIL', getMethod('STRIPE'), 'Place'],
])('two of an option for %s', (_, applicationType, paymentMethod, label) => {
  expect(
    getServiceApplyButtonLabel({
      intl,
      option: { id: 'cup', moneyPriceDiscounted: 8, priceCredits: 3, priceMoney: 10, title: 'Cup' },
      organization: { taxEnabled: true, taxRate: 20 } as Organization,
      paymentMethod,
      quantity: 2,
      service: { applicationType, currencyCode: 'EUR' } as Service,
    }),
  ).toBe(label);
});

const forSale = { companyTitle: 'Kiln', isCreditsPurchaseAvailable: true };

// The fragments are cut where the texts differ. The last one spans the end of the first sentence,
// which shows that no advice on buying credits stands in between.
test.each([
  ['own credits for sale', getMethod('CREDITS_PERSONAL', forSale), 'on Membership > Credits page'],
  ['company credits for sale', getMethod('CREDITS_COMPANY', forSale), 'on Membership > Kiln > Credits page'],
  [
    'company credits that a manager buys',
    getMethod('CREDITS_COMPANY', { isCreditsPurchaseAvailableByCompanyManager: true }),
    'Ask your company manager',
  ],
  ['credits that nobody sells', getMethod('CREDITS_PERSONAL'), 'get the product. Try a different'],
])('too few credits: %s', (_, paymentMethod, text) => {
  expect(getShortageText(intl, paymentMethod)).toContain(text);
});
