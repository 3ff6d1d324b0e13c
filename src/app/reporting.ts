import type { Middleware, UnknownAction } from 'redux';
import { addBreadcrumb, type CrashReport, type CrashReportHint, startCrashReports } from '@/platform/crash-reports';
import { getBuildNumber } from '@/platform/device';
import { RESTORE } from '@/store/session';
import type { RootState } from '@/store/store';
import { sentryKey } from '@/utils/environment';

/** Secrets, links that let in whoever has them, what tells who or where a person is, and what people write each other. */
const privateField = new RegExp(
  'password|secret|token|key|code|credential|email|phone|name|address|billing|bank|mask|about|notes|photo|image|url|' +
    'link|title|memo|description|comment|text',
  'i',
);

/** Answers bring thousands of records: a few say enough, and copying all would hold up the screen. */
const longestList = 3;

/** A copy without private fields, at any depth. */
export function withoutPrivateFields(value: unknown): unknown {
  if (Array.isArray(value)) return value.slice(0, longestList).map(withoutPrivateFields);
  if (typeof value !== 'object' || value === null) return value;
  const kept = Object.entries(value).filter(([field]) => !privateField.test(field));
  return Object.fromEntries(kept.map(([field, inner]) => [field, withoutPrivateFields(inner)]));
}

/**
 * Browsers add the page's address to a report, and where the person came from. A sign-in link signs in whoever has it,
 * and to some pages an address brings the credentials of a connected account.
 */
function withoutQueries<Part>(part: Part): Part {
  return part && JSON.parse(JSON.stringify(part).replace(/(\/suite\/[^?"\s\\]*)\?[^"\s\\]*/g, '$1'));
}

/** Marks the report of a typed error with its type. */
export function beforeSend(report: CrashReport, hint: CrashReportHint): CrashReport {
  const { type } = (hint.originalException ?? {}) as { type?: string };
  return {
    ...report,
    breadcrumbs: withoutQueries(report.breadcrumbs),
    extra: type ? { ...report.extra, errorType: type } : report.extra,
    request: withoutQueries(report.request),
  };
}

/** Leaves a breadcrumb for every dispatched value. */
export const sentryReporterMiddleware: Middleware<object, RootState> =
  ({ getState }) =>
  (next) =>
  (action) => {
    const { type } = action as UnknownAction;
    const { userRef } = getState().settingsReducers;
    addBreadcrumb(() => ({
      // A restore carries everything that was saved: its type says enough.
      data: { action: type === RESTORE ? { type } : withoutPrivateFields(action), settingsReducers: { userRef } },
      level: 'info',
      message: type,
    }));
    return next(action);
  };

export const startReporting = () => startCrashReports({ beforeSend, key: sentryKey, release: getBuildNumber() });
