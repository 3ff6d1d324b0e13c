/*
 * Turns a room booking into a list row of three lines, with the current time from useNow deciding
 * both the colour and the wording of the interval.
 */
import { useIntl } from 'react-intl';
import { isFilled, ListItemButton3Lines, type RowProps } from '../../components';
import { useTheme } from '../../utils/theme';
import { useNow } from '../../utils/useNow';
import { getRoomBookingInterval, isRoomBookingNow } from './interval-label';
import type { RoomBooking } from './types';

interface Props extends RowProps {
  roomBooking: RoomBooking;
  timezoneId: string;
}

/** A booking in a list: what for, which room and when, in green while it is going on. */
export function ListButtonRoomBooking({ roomBooking, timezoneId, ...rest }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const now = useNow();
  const { roomTitle, title } = roomBooking;
  // The row's own props are spread first, so the texts set here win over any of the same name. A
  // booking without a filled title reads "No Title".
  return (
    <ListItemButton3Lines
      {...rest}
      line1Text={isFilled(title) ? (title ?? '') : intl.formatMessage({ defaultMessage: 'No Title' })}
      line2Text={roomTitle}
      line3StyleColor={isRoomBookingNow(roomBooking, now) ? colors.green : undefined}
      line3Text={getRoomBookingInterval(intl, roomBooking, timezoneId, now)}
    />
  );
}
