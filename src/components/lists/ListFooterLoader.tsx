import { Loader } from '../base/Loader';
import { BUTTON_FULL_ANDROID_HEIGHT } from '../layout/sizes';

/** Stands at the end of a list while its next page loads. */
export function ListFooterLoader() {
  return <Loader styleHeight={BUTTON_FULL_ANDROID_HEIGHT} />;
}
