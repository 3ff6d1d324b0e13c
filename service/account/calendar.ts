/*
 * Turns one person's bookings into an iCalendar text. The code in the link picks a settings entry,
 * whose `userRef` then filters the room and desk bookings. Both kinds are mapped to the same
 * shape, so that one template can write all the events.
 */
import type { Data } from '../data';
import { Refusal } from '../router';

/**
 * One pass escapes backslash, comma and semicolon, so `a,b` becomes `a\,b`. Line breaks come
 * afterwards: the backslash they gain would otherwise be doubled.
 */
const escapeText = (text: string) => text.replace(/[\\,;]/g, '\\$&').replace(/\n/g, '\\n');

/** Such as 20261013T090000Z, or 20261013 for a day. */
const compress = (date: string) => date.replace(/\.\d+|[-:]/g, '');

const getInstant = (date: number | string) => compress(new Date(date).toISOString());

/** The bookings of whoever the code belongs to, for the calendar of a phone or a computer. */
export function createCalendar(data: Data, calendarCode: string): Response {
  const owner = data.settings.find((settings) => settings.calendarCode === calendarCode);
  if (!owner) throw new Refusal('EXCEPTION_CODE_NOT_VALID', 404);
  const rooms = data.roomBookings
    .filter(({ userRefOwner }) => userRefOwner === owner.userRef)
    .map(({ dateEnd, dateStart, id, roomRef, title }) => ({
      id,
      place: data.rooms.find((room) => room.id === roomRef)?.title ?? '',
      times: [`DTSTART:${getInstant(dateStart)}`, `DTEND:${getInstant(dateEnd)}`],
      title,
    }));
  // A desk is booked for a day: its date is written without a time or an end, and the empty title
  // makes the summary fall back to the place.
  const desks = data.deskBookings
    .filter(({ userRefOwner }) => userRefOwner === owner.userRef)
    .map(({ date, deskRef, id }) => ({
      id,
      place: data.desks.find((desk) => desk.id === deskRef)?.title ?? '',
      times: [`DTSTART;VALUE=DATE:${compress(date)}`],
      title: '',
    }));
  const events = [...rooms, ...desks].flatMap(({ id, place, times, title }) => [
    'BEGIN:VEVENT',
    `UID:${id}`,
    `DTSTAMP:${getInstant(Date.now())}`,
    ...times,
    `SUMMARY:${escapeText(title || place)}`,
    `LOCATION:${escapeText(place)}`,
    'END:VEVENT',
  ]);
  // The empty last entry makes the joined text end with a line break too.
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    `PRODID:-//${data.network.title}//EN`,
    ...events,
    'END:VCALENDAR',
    '',
  ];
  return new Response(lines.join('\r\n'), { headers: { 'content-type': 'text/calendar; charset=utf-8' } });
}
