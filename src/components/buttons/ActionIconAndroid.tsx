/*
 * Centres one icon in a tap target of at least 44 by 44, however small the icon is. Colour and
 * size are settled once and go alike to the spinner, a custom icon or a named one, so the icon
 * keeps both when it turns busy.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTheme } from '@/utils/theme';
import { type TapHandler, Touchable } from '../base/Touchable';
import { MaterialIcon, type MaterialIconName } from '../icons/MaterialIcon';
import { ACTION_ICON_SIZE_ANDROID } from '../layout/sizes';

interface Props {
  color?: string;
  /**
   * Used when `renderIcon` is absent or returns null or undefined.
   */
  iconNameAndroid?: MaterialIconName;
  /** What it was tapped for isn't done yet. */
  isBusy?: boolean;
  isDisabled?: boolean;
  /** What the icon does, in words. */
  label?: string;
  onTap?: TapHandler;
  renderIcon?: (props: { color: string; size: number }) => ReactNode;
  size?: number;
  /**
   * Comes last among the styles, so it can override the target's minimum size and the dimming of a
   * disabled icon.
   */
  style?: StyleProp<ViewStyle>;
}

/** A small icon that can be tapped. */
export function ActionIconAndroid({
  color,
  iconNameAndroid,
  isBusy = false,
  isDisabled = false,
  label,
  onTap,
  renderIcon,
  size = ACTION_ICON_SIZE_ANDROID,
  style,
}: Props) {
  const { colors } = useTheme();
  const icon = { color: color ?? colors.onSurfaceVariant, size };
  return (
    <Touchable
      accessibilityLabel={label}
      isBusy={isBusy}
      isDisabled={isDisabled}
      onTap={onTap}
      style={[styles.target, isDisabled && styles.disabled, style]}
    >
      {isBusy ? (
        <ActivityIndicator aria-hidden {...icon} />
      ) : (
        (renderIcon?.(icon) ?? (iconNameAndroid && <MaterialIcon {...icon} name={iconNameAndroid} />))
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.38 },
  target: { alignItems: 'center', borderRadius: 24, justifyContent: 'center', minHeight: 44, minWidth: 44 },
});
