import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { StatusBadge } from '@/components/icons/StatusBadge';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme, withOpacity } from '@/utils/theme';
import { getTicketStatusTranslated } from './texts';
import type { TicketStatus } from './types';

// The same in every network and at night, so that people know a status by its colour.
const colorsByStatus: { [status: string]: string | undefined } = {
  new: '#fcc934',
  inProgress: '#4ecde6',
  solved: '#5bb974',
} satisfies Partial<Record<TicketStatus, string>>;

/** How far a ticket is. Nothing for a status that the app doesn't know. */
export function TicketStatusBadge({ status }: { status: string }) {
  const intl = useIntl();
  const { colors } = useTheme();
  const label = getTicketStatusTranslated(intl, status);
  if (!label) return null;
  const color = colorsByStatus[status];
  return (
    <View style={styles.row}>
      <View
        style={[
          styles.pill,
          { backgroundColor: color ? withOpacity(color, 0.3) : withOpacity(colors.onSurface, 0.12) },
        ]}
      >
        <StatusBadge color={color ?? withOpacity(colors.onSurface, 0.38)}>
          <StyledText
            material="textAppearanceBodySmall"
            maxFontSizeMultiplier={1.3}
            numberOfLines={1}
            styleColor={colors.onSurface}
          >
            {label}
          </StyledText>
        </StatusBadge>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { borderRadius: 5, flexShrink: 1, justifyContent: 'center', minHeight: 20, paddingHorizontal: 4 },
  // As wide as its words, also in a column.
  row: { flexDirection: 'row' },
});
