import type { GestureResponderEvent, ViewProps } from 'react-native';
import { isForFormer } from './double-taps';

let isDropped = false;

const filter: ViewProps = {
  onStartShouldSetResponderCapture: ({ nativeEvent: { pageX: x, pageY: y } }) => {
    isDropped = isForFormer({ x, y });
    // Whoever took the touch itself away would also stop a scroll that begins with it.
    return false;
  },
};

/** For the view around everything: it keeps the second tap of a double tap from what the first one has opened. */
export const useTapFilter = (): ViewProps => filter;

/** Asked by whatever is pressed. Keys and screen readers press without a touch. */
export const isPressDropped = (event: GestureResponderEvent) => isDropped && 'changedTouches' in event.nativeEvent;
