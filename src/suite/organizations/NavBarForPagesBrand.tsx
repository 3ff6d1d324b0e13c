/*
 * Builds the home page's top bar from the app's configuration and the person's roles. Each button
 * but the account's depends on a condition, and a failed one leaves a falsy value in the list in
 * place of a button. The account button is there for everyone and deals with signing in when
 * tapped.
 */
import { defineMessage } from 'react-intl';
import { iconButton, menuButton, NavBarForPages } from '../../components';
import { useScreen } from '../../navigation/useScreen';
import { isCrispAvailable, showCrispChat } from '../../platform/crisp';
import { intercom } from '../../platform/intercom';
import { useAppSelector } from '../../store/store';
import { useTrackEvent } from '../../store/useUsageEvents';
import { useWithSignIn } from '../account/useWithSignIn';
import {
  getIsNetworkStaff,
  getIsProductAdmin,
  getMembershipsIsAdminInAnyOrganization,
  getNetworkTitle,
} from './selectors';

/**
 * These are descriptors, not translated strings, because there is no `intl` outside a component;
 * the button helpers receive them as they are.
 */
const account = defineMessage({ defaultMessage: 'Account' });
const chat = defineMessage({ defaultMessage: 'Chat' });
const help = defineMessage({ defaultMessage: 'Help' });
const productSettings = defineMessage({ defaultMessage: 'Product Settings' });
const productUpdates = defineMessage({ defaultMessage: 'Product Updates' });

/** The home page's top bar: the network's name and colours, the account, the network's messenger, the staff's menu. */
export function NavBarForPagesBrand() {
  const { openPage } = useScreen();
  const track = useTrackEvent();
  const withSignIn = useWithSignIn();
  const appConfig = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig);
  const isStaff = useAppSelector(getIsNetworkStaff);
  // Either role is enough: admin in any organization, or product admin. Staff alone don't see the
  // updates.
  const seesUpdates = useAppSelector(
    (state) => getMembershipsIsAdminInAnyOrganization(state) || getIsProductAdmin(state),
  );

  // `withSignIn` takes the opening as a callback, so it decides when the page opens.
  const openAccount = () => withSignIn(() => openPage('PageAccountMain'));
  // The button that calls this exists only while the messenger is enabled and present, so the
  // optional chaining mainly satisfies the types.
  const openMessenger = () => {
    track('AMPLITUDE_EVENT_INTERCOM_OPEN', { networkId: appConfig?.id });
    intercom?.show();
  };
  const openSettings = () => openPage('PageProductSettingsMain');
  const openUpdates = () => openPage('PageUpdatesMain');
  // The title's hook sits inside the JSX but still has to run on every render, so it mustn't move
  // behind a condition or an early return.
  return (
    <NavBarForPages
      // The page's gradient runs down from this colour, and needs both.
      brandColor={(appConfig?.themeBackgroundColorBottom && appConfig.themeBackgroundColorTop) || undefined}
      rightButtons={[
        iconButton('NAVBAR_BUTTON_ACCOUNT_OPEN', 'account-circle', account, openAccount),
        appConfig?.intercomEnabled &&
          intercom &&
          iconButton('NAVBAR_BUTTON_INTERCOM_MOBILE_OPEN', 'chat', chat, openMessenger),
        isStaff && isCrispAvailable && menuButton('NAVBAR_BUTTON_HELP_OPEN', help, showCrispChat),
        seesUpdates && menuButton('NAVBAR_BUTTON_UPDATES_OPEN', productUpdates, openUpdates),
        isStaff && menuButton('NAVBAR_BUTTON_PRODUCT_SETTINGS_OPEN', productSettings, openSettings),
      ]}
      titleText={useAppSelector(getNetworkTitle)}
    />
  );
}
