import { NavBarForPages } from '../../components/nav-bars/NavBarForPages';
import { useScreen } from '../../navigation/useScreen';
import { isCrispAvailable, showCrispChat } from '../../platform/crisp';
import { intercom } from '../../platform/intercom';
import { useAppSelector } from '../../store/store';
import { useTrackEvent } from '../../store/useUsageEvents';
import { useWithSignIn } from '../account/sign-in/useWithSignIn';
import {
  getIsNetworkStaff,
  getIsProductAdmin,
  getMembershipsIsAdminInAnyOrganization,
  getNetworkTitle,
} from '../organizations/selectors';
import { getHomeButtons } from './bar-buttons';

/** The home page's top bar: the network's name and colours, the account, the network's messenger, the staff's menu. */
export function NavBarForPagesBrand() {
  const { openPage } = useScreen();
  const track = useTrackEvent();
  const withSignIn = useWithSignIn();
  const appConfig = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig);
  const isAdminAnywhere = useAppSelector(getMembershipsIsAdminInAnyOrganization);
  const isProductAdmin = useAppSelector(getIsProductAdmin);
  const isStaff = useAppSelector(getIsNetworkStaff);

  const openMessenger = () => {
    track('AMPLITUDE_EVENT_INTERCOM_OPEN', { networkId: appConfig?.id });
    intercom?.show();
  };
  return (
    <NavBarForPages
      // The page's gradient runs down from this colour, and needs both.
      brandColor={(appConfig?.themeBackgroundColorBottom && appConfig.themeBackgroundColorTop) || undefined}
      rightButtons={getHomeButtons({
        hasChat: appConfig?.intercomEnabled === true && intercom !== undefined,
        hasHelp: isCrispAvailable,
        isAdminAnywhere,
        isProductAdmin,
        isStaff,
        onAccount: () => withSignIn(() => openPage('PageAccountMain')),
        onChat: openMessenger,
        onHelp: showCrispChat,
        onSettings: () => openPage('PageProductSettingsMain'),
        onUpdates: () => openPage('PageUpdatesMain'),
      })}
      titleText={useAppSelector(getNetworkTitle)}
    />
  );
}
