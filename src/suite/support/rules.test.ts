/*
 * Checks two rules without drawing a screen: the words that stand for an event in the log, and the
 * order in which tickets are listed.
 */
import { createIntl } from 'react-intl';
import { getSortedTickets } from './selectors';
import { getTicketEventText } from './texts';
import type { Ticket, TicketActivity } from './types';

const intl = createIntl({ locale: 'en' });
const ann = { id: 'ann', name: 'Ann' };

// An assignee counts as removed when there was one before and none after. With neither, the event
// reads as an assignment to Member. The cast lets in a type that the app doesn't know.
test.each<[Partial<TicketActivity>, string | undefined]>([
  [{ type: 'ticketCreated' }, 'created this ticket'],
  [{ ticketStatusAfter: 'inProgress', type: 'statusUpdated' }, 'changed status to In Progress'],
  [{ type: 'assigneeUpdated', userAssigneeBefore: ann, userRefAssigneeBefore: 'ann' }, 'removed Ann from this ticket'],
  [
    { type: 'assigneeUpdated', userAssigneeAfter: ann, userRefAssigneeAfter: 'ann', userRefAssigneeBefore: 'bo' },
    'assigned Ann to this ticket',
  ],
  [{ type: 'assigneeUpdated' }, 'assigned Member to this ticket'],
  [{ type: 'merged' as TicketActivity['type'] }, undefined],
])('%j reads "%s"', (event, expected) => {
  expect(getTicketEventText(intl, event as TicketActivity)).toBe(expected);
});

// The closed ticket was touched last of all and still comes after the open ones. An unknown status
// counts as open; it shares 10:00 with the new one, and the stable sort keeps their order.
test('what is still to be done comes first, and what was touched last', () => {
  const tickets = (
    [
      ['new', '10:00'],
      ['solved', '12:00'],
      ['inProgress', '11:00'],
      ['closed', '13:00'],
      ['unknown', '10:00'],
    ] as const
  ).map(([status, time]) => ({ status, updateDate: `2026-10-13T${time}:00.000Z` }) as Ticket);
  expect(getSortedTickets(tickets).map(({ status }) => status)).toEqual([
    'inProgress',
    'new',
    'unknown',
    'closed',
    'solved',
  ]);
});
