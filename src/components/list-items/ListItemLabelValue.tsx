/*
 * Passes its props to `Row` unchanged, adding nothing of its own.
 */
import { Row } from '../base/Row';
import type { RowProps } from './row-props';

export function ListItemLabelValue(props: RowProps) {
  return <Row {...props} />;
}
