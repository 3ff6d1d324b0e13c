/*
 * Asks for a day or a time in Android's own pickers. The wall-clock values are carried as UTC
 * dates, and the picker is told to work in UTC too, so the phone's time zone can't shift the day
 * or the hour.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateObject, DateTimeObject } from '@/utils/dates';
import { type DayBounds, fromUtcDate, getUtcBounds, toUtcDate } from './wall-clock';

function ask(
  mode: 'date' | 'time',
  value: DateObject & Partial<DateTimeObject>,
  bounds: DayBounds = {},
): Promise<DateTimeObject | undefined> {
  return new Promise((resolve) => {
    DateTimePickerAndroid.open({
      ...getUtcBounds(bounds),
      design: 'material',
      mode,
      // Any other event, such as leaving the picker, answers undefined.
      onChange: ({ type }, date) => resolve(type === 'set' && date ? fromUtcDate(date) : undefined),
      timeZoneName: 'UTC',
      value: toUtcDate(value),
    });
  });
}

export function pickDate(date: DateObject, bounds?: DayBounds): Promise<DateObject | undefined> {
  return ask('date', date, bounds);
}

/** The day first, then the time on it; leaving either changes nothing. */
export async function pickDateTime(date: DateTimeObject): Promise<DateTimeObject | undefined> {
  const day = await ask('date', date);
  return day && ask('time', day);
}
