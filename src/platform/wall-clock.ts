import type { DateObject, DateTimeObject } from '@/utils/dates';

export interface DayBounds {
  maximumDate?: DateObject;
  minimumDate?: DateObject;
}

/** The system's dialogs get and give what clocks show, in a zone without clock changes. */
export const toUtcDate = ({ day, hour = 0, minute = 0, month, year }: DateObject & Partial<DateTimeObject>) =>
  new Date(Date.UTC(year, month, day, hour, minute));

export const fromUtcDate = (date: Date): DateTimeObject => ({
  day: date.getUTCDate(),
  hour: date.getUTCHours(),
  minute: date.getUTCMinutes(),
  month: date.getUTCMonth(),
  year: date.getUTCFullYear(),
});

export const getUtcBounds = ({ maximumDate, minimumDate }: DayBounds) => ({
  maximumDate: maximumDate && toUtcDate(maximumDate),
  minimumDate: minimumDate && toUtcDate(minimumDate),
});
