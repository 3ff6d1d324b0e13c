import { useSyncExternalStore } from 'react';

/**
 * A value that any code can set and that components follow with `useValue`. The React Compiler knows a hook by such a
 * name; it would keep the first answer of any other function.
 */
export function createLiveValue<T>(initial: T) {
  let value = initial;
  const listeners = new Set<() => void>();
  const get = () => value;
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };
  return {
    get,
    set(next: T) {
      value = next;
      for (const listener of listeners) listener();
    },
    useValue: () => useSyncExternalStore(subscribe, get, get),
  };
}
