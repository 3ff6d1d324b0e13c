import { createIntl } from 'react-intl';
import { getMonthName, withFrenchFirsts } from './date-labels';

test('months are those of the place', () => {
  const intl = createIntl({ locale: 'fr' });
  const newYearInBerlin = Date.parse('2026-12-31T23:30:00Z');
  const names = [0, 1].map((monthsAgo) => getMonthName(intl, newYearInBerlin, 'Europe/Berlin', monthsAgo));
  expect(names).toEqual(['Janvier', 'Décembre']);
});

test.each([
  ['fr', '2027-02-01T21:00Z', 'lundi 1er février à 21:00'],
  ['fr', '2027-02-21T01:00Z', 'dimanche 21 février à 01:00'],
  ['de', '2027-02-01T21:00Z', 'Montag, 1. Februar um 21:00'],
])('in %s, %s is "%s"', (locale, date, text) => {
  const { formatDate } = withFrenchFirsts(createIntl({ locale, timeZone: 'UTC' }));
  const config = { day: 'numeric', hour: 'numeric', minute: 'numeric', month: 'long', weekday: 'long' } as const;
  expect(formatDate(date, config)).toBe(text);
});
