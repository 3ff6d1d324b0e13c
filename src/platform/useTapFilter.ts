import type { ViewProps } from 'react-native';
import { isForFormer } from './double-taps';

const filter: ViewProps = {
  onStartShouldSetResponderCapture: ({ nativeEvent: { pageX: x, pageY: y } }) => isForFormer({ x, y }),
};

/** For the view around everything: it keeps the second tap of a double tap from what the first one has opened. */
export const useTapFilter = (): ViewProps => filter;
