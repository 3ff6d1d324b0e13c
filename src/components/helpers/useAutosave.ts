import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useErrorAlert } from './useErrorAlert';

const WAIT_MSEC = 200;

/**
 * Values that save themselves: once, a moment after the last change of a burst, and never after the page has gone.
 * `initial` is read once. A failed save is shown; its values stay and go with the next one.
 */
export function useAutosave<Values extends object>(initial: Values, save: (values: Values) => Promise<unknown>) {
  const [first] = useState(initial);
  const [values, setValues] = useState(first);
  const lastSave = useRef<Promise<unknown>>(Promise.resolve());
  const alertError = useErrorAlert();

  const onQuiet = useEffectEvent(() => {
    // One after the other, so that the last change also reaches the service last.
    lastSave.current = lastSave.current.then(() => save(values)).catch(alertError);
  });

  useEffect(() => {
    if (values === first) return undefined;
    const timer = setTimeout(onQuiet, WAIT_MSEC);
    return () => clearTimeout(timer);
  }, [first, values]);

  const change = (part: Partial<Values>) => setValues((current) => ({ ...current, ...part }));
  return [values, change] as const;
}
