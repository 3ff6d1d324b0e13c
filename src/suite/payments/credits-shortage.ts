import { defineMessages, type IntlShape, type MessageDescriptor } from 'react-intl';
import type { PaymentOption } from './types';

const pages = defineMessages({
  credits: { defaultMessage: 'Credits' },
  membership: { defaultMessage: 'Membership' },
});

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
