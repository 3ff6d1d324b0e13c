import { BodyColumn, type BodyProps, BodyScroll } from '../base/Body';

type Props = Omit<BodyProps, 'isKeyboardAware'>;

/** Keeps the focused input above the keyboard, as every modal may hold one. */
export function ModalBodyScrollView(props: Props) {
  return <BodyScroll {...props} isKeyboardAware />;
}

export { ModalBodyScrollView as ModalBodyKeyboardAwareScrollView };

/** A scrolling body or a list above a bar of buttons. */
export function ModalBodyColumn(props: Pick<Props, 'children' | 'style'>) {
  return <BodyColumn {...props} />;
}
