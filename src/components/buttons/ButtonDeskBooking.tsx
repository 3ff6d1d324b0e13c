import { useIntl } from 'react-intl';
import { ListItemButton3Lines, type ListItemButton3LinesProps } from '../list-items/ListItemButton3Lines';

interface Props extends Omit<ListItemButton3LinesProps, 'line3Text'> {
  /** A day, such as 2025-10-13. */
  dateStart: string;
}

/** A desk booking; its third line is the booked day. */
export function ButtonDeskBooking({ dateStart, ...rest }: Props) {
  const intl = useIntl();
  const day = intl.formatDate(`${dateStart.slice(0, 10)}T00:00:00Z`, { dateStyle: 'full', timeZone: 'UTC' });
  return <ListItemButton3Lines {...rest} line3Text={day} />;
}

export default ButtonDeskBooking;
