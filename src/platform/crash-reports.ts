import type { Breadcrumb, ErrorEvent } from '@sentry/react-native';

export type CrashReport = ErrorEvent;

/** What the client knows of the failure behind a report. */
export interface CrashReportHint {
  originalException?: unknown;
}

interface Options {
  beforeSend: (report: CrashReport, hint: CrashReportHint) => CrashReport;
  /** The address that reports go to. Without it nothing is loaded and nothing is sent. */
  key: string | undefined;
  release: string;
}

type Client = typeof import('@sentry/react-native');

let client: Promise<Client | undefined> | undefined;

export function startCrashReports({ beforeSend, key, release }: Options) {
  if (!key) return;
  // The client weighs more than the rest of the app's first download.
  client = import('@sentry/react-native').then(
    (sentry) => {
      sentry.init({ beforeSend, dsn: key, release });
      return sentry;
    },
    () => undefined,
  );
}

/** `build` runs only where reports are sent. */
export function addBreadcrumb(build: () => Pick<Breadcrumb, 'data' | 'level' | 'message'>) {
  if (!client) return;
  const breadcrumb = { ...build(), timestamp: Date.now() / 1000 };
  void client.then((sentry) => sentry?.addBreadcrumb(breadcrumb));
}

export function captureException(error: unknown, extra: Record<string, unknown> = {}) {
  void client?.then((sentry) => sentry?.captureException(error, { extra }));
}
