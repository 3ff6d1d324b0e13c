import type { Middleware, UnknownAction } from 'redux';
import { joinOtherWindows } from '@/platform/other-windows';

/** Every window of a browser knows of all attempts: an answer gets lost in one, and the next tap follows in another. */
export const shareAttempts: Middleware = () => (next) => {
  const tell = joinOtherWindows((message) => next(JSON.parse(message)));
  return (action) => {
    if (String((action as UnknownAction).type).startsWith('ATTEMPT_')) tell(JSON.stringify(action));
    return next(action);
  };
};
