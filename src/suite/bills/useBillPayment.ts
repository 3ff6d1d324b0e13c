import { defineMessage, useIntl } from 'react-intl';
import { useForm } from '@/components/helpers/useForm';
import { useAppDispatch } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getPaymentUrlByPaymentMethodType } from '@/suite/payments/gateway';
import { paymentTypeIsGateway } from '@/suite/payments/payment-types';
import type { PaymentOption } from '@/suite/payments/types';
import { useCheckout } from '@/suite/payments/useCheckout';
import { fetchBillItemsGet, fetchBillPay, fetchBillPaymentOptionsGet, refreshBillOwner } from './requests';
import { isBillPaid, isBillToPay } from './rules';
import type { Bill } from './types';

export const billPaidText = defineMessage({
  id: 'suite-page-organization-membership-company-bill-main-payment-success-text',
  defaultMessage: 'The bill has been paid successfully.',
});

/** Paying a bill: the ways to do so, and the roads from the tap to the end. */
export function useBillPayment(bill: Bill) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const billId = bill.id;
  const options = useRequest(fetchBillPaymentOptionsGet, isBillToPay(bill) ? { billId } : undefined);
  const form = useForm<{ paymentMethod: PaymentOption | undefined }>({ initial: { paymentMethod: undefined } });
  // While the section says that asking anew has failed, nothing that it doesn't show can be paid with.
  const { currencyCode, paymentMethods = [], price } = (!options.error && options.answer) || {};
  const chosen = form.values.paymentMethod;
  // Where a method has failed, the person is asked for another one.
  const initial = bill.autoChargeFailed ? undefined : paymentMethods[0];
  // Options that were asked for anew have new ids, and what was picked meanwhile stays picked.
  const paymentMethod =
    paymentMethods.find(
      ({ paymentMethodId, type }) => type === chosen?.type && paymentMethodId === chosen.paymentMethodId,
    ) ?? initial;

  const fetchBill = async () => (await dispatch(fetchBillItemsGet({ billId }))).bill;
  const fetchIsPaid = async () => {
    const isPaid = isBillPaid(await fetchBill());
    if (isPaid) dispatch(refreshBillOwner(bill));
    return isPaid;
  };
  /** The money is taken, and the answer brought the bill: an error now would read as if it weren't. */
  const refreshPaid = async () => {
    dispatch(refreshBillOwner(bill));
    await fetchBill().catch(() => undefined);
  };

  const checkout = useCheckout(
    { ...form, values: { paymentMethod } },
    {
      create: async (_values, { paymentMethodId, type: paymentType }) => {
        const answer = await dispatch(fetchBillPay({ billId, paymentMethodId, paymentType })).catch(async (error) => {
          // Somebody else may have paid it meanwhile.
          await fetchBill().catch(() => undefined);
          throw error;
        });
        if (answer.isPaid || !paymentTypeIsGateway(paymentType)) await refreshPaid();
        return answer;
      },
      fetchIsPaid,
      isPending: ({ bill }) => !isBillPaid(bill),
      // The page stays, and only two of its rows would tell.
      onBought: () => async () => undefined,
      textBought: intl.formatMessage(billPaidText),
    },
  );

  /** Opens the window of a payment that was begun before. */
  const complete = () =>
    checkout.payment.pay(() => ({
      fetchIsPaid,
      url: getPaymentUrlByPaymentMethodType({
        locale: intl.locale,
        paymentsRequestId: bill.paymentRequestId,
        paymentType: bill.paymentType,
        paymentUrl: bill.paymentUrl,
      }),
    }));

  /** From how the payment ended back to the bill, which may be paid in other ways by now. */
  const goBack = () => {
    checkout.payment.reset();
    form.change({ paymentMethod: undefined });
    void options.refresh();
  };

  return {
    ...checkout,
    choose: (option: PaymentOption) => form.change({ paymentMethod: option }),
    complete,
    goBack,
    options,
    paymentMethod,
    price: price && currencyCode ? { amount: price.money ?? 0, currencyCode } : undefined,
  };
}
