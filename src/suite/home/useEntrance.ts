import { useIntl } from 'react-intl';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getIsSignedIn } from '@/suite/people/selectors';

/** What the big button offers to whoever doesn't belong here yet: to sign in first, then to ask to join. */
export function useEntrance() {
  const intl = useIntl();
  const { openModal } = useScreen();
  const isSignedIn = useAppSelector(getIsSignedIn);
  if (!isSignedIn) {
    return { label: intl.formatMessage({ defaultMessage: 'Log In' }), onTap: () => openModal('ModalAuthPopup') };
  }
  return {
    label: intl.formatMessage({
      id: 'suite-page-organizations-my-main-no-coworkings-button-request-to-join',
      defaultMessage: 'Request to join',
    }),
    onTap: () => openModal('ModalOrganizationUserRequestToJoin'),
  };
}
