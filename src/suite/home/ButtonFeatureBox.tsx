import { useIntl } from 'react-intl';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BadgeLabel } from '@/components/icons/BadgeLabel';
import { MaterialIcon, type MaterialIconName } from '@/components/icons/MaterialIcon';
import { CardWrapper } from '@/components/layout/CardWrapper';
import { StyledText } from '@/components/texts/StyledText';
import { useFontScale } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';

const ICON_SIZE = 20;
const MARGIN = 4;
/** With the space around it. */
export const FEATURE_BOX_HEIGHT = 48 + 2 * MARGIN;

/** Narrower screens have room for the icon and the name alone. */
const MARK_BESIDE_MIN_WIDTH = 390;
/** What a letter takes on average; a name of more letters than fit beside a mark gets all the room. */
const LETTER_WIDTH = 9;
const NAME_MAX_WIDTH = 96;
/** Longer names stand smaller where the screen is narrow. */
const NAME_MAX_LETTERS = 11;

interface Props {
  href?: string;
  icon: MaterialIconName;
  isNotificationDot?: boolean;
  isWarning?: boolean;
  label: string;
  /** How much waits there. */
  notificationCount?: number;
  onTap: () => void;
}

/** A feature of a location, with a mark when something there needs attention. */
export function ButtonFeatureBox({
  href,
  icon,
  isNotificationDot = false,
  isWarning = false,
  label,
  notificationCount = 0,
  onTap,
}: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const scale = Math.max(1, useFontScale());
  const isNarrow = width < MARK_BESIDE_MIN_WIDTH;
  const isCramped = isNarrow || label.length * LETTER_WIDTH * scale > NAME_MAX_WIDTH;
  const attention = (isWarning || isNotificationDot) && intl.formatMessage({ defaultMessage: 'Needs Attention' });
  const isDot = isNotificationDot && !isWarning && notificationCount === 0;
  const renderMark = () => {
    if (isWarning) return <MaterialIcon color={colors.error} name="warning" size={ICON_SIZE} />;
    if (notificationCount > 0) return <BadgeLabel label={notificationCount} />;
    return isDot && <View style={[styles.dot, { backgroundColor: colors.error }]} />;
  };
  return (
    <CardWrapper
      accessibilityLabel={[label, notificationCount, attention].filter(Boolean).join(', ')}
      href={href}
      onTap={onTap}
      style={[styles.box, { minHeight: FEATURE_BOX_HEIGHT * scale - 2 * MARGIN }]}
    >
      <View>
        <MaterialIcon name={icon} size={ICON_SIZE} />
        {isCramped && <View style={isDot ? styles.cornerOfDot : styles.corner}>{renderMark()}</View>}
      </View>
      <StyledText
        material={isNarrow && label.length > NAME_MAX_LETTERS ? 'textAppearanceBodyMedium' : 'textAppearanceBodyLarge'}
        numberOfLines={1}
        style={styles.label}
      >
        {label}
      </StyledText>
      {!isCramped && renderMark()}
    </CardWrapper>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 10,
    margin: MARGIN,
    paddingHorizontal: 12,
  },
  corner: { bottom: ICON_SIZE / 2 + 2, position: 'absolute', start: ICON_SIZE / 2 - 2 },
  cornerOfDot: { end: -2, position: 'absolute', top: -2 },
  dot: { borderRadius: 3, height: 6, width: 6 },
  // The longest names come closer to the mark beside them than the gap.
  label: { flex: 1, marginEnd: -8 },
});
