import { Dimensions } from 'react-native';

const TABLET_MIN_SIDE = 533;

/** Judged by the whole screen, so that neither turning the device nor splitting the window changes it. */
export function isScreenTabletSize(): boolean {
  const { height, width } = Dimensions.get('screen');
  return Math.min(height, width) >= TABLET_MIN_SIDE;
}
