/*
 * Shows one transaction in a modal, from the objects it is given rather than from ids. The kind of
 * transaction chooses between CreditsMoved and MoneyPaid, which draw the header and the main rows;
 * SectionDetails follows for both and may draw nothing. The three of them prepare plain row props
 * and leave the drawing to renderRows. The main date is told in the time zone of the organization,
 * not in that of the phone.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useAction } from '@/components/helpers/useAction';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import type { RowProps } from '@/components/list-items/row-props';
import { SectionButton } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionHeaderLabelValue } from '@/components/sections/SectionHeaderLabelValue';
import { openPdf } from '@/platform/pdf';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { getDateTimeConfig } from '@/utils/time-formats';
import { fetchReceiptPdf } from '../requests';
import type { Transaction, TransactionCredits, TransactionMoney } from '../types';
import { getTransactionDetails } from './details';
import {
  getTransactionMoneyStatusTranslated,
  getTransactionPaidWithMoneyTranslated,
  hasTransactionStatus,
  isReceiptAvailable,
} from './payment-texts';
import { getTransactionCreditsType, getTransactionMoneyTypeTranslation, isTransactionCredits } from './titles';

/**
 * Generic so that each half can demand its own kind: CreditsMoved takes TransactionCredits and
 * MoneyPaid takes TransactionMoney, while useMainRows and SectionDetails accept either.
 */
interface Props<Shown extends Transaction = Transaction> {
  organization: Organization;
  transaction: Shown;
}

export default function ModalOrganizationTransaction({ organization, transaction }: Props) {
  return (
    <ModalBodyScrollView>
      {isTransactionCredits(transaction) ? (
        <CreditsMoved organization={organization} transaction={transaction} />
      ) : (
        <MoneyPaid organization={organization} transaction={transaction} />
      )}
      <SectionDetails organization={organization} transaction={transaction} />
    </ModalBodyScrollView>
  );
}

/** Rows with an icon or the room for one, each but the last with a line under it. */
const renderRows = (rows: RowProps[]) =>
  rows.map((row, index) => (
    <ListItemLabelValue
      isBorderBottom={index < rows.length - 1}
      isPaddingLeftAndroid
      key={String(row.label)}
      {...row}
    />
  ));

/** When it happened, and how it was paid. */
function useMainRows({ organization, transaction }: Props, method: string | undefined): RowProps[] {
  const intl = useIntl();
  // Without as const the icon name would widen to a plain string.
  const date = {
    iconLeftNameAndroid: 'event',
    label: intl.formatMessage({ defaultMessage: 'Date' }),
    value: intl.formatDate(transaction.date, getDateTimeConfig(organization.timezoneId)),
  } as const;
  // A payment of a type that payment-texts doesn't know, and without a label of its own, has no
  // method. The row is then left out rather than shown empty.
  if (!method) return [date];
  return [
    date,
    { iconLeftNameAndroid: 'payment', label: intl.formatMessage({ defaultMessage: 'Method' }), value: method },
  ];
}

function CreditsMoved(props: Props<TransactionCredits>) {
  const { organization, transaction } = props;
  const intl = useIntl();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // Credits have no payment method to look up, so the word itself stands as the method.
  const rows = useMainRows(props, intl.formatMessage({ defaultMessage: 'Credits' }));
  return (
    <>
      <SectionHeaderLabelValue
        label={getTransactionCreditsType(intl, transaction)}
        value={displayCredits(Math.abs(transaction.amount), creditsEmoji, intl.locale)}
      />
      <SectionGroup>{renderRows(rows)}</SectionGroup>
    </>
  );
}

function MoneyPaid(props: Props<TransactionMoney>) {
  const { organization, transaction } = props;
  const intl = useIntl();
  // Goes into the title, which can tell how many credits were bought; the value beside it is a
  // price.
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const rows = useMainRows(props, getTransactionPaidWithMoneyTranslated(intl, transaction));
  // The download is handed over as a callback and starts from a tap, not when the modal opens.
  // While it runs the button below is disabled, so a second tap can't start another.
  const receipt = useAction(() =>
    openPdf({
      fetchDocument: () => fetchReceiptPdf({ transactionId: transaction.id }),
      fileName: transaction.id,
    }),
  );
  // False when the status isn't worth telling, which drops the row. No amount is passed, so an
  // approved card payment reads "Paid" and not "Paid €18.00", and an UNPAID one is named here
  // although the line in the history leaves it out. The label also becomes the key in renderRows,
  // so labels within one group must differ.
  const status = hasTransactionStatus(transaction) && {
    label: intl.formatMessage({ defaultMessage: 'Status' }),
    value: getTransactionMoneyStatusTranslated(intl, { refund: transaction.refund, status: transaction.status }),
  };
  return (
    <>
      <SectionHeaderLabelValue
        label={getTransactionMoneyTypeTranslation(intl, transaction, creditsEmoji)}
        value={displayPrice(transaction.amount, transaction.currency, intl.locale)}
      />
      {isReceiptAvailable(transaction) && (
        <SectionButton
          isDisabled={receipt.isRunning}
          isLoading={receipt.isRunning}
          label={intl.formatMessage({ defaultMessage: 'View Receipt' })}
          onTap={() => receipt.run()}
          typeAndroid="filled-tonal"
        />
      )}
      <SectionGroup footer={transaction.errorDescription}>{renderRows(status ? [...rows, status] : rows)}</SectionGroup>
    </>
  );
}

/** What was paid for. */
function SectionDetails({ organization, transaction }: Props) {
  const intl = useIntl();
  // Undefined when the transaction carries no room, ticket, desk or product; the whole section is
  // then left out, its heading included.
  const details = getTransactionDetails(intl, transaction, organization.timezoneId);
  if (!details) return null;
  return (
    <SectionGroup footer={details.footer} header={details.header}>
      {renderRows(details.rows)}
    </SectionGroup>
  );
}
