/*
 * Draws a switch as a round thumb inside a track, both animated by one shared glide that follows
 * `isChecked`. It is hidden from screen readers and handles no input, so role, state and handler
 * must come from what surrounds it.
 */
import { StyleSheet } from 'react-native';
import { GlidingView, useGlide } from '@/platform/motion';
import { useTheme } from '@/utils/theme';

export interface SwitchMarkProps {
  isChecked: boolean;
}

/** How a switch looks; the row that it stands in takes the taps. */
export function SwitchMark({ isChecked }: SwitchMarkProps) {
  const { colors } = useTheme();
  const glide = useGlide(isChecked);
  return (
    <GlidingView
      aria-hidden
      style={[
        styles.track,
        {
          backgroundColor: glide(colors.surfaceVariant, colors.primary),
          borderColor: glide(colors.outline, colors.primary),
        },
      ]}
    >
      <GlidingView
        style={{
          backgroundColor: glide(colors.outline, colors.onPrimary),
          borderRadius: 12,
          height: glide(16, 24),
          start: glide(6, 22),
          width: glide(16, 24),
        }}
      />
    </GlidingView>
  );
}

/**
 * The border leaves 48 by 28 inside. Off, the 16 wide thumb starts at 6 and has 6 above and below;
 * on, it is 24 wide, starts at 22 and ends at 46, which leaves 2 on three sides.
 */
const styles = StyleSheet.create({
  track: { borderRadius: 16, borderWidth: 2, height: 32, justifyContent: 'center', width: 52 },
});
