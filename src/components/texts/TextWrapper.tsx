/*
 * Sets the padding of a row of text: 4 above and below, and EDGE at the sides unless the context
 * or isPaddingLeftAndroid rules it out.
 */
import { useContext } from 'react';
import { IndentRow, type IndentRowProps } from '../base/IndentRow';
import { PaddedContext } from '../base/TextBlock';
import { EDGE } from '../layout/sizes';

/** A block around runs of text. */
export function TextWrapper(props: Omit<IndentRowProps, 'isCentered' | 'stylePadding'>) {
  const isPadded = useContext(PaddedContext);
  return (
    <IndentRow
      {...props}
      stylePadding={{ paddingHorizontal: isPadded || props.isPaddingLeftAndroid ? 0 : EDGE, paddingVertical: 4 }}
    />
  );
}
