import { useRef, useState } from 'react';
import { useErrorAlert } from './useErrorAlert';

interface Options<Args extends unknown[]> {
  /** What runs side by side: each row of a list by its id. Without it one run at a time. */
  key?: (...args: Args) => string;
  /** Instead of the alert. */
  onError?: (error: unknown, ...args: Args) => void;
}

/** Something that a tap sets off and that takes a while: it runs once however often it is tapped, and tells failures. */
export function useAction<Args extends unknown[]>(
  action: (...args: Args) => unknown,
  { key: getKey = () => '', onError }: Options<Args> = {},
) {
  const alertError = useErrorAlert();
  const running = useRef<ReadonlySet<string>>(new Set());
  const [shown, setShown] = useState<ReadonlySet<string>>(new Set());

  const mark = (key: string, isRunning: boolean) => {
    const next = new Set(running.current);
    if (isRunning) next.add(key);
    else next.delete(key);
    running.current = next;
    setShown(next);
  };

  const run = async (...args: Args) => {
    const key = getKey(...args);
    if (running.current.has(key)) return;
    mark(key, true);
    await Promise.resolve()
      .then(() => action(...args))
      .catch((error) => (onError ? onError(error, ...args) : alertError(error)));
    mark(key, false);
  };

  return { isRunning: shown.size > 0, isRunningFor: (key: string) => shown.has(key), run };
}
