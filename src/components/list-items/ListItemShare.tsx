import { Row } from '../base/Row';
import type { RowProps } from '../base/row-props';

export function ListItemShare(props: RowProps) {
  return <Row {...props} iconRightNameAndroid="share" />;
}

export default ListItemShare;
