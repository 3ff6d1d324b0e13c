/*
 * Gathers three flat pairs of text and colour into the `lines` of a `Row`, and can put a warning
 * in place of the caller's icon.
 */
import type { ReactNode } from 'react';
import { Row } from '../base/Row';
import { IconWarning } from '../icons/IconWarning';
import type { RowProps } from './row-props';

export interface ListItemButton3LinesProps extends RowProps {
  isBadgeWarning?: boolean;
  line1StyleColor?: string;
  line1Text?: string;
  line2StyleColor?: string;
  line2Text?: ReactNode;
  line3StyleColor?: string;
  line3Text?: ReactNode;
  /** Draws the first line in place of its text. */
  renderLine1Text?: () => ReactNode;
}

/** Up to three lines of text, one under the other. */
export function ListItemButton3Lines({
  isBadgeWarning = false,
  line1StyleColor,
  line1Text,
  line2StyleColor,
  line2Text,
  line3StyleColor,
  line3Text,
  renderIconCustom,
  renderLine1Text,
  ...rest
}: ListItemButton3LinesProps) {
  // What `renderLine1Text` draws comes first; `line1Text` steps in when it is absent or returns
  // null or undefined.
  const lines = [
    { styleColor: line1StyleColor, text: renderLine1Text?.() ?? line1Text },
    { styleColor: line2StyleColor, text: line2Text },
    { styleColor: line3StyleColor, text: line3Text },
  ];
  // The plain `line1Text` goes along as `label` even where an element draws the first line. With
  // `isBadgeWarning`, the caller's `renderIconCustom` is dropped.
  return (
    <Row
      {...rest}
      label={line1Text}
      lines={lines}
      renderIconCustom={isBadgeWarning ? ({ size }) => <IconWarning size={size} /> : renderIconCustom}
    />
  );
}
