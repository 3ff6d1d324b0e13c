import { type ComponentType, createContext, useContext, useLayoutEffect } from 'react';
import type { TypedMessageDescriptor } from 'react-intl';
import { type Announce, useAnnouncement } from '../base/announcements';
import type { MaterialIconName } from '../icons/MaterialIcon';

/** A button of a screen's top bar. */
export interface BarButton {
  id: string;
  enabled?: boolean;
  icon?: MaterialIconName;
  /** Stands for the text on Android, as the tick for "Save". */
  iconAndroid?: MaterialIconName;
  /** The same on iPhones, whose own bars have one for it. */
  iconIOS?: MaterialIconName;
  isDestructive?: boolean;
  onTap: () => void;
  /** Opens from the bar's menu instead of standing in the bar. */
  showInContextMenu?: boolean;
  text?: string | TypedMessageDescriptor;
}

/** A button, or what is left of a condition that doesn't hold. */
export type BarButtonIf = BarButton | false | null | undefined;

/** Everything that stands on the network's own colour. */
export const COLOR_ON_BRAND = '#ffffff';

export interface SearchBarProps {
  autoFocus?: boolean;
  /** Gets every new text, also the empty one when the field is cleared. */
  onChange: (text: string) => void;
  /** Android searches on a screen of its own. */
  opener?: BarButton;
  value: string;
}

/** What a screen may say about its top bar. */
export interface Bar {
  /** The network's own colour behind the bar, which is white on it. */
  brandColor?: string;
  /** Nothing but the page: no bars and no way back, as on a display at the door. */
  isFullScreen?: boolean;
  /** Stand in place of the way back; an empty list leaves none. */
  leftButtons?: readonly BarButton[];
  onSearchValueChange?: (text: string) => void;
  rightButtons?: readonly BarButton[];
  searchAutoFocus?: boolean;
  /** What searches, under the title or, on Android, in place of a modal's. It comes with the pages that have it. */
  SearchBar?: ComponentType<SearchBarProps>;
  /** On iOS the search field goes away with what scrolls. */
  searchBarHideOnScroll?: boolean;
  searchValue?: string;
  titleText?: string;
}

/** What the kit may ask of the screen that it is drawn in. */
export interface ScreenFrame {
  /** By what stands in place of a form that was sent: whatever the form holds is no work any more. */
  announceSent: Announce;
  announceWork: Announce;
  /** Takes this screen out, then runs `then`. */
  close: (then?: () => void) => void;
  /** Once a screen has taken the whole window it keeps it, whatever comes to stand on it. */
  isFullScreen: boolean;
  /** Opens one of the kit's own screens, even right after another opening. */
  openPicker: (
    name: 'ModalMultiselectNative' | 'ModalSelectItemsAndroid' | 'PageSelectItemsIOS',
    props: object,
  ) => void;
  setBar: (bar: Bar) => void;
  /** What a screen without a title is called by a browser and by those who don't see it. */
  setName: (name: string | undefined) => void;
}

export const ScreenFrameContext = createContext<ScreenFrame | undefined>(undefined);

export function useScreenFrame(): ScreenFrame {
  const frame = useContext(ScreenFrameContext);
  if (!frame) throw new Error('A top bar or picker was drawn outside a screen.');
  return frame;
}

export interface BarProps extends Omit<Bar, 'rightButtons'> {
  rightButtons?: readonly BarButtonIf[] | false;
}

/**
 * Keeps the screen's top bar equal to what a page says. Without a title the bar shows the one that the screen was opened
 * with, and what goes from the page takes its buttons with it.
 */
export function useBar({ rightButtons, ...bar }: BarProps) {
  const { setBar } = useScreenFrame();
  useLayoutEffect(() => setBar({ ...bar, rightButtons: (rightButtons || []).filter((button) => !!button) }));
  useLayoutEffect(() => () => setBar({}), [setBar]);
}

/** For what names a page whose bar has no title, such as a person's name over their photo. */
export function useScreenName(name: string | undefined) {
  const setName = useContext(ScreenFrameContext)?.setName;
  useLayoutEffect(() => {
    setName?.(name);
    return () => setName?.(undefined);
  }, [name, setName]);
}

/** While something would be lost with the screen, no slip of the finger closes it, only a button or the way back. */
export function useUnsavedWork(isUnsaved: boolean) {
  const frame = useContext(ScreenFrameContext);
  useAnnouncement(isUnsaved ? frame?.announceWork : undefined);
}

/** For what thanks a person in place of the form: that can be closed in every way again. */
export function useSentWork(isSent = true) {
  const frame = useContext(ScreenFrameContext);
  useAnnouncement(isSent ? frame?.announceSent : undefined);
}
