/*
 * Builds the downloadable tables of a location. createReport picks a row function by the asked
 * type, and that function returns a heading row followed by the records, with cells in the same
 * order. createCsv then turns the rows into a file named after the type. Filters come from the
 * query and are read by the row functions that support them.
 */
import { getName } from '../account/names';
import { Refusal } from '../router';
import { getMembers, getOwn, type Location } from './areas';

type Cell = number | string | null | undefined;

/** A table that people open in their own program. */
function createCsv(name: string, rows: readonly (readonly Cell[])[]): Response {
  // Each cell is quoted, so commas and line breaks inside it don't split the row. Quotes inside
  // are doubled: 5" becomes "5""". Null and undefined give an empty cell, while 0 stays 0.
  const quote = (cell: Cell) => `"${String(cell ?? '').replaceAll('"', '""')}"`;
  const text = rows.map((row) => row.map(quote).join(',')).join('\r\n');
  // The leading byte order mark lets spreadsheet programs recognize the text as UTF-8.
  return new Response(`\uFEFF${text}\r\n`, {
    headers: { 'content-disposition': `attachment; filename="${name}.csv"`, 'content-type': 'text/csv; charset=utf-8' },
  });
}

/** Whether something happened from the asked start on and before the asked end. */
function createRange(query: URLSearchParams) {
  // A missing or unreadable date parses to NaN, which is falsy, and so leaves that side of the
  // range open.
  const from = Date.parse(query.get('startDate') ?? '') || Number.NEGATIVE_INFINITY;
  const until = Date.parse(query.get('endDate') ?? '') || Number.POSITIVE_INFINITY;
  return (date: number | string) => from <= Number(new Date(date)) && Number(new Date(date)) < until;
}

function getTransactions(location: Location, query: URLSearchParams) {
  const isInRange = createRange(query);
  const { data } = location;
  // An absent parameter reads as null, which is in the list, so it lets every record through.
  // Otherwise the record's own reference has to match.
  const isWanted = (record: { companyRef?: string | null; date: string }) =>
    isInRange(record.date) && [null, record.companyRef].includes(query.get('companyRef'));
  const amountType = query.get('amountType');
  // Credits get a currency of their own so that both kinds fit the same columns.
  const credits = getOwn(data.transactionsCredits, location).map((each) => ({ ...each, currency: 'credits' }));
  const money = getOwn(data.transactionsMoney, location);
  // Each kind is left out only when the other is asked for by name; any other amountType gives
  // both.
  return [...(amountType === 'money' ? [] : credits), ...(amountType === 'credits' ? [] : money)]
    .filter(isWanted)
    .sort((first, second) => first.date.localeCompare(second.date));
}

const reports: Record<string, (location: Location, query: URLSearchParams) => Cell[][]> = {
  community: (location) => [
    ['Name', 'Company', 'Plan'],
    ...getMembers(location).map(({ companyRef, planTitle, userRef }) => [
      getName(location.data, userRef),
      location.data.companies.find(({ id }) => id === companyRef)?.title,
      planTitle,
    ]),
  ],
  roomBookings: (location, query) => {
    const isInRange = createRange(query);
    return [
      ['Room', 'Starts', 'Ends', 'Booked by'],
      ...getOwn(location.data.roomBookings, location)
        .filter(({ dateStart, roomRef }) => isInRange(dateStart) && [null, roomRef].includes(query.get('roomRef')))
        .sort((first, second) => first.dateStart - second.dateStart)
        .map(({ dateEnd, dateStart, roomRef, userRefOwner }) => [
          location.data.rooms.find(({ id }) => id === roomRef)?.title,
          new Date(dateStart).toISOString(),
          new Date(dateEnd).toISOString(),
          getName(location.data, userRefOwner),
        ]),
    ];
  },
  transactions: (location, query) => [
    ['Date', 'Type', 'Amount', 'Currency'],
    ...getTransactions(location, query).map(({ amount, currency, date, type }) => [date, type, amount, currency]),
  ],
  // Missing parts of a name are filtered out before joining, so no stray space remains.
  visitors: (location) => [
    ['Date', 'Visitor', 'Email', 'Host'],
    ...getOwn(location.data.visits, location).map(
      ({ date, userRefHost, visitorEmail, visitorName, visitorSurname }) => [
        date,
        [visitorName, visitorSurname].filter(Boolean).join(' '),
        visitorEmail,
        getName(location.data, userRefHost),
      ],
    ),
  ],
};

export function createReport(location: Location, query: URLSearchParams): Response {
  const reportType = query.get('reportType') ?? '';
  const getRows = reports[reportType];
  if (!getRows) throw new Refusal('EXCEPTION_INVALID_PARAMS');
  return createCsv(reportType, getRows(location, query));
}
