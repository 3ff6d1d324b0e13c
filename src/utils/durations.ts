import type { IntlShape } from 'react-intl';
import { convertFromMsecToDays, convertFromMsecToHours, convertFromMsecToMin } from './units';

type FormatNumber = IntlShape['formatNumber'];

const formatUnit = (value: number, unit: 'day' | 'hour' | 'minute', formatNumber: FormatNumber) =>
  formatNumber(value, { style: 'unit', unit, unitDisplay: 'long' });

/** A duration in its largest unit alone: 5 days and 13 hours are "6 days". A negative one reads like a positive. */
export function humanizeDate(durationMsec: number, formatNumber: FormatNumber) {
  const msec = Math.abs(durationMsec);
  const minutes = Math.round(convertFromMsecToMin(msec));
  const hours = Math.round(convertFromMsecToHours(msec));
  if (minutes < 60) return formatUnit(minutes, 'minute', formatNumber);
  if (hours < 24) return formatUnit(hours, 'hour', formatNumber);
  return formatUnit(Math.round(convertFromMsecToDays(msec)), 'day', formatNumber);
}

/** A duration in hours and minutes: "1 hour 30 minutes", "26 hours". A negative one reads like a positive. */
export function humanizeTime(durationMsec: number, formatNumber: FormatNumber) {
  const total = Math.round(convertFromMsecToMin(Math.abs(durationMsec)));
  const hours = Math.floor(total / 60);
  const minutes = total % 60;
  if (hours === 0) return formatUnit(minutes, 'minute', formatNumber);
  const hoursText = formatUnit(hours, 'hour', formatNumber);
  return minutes === 0 ? hoursText : `${hoursText} ${formatUnit(minutes, 'minute', formatNumber)}`;
}
