import { useIntl } from 'react-intl';
import { getDayLabel } from '@/utils/date-labels';
import { ListItemButton3Lines, type ListItemButton3LinesProps } from '../list-items/ListItemButton3Lines';

interface Props extends Omit<ListItemButton3LinesProps, 'line3Text'> {
  /** A day, such as 2025-10-13. */
  dateStart: string;
}

/** A desk booking; its third line is the booked day. */
export function ButtonDeskBooking({ dateStart, ...rest }: Props) {
  const intl = useIntl();
  return <ListItemButton3Lines {...rest} line3Text={getDayLabel(intl, dateStart)} />;
}
