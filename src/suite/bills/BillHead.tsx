/*
 * Draws the top of a bill's page: the total, a second total where there is one, the title and a
 * row for buttons. The amounts arrive already formatted from `displayTotals`, so nothing is
 * calculated here. `BillSent` passes buttons as children, while `BillInWork` and `BillToCome` pass
 * none.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Platform, StyleSheet, View } from 'react-native';
import { COLUMN, EDGE } from '@/components/layout/sizes';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme } from '@/utils/theme';
import { displayTotals } from './texts';
import type { Bill } from './types';

interface Props {
  bill: Bill;
  /** What can be done with the bill as a whole. */
  children?: ReactNode;
}

/** How much the bill is about, and what it is called. */
export function BillHead({ bill, children }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  // The order of the pair matters: the first is shown large, the second smaller below it, and left
  // out if there is none.
  const [total, totalBase] = displayTotals(intl, bill);
  // The button row is drawn just when there are children; an empty one would still take up its 12
  // of top padding.
  return (
    <View style={styles.head}>
      <StyledText
        adjustsFontSizeToFit
        material="textAppearanceDisplayMedium"
        // A browser would cut what phones make smaller.
        numberOfLines={Platform.OS === 'web' ? undefined : 1}
        style={styles.total}
        styleTextAlign="center"
      >
        {total}
      </StyledText>
      {totalBase && (
        <StyledText
          material="textAppearanceTitleLarge"
          style={styles.total}
          styleColor={colors.onSurfaceVariant}
          styleTextAlign="center"
        >
          {totalBase}
        </StyledText>
      )}
      <StyledText material="textAppearanceBodyMedium" styleColor={colors.onSurfaceVariant} styleTextAlign="center">
        {bill.title}
      </StyledText>
      {children && <View style={styles.buttons}>{children}</View>}
    </View>
  );
}

/**
 * `COLUMN` is spread first so that the gap and paddings after it win over any of the same name.
 * `total` serves both amounts, whose digits get equal widths.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, justifyContent: 'center', paddingTop: 12 },
  head: { ...COLUMN, gap: 4, paddingBottom: 16, paddingHorizontal: EDGE, paddingTop: 12 },
  total: { fontVariant: ['tabular-nums'], fontWeight: '500' },
});
