/*
 * Sets up the home page's bar and renders nothing itself: the title, the colour and the buttons
 * are handed to the frame through `useBar`. Which buttons appear depends on the person's roles, on
 * the network's configuration and on the messengers that the platform offers. Because the values
 * come from store selectors, the bar follows when a role or the configuration changes.
 */
import { defineMessages } from 'react-intl';
import { iconButton, menuButton } from '@/components/nav-bars/bar-buttons';
import { useBar } from '@/components/nav-bars/ScreenFrame';
import { useScreen } from '@/navigation/useScreen';
import { isCrispAvailable, showCrispChat } from '@/platform/crisp';
import { intercom } from '@/platform/intercom';
import { useAppSelector } from '@/store/store';
import { useTrackEvent } from '@/store/useUsageEvents';
import { useWithSignIn } from '@/suite/account/sign-in/useWithSignIn';
import {
  getIsNetworkStaff,
  getIsProductAdmin,
  getMembershipsIsAdminInAnyOrganization,
  getNetworkTitle,
} from '@/suite/organizations/selectors';
import { getGradient } from '@/utils/colors';

const texts = defineMessages({
  account: { defaultMessage: 'Account' },
  chat: { defaultMessage: 'Chat' },
  help: { defaultMessage: 'Help' },
  productSettings: { defaultMessage: 'Product Settings' },
  productUpdates: { defaultMessage: 'Product Updates' },
});

/** The home page's top bar: the network's name and colours, the account, the network's messenger, the staff's menu. */
export function NavBarForPagesBrand() {
  const { openPage } = useScreen();
  const track = useTrackEvent();
  const withSignIn = useWithSignIn();
  const appConfig = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig);
  // The roles open different entries: an administrator of any location or a product administrator
  // gets the updates, while help and the product settings are for the network's staff.
  const isAdminAnywhere = useAppSelector(getMembershipsIsAdminInAnyOrganization);
  const isProductAdmin = useAppSelector(getIsProductAdmin);
  const isStaff = useAppSelector(getIsNetworkStaff);

  // The opening is tracked with the network's id before the messenger shows. `intercom` can be
  // missing, which is why the call is optional here and the button below depends on it.
  const openMessenger = () => {
    track('AMPLITUDE_EVENT_INTERCOM_OPEN', { networkId: appConfig?.id });
    intercom?.show();
  };
  // A condition that fails leaves an empty value among the buttons instead of a button, so the
  // order of the others stays the same. The account button has no condition: whoever is signed out
  // goes through `withSignIn` first.
  useBar({
    // The page's gradient runs down from this colour.
    brandColor: getGradient(appConfig?.themeBackgroundColorTop, appConfig?.themeBackgroundColorBottom)?.[0],
    rightButtons: [
      iconButton('NAVBAR_BUTTON_ACCOUNT_OPEN', 'account-circle', texts.account, () =>
        withSignIn(() => openPage('PageAccountMain')),
      ),
      appConfig?.intercomEnabled &&
        intercom &&
        iconButton('NAVBAR_BUTTON_INTERCOM_MOBILE_OPEN', 'chat', texts.chat, openMessenger),
      isStaff && isCrispAvailable && menuButton('NAVBAR_BUTTON_HELP_OPEN', texts.help, showCrispChat),
      (isAdminAnywhere || isProductAdmin) &&
        menuButton('NAVBAR_BUTTON_UPDATES_OPEN', texts.productUpdates, () => openPage('PageUpdatesMain')),
      isStaff &&
        menuButton('NAVBAR_BUTTON_PRODUCT_SETTINGS_OPEN', texts.productSettings, () =>
          openPage('PageProductSettingsMain'),
        ),
    ],
    titleText: useAppSelector(getNetworkTitle),
  });
  return null;
}
