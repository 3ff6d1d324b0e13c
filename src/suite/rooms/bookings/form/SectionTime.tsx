/*
 * Lets somebody pick the day, the start and the end of a booking, all read in the time zone of the
 * location. It keeps no times of its own: the pickers show the times passed in and report changes
 * through the callbacks, so the parent has to pass the new times back. The bounds and the room's
 * step decide what the pickers offer. A new day goes through its own callback, apart from a new
 * start or end.
 */
import { useIntl } from 'react-intl';
import { ListItemDatePicker } from '@/components/list-items/ListItemDatePicker';
import { ListItemTimePicker } from '@/components/list-items/ListItemTimePicker';
import { TimeRangeWrapper } from '@/components/list-items/TimeRangeWrapper';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { type DateObject, getDateObjectFromDate } from '@/utils/dates';
import { humanizeTime } from '@/utils/durations';
import { getTimeConfig } from '@/utils/time-formats';
import { useNow } from '@/utils/useNow';
import type { Room } from '../../types';
import { type BookingTimes, getNextStep, moveStart, type TimeBounds } from './times';

interface Props {
  /**
   * The opening and closing are points in time, to be compared with the start and end, while the
   * minimum and maximum are lengths in milliseconds. They have to belong to the day of the current
   * start.
   */
  bounds: TimeBounds;
  /** The end can't be set earlier; by default the shortest booking decides. */
  earliestEnd?: number;
  footerError?: string;
  isEndDisabled: boolean;
  /**
   * Also disables the wrapper around both pickers, not just the start.
   */
  isStartDisabled: boolean;
  /**
   * Gets both times at once. A new end keeps the start, but a new start goes through moveStart,
   * which may move the end as well to keep the length within the bounds.
   */
  onChange: (times: BookingTimes) => void;
  /** Without it the booking stays on its day. */
  onDayChange?: (day: DateObject) => void;
  room: Room;
  times: BookingTimes;
  timezoneId: string;
}

/** When a booking takes place, on the clocks of its location. */
export function SectionTime({
  bounds,
  earliestEnd = 0,
  footerError,
  isEndDisabled,
  isStartDisabled,
  onChange,
  onDayChange,
  room,
  times,
  timezoneId,
}: Props) {
  const intl = useIntl();
  // Today by the location's clocks, which can be another date than on the device. The date picker
  // runs from here to the same date next year.
  const today = getDateObjectFromDate(useNow(), timezoneId);
  const { dateEnd, dateStart } = times;
  // Shared by both pickers; the label of an end adds the length in brackets, which is one hour for
  // 10:00 to 11:00.
  const formatTime = (time: number) => intl.formatTime(time, getTimeConfig(timezoneId));
  // The end stops at the maximum length or at closing, whichever is earlier: with 120 minutes at
  // most and closing at 18:00, a start at 10:00 can end by 12:00, one at 17:00 by 18:00. The start
  // stops at closing less the minimum length, so the shortest booking still fits. Both minimums go
  // through getNextStep to land on a step of the room.
  return (
    <SectionGroup
      footerError={footerError}
      header={intl.formatMessage({
        id: 'suite-modal-organization-bookings-booking-create-section-time',
        defaultMessage: 'Time',
      })}
    >
      <ListItemDatePicker
        date={getDateObjectFromDate(dateStart, timezoneId)}
        iconLeftNameAndroid="event"
        isBorderBottom
        isDisabled={!onDayChange}
        label={intl.formatMessage({ defaultMessage: 'Date' })}
        maximumDate={{ ...today, year: today.year + 1 }}
        minimumDate={today}
        onChange={(day) => onDayChange?.(day)}
      />
      <TimeRangeWrapper
        childEnds={
          <ListItemTimePicker
            date={dateEnd}
            formatLabel={(time) => `${formatTime(time)} (${humanizeTime(time - dateStart, intl.formatNumber)})`}
            isDisabled={isEndDisabled}
            isPaddingLeftAndroid
            label={intl.formatMessage({
              id: 'suite-modal-organization-bookings-booking-create-end-time',
              defaultMessage: 'Ends',
            })}
            maximumTime={Math.min(dateStart + bounds.maximumMsec, bounds.closing)}
            minimumTime={getNextStep(Math.max(dateStart + bounds.minimumMsec, earliestEnd), room, timezoneId)}
            minuteInterval={room.bookingStepMinutes}
            onChange={(time) => onChange({ dateEnd: time, dateStart })}
          />
        }
        childStarts={
          <ListItemTimePicker
            date={dateStart}
            formatLabel={formatTime}
            isBorderBottom
            isDisabled={isStartDisabled}
            isPaddingLeftAndroid
            label={intl.formatMessage({
              id: 'suite-modal-organization-bookings-booking-create-start-time',
              defaultMessage: 'Starts',
            })}
            maximumTime={bounds.closing - bounds.minimumMsec}
            minimumTime={getNextStep(bounds.opening, room, timezoneId)}
            minuteInterval={room.bookingStepMinutes}
            onChange={(time) => onChange(moveStart(times, time, bounds))}
          />
        }
        iconLeftNameAndroid="access-time"
        isDisabled={isStartDisabled}
      />
    </SectionGroup>
  );
}
