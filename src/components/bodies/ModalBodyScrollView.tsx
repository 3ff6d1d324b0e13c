import { BodyColumn, type BodyProps, BodyScroll } from '../base/Body';

type Props = Omit<BodyProps, 'isKeyboardAware'>;

export function ModalBodyScrollView(props: Omit<Props, 'extraScrollHeightIOS'>) {
  return <BodyScroll {...props} />;
}

/** Keeps the focused input above the keyboard. */
export function ModalBodyKeyboardAwareScrollView(props: Props) {
  return <BodyScroll {...props} isKeyboardAware />;
}

/** A scrolling body or a list above a bar of buttons. */
export function ModalBodyColumn(props: Pick<Props, 'children' | 'style'>) {
  return <BodyColumn {...props} />;
}

export default ModalBodyScrollView;
