import { Body, type BodyProps } from '../base/Body';

/** A column that doesn't scroll; its last child stays at the foot. */
export function PageBodySafeAreaViewColumn({ children, style }: Pick<BodyProps, 'children' | 'style'>) {
  return <Body style={style}>{children}</Body>;
}

export default PageBodySafeAreaViewColumn;
