/*
 * Tells by what method a bill was paid and, for some payment types, how far the payment has come.
 * Where the caller passes onComplete and the payment is still running, two buttons follow: one
 * returns to the payment, the other cancels it. Completing is left to the caller, while cancelling
 * is done here by a request.
 */
import { useIntl } from 'react-intl';
import { ButtonFullListItem } from '@/components/buttons/ButtonFullListItem';
import { ButtonsRowColumn } from '@/components/buttons/ButtonsRowColumn';
import { useAction } from '@/components/helpers/useAction';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useAppDispatch } from '@/store/store';
import {
  getTransactionMoneyPaymentTypeTranslated,
  getTransactionMoneyStatusTranslated,
  isTransactionMoneyPaymentTypeCard,
} from '@/suite/credits/transactions/payment-texts';
import { fetchBillCancelPayment } from './requests';
import { isBillPaymentRunning } from './rules';
import type { Bill } from './types';

/**
 * Without onComplete the section is for reading only: the button to cancel disappears together
 * with the one to complete.
 */
interface Props {
  bill: Bill;
  /** Opens the window of a payment that is still running; only its payer can do that. */
  onComplete?: () => void;
}

/** How the bill was paid, and how far that is. */
export function SectionBillPaid({ bill, onComplete }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  // While this runs both buttons are disabled, so a payment can't be reopened in the middle of
  // being cancelled.
  const cancel = useAction(() => dispatch(fetchBillCancelPayment({ billId: bill.id })));
  // The label names the very method, such as "Mastercard •••• 4444". If it is empty or undefined,
  // the translated payment type stands in for it.
  const { transactionMoneyPaymentType, transactionMoneyStatus, transactionPaymentMethodLabel } = bill;
  // Used twice so that the two rows agree: the border under the method is drawn just when a status
  // row follows it.
  const hasStatus = isTransactionMoneyPaymentTypeCard(transactionMoneyPaymentType);
  return (
    <>
      <SectionGroup header={intl.formatMessage({ defaultMessage: 'Payment' })}>
        <ListItemLabelValue
          isBorderBottom={hasStatus}
          label={intl.formatMessage({ defaultMessage: 'Method' })}
          value={
            transactionPaymentMethodLabel || getTransactionMoneyPaymentTypeTranslated(intl, transactionMoneyPaymentType)
          }
        />
        {hasStatus && (
          <ListItemLabelValue
            label={intl.formatMessage({ defaultMessage: 'Status' })}
            value={getTransactionMoneyStatusTranslated(intl, { status: transactionMoneyStatus })}
          />
        )}
      </SectionGroup>
      {onComplete && isBillPaymentRunning(bill) && (
        <SectionGroup>
          <ButtonsRowColumn>
            <ButtonFullListItem
              isDisabled={cancel.isRunning}
              label={intl.formatMessage({ defaultMessage: 'Complete Payment' })}
              onTap={onComplete}
            />
            <ButtonFullListItem
              isDestructive
              isDisabled={cancel.isRunning}
              label={intl.formatMessage({ defaultMessage: 'Cancel Payment' })}
              onTap={() => cancel.run()}
              typeAndroid="text"
            />
          </ButtonsRowColumn>
        </SectionGroup>
      )}
    </>
  );
}
