import { useIntl } from 'react-intl';
import { useForm } from '../../components/helpers/useForm';
import { useAppDispatch } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { getPaymentUrlByPaymentMethodType } from '../payments/gateway';
import type { PaymentOption } from '../payments/types';
import { useCheckout } from '../payments/useCheckout';
import { fetchBillItemsGet, fetchBillPay, fetchBillPaymentOptionsGet, refreshBillOwner } from './requests';
import { isBillPaymentRunning, isBillToPay } from './rules';
import type { Bill } from './types';

/** Paying a bill: the ways to do so, and the roads from the tap to the end. */
export function useBillPayment(bill: Bill) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const billId = bill.id;
  const isPayable = isBillToPay(bill) && bill.amountWithUpcomingItems > 0;
  const options = useRequest(fetchBillPaymentOptionsGet, isPayable ? { billId } : undefined);
  const form = useForm<{ paymentMethod: PaymentOption | undefined }>({ initial: { paymentMethod: undefined } });
  const { currencyCode, paymentMethods = [], price } = options.answer ?? {};
  // Options that were asked for anew have new ids.
  const paymentMethod = paymentMethods.find(({ id }) => id === form.values.paymentMethod?.id) ?? paymentMethods[0];

  const fetchBill = async () => (await dispatch(fetchBillItemsGet({ billId }))).bill;
  const fetchIsPaid = async () => {
    const isPaid = (await fetchBill()).transactionMoneyStatus === 'APPROVED';
    if (isPaid) dispatch(refreshBillOwner(bill));
    return isPaid;
  };

  const checkout = useCheckout(
    { ...form, values: { paymentMethod } },
    {
      create: (_values, { paymentMethodId, type: paymentType }) =>
        dispatch(fetchBillPay({ billId, paymentMethodId, paymentType })),
      fetchIsPaid,
      findMade: async () => {
        const held = await fetchBill();
        if (isBillToPay(held)) return undefined;
        return { bill: held, paymentRequest: held.paymentRequestId ? { id: held.paymentRequestId } : undefined };
      },
      onBought: fetchIsPaid,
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

  return {
    ...checkout,
    choose: (chosen: PaymentOption) => form.change({ paymentMethod: chosen }),
    complete,
    isPaymentRunning: isBillPaymentRunning(bill),
    options,
    paymentMethod,
    price: price && currencyCode ? { amount: price.money ?? 0, currencyCode } : undefined,
  };
}
