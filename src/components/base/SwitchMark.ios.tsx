import { Switch, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import type { SwitchMarkProps } from './SwitchMark';

export type { SwitchMarkProps } from './SwitchMark';

/** The system's switch; the row that it stands in takes the taps. */
export function SwitchMark({ isChecked }: SwitchMarkProps) {
  const { colors } = useTheme();
  return (
    <View aria-hidden style={{ pointerEvents: 'none' }}>
      <Switch trackColor={{ true: colors.primary }} value={isChecked} />
    </View>
  );
}
