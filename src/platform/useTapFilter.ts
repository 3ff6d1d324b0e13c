import type { GestureResponderEvent, NativeTouchEvent, ViewProps } from 'react-native';
import { isForFormer } from './double-taps';

/** Only iPhones tell the place on the screen; theirs on the page is measured within a sheet, and dialogs lie in none. */
interface Touch extends NativeTouchEvent {
  screenX?: number;
  screenY?: number;
}

let isDropped = false;

const filter: ViewProps = {
  onStartShouldSetResponderCapture: ({ nativeEvent }) => {
    const { pageX, pageY, screenX = pageX, screenY = pageY }: Touch = nativeEvent;
    isDropped = isForFormer({ x: screenX, y: screenY });
    // Whoever took the touch itself away would also stop a scroll that begins with it.
    return false;
  },
};

/** For the view around everything: it keeps the second tap of a double tap from what the first one has opened. */
export const useTapFilter = (): ViewProps => filter;

/** Asked by whatever is pressed. Keys and screen readers press without a touch. */
export const isPressDropped = (event: GestureResponderEvent) => isDropped && 'changedTouches' in event.nativeEvent;
