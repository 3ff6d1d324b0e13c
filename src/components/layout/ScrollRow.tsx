import { ScrollView, type ScrollViewProps } from 'react-native';

/**
 * Scrolls sideways within a page that scrolls up and down, and leaves the rest to the page: a tap on the status bar
 * scrolls only where a single view answers to it, and a tap on what stands here counts also while the keyboard is up.
 */
export function ScrollRow(props: Omit<ScrollViewProps, 'horizontal'> & { ref?: React.Ref<ScrollView> }) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      {...props}
      horizontal
    />
  );
}
