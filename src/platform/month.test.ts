import { getMonthDays } from './month';

const text = (day?: Date) => day?.toISOString().slice(0, 10);

test.each([
  ['August 2026 from Monday', '2026-08-15T13:00Z', 1, '2026-07-27', '2026-09-06'],
  ['August 2026 from Sunday', '2026-08-15T13:00Z', 7, '2026-07-26', '2026-09-05'],
  ['a February of four whole weeks', '2027-02-28T23:59Z', 1, '2027-02-01', '2027-02-28'],
  ['a month over the change of clocks', '2026-03-01T00:00Z', 7, '2026-03-01', '2026-04-04'],
])('%s', (_, date, weekStart, first, last) => {
  const days = getMonthDays(new Date(date), weekStart);
  expect([text(days[0]), text(days.at(-1))]).toEqual([first, last]);
});
