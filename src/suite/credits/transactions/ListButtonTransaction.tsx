/*
 * Draws one row of a transaction history, for movements of credits and of money alike. The answer
 * of isTransactionCredits picks the wording of the title and the format of the amount, and decides
 * whether the second line is just the word for credits or a PaymentLine with method and status.
 * The time on the third line is counted from useNow. Both components take their limit of lines
 * from useLineCount, so their texts are cut or wrap together when the font scale changes.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FONT_SCALE_LARGE } from '@/components/layout/sizes';
import { ListItemButton3Lines } from '@/components/list-items/ListItemButton3Lines';
import type { RowProps } from '@/components/list-items/row-props';
import { StyledText } from '@/components/texts/StyledText';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { parseDateToTimestamp } from '@/utils/dates';
import { useFontScale } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { formatDateTimeRelative } from '@/utils/time-formats';
import { useNow } from '@/utils/useNow';
import type { Transaction, TransactionMoney } from '../types';
import {
  getTransactionMoneyStatusTranslation,
  getTransactionPaidWithMoneyTranslated,
  hasTransactionStatus,
} from './payment-texts';
import {
  getTransactionCreditsType,
  getTransactionMoneyTypeTranslation,
  isTransactionCredits,
  isTransactionCreditsTypeIncoming,
} from './titles';

/** In large letters little would be left of a single line. */
const useLineCount = () => (useFontScale() >= FONT_SCALE_LARGE ? undefined : 1);

interface Props extends RowProps {
  creditsEmoji: string | null | undefined;
  transaction: Transaction;
}

/** A movement of credits or money in a history: what for, how much, how it went, and when. */
export function ListButtonTransaction({ creditsEmoji, transaction, ...row }: Props) {
  const intl = useIntl();
  const now = useNow();
  const { colors } = useTheme();
  // 1 cuts a text to a single line. Undefined sets no limit and also turns on the wrapping style
  // below, which lets the amount drop under a long title.
  const numberOfLines = useLineCount();
  // The branches below rely on this one answer to narrow the type: the currency and the payment
  // for PaymentLine belong to money.
  const isCredits = isTransactionCredits(transaction);
  const title = isCredits
    ? getTransactionCreditsType(intl, transaction)
    : getTransactionMoneyTypeTranslation(intl, transaction, creditsEmoji);
  // Credits lose their sign here: -5 is shown as 5, and the direction is told by the plus sign and
  // the colour instead. A price is handed on with its sign.
  const value = isCredits
    ? displayCredits(Math.abs(transaction.amount), creditsEmoji, intl.locale)
    : displayPrice(transaction.amount, transaction.currency, intl.locale);
  // A failed movement is struck through and muted whatever its direction, so this wins over the
  // green of an incoming one.
  const isFailed = transaction.status === 'FAILED';
  const isIncoming = isTransactionCreditsTypeIncoming(transaction);
  const amountColor = isIncoming ? colors.green : colors.onSurface;
  return (
    <ListItemButton3Lines
      {...row}
      line1Text={title}
      line2Text={isCredits ? intl.formatMessage({ defaultMessage: 'Credits' }) : <PaymentLine payment={transaction} />}
      line3Text={
        <StyledText
          material="textAppearanceBodySmall"
          numberOfLines={numberOfLines}
          styleColor={colors.onSurfaceVariant}
        >
          {formatDateTimeRelative(parseDateToTimestamp(transaction.date), intl.formatRelativeTime, now)}
        </StyledText>
      }
      renderLine1Text={() => (
        <View style={[styles.line, !numberOfLines && styles.wrapping]}>
          <StyledText material="textAppearanceBodyLarge" numberOfLines={numberOfLines} style={styles.title}>
            {title}
          </StyledText>
          <StyledText
            material="textAppearanceBodyLarge"
            style={[styles.amount, isFailed && styles.failed]}
            styleColor={isFailed ? colors.onSurfaceVariant : amountColor}
          >
            {isIncoming ? `+${value}` : value}
          </StyledText>
        </View>
      )}
    />
  );
}

/** How it was paid, and how that went: only what needs attention is coloured. */
function PaymentLine({ payment }: { payment: TransactionMoney }) {
  const intl = useIntl();
  const { colors } = useTheme();
  const numberOfLines = useLineCount();
  const method = getTransactionPaidWithMoneyTranslated(intl, payment);
  const { refund, status: state } = payment;
  // Undefined when the status isn't worth telling, as for a cash booking that is APPROVED. The
  // separator then goes too, since it needs a method and a status.
  const status = hasTransactionStatus(payment)
    ? getTransactionMoneyStatusTranslation(intl, { refund, status: state })
    : undefined;
  // A refund gives false, and a status other than FAILED or PENDING misses the table; both fall
  // back to the muted colour and the usual weight. String() turns a null or missing status into a
  // key that isn't there.
  const statusColor = !refund && { FAILED: colors.error, PENDING: colors.yellow }[String(state)];
  return (
    <StyledText material="textAppearanceBodyMedium" numberOfLines={numberOfLines} styleColor={colors.onSurfaceVariant}>
      {method}
      {method && status && ' ∙ '}
      {status && (
        <StyledText
          material="textAppearanceBodyMedium"
          style={statusColor && styles.attention}
          styleColor={statusColor || colors.onSurfaceVariant}
        >
          {status}
        </StyledText>
      )}
    </StyledText>
  );
}

/**
 * The title shrinks and the amount doesn't, so a long title is cut before the number is. Tabular
 * digits share one width, which keeps amounts comparable from row to row.
 */
const styles = StyleSheet.create({
  amount: { flexShrink: 0, fontVariant: ['tabular-nums'], fontWeight: '500' },
  attention: { fontWeight: '500' },
  failed: { textDecorationLine: 'line-through' },
  line: { columnGap: 16, flexDirection: 'row', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontWeight: '500' },
  wrapping: { flexWrap: 'wrap' },
});
