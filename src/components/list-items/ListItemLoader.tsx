/*
 * Shows a `Loader`, by default as high as `ListItemEmpty` is at least.
 */
import { Loader } from '../base/Loader';
import { BUTTON_FULL_ANDROID_HEIGHT } from '../layout/sizes';

export function ListItemLoader({ styleHeight = BUTTON_FULL_ANDROID_HEIGHT }: { styleHeight?: number }) {
  return <Loader styleHeight={styleHeight} />;
}
