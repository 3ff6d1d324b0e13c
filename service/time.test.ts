/*
 * Checks getInstant around clock changes, where the offset of the wanted time counts: Berlin's
 * midnight before the autumn change is still two hours ahead of UTC.
 */
import { getInstant } from './time';

test.each([
  ['America/Los_Angeles', '2027-03-14T18:00Z', 0, '09:00', '2027-03-14T16:00:00.000Z'],
  ['Europe/Berlin', '2027-10-30T12:00Z', 1, '00:00', '2027-10-30T22:00:00.000Z'],
  ['Pacific/Auckland', '2027-09-24T12:00Z', 1, '00:00', '2027-09-25T12:00:00.000Z'],
])('in %s the time of day is right on the day of a clock change', (timeZone, now, dayOffset, time, instant) => {
  expect(getInstant(new Date(now), dayOffset, time, timeZone).toISOString()).toBe(instant);
});
