import { findOpenScreen, openModalAtOnce, replaceProps } from '@/navigation/stacks';
import type { Store } from '@/store/store';
import { getIsSignedIn } from '@/suite/people/selectors';
import { fetchSettingsGet } from '../requests';

/**
 * Opens the sign-in for the address of a link; with the link's hash it signs in by itself. Whoever had asked for the
 * mail in the app goes on with what they had tapped there.
 */
export async function signInByLink(store: Store, { email, hash }: { email?: string; hash?: string }) {
  if (!email) return;
  // The session that was saved may have ended meanwhile.
  if (getIsSignedIn(store.getState())) await store.dispatch(fetchSettingsGet()).catch(() => undefined);
  if (getIsSignedIn(store.getState())) return;
  const openId = findOpenScreen('ModalAuthPopup');
  if (openId) replaceProps(openId, { email, hash });
  else openModalAtOnce('ModalAuthPopup', { email, hash });
}
