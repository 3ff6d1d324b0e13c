/*
 * Builds the options for a location's language and time zone once, on load, with the identifier as
 * both key and value.
 */
import { getLocalesWithNativeName } from '@/utils/locales';
import { getTimezones, getTimezoneTitleWithGMT } from '@/utils/time-zone-list';

/** The languages that a location can speak. */
export const localeItems = getLocalesWithNativeName().map(({ key, nativeName }) => ({
  key,
  label: nativeName,
  value: key,
}));

export const timezoneItems = getTimezones().map((zone) => ({
  key: zone.id,
  label: getTimezoneTitleWithGMT(zone),
  value: zone.id,
}));
