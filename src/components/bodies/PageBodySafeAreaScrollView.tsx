/*
 * Gives the scrolling body its names for pages; `Props` omits `isKeyboardAware`, so that choosing
 * the component is what decides about it.
 */
import { type BodyProps, BodyScroll } from '../base/Body';

type Props = Omit<BodyProps, 'isKeyboardAware'>;

export function PageBodySafeAreaScrollView(props: Props) {
  return <BodyScroll {...props} />;
}

export function PageBodyKeyboardAwareSafeAreaScrollView(props: Props) {
  return <BodyScroll {...props} isKeyboardAware />;
}

/** The scrolling part of a column body. */
export function ScrollViewRefreshable(props: Props) {
  return <BodyScroll {...props} />;
}
