import { Platform, Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme, withOpacity } from '@/utils/theme';
import { getFocusRing, stateLayer } from '@/utils/touch-states';
import { isPressDropped } from './useTapFilter';

interface Props extends Omit<PressableProps, 'disabled' | 'style'> {
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Whatever can be tapped in a dialog. */
export function DialogTouchable({ isDisabled = false, onPress, style, ...rest }: Props) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      {...rest}
      {...stateLayer}
      aria-disabled={isDisabled}
      disabled={isDisabled}
      onPress={(event) => isPressDropped() || onPress?.(event)}
      style={({ pressed }) => [
        getFocusRing(colors),
        style,
        pressed && Platform.OS !== 'web' && { backgroundColor: withOpacity(colors.onSurface, 0.1) },
      ]}
    />
  );
}
