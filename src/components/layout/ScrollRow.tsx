import { ScrollView, type ScrollViewProps } from 'react-native';
import { hasMouse } from '@/platform/device';
import { useTheme } from '@/utils/theme';

/**
 * Scrolls sideways within a page that scrolls up and down, and leaves the rest to the page: a tap on the status bar
 * scrolls only where a single view answers to it, and a tap on what stands here counts also while the keyboard is up.
 * Whoever can't swipe has a scroll bar.
 */
export function ScrollRow({ style, ...props }: Omit<ScrollViewProps, 'horizontal'> & { ref?: React.Ref<ScrollView> }) {
  const { colors } = useTheme();
  const bar: object = { scrollbarColor: `${colors.outline} transparent`, scrollbarWidth: 'thin' };
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      scrollsToTop={false}
      showsHorizontalScrollIndicator={hasMouse()}
      {...props}
      style={[hasMouse() && bar, style]}
      horizontal
    />
  );
}
