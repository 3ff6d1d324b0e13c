/*
 * Wraps the tap area with the dialogs' shared look and turns `isDisabled` into both the behaviour
 * and what screen readers hear.
 */
import { Platform, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme, withOpacity } from '@/utils/theme';
import { getFocusRing, stateLayer } from '@/utils/touch-states';
import { TapArea } from './TapArea';

interface Props extends Omit<PressableProps, 'disabled' | 'style'> {
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Whatever can be tapped in a dialog. */
export function DialogTouchable({ isDisabled = false, style, ...rest }: Props) {
  const { colors } = useTheme();
  // Callers may replace the role but not the disabled state, which follows their props. The
  // pressed colour comes last, to show over a background from `style`.
  return (
    <TapArea
      role="button"
      {...rest}
      {...stateLayer}
      aria-disabled={isDisabled}
      disabled={isDisabled}
      style={({ pressed }) => [
        getFocusRing(colors),
        style,
        pressed && Platform.OS !== 'web' && { backgroundColor: withOpacity(colors.onSurface, 0.1) },
      ]}
    />
  );
}
