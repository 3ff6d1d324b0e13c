import { Platform } from 'react-native';

export const BUTTON_FULL_ANDROID_HEIGHT = 56;
export const BUTTON_FULL_ANDROID_SMALL_HEIGHT = 48;
export const BUTTON_FULL_IOS_HEIGHT = 60;
export const BUTTON_FULL_SMALL_IOS_HEIGHT = 44;
const BUTTON_FULL_WEB_HEIGHT = 50;
export const BUTTON_3_LINES_HEIGHT = 88;
export const BUTTON_FULL_WITH_PHOTO_HEIGHT = 72;
export const BUTTON_FULL_PHOTO_BIG = 40;
export const ACTION_ICON_SIZE_ANDROID = 24;
export const ACTION_ICON_COLORFUL_SIZE_ANDROID = 28;
export const ACTION_ICON_COLORFUL_SIZE_IOS = 29;

/** Where the text of a row starts when an icon stands before it. */
export const INDENT = 56;
/** The distance of everything from the edge of the page, or of the container that it stands in. */
export const EDGE = 16;
export const RADIUS = 20;
/** The widest column of rows, forms and text, its edges included. */
export const COLUMN_MAX_WIDTH = 640 + 2 * EDGE;
/** Such a column, in the middle of the window. */
export const COLUMN = { alignSelf: 'center', maxWidth: COLUMN_MAX_WIDTH, width: '100%' } as const;
/** From this font scale on, values stand under their labels. */
export const FONT_SCALE_LARGE = 1.3;

const SCREEN_MOBILE_MAX_WIDTH = 440;

export const getMediaMobileMaxWidth = () => (Platform.OS === 'ios' ? 768 : 735);
export const getScreenMobileMaxWidth = () => SCREEN_MOBILE_MAX_WIDTH;
export const getButtonSmallMaxWidth = () => 285;
export const getImageWidth = (width: number) => Math.min(width, getMediaMobileMaxWidth());

interface HeightByPlatform {
  android: number;
  ios: number;
  web?: number;
}

export function getRowHeightByPlatform({ android, ios, web = BUTTON_FULL_WEB_HEIGHT }: HeightByPlatform): number {
  if (Platform.OS === 'android') return android;
  return Platform.OS === 'ios' ? ios : web;
}

export const LIST_ITEM_CHECKBOX_WITH_PHOTO_HEIGHT = BUTTON_FULL_WITH_PHOTO_HEIGHT;
