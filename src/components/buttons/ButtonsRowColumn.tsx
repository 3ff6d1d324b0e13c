import { IndentRow, type IndentRowProps } from '../base/IndentRow';
import { EDGE } from '../layout/sizes';

const padding = { paddingHorizontal: 12, paddingVertical: 4 };

/** A row of buttons inside a list. */
export function ButtonsRowColumn(props: Omit<IndentRowProps, 'isCentered' | 'styleInset' | 'stylePadding'>) {
  return <IndentRow {...props} styleInset={EDGE} stylePadding={padding} />;
}

type WrapperProps = Pick<IndentRowProps, 'children' | 'isPaddingLeftAndroid'>;

/** Buttons in the middle of a page. */
export function ButtonsCenterWrapper({ children }: WrapperProps) {
  return (
    <IndentRow isCentered stylePadding={padding}>
      {children}
    </IndentRow>
  );
}

/** A button that leaves the app, at the end of a section. It has no surface, so its content lines up itself. */
export function ButtonExternalWrapper(props: WrapperProps) {
  return <IndentRow {...props} styleInset={28} stylePadding={{ padding: 8 }} />;
}
