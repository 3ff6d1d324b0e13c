import { Animated, StyleSheet } from 'react-native';
import { useTheme } from '@/utils/theme';
import { useGlide } from '../layout/motion';

export interface SwitchMarkProps {
  isChecked: boolean;
}

/** How a switch looks; the row that it stands in takes the taps. */
export function SwitchMark({ isChecked }: SwitchMarkProps) {
  const { colors } = useTheme();
  const progress = useGlide(isChecked ? 1 : 0);
  const between = (off: number, on: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [off, on] });
  const blend = (off: string, on: string) => progress.interpolate({ inputRange: [0, 1], outputRange: [off, on] });
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.track,
        {
          backgroundColor: blend(colors.surfaceVariant, colors.primary),
          borderColor: blend(colors.outline, colors.primary),
        },
      ]}
    >
      <Animated.View
        style={{
          backgroundColor: blend(colors.outline, colors.onPrimary),
          borderRadius: 12,
          height: between(16, 24),
          start: between(6, 22),
          width: between(16, 24),
        }}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  track: { borderRadius: 16, borderWidth: 2, height: 32, justifyContent: 'center', width: 52 },
});
