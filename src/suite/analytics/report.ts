import { getQueryText } from '@/store/request';
import type { Organization } from '@/suite/organizations/types';
import { type DateObject, getDateObjectFromDate, getTimestampFromDate, moveDay } from '@/utils/dates';
import { getCompanyApiUrl } from '@/utils/environment';

export const reportTypes = ['community', 'roomBookings', 'transactions', 'visitors'] as const;

export type ReportType = (typeof reportTypes)[number];

/** What narrows a report down; without a value it takes in everything. */
export interface ReportFilters {
  amountType?: 'credits' | 'money';
  companyRef?: string;
  end: DateObject;
  roomRef?: string;
  start: DateObject;
}

/** The month up to today, by the location's calendar. */
export function getInitialFilters(now: number, timezoneId: string): ReportFilters {
  const end = getDateObjectFromDate(now, timezoneId);
  return { end, start: moveDay(end, { months: -1 }) };
}

const toNumber = ({ day, month, year }: DateObject) => Date.UTC(year, month, day);

/** A range that would end before it starts takes its other day along. */
export function changeFilters(filters: ReportFilters, changes: Partial<ReportFilters>): ReportFilters {
  const changed = { ...filters, ...changes };
  if (toNumber(changed.start) <= toNumber(changed.end)) return changed;
  return changes.start ? { ...changed, end: changed.start } : { ...changed, start: changed.end };
}

/** Where the service has the report, with the last day in full. */
export function getReportUrl(reportType: ReportType, filters: ReportFilters, organization: Organization): string {
  const { id: organizationRef, timezoneId } = organization;
  const isTransactions = reportType === 'transactions';
  const isRoomBookings = reportType === 'roomBookings';
  const getInstant = (day: DateObject) =>
    isTransactions || isRoomBookings ? new Date(getTimestampFromDate(day, timezoneId)).toISOString() : undefined;
  const query = getQueryText({
    amountType: isTransactions ? filters.amountType : undefined,
    companyRef: isTransactions ? filters.companyRef : undefined,
    endDate: getInstant({ ...filters.end, day: filters.end.day + 1 }),
    organizationRef,
    reportType,
    roomRef: isRoomBookings ? filters.roomRef : undefined,
    startDate: getInstant(filters.start),
  });
  return `${getCompanyApiUrl()}/analytics/v1.0/report?${query}`;
}
