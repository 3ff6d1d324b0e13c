import { createContext, type ReactNode, useContext } from 'react';
import type { MaterialIconName } from '../icons/MaterialIcon';

/** A button of a screen's top bar. */
export interface BarButton {
  id: string;
  enabled?: boolean;
  icon?: MaterialIconName;
  /** Stands for the text on Android, as the tick for "Save". */
  iconAndroid?: MaterialIconName;
  isDestructive?: boolean;
  onTap: () => void;
  /** Opens from the bar's menu instead of standing in the bar. */
  showInContextMenu?: boolean;
  text?: string;
}

export interface Bar {
  /** The network's own colour behind the bar, which is white on it. */
  brandColor?: string;
  leftButtons?: readonly BarButton[];
  rightButtons?: readonly BarButton[];
  /** Takes the place of the title. */
  renderTitle?: () => ReactNode;
  titleText?: string;
}

/** What the kit may ask of the screen that it is drawn in. */
export interface ScreenFrame {
  /** Takes this screen out, then runs `then`. */
  close: (then?: () => void) => void;
  /** The title that the page itself draws, large. */
  largeTitle?: string;
  /** Whether it stands on the network's own colour. */
  largeTitleIsOnBrand?: boolean;
  /** Opens one of the kit's own screens, even right after another opening. */
  openPicker: (
    name: 'ModalMultiselectNative' | 'ModalSelectItemsAndroid' | 'PageSelectItemsIOS',
    props: object,
  ) => void;
  setBar: (bar: Bar) => void;
}

export const ScreenFrameContext = createContext<ScreenFrame | undefined>(undefined);

export function useScreenFrame(): ScreenFrame {
  const frame = useContext(ScreenFrameContext);
  if (!frame) throw new Error('A top bar or picker was drawn outside a screen.');
  return frame;
}
