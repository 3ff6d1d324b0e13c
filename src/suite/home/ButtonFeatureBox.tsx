import { StyleSheet, View } from 'react-native';
import { BadgeLabel } from '../../components/icons/BadgeLabel';
import { MaterialIcon, type MaterialIconName } from '../../components/icons/MaterialIcon';
import { CardWrapper } from '../../components/layout/CardWrapper';
import { StyledText } from '../../components/texts/StyledText';
import { useFontScale } from '../../utils/fonts';
import { useTheme } from '../../utils/theme';

const ICON_SIZE = 20;
const MARGIN = 4;
/** With the space around it. */
export const FEATURE_BOX_HEIGHT = 48 + 2 * MARGIN;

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
  const { colors } = useTheme();
  const minHeight = FEATURE_BOX_HEIGHT * Math.max(1, useFontScale()) - 2 * MARGIN;
  const renderMark = () => {
    if (isWarning) return <MaterialIcon color={colors.error} name="warning" size={ICON_SIZE} />;
    if (notificationCount > 0) return <BadgeLabel label={notificationCount} />;
    return isNotificationDot && <View style={[styles.dot, { backgroundColor: colors.error }]} />;
  };
  return (
    <CardWrapper
      accessibilityLabel={notificationCount > 0 ? `${label}, ${notificationCount}` : label}
      href={href}
      onTap={onTap}
      style={[styles.box, { minHeight }]}
    >
      <MaterialIcon name={icon} size={ICON_SIZE} />
      <StyledText material="textAppearanceBodyLarge" numberOfLines={1} style={styles.label}>
        {label}
      </StyledText>
      {renderMark()}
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
  dot: { borderRadius: 3, height: 6, width: 6 },
  label: { flex: 1 },
});
