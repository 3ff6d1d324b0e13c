import { Row } from '../base/Row';
import type { RowProps } from '../base/row-props';

export function ListItemLabelValue(props: RowProps) {
  return <Row {...props} />;
}
