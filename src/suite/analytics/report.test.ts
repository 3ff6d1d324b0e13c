/*
 * Checks which filters each type of report sends, how a changed range stays in order, and which
 * range a report starts with.
 */
import { createOrganization } from '@/test/createOrganization';
import { changeFilters, getInitialFilters, getReportUrl, type ReportFilters } from './report';

/**
 * Months count from zero, so this runs from March 1 to December 31.
 */
const filters: ReportFilters = {
  amountType: 'money',
  companyRef: 'kiln-studio',
  end: { day: 31, month: 11, year: 2026 },
  roomRef: 'brew-hall',
  start: { day: 1, month: 2, year: 2026 },
};

const organization = createOrganization({ id: 'old-brewery', timezoneId: 'Europe/Berlin' });

// From one midnight in Berlin to another, which summer time moves.
const dates = 'endDate=2026-12-31T23%3A00%3A00.000Z';
/**
 * Midnight of March 1 in Berlin, at UTC+1. The end above is midnight after December 31, so that
 * the last day is included in full.
 */
const start = 'startDate=2026-02-28T23%3A00%3A00.000Z';

test.each([
  ['community', 'organizationRef=old-brewery&reportType=community'],
  ['roomBookings', `${dates}&organizationRef=old-brewery&reportType=roomBookings&roomRef=brew-hall&${start}`],
  [
    'transactions',
    `amountType=money&companyRef=kiln-studio&${dates}&organizationRef=old-brewery&reportType=transactions&${start}`,
  ],
  ['visitors', 'organizationRef=old-brewery&reportType=visitors'],
] as const)('a report on %s is asked for with its own filters', (reportType, query) => {
  // The pattern holds the query from its question mark to its end, so a filter that doesn't belong
  // to the report makes it fail. The host is left open.
  expect(getReportUrl(reportType, filters, organization)).toMatch(new RegExp(`/analytics/v1.0/report\\?${query}$`));
});

test('a range never ends before it starts', () => {
  const later = { day: 5, month: 0, year: 2027 };
  const earlier = { day: 1, month: 1, year: 2026 };
  // The day that was just changed wins, and the other one moves to it.
  expect(changeFilters(filters, { start: later })).toMatchObject({ end: later, start: later });
  expect(changeFilters(filters, { end: earlier })).toMatchObject({ end: earlier, start: earlier });
});

test('a report begins with the month up to today, by the location’s calendar', () => {
  // In Auckland it is the first of March.
  expect(getInitialFilters(Date.parse('2027-02-28T23:30Z'), 'Pacific/Auckland')).toEqual({
    end: { day: 1, month: 2, year: 2027 },
    start: { day: 1, month: 1, year: 2027 },
  });
});
