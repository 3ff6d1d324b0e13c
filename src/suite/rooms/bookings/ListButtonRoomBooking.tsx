/*
 * Renders a booking as a three-line list item, with its title, room and interval, and hands the
 * remaining row props on to that item.
 */
import { useIntl } from 'react-intl';
import { ListItemButton3Lines } from '@/components/list-items/ListItemButton3Lines';
import type { RowProps } from '@/components/list-items/row-props';
import { useTheme } from '@/utils/theme';
import { useNow } from '@/utils/useNow';
import { getRoomBookingInterval, getRoomBookingTitle, isRoomBookingNow } from './labels';
import type { RoomBooking } from './types';

interface Props extends RowProps {
  roomBooking: RoomBooking;
  timezoneId: string;
}

/** A booking in a list: what for, which room and when, in green while it is going on. */
export function ListButtonRoomBooking({ roomBooking, timezoneId, ...rest }: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  // The colour and the interval text share this one reading of the clock, so they can't disagree
  // on whether the booking is going on.
  const now = useNow();
  return (
    <ListItemButton3Lines
      {...rest}
      line1Text={getRoomBookingTitle(intl, roomBooking)}
      line2Text={roomBooking.roomTitle}
      line3StyleColor={isRoomBookingNow(roomBooking, now) ? colors.green : undefined}
      line3Text={getRoomBookingInterval(intl, roomBooking, timezoneId, now)}
    />
  );
}
