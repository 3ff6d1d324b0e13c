/*
 * Turns one bill and the payment state kept by useBillPayment into what the payer sees. While a
 * payment runs or has just ended, a loader, a success body or a failure body takes the whole
 * screen; otherwise the bill is drawn with its lines. Under the lines come the payment methods or
 * the account of how it was paid, as the rules on the bill decide. Choosing a method goes into the
 * hook through choose, and the footer button hands over to buy. The hooks stand before the first
 * return, since React needs them in the same order on each render.
 */
import { useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { PageBodySafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { getTransactionMoneyStatusTranslated } from '@/suite/credits/transactions/payment-texts';
import type { Organization } from '@/suite/organizations/types';
import { displayPrice } from '@/suite/payments/money';
import { PaymentFailure } from '@/suite/payments/PaymentFailure';
import { PaymentSuccess } from '@/suite/payments/PaymentSuccess';
import { SectionPaymentMethods } from '@/suite/payments/SectionPaymentMethods';
import { BillHead } from './BillHead';
import { ButtonBillPdf } from './ButtonBillPdf';
import { SectionBillItems } from './items/SectionBillItems';
import { hasAmountToPay, isBillPaid, isBillToPay } from './rules';
import { SectionBillPaid } from './SectionBillPaid';
import type { Bill } from './types';
import { billPaidText, useBillPayment } from './useBillPayment';
import { useOpenItem } from './useOpenItem';

interface Props {
  bill: Bill;
  organization: Organization;
}

/** A bill that is ready for payment: the ways to pay it, or how it was paid. */
export function BillToPay({ bill, organization }: Props) {
  const intl = useIntl();
  const openItem = useOpenItem(organization);
  const payment = useBillPayment(bill);
  const { state } = payment.payment;
  // Read twice below: it picks the method list over SectionBillPaid, and it alone decides on the
  // footer button. The list also needs hasAmountToPay; where that is false, neither the methods
  // nor SectionBillPaid is drawn.
  const isToPay = isBillToPay(bill);
  // Two error texts depend on it and can't show together: the one about the failed automatic
  // charge needs UNPAID, the one under the payment methods needs any other status.
  const { transactionMoneyStatus: status } = bill;

  // This takes the Pay button off the screen too, so there is nothing to tap a second time while
  // the payment runs.
  if (state === 'paying') {
    return <PageBodyLoader description={intl.formatMessage({ defaultMessage: 'Payment is processing...' })} />;
  }
  // Both must hold. If the payment went through but the bill doesn't count as paid yet, say with a
  // bank debit still PENDING, none of these returns applies and the bill itself is drawn with its
  // status.
  if (state === 'paid' && isBillPaid(bill)) {
    return (
      <PaymentSuccess
        onDone={payment.goBack}
        text={intl.formatMessage(billPaidText)}
        title={intl.formatMessage({
          id: 'suite-page-organization-membership-company-bill-main-payment-success-title',
          defaultMessage: 'Bill Payment Success',
        })}
      />
    );
  }
  if (state === 'failed') {
    const { errorText, errorTitle } = payment.payment;
    return <PaymentFailure onReturn={payment.goBack} text={errorText} title={errorTitle} />;
  }

  // Without a price the label is a plain "Pay", but the button stays enabled as long as a method
  // is chosen and nothing is busy. With 180 euros and a chosen method it reads "Pay €180.00" in
  // English.
  const { price } = payment;
  return (
    <PageBodySafeAreaViewColumn>
      <PageBodySafeAreaScrollView>
        <BillHead bill={bill}>
          <ButtonBillPdf bill={bill} />
        </BillHead>
        <SectionBillItems
          bill={bill}
          footerError={
            status === 'UNPAID' &&
            bill.autoChargeFailed &&
            intl.formatMessage({
              defaultMessage:
                'Attempted to charge the default payment method and failed. Please select a different payment method to pay for the bill.',
            })
          }
          onItemTap={openItem}
          organization={organization}
        />
        {hasAmountToPay(bill) &&
          (isToPay ? (
            <SectionPaymentMethods
              footer={[]}
              footerError={status !== 'UNPAID' && getTransactionMoneyStatusTranslated(intl, { status })}
              isDisabled={payment.isBusy}
              onSelect={payment.choose}
              organizationId={organization.id}
              request={payment.options}
              selected={payment.paymentMethod}
              textEmpty={intl.formatMessage({ defaultMessage: 'No available payment method to get the product.' })}
            />
          ) : (
            <SectionBillPaid bill={bill} onComplete={payment.complete} />
          ))}
      </PageBodySafeAreaScrollView>
      {isToPay && (
        <ButtonsFooterWrapper>
          <ButtonBigPrimary
            isDisabled={!payment.paymentMethod || payment.isBusy}
            isLoading={payment.isBusy}
            label={
              payment.paymentMethod && price
                ? intl.formatMessage(
                    { defaultMessage: 'Pay {price}' },
                    { price: displayPrice(price.amount, price.currencyCode, intl.locale) },
                  )
                : intl.formatMessage({ defaultMessage: 'Pay' })
            }
            onTap={payment.buy}
          />
        </ButtonsFooterWrapper>
      )}
    </PageBodySafeAreaViewColumn>
  );
}
