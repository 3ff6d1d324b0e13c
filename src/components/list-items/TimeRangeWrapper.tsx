import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { useIndent } from '../base/group-icons';
import { MaterialIcon, type MaterialIconName } from '../icons/MaterialIcon';
import { ACTION_ICON_SIZE_ANDROID, BUTTON_FULL_ANDROID_HEIGHT, EDGE } from '../layout/sizes';

interface Props {
  childEnds: ReactNode;
  childStarts: ReactNode;
  iconLeftNameAndroid?: MaterialIconName;
  /** As the row of the start, beside which the icon stands. */
  isDisabled?: boolean;
}

/** The row of a start above the row of an end, under one icon. */
export function TimeRangeWrapper({ childEnds, childStarts, iconLeftNameAndroid, isDisabled }: Props) {
  const { colors } = useTheme();
  useIndent({ hasIcon: Boolean(iconLeftNameAndroid) });
  return (
    <View>
      {childStarts}
      {childEnds}
      {iconLeftNameAndroid && Platform.OS !== 'ios' && (
        <View style={[styles.icon, isDisabled && styles.disabled]}>
          <MaterialIcon color={colors.onSurfaceVariant} name={iconLeftNameAndroid} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.38 },
  icon: {
    pointerEvents: 'none',
    position: 'absolute',
    start: EDGE,
    top: (BUTTON_FULL_ANDROID_HEIGHT - ACTION_ICON_SIZE_ANDROID) / 2,
  },
});
