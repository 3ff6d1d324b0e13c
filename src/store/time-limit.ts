import { convertFromMinToMsec, convertFromSecToMsec } from '@/utils/units';
import { EXCEPTION_NO_INTERNET } from './error-types';
import { getErrorWithType } from './errors';

/** How long a request may take, its answer included. */
export const longestMsec = {
  file: convertFromMinToMsec(10),
  reading: convertFromSecToMsec(30),
  /** Whoever gave up before the service does would send again what it is still doing. */
  writing: convertFromSecToMsec(60),
};

/**
 * Ends what takes too long: a line can go silent without ever being closed, and its requests hold up all others. The
 * caller goes on at once, whether or not the request obeys the signal.
 */
export function withinLimit<Answer>(
  run: (signal: AbortSignal) => Promise<Answer>,
  msec: number,
  signals: (AbortSignal | undefined)[] = [],
): Promise<Answer> {
  const controller = new AbortController();
  return new Promise<Answer>((resolve, reject) => {
    const end = () => {
      reject(getErrorWithType(EXCEPTION_NO_INTERNET));
      controller.abort();
    };
    const timer = setTimeout(end, msec);
    for (const signal of signals) {
      if (signal?.aborted) end();
      signal?.addEventListener('abort', end);
    }
    const settle = () => {
      clearTimeout(timer);
      for (const signal of signals) signal?.removeEventListener('abort', end);
    };
    run(controller.signal).then(resolve, reject).finally(settle);
  });
}
