/*
 * Shows a welcome with a log-in button below the branded bar. It lists no locations and doesn't
 * look at whether someone is signed in, so the choice to show it belongs to whoever opens the
 * page. The network's title comes from the same selector as the bar's, which keeps the two alike.
 */
import { useIntl } from 'react-intl';
import { ButtonBigPrimary, ButtonsBigWrapper, PageBodyNoData } from '../../components';
import { Door } from '../../components/illustrations/Door';
import { useScreen } from '../../navigation/useScreen';
import { useAppSelector } from '../../store/store';
import { NavBarForPagesBrand } from './NavBarForPagesBrand';
import { getNetworkTitle } from './selectors';

export default function PageOrganizationsMyMain() {
  const intl = useIntl();
  const { openModal } = useScreen();
  const networkTitle = useAppSelector(getNetworkTitle);
  const openSignIn = () => openModal('ModalAuthPopup');
  return (
    <>
      <NavBarForPagesBrand />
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
