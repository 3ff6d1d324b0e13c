/*
 * Brings together what a purchase of credits needs: the chosen way to pay, the request that
 * creates the transaction, and the checks on whether it was paid and what was charged. The payment
 * options arrive first and put a default into the form; buying then runs through useCheckout,
 * which is given create, fetchIsPaid, fetchCharged and onBought as callbacks. The ids of earlier
 * purchases are kept in a ref between create and fetchIsPaid, so that a new purchase can be told
 * from the old ones. What comes back is the checkout with the form, the options and isBought
 * added.
 */
import { useRef, useState } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { useForm } from '@/components/helpers/useForm';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { getSumToPay, isMadeSince } from '@/suite/payments/charged';
import { getPaymentMethodDefault } from '@/suite/payments/payment-options';
import { paymentTypeIsBill, paymentTypeIsGateway } from '@/suite/payments/payment-types';
import type { PaymentOption } from '@/suite/payments/types';
import { useCheckout } from '@/suite/payments/useCheckout';
import { usePaymentOptions } from '@/suite/payments/usePaymentOptions';
import { getUserRef } from '@/suite/people/selectors';
import {
  fetchCompanyTransactionsMoneyGet,
  fetchCreditOptionsGet,
  fetchTransactionCreditsCreate,
  fetchTransactionsLike,
  fetchUserTransactionMoneyGet,
} from '../requests';
import { getPurchaseOptions } from '../rules';
import type { CreditOption, CreditOwnerRef, TransactionMoney } from '../types';

export interface CreditPurchase {
  creditOption: CreditOption;
  organization: Organization;
  /** Who gets the credits. */
  owner: CreditOwnerRef;
}

export const creditsBoughtText = defineMessage({ defaultMessage: "You've successfully purchased credits." });

interface Values {
  paymentMethod: PaymentOption | undefined;
}

/** The ways to pay for a package of credits, and the roads from the tap until they are there. */
export function useCreditPurchase({ creditOption, organization, owner }: CreditPurchase) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const userRef = useAppSelector(getUserRef) ?? '';
  const [isBought, setIsBought] = useState(false);
  const form = useForm<Values>({ initial: { paymentMethod: undefined } });

  // This same object is sent on creation and used to search for purchases like it, so both speak
  // of the same owner, package and type.
  const transactionCredits = {
    ...owner,
    creditOptionRef: creditOption.id,
    organizationRef: organization.id,
    type: 'TRANSACTION_CREDITS_TYPE_PURCHASE_ALLOCATION',
  } as const;

  // What is paid in the payment window is made only then, and nobody says which one it is: it wasn't there before.
  const formerIds = useRef<ReadonlySet<string>>(new Set());
  // Gives the ids of the owner's purchases that match this package. With a gateway type, pending
  // ones are left out by fetchTransactionsLike, so an id turns up here only once it is no longer
  // pending.
  const fetchPurchaseIds = async () => {
    const paymentType = form.values.paymentMethod?.type;
    return (await dispatch(fetchTransactionsLike({ paymentType, transactionCredits }))).map(({ id }) => id);
  };

  const create = async (_: Values, { paymentMethodId, type: paymentType }: PaymentOption) => {
    // The ids must be noted before the creation is sent, or the new purchase could be among them
    // and would never count as new.
    if (paymentTypeIsGateway(paymentType)) formerIds.current = new Set(await fetchPurchaseIds());
    return dispatch(fetchTransactionCreditsCreate({ paymentMethodId, paymentType, transactionCredits }));
  };

  // The company's payments if a company gets the credits, otherwise those of the signed-in user at
  // this organization.
  const fetchPayments = async () => {
    const { transactions } = await (owner.companyRef
      ? fetchCompanyTransactionsMoneyGet({ companyId: owner.companyRef })
      : fetchUserTransactionMoneyGet({ organizationRef: organization.id, userRef }));
    return transactions as TransactionMoney[];
  };

  const { paymentMethod } = form.values;
  // Shared by the sum announced before the purchase and the one looked up after it, so both apply
  // the discount in the same way.
  const getSum = ({ price, priceDiscounted }: CreditOption) =>
    getSumToPay(paymentMethod, { money: priceDiscounted ?? price }, organization);

  const checkout = useCheckout(form, {
    create,
    fetchCharged: async ({ isPaid }, sentDate) => {
      // On a bill it makes no payment. It has just been put there, for what the package costs by now.
      if (paymentTypeIsBill(paymentMethod?.type) && !isPaid) {
        const { creditOptions } = await dispatch(fetchCreditOptionsGet({ organizationId: organization.id }));
        // The package may have left the list by now; then there is no amount, and undefined is
        // returned instead of a guess.
        const latest = creditOptions.find(({ id }) => id === creditOption.id);
        const amount = latest && getSum(latest);
        // Compared with undefined and not just tested for truth, so that a sum of 0 is still
        // reported.
        return amount === undefined ? undefined : { amount, currencyCode: organization.currencyCode };
      }
      // Payments that bought no credits are passed over, as are those made before this one was
      // sent; the first that remains is taken.
      const payment = (await fetchPayments()).find(
        ({ creditsPurchasedAmount, date }) => creditsPurchasedAmount && isMadeSince(date, sentDate),
      );
      return payment && { amount: payment.amount, currencyCode: payment.currency };
    },
    // With a and b noted before, a list of a, b and c means that c has been paid; a list of a and
    // b means not yet.
    fetchIsPaid: async () => (await fetchPurchaseIds()).some((id) => !formerIds.current.has(id)),
    // Sets a flag of its own, since a purchase can be complete without the payment state being
    // 'paid'.
    onBought: () => {
      setIsBought(true);
      return undefined;
    },
    sumToPay: getSum(creditOption),
    textBought: intl.formatMessage(creditsBoughtText),
  });

  // The answer is split off because it is replaced below by the filtered one. The default is
  // picked from the filtered options too, so a way to pay with credits is never proposed.
  const { answer, ...request } = usePaymentOptions(
    {
      companyRef: owner.companyRef,
      creditOptionRef: creditOption.id,
      membershipRef: owner.membershipRefOwner === undefined ? undefined : String(owner.membershipRefOwner),
    },
    (options) =>
      form.startWith((values) => ({
        paymentMethod: getPaymentMethodDefault(
          getPurchaseOptions(options, creditOption).paymentMethods,
          values.paymentMethod,
        ),
      })),
  );
  // Options that haven't arrived stay undefined here, and the modal then falls back to an empty
  // price.
  return {
    ...checkout,
    form,
    isBought: isBought || checkout.payment.state === 'paid',
    paymentOptions: { ...request, answer: answer && getPurchaseOptions(answer, creditOption) },
  };
}
