import { useEffect, useState } from 'react';
import { KeyboardObserver } from './keyboard';

/**
 * Watches the keyboard once the first screen stands. The library would have its observer around the whole app; but then
 * each start would load it before, and all that animates with it, which takes a third of the time.
 */
export function KeyboardHost() {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => {
    const request = requestIdleCallback(() => setIsIdle(true));
    return () => cancelIdleCallback(request);
  }, []);
  return isIdle && <KeyboardObserver />;
}
