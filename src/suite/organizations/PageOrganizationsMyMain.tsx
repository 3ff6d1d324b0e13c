import { useIntl } from 'react-intl';
import { ButtonBigPrimary, ButtonsBigWrapper, PageBodyNoData } from '../../components';
import { Door } from '../../components/illustrations/Door';
import { NavBarForPages } from '../../components/nav-bars/NavBarForPages';
import { useScreen } from '../../navigation/useScreen';
import { useAppSelector } from '../../store/store';

/** The name that stands where a network has given itself none. */
const NETWORK_TITLE_DEFAULT = 'quorvint';

export default function PageOrganizationsMyMain() {
  const intl = useIntl();
  const { openModal } = useScreen();
  const networkTitle = useAppSelector(
    ({ appConfigReducers }) => appConfigReducers.appConfig?.title || NETWORK_TITLE_DEFAULT,
  );
  const openSignIn = () => openModal('ModalAuthPopup', { networkTitle });
  return (
    <>
      <NavBarForPages
        rightButtons={[
          {
            icon: 'account-circle',
            id: 'NAVBAR_BUTTON_ACCOUNT_OPEN',
            onTap: openSignIn,
            text: intl.formatMessage({ defaultMessage: 'Account' }),
          },
        ]}
        titleText={networkTitle}
      />
      <PageBodyNoData
        button={
          <ButtonsBigWrapper>
            <ButtonBigPrimary label={intl.formatMessage({ defaultMessage: 'Log In' })} onTap={openSignIn} />
          </ButtonsBigWrapper>
        }
        image={<Door height={280} scene="lounge" width={228} />}
        text={intl.formatMessage({ defaultMessage: 'Please authenticate to access locations.' })}
        title={intl.formatMessage({ defaultMessage: 'Welcome to {networkTitle}' }, { networkTitle })}
      />
    </>
  );
}
