import { createIntl } from 'react-intl';
import { getMonthName } from './date-labels';

test('months are those of the place', () => {
  const intl = createIntl({ locale: 'fr' });
  const newYearInBerlin = Date.parse('2026-12-31T23:30:00Z');
  const names = [0, 1].map((monthsAgo) => getMonthName(intl, newYearInBerlin, 'Europe/Berlin', monthsAgo));
  expect(names).toEqual(['Janvier', 'Décembre']);
});
