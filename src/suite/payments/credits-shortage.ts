import { defineMessages, type IntlShape, type MessageDescriptor } from 'react-intl';
import { roundCredits } from './money';
import { paymentTypeIsCredits } from './payment-types';
import type { PaymentOption } from './types';

const pages = defineMessages({
  credits: { defaultMessage: 'Credits' },
  membership: { defaultMessage: 'Membership' },
});

/** Whether the chosen credits are enough, in the hundredths that are charged; other ways to pay have no balance. */
export const isBalanceEnough = (paymentMethod: PaymentOption | undefined, price: number | null | undefined) =>
  !paymentTypeIsCredits(paymentMethod?.type) || roundCredits(paymentMethod?.balance ?? 0) >= roundCredits(price ?? 0);

/** What is said when the chosen credits are too few, by where more of them come from. */
export interface CreditsShortageTexts {
  askManager: MessageDescriptor;
  buyForCompany: MessageDescriptor;
  buyForOneself: MessageDescriptor;
  payOtherwise: MessageDescriptor;
}

export function getCreditsShortageText(
  intl: IntlShape,
  paymentMethod: Partial<PaymentOption>,
  texts: CreditsShortageTexts,
): string {
  const { companyTitle, isCreditsPurchaseAvailable, isCreditsPurchaseAvailableByCompanyManager, type } = paymentMethod;
  const isOfCompany = type === 'PAYMENT_TYPE_CREDITS_COMPANY';
  if (isCreditsPurchaseAvailable) {
    return intl.formatMessage(isOfCompany ? texts.buyForCompany : texts.buyForOneself, {
      company: companyTitle,
      credits: intl.formatMessage(pages.credits),
      membership: intl.formatMessage(pages.membership),
    });
  }
  return intl.formatMessage(
    isOfCompany && isCreditsPurchaseAvailableByCompanyManager ? texts.askManager : texts.payOtherwise,
  );
}
