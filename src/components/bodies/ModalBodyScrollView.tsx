import { useState } from 'react';
import { BodyColumn, type BodyProps, BodyScroll, type ColumnProps } from '../base/Body';
import { FormFootContext } from '../base/form-foot';

type Props = Omit<BodyProps, 'isKeyboardAware'>;

/** Keeps the focused input above the keyboard, as every modal may hold one. */
export function ModalBodyScrollView(props: Props) {
  return <BodyScroll {...props} isKeyboardAware />;
}

export { ModalBodyScrollView as ModalBodyKeyboardAwareScrollView };

/** A scrolling body or a list above a bar of buttons, which whoever types sees on the keyboard. */
export function ModalBodyColumn(props: ColumnProps) {
  const [height, setHeight] = useState(0);
  return (
    <FormFootContext value={{ height, setHeight }}>
      <BodyColumn {...props} />
    </FormFootContext>
  );
}
