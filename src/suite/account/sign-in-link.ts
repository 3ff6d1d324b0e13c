import { showModalAtOnce } from '../../navigation/navigator';
import type { OpenProps } from '../../navigation/table';
import type { Store } from '../../store/store';

/** Opens the sign-in for the address of a link; with the link's hash it signs in by itself. */
export function signInByLink(store: Store, { email, hash }: { email?: string; hash?: string }) {
  if (!email || store.getState().settingsReducers.userRef) return;
  const props: OpenProps<'ModalAuthPopup'> = { email, hash };
  void showModalAtOnce({ name: 'ModalAuthPopup', props: { ...props } });
}
