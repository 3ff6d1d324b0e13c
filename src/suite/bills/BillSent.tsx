/*
 * Shows a bill that has gone out to its payer, with buttons to resend it and for its PDF, its
 * items, and how it was paid. A bill with an amount to pay gets one of two sections:
 * `SectionBillPaid` if it was paid by card in the app, otherwise a choice that administrators set
 * by hand. That choice is saved at once when it changes, after the bill has been read again.
 * Resending is left to the parent.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ButtonFilledTonalAndroid } from '@/components/buttons/MaterialButtons';
import { alertSuccess } from '@/components/feedback/alerts';
import { useAction } from '@/components/helpers/useAction';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import { useAppDispatch } from '@/store/store';
import {
  getTransactionMoneyPaymentTypeTranslated,
  isTransactionMoneyPaymentTypeCard,
} from '@/suite/credits/transactions/payment-texts';
import type { TransactionMoneyPaymentType } from '@/suite/credits/types';
import type { Organization } from '@/suite/organizations/types';
import { BillHead } from './BillHead';
import { ButtonBillPdf } from './ButtonBillPdf';
import { SectionBillItems } from './items/SectionBillItems';
import { fetchBillItemsGet, fetchBillTransactionUpdate, refreshBillOwner } from './requests';
import { hasAmountToPay } from './rules';
import { SectionBillPaid } from './SectionBillPaid';
import type { Bill } from './types';
import { useOpenItem } from './useOpenItem';

interface Props {
  bill: Bill;
  isResending: boolean;
  onResend: () => void;
  organization: Organization;
}

/** A bill that its payer has: administrators say whether it was paid outside the app. */
export function BillSent({ bill, isResending, onResend, organization }: Props) {
  const intl = useIntl();
  const openItem = useOpenItem(organization);
  // Decides which payment section appears. It goes by the payment type and not by the status, so a
  // bill without a type still gets the manual choice.
  const isPaidInApp = isTransactionMoneyPaymentTypeCard(bill.transactionMoneyPaymentType);
  // The error under the items needs both an unpaid bill and a failed automatic charge, so it goes
  // away once the bill is paid, even if `autoChargeFailed` stays set. Without an amount to pay
  // there is no payment section at all.
  return (
    <PageBodySafeAreaScrollView>
      <BillHead bill={bill}>
        <ButtonFilledTonalAndroid
          isDisabled={isResending}
          label={intl.formatMessage({ defaultMessage: 'Resend Bill' })}
          onTap={onResend}
        />
        <ButtonBillPdf bill={bill} />
      </BillHead>
      <SectionBillItems
        bill={bill}
        footerError={
          bill.transactionMoneyStatus === 'UNPAID' &&
          bill.autoChargeFailed &&
          intl.formatMessage({ defaultMessage: 'Attempted to charge the default payment method and failed.' })
        }
        isForAdmins
        onItemTap={openItem}
        organization={organization}
      />
      {hasAmountToPay(bill) && (isPaidInApp ? <SectionBillPaid bill={bill} /> : <SectionPaidOutside bill={bill} />)}
    </PageBodySafeAreaScrollView>
  );
}

/**
 * The choices an administrator can make by hand. Card is not among them, since a card payment
 * takes the page to the other section.
 */
const paymentTypes = ['NOT_SELECTED_PAYMENT_TYPE', 'BANK_TRANSFER_PAYMENT_TYPE'] as const;

function SectionPaidOutside({ bill }: { bill: Bill }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  // Shown while it is being saved; if that fails, the bill's own shows again.
  const [picked, setPicked] = useState<TransactionMoneyPaymentType>();
  // The order matters: show the choice, read the bill again, save, then refresh the owner. Saving
  // without the second read could overwrite a card payment made since the page was loaded.
  const save = useAction(async (paymentType: TransactionMoneyPaymentType) => {
    setPicked(paymentType);
    // The check below uses this answer and not the `bill` prop, which still holds what was there
    // when the action began.
    const { bill: latest } = await dispatch(fetchBillItemsGet({ billId: bill.id }));
    // The payer was faster: the page shows how.
    if (isTransactionMoneyPaymentTypeCard(latest.transactionMoneyPaymentType)) return;
    await dispatch(fetchBillTransactionUpdate({ billId: bill.id, paymentType }));
    // Comes after the save so that the owner is read with the new payment in place. It isn't
    // awaited, so the success message doesn't wait for it.
    dispatch(refreshBillOwner(bill));
    alertSuccess({
      text: intl.formatMessage({
        id: 'suite-alerts-success-bill-money-transaction-saved',
        defaultMessage: 'Bill transaction updated.',
      }),
    });
  });
  // `picked` isn't cleared afterwards; it just stops counting once `isRunning` is false. If a bill
  // has no type and a bank transfer is picked, the transfer shows during the save, and after a
  // failure the choice falls back to `NOT_SELECTED_PAYMENT_TYPE`.
  return (
    <SectionGroupSelect<TransactionMoneyPaymentType>
      header={intl.formatMessage({ defaultMessage: 'Payment' })}
      isDisabled={save.isRunning}
      items={paymentTypes.map((paymentType) => ({
        key: paymentType,
        label: getTransactionMoneyPaymentTypeTranslated(intl, paymentType),
        value: paymentType,
      }))}
      label={intl.formatMessage({ defaultMessage: 'Method' })}
      onChange={save.run}
      selected={(save.isRunning && picked) || bill.transactionMoneyPaymentType || 'NOT_SELECTED_PAYMENT_TYPE'}
    />
  );
}
