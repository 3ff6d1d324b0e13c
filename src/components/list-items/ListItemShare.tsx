/*
 * Adds a share icon and its translated name to a `Row`; both follow the spread, so callers can't
 * replace them.
 */
import { useIntl } from 'react-intl';
import { Row } from '../base/Row';
import type { RowProps } from './row-props';

/** A value that `onIconTap` shares. */
export function ListItemShare(props: RowProps) {
  const intl = useIntl();
  return <Row {...props} iconLabel={intl.formatMessage({ defaultMessage: 'Share' })} iconRightNameAndroid="share" />;
}
