import { Row } from '../base/Row';
import type { RowBaseProps, RowProps } from '../list-items/row-props';

/** A row that leads somewhere. */
export function ButtonFull(props: RowProps) {
  return <Row {...props} />;
}

/** The same for a person, with photo or first letter. */
export function ButtonFullUser({ photoUrl = null, ...rest }: RowProps & Pick<RowBaseProps, 'styleHeight'>) {
  return <Row {...rest} photoUrl={photoUrl} />;
}
