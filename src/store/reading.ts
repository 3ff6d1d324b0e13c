import { AppState } from 'react-native';
import { EXCEPTION_NO_INTERNET } from './error-types';
import { toTypedError } from './errors';

/** A reading as it is sent, until the signal ends it. */
type Ask<Answer> = (signal: AbortSignal) => Promise<Answer>;

/**
 * Phones cut the connections of an app that lies in the background. What was asked by then is asked again when the
 * person is back, whether or not it was noticed to be lost.
 */
async function askUntilBack<Answer>(ask: Ask<Answer>, isAwaited: () => boolean): Promise<Answer> {
  const back = new AbortController();
  let wasAway = AppState.currentState === 'background';
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'background') wasAway = true;
    if (state === 'active' && wasAway) back.abort();
  });
  try {
    return await ask(back.signal);
  } catch (error) {
    if (!wasAway || !isAwaited() || toTypedError(error).type !== EXCEPTION_NO_INTERNET) throw error;
    if (!back.signal.aborted) await new Promise((resolve) => back.signal.addEventListener('abort', resolve));
  } finally {
    subscription.remove();
  }
  return askUntilBack(ask, isAwaited);
}

let changeCount = 0;

/** Whatever is still being read may be as it was before. */
export function noteChange() {
  changeCount += 1;
}

/** Asks once more when the person has changed something meanwhile: the answer would undo it on the screen. */
export async function readLatest<Answer>(ask: Ask<Answer>, isAwaited: () => boolean): Promise<Answer> {
  const countBefore = changeCount;
  const answer = await askUntilBack(ask, isAwaited);
  return changeCount === countBefore ? answer : readLatest(ask, isAwaited);
}
