import { useState } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { useForm } from '@/components/helpers/useForm';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { getPaymentMethodDefault } from '@/suite/payments/payment-options';
import { paymentTypeIsGateway } from '@/suite/payments/payment-types';
import type { PaymentOption } from '@/suite/payments/types';
import { useCheckout } from '@/suite/payments/useCheckout';
import { usePaymentOptions } from '@/suite/payments/usePaymentOptions';
import { fetchTransactionCreditsCreate } from '../requests';
import { getPurchaseOptions } from '../rules';
import type { CreditOption, CreditOwnerRef } from '../types';
import { useBalanceWatch } from '../useBalanceWatch';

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
  const [isBought, setIsBought] = useState(false);
  const form = useForm<Values>({ initial: { paymentMethod: undefined } });

  const balance = useBalanceWatch(owner);
  const hasRisen = async () => (await balance.getChange()) > 0;

  const create = async (_: Values, { paymentMethodId, type: paymentType }: PaymentOption) => {
    if (paymentTypeIsGateway(paymentType)) await balance.begin();
    return dispatch(
      fetchTransactionCreditsCreate({
        paymentMethodId,
        paymentType,
        transactionCredits: {
          ...owner,
          creditOptionRef: creditOption.id,
          organizationRef: organization.id,
          type: 'TRANSACTION_CREDITS_TYPE_PURCHASE_ALLOCATION',
        },
      }),
    );
  };

  const checkout = useCheckout(form, {
    create,
    fetchIsPaid: async ({ paymentRequest }) => !paymentRequest || hasRisen(),
    onBought: () => {
      setIsBought(true);
      return undefined;
    },
    textBought: intl.formatMessage(creditsBoughtText),
  });

  const { answer, ...request } = usePaymentOptions(
    {
      companyRef: owner.companyRef,
      creditOptionRef: creditOption.id,
      membershipRef: owner.membershipRefOwner === undefined ? undefined : String(owner.membershipRefOwner),
    },
    (options) =>
      form.startWith({
        paymentMethod: getPaymentMethodDefault(getPurchaseOptions(options, creditOption).paymentMethods),
      }),
  );
  return {
    ...checkout,
    form,
    isBought: isBought || checkout.payment.state === 'paid',
    paymentOptions: { ...request, answer: answer && getPurchaseOptions(answer, creditOption) },
  };
}
