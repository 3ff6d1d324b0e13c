import { useScreen } from '@/navigation/useScreen';
import { useAppStore } from '@/store/store';
import { getIsSignedIn } from '@/suite/people/selectors';

/**
 * `withSignIn(action)` runs the action: at once for whoever is signed in, else as soon as they are.
 * The action belongs to the moment of the tap, so it must read from the store what the sign-in may change.
 */
export function useWithSignIn() {
  const { openModal } = useScreen();
  const store = useAppStore();
  return (action: () => void) => {
    if (getIsSignedIn(store.getState())) action();
    else openModal('ModalAuthPopup', { callbackOnAuthSuccess: action });
  };
}
