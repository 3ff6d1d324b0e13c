import { findOpenScreen, openModalAtOnce, replaceProps } from '@/navigation/stacks';
import { isAnswerLost } from '@/store/errors';
import type { Store } from '@/store/store';
import { getIsSignedIn } from '@/suite/people/selectors';
import { convertFromSecToMsec } from '@/utils/units';
import { fetchSettingsGet } from '../requests';

const QUESTION_INTERVAL_MSEC = convertFromSecToMsec(5);

/** The session that was saved may have ended meanwhile. A phone that was just woken may not reach the service yet. */
async function isStillSignedIn(store: Store): Promise<boolean> {
  if (!getIsSignedIn(store.getState())) return false;
  const isAnswered = await store.dispatch(fetchSettingsGet()).then(
    () => true,
    (error) => !isAnswerLost(error),
  );
  if (isAnswered) return getIsSignedIn(store.getState());
  await new Promise((resolve) => setTimeout(resolve, QUESTION_INTERVAL_MSEC));
  return isStillSignedIn(store);
}

/**
 * Opens the sign-in for the address of a link; with the link's hash it signs in by itself. Whoever had asked for the
 * mail in the app goes on with what they had tapped there.
 */
export async function signInByLink(store: Store, { email, hash }: { email?: string; hash?: string }) {
  if (!email || (await isStillSignedIn(store))) return;
  const openId = findOpenScreen('ModalAuthPopup');
  if (openId) replaceProps(openId, { email, hash });
  else openModalAtOnce('ModalAuthPopup', { email, hash });
}
