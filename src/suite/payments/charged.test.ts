import { createIntl } from 'react-intl';
import { Alert } from 'react-native';
import { tellOtherPrice } from './charged';

const context = { creditsEmoji: '✦', intl: createIntl({ locale: 'en' }) };

test.each<[string, number, number, string | undefined, string | undefined]>([
  ['another price', 6.3, 35, 'EUR', 'You have been charged €35.00.'],
  ['another price in credits', 2, 3, undefined, 'You have been charged ✦ 3.'],
  ['what was rounded to the cent', 8.925, 8.93, 'EUR', undefined],
  ['what was rounded in a currency without cents', 11005.5, 11006, 'KRW', undefined],
])('%s', (_, sumToPay, amount, currencyCode, text) => {
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  tellOtherPrice(context, sumToPay, { amount, currencyCode });
  expect(alert.mock.lastCall?.[1]).toBe(text);
});
