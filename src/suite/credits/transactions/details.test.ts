/*
 * Checks which details are shown for each kind of subject, and in which time zone. The zone passed
 * is seven hours behind UTC in October, so a wrong one shows as another hour or day: 10:00Z must
 * read 3:00 AM for a room, but 12:00 PM for an event that brings Berlin as its own.
 */
import { createIntl } from 'react-intl';
import type { TransactionSubject } from '../types';
import { getTransactionDetails } from './details';

/**
 * No messages are given, so the texts fall back to their default messages, which the cases expect.
 */
const intl = createIntl({ locale: 'en' });
const times = { roomBookingEndDate: '2026-10-13T11:00Z', roomBookingStartDate: '2026-10-13T10:00Z' };

test.each<[string, TransactionSubject, string[]]>([
  [
    'a deleted room booking',
    {
      ...times,
      eventTitle: 'Soup',
      roomBookingDeleteDate: '2026-10-12T22:30Z',
      roomBookingUserNameDeletedBy: 'Nora',
      roomTitle: 'Hall',
    },
    [
      'Booking Details',
      'Room Hall',
      'Starts Oct 13, 2026, 3:00 AM',
      'Ends Oct 13, 2026, 4:00 AM',
      'This booking was deleted by Nora on Oct 12, 2026, 3:30 PM.',
    ],
  ],
  ['half of a time', { roomBookingStartDate: times.roomBookingStartDate }, []],
  [
    'an event elsewhere',
    { eventEndDate: '2026-10-13T11:00Z', eventStartDate: '2026-10-13T10:00Z', eventTimezoneId: 'Europe/Berlin' },
    ['Ticket Details', 'Start Oct 13, 2026, 12:00 PM', 'End Oct 13, 2026, 1:00 PM'],
  ],
  ['a desk by its day', { deskBookingDate: '2026-10-13' }, ['Booking Details', 'Date Oct 13, 2026']],
  ['a desk by midnight', { deskBookingDate: '2026-10-13T00:00:00.000Z' }, ['Booking Details', 'Date Oct 13, 2026']],
  ['a product', { serviceApplicationQuantity: 2, serviceTitle: 'Mug' }, ['Product Details', 'Title Mug', 'Quantity 2']],
])('%s, seen from west of Greenwich', (_, subject, expected) => {
  // The first case has an event title too, which must not show because a room goes first. When
  // there are no details, the missing header and footer are filtered out and an empty list
  // remains.
  const { footer, header, rows = [] } = getTransactionDetails(intl, subject, 'America/Los_Angeles') ?? {};
  const shown = [header, ...rows.map(({ label, value }) => `${label} ${value}`), footer].filter(Boolean);
  // Between the time and its half of the day stands a narrow space.
  expect(shown.map((text) => text?.replace(/\u202f/g, ' '))).toEqual(expected);
});
