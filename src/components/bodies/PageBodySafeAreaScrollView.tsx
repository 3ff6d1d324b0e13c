import { Body, type BodyProps } from '../base/Body';

export function PageBodySafeAreaScrollView(props: Omit<BodyProps, 'isScroll'>) {
  return <Body {...props} isScroll />;
}

export default PageBodySafeAreaScrollView;
