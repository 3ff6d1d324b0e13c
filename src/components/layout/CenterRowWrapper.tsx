import type { ReactNode } from 'react';
import { IndentRow, type IndentRowProps } from '../base/IndentRow';

/** A full-width row with its content in the middle. */
export function CenterRowWrapper({ children }: { children?: ReactNode }) {
  return <IndentRow isCentered>{children}</IndentRow>;
}

interface IndentProps {
  children?: ReactNode;
  stylePadding?: IndentRowProps['stylePadding'];
}

/** What stands in it lines up with the texts of rows with an icon. */
export function WrapperPaddingLeftAndroid({ children, stylePadding = { paddingHorizontal: 8 } }: IndentProps) {
  return (
    <IndentRow isPaddingLeftAndroid stylePadding={stylePadding}>
      {children}
    </IndentRow>
  );
}
