const MSEC_PER_SEC = 1000;
const MSEC_PER_MIN = 60 * MSEC_PER_SEC;
const MSEC_PER_HOUR = 60 * MSEC_PER_MIN;
const MSEC_PER_DAY = 24 * MSEC_PER_HOUR;

export const convertFromSecToMsec = (seconds: number) => seconds * MSEC_PER_SEC;
export const convertFromMinToMsec = (minutes: number) => minutes * MSEC_PER_MIN;
export const convertFromHoursToMsec = (hours: number) => hours * MSEC_PER_HOUR;
/** Days of 24 hours: a day on the calendar can be longer or shorter, see `addDays`. */
export const convertFromDaysToMsec = (days: number) => days * MSEC_PER_DAY;
export const convertFromMsecToMin = (msec: number) => msec / MSEC_PER_MIN;
export const convertFromMsecToHours = (msec: number) => msec / MSEC_PER_HOUR;
export const convertFromMsecToDays = (msec: number) => msec / MSEC_PER_DAY;
