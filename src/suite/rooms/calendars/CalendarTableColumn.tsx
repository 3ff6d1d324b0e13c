/*
 * Draws one room on one day: tappable free time, strips for preparation after bookings, and the
 * bookings themselves. `CalendarTable` gives it the opening hours and the height of a minute, and
 * every vertical position follows from these two. Order matters, since later siblings lie on top:
 * free time comes first and bookings last, so a tap on a booking reaches the booking. Taps go back
 * to the table's callbacks, with a booking's id or with the free span and the time chosen in it.
 */
import { memo } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { SlotsPicker } from '@/components/pickers/SlotsPicker';
import { useAppSelector } from '@/store/store';
import { getUserRef } from '@/suite/people/selectors';
import { useTheme, withOpacity } from '@/utils/theme';
import { convertFromPreparationToMin } from '../booking-times';
import { isOfUser } from '../bookings/own';
import type { RoomBooking } from '../bookings/types';
import { CalendarAppointment } from './CalendarAppointment';
import { type CalendarColumn, getBlocks, getInstantOfMinute, getMinuteOfDay, ROW_MINUTES } from './columns';
import { getFreeTime, type TimeSpan } from './free-time';
import { HourLines } from './HourLines';
import { getRoomBookingText, getTimesText } from './labels';
import type { FreeTimeTap } from './proposals';

/** Between two blocks, one below the other or side by side. */
const GAP = 2;
/** Beside the blocks the column can still be seen and tapped. */
const FREE_EDGE = 6;

interface Props {
  column: CalendarColumn;
  /**
   * In minutes of the day, whereas the free spans below use the same type for instants.
   */
  hours: TimeSpan;
  /** Whether its free time can be tapped. */
  isBookable: boolean;
  left: number;
  minuteHeight: number;
  onBookingTap: (bookingId: string) => void;
  onFreeTimeTap: (tap: FreeTimeTap) => void;
  ownText: string;
  timezoneId: string;
  width: number;
}

export const CalendarTableColumn = memo(function CalendarTableColumn(props: Props) {
  const { colors } = useTheme();
  const { column, hours, left, minuteHeight, width } = props;
  // The background of a disabled column has the colour of the table's hour lines and lies over
  // them, so the column draws its own in a faint tint.
  return (
    <View
      style={[
        styles.column,
        { start: left, width },
        column.day.isDisabled && { backgroundColor: colors.surfaceVariant },
      ]}
    >
      {column.day.isDisabled && (
        <HourLines color={withOpacity(colors.onSurface, 0.07)} hours={hours} minuteHeight={minuteHeight} />
      )}
      <Content {...props} />
    </View>
  );
});

function Content({
  column,
  hours,
  isBookable,
  minuteHeight,
  onBookingTap,
  onFreeTimeTap,
  ownText,
  timezoneId,
  width,
}: Props) {
  const intl = useIntl();
  const { colors } = useTheme();
  const userRef = useAppSelector(getUserRef);
  const { bookings, day, room } = column;
  // Opening at minute 480 with 1.5 per minute puts minute 540 at (540 - 480) * 1.5 = 90.
  const getTop = (minuteOfDay: number) => (minuteOfDay - hours.from) * minuteHeight;
  const blocks = getBlocks(column, timezoneId);
  const isOwn = (booking: RoomBooking) => isOfUser(booking, userRef);
  const preparationMinutes = convertFromPreparationToMin(room.preparationMinutes);
  // A column 136 wide leaves 130 for blocks. Two lanes then start at 0 and 65; the first is 63
  // wide because of the gap, the last keeps its full 65.
  const blocksWidth = width - FREE_EDGE;
  const place = [
    room.title,
    intl.formatDate(day.date, { day: 'numeric', month: 'long', timeZone: 'UTC', weekday: 'long' }),
  ].join(', ');

  // Slots are counted from opening time and not from the start of the free span, so they line up
  // across the whole day.
  const renderFreeTime = (free: TimeSpan) => {
    const from = getMinuteOfDay(free.from, day.date, timezoneId);
    // Opening at 480 with steps of 30 and free from 555, this is 75 % 30 = 15: the span begins in
    // the middle of the slot that started at 540.
    const minutesIntoSlot = (from - hours.from) % room.bookingStepMinutes;
    const tap = (index: number) => {
      const minute = from - minutesIntoSlot + index * room.bookingStepMinutes;
      // The first slot may begin before the span does. In the example index 0 means minute 540 and
      // is raised to the span's start at 555, while index 1 gives 570 as it is.
      onFreeTimeTap({ column, free, time: Math.max(getInstantOfMinute(minute, day.date, timezoneId), free.from) });
    };
    return (
      <SlotsPicker
        key={free.from}
        label={[place, getTimesText(intl, free, timezoneId)].join(', ')}
        offset={minutesIntoSlot * minuteHeight}
        onSlotTap={tap}
        slotHeight={room.bookingStepMinutes * minuteHeight}
        style={[
          styles.free,
          { height: getTop(getMinuteOfDay(free.until, day.date, timezoneId)) - getTop(from), top: getTop(from) },
        ]}
      />
    );
  };

  // Strips start `GAP` higher to close the space below their booking and end at closing time: 30
  // minutes of preparation after minute 1065 are cut to 15 if the rooms close at 1080. They ignore
  // touches, so free time under them can still be tapped.
  return (
    <>
      {isBookable && getFreeTime(bookings, day).map(renderFreeTime)}
      {preparationMinutes > 0 &&
        blocks.map(({ booking, until }) => (
          <View
            key={booking.id}
            style={[
              styles.preparation,
              {
                backgroundColor: withOpacity(isOwn(booking) ? colors.primary : colors.secondary, 0.16),
                height: Math.min(preparationMinutes, hours.until - until) * minuteHeight,
                top: getTop(until) - GAP,
                width: blocksWidth,
              },
            ]}
          />
        ))}
      {blocks.map(({ booking, from, lane, laneCount, until }) => (
        <CalendarAppointment
          booking={booking}
          colors={colors}
          height={getTop(until) - getTop(from) - GAP}
          isOwn={isOwn(booking)}
          key={booking.id}
          left={(lane * blocksWidth) / laneCount}
          onTap={onBookingTap}
          place={place}
          rowHeight={ROW_MINUTES * minuteHeight}
          text={getRoomBookingText(intl, booking, isOwn(booking) && ownText)}
          timezoneId={timezoneId}
          top={getTop(from)}
          width={blocksWidth / laneCount - (lane < laneCount - 1 ? GAP : 0)}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  column: { bottom: 0, position: 'absolute', top: 0 },
  free: { end: 0, position: 'absolute', start: 0 },
  preparation: { borderRadius: 2, pointerEvents: 'none', position: 'absolute' },
});
