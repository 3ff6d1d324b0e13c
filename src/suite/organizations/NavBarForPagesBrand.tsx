import { useIntl } from 'react-intl';
import { type BarButtonIf, NavBarForPages } from '../../components';
import { useScreen } from '../../navigation/useScreen';
import { isCrispAvailable, showCrispChat } from '../../platform/crisp';
import { intercom } from '../../platform/intercom';
import { useAppSelector } from '../../store/store';
import { trackAmplitudeEvent } from '../../utils/usage-events';
import {
  getIsNetworkStaff,
  getIsProductAdmin,
  getMembershipsIsAdminInAnyOrganization,
  getNetworkTitle,
} from './selectors';

/** The home page's top bar: the network's name and colours, the account, the network's messenger, the staff's menu. */
export function NavBarForPagesBrand() {
  const intl = useIntl();
  const { openModal, openPage } = useScreen();
  const appConfig = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig);
  const titleText = useAppSelector(getNetworkTitle);
  const userRef = useAppSelector(({ settingsReducers }) => settingsReducers.userRef);
  const isStaff = useAppSelector(getIsNetworkStaff);
  const seesUpdates = useAppSelector(
    (state) => getMembershipsIsAdminInAnyOrganization(state) || getIsProductAdmin(state),
  );

  const openAccount = () => openPage('PageAccountMain');
  const openMessenger = () => {
    const props = { networkId: appConfig?.id };
    void trackAmplitudeEvent({ eventType: 'AMPLITUDE_EVENT_INTERCOM_OPEN', props, userId: userRef });
    intercom?.show();
  };
  const buttons: BarButtonIf[] = [
    {
      icon: 'account-circle',
      id: 'NAVBAR_BUTTON_ACCOUNT_OPEN',
      onTap: userRef ? openAccount : () => openModal('ModalAuthPopup', { callbackOnAuthSuccess: openAccount }),
      text: intl.formatMessage({ defaultMessage: 'Account' }),
    },
    appConfig?.intercomEnabled &&
      intercom && {
        icon: 'chat',
        id: 'NAVBAR_BUTTON_INTERCOM_MOBILE_OPEN',
        onTap: openMessenger,
        text: intl.formatMessage({ defaultMessage: 'Chat' }),
      },
    isStaff &&
      isCrispAvailable && {
        id: 'NAVBAR_BUTTON_HELP_OPEN',
        onTap: showCrispChat,
        showInContextMenu: true,
        text: intl.formatMessage({ defaultMessage: 'Help' }),
      },
    seesUpdates && {
      id: 'NAVBAR_BUTTON_UPDATES_OPEN',
      onTap: () => openPage('PageUpdatesMain'),
      showInContextMenu: true,
      text: intl.formatMessage({ defaultMessage: 'Product Updates' }),
    },
    isStaff && {
      id: 'NAVBAR_BUTTON_PRODUCT_SETTINGS_OPEN',
      onTap: () => openPage('PageProductSettingsMain'),
      showInContextMenu: true,
      text: intl.formatMessage({ defaultMessage: 'Product Settings' }),
    },
  ];
  return (
    <NavBarForPages
      // The page's gradient runs down from this colour, and needs both.
      brandColor={(appConfig?.themeBackgroundColorBottom && appConfig.themeBackgroundColorTop) || undefined}
      rightButtons={buttons}
      titleText={titleText}
    />
  );
}
