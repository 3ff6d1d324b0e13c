/*
 * Chooses the wording for two moments of a bill: while its month is running, and when somebody is
 * about to finalize it. Both functions look at whether the bill can be charged automatically, and
 * a companyRef decides between the company's and the member's wording. Each variant is a whole
 * sentence of its own, so translators don't have to join fragments.
 */
import type { IntlShape } from 'react-intl';
import { getDateTimeConfig } from '@/utils/time-formats';
import { hasAmountToPay } from './rules';
import type { Bill } from './types';

/** When the bill of a running month will be ready, and who does what then. */
export function getActiveBillText(intl: IntlShape, bill: Bill, timezoneId: string): string | undefined {
  const { companyRef, endDate, isActive, isAutoChargeAvailable, isAutoFinalizeEnabled } = bill;
  if (!isActive) return undefined;
  // A missing endDate becomes an empty text, so the sentence is still formatted, without a date in
  // it.
  const billEndDate = endDate ? intl.formatDate(endDate, getDateTimeConfig(timezoneId)) : '';
  if (isAutoFinalizeEnabled) {
    if (!isAutoChargeAvailable) {
      return intl.formatMessage(
        {
          defaultMessage:
            'This bill is active. It will be ready for payment on {billEndDate} once the active billing period ends.',
        },
        { billEndDate },
      );
    }
    return companyRef
      ? intl.formatMessage(
          {
            defaultMessage:
              'This bill is active. The company will be charged on {billEndDate} once the active billing period ends.',
          },
          { billEndDate },
        )
      : intl.formatMessage(
          {
            defaultMessage:
              'This bill is active. The member will be charged on {billEndDate} once the active billing period ends.',
          },
          { billEndDate },
        );
  }
  // From here on somebody has to act by hand, so no date is promised.
  if (!isAutoChargeAvailable) {
    return intl.formatMessage({
      defaultMessage: 'This bill is active. You can make it ready for payment once the active billing period ends.',
    });
  }
  return companyRef
    ? intl.formatMessage({
        defaultMessage: 'This bill is active. You can charge the company once the active billing period ends.',
      })
    : intl.formatMessage({
        defaultMessage: 'This bill is active. You can charge the member once the active billing period ends.',
      });
}

/** Nobody is charged nothing: such a bill is only made ready, and the button and its question say the same. */
export function getFinalizeQuestion(intl: IntlShape, bill: Bill): { text: string; title: string } {
  if (bill.isAutoChargeAvailable && hasAmountToPay(bill)) {
    return {
      text: bill.companyRef
        ? intl.formatMessage({
            defaultMessage:
              'The bill will be finalized and charged to the default payment method. The company will get a notification.',
          })
        : intl.formatMessage({
            defaultMessage:
              'The bill will be finalized and charged to the default payment method. The member will get a notification.',
          }),
      title: intl.formatMessage({ defaultMessage: 'Charge' }),
    };
  }
  return {
    text: bill.companyRef
      ? intl.formatMessage({
          defaultMessage:
            'The bill will be finalized and become available for payment. Company manager will be notified that it’s time to pay.',
        })
      : intl.formatMessage({
          defaultMessage:
            'The bill will be finalized and become available for payment. Member will be notified that it’s time to pay.',
        }),
    title: intl.formatMessage({ defaultMessage: 'Make Ready for Payment' }),
  };
}
