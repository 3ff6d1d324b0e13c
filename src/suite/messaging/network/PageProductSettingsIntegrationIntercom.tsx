/*
 * Sets up the shared messenger page for Intercom: which network fields hold the switch and the
 * code, and which modal edits them. For product editors it adds the values needed for push
 * notifications, taken from the app configuration in the store. Those are passed as children,
 * which NetworkVendor shows only once Intercom is connected and enabled.
 */
import { useIntl } from 'react-intl';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getIsProductEditor } from '@/suite/organizations/selectors';
import { SupportLink } from '../SupportLink';
import { NetworkVendor } from './NetworkVendor';

export default function PageProductSettingsIntegrationIntercom() {
  const intl = useIntl();
  const { openModal } = useScreen();
  // This is a different check from the admin one in NetworkVendor: it decides who sees the push
  // details, not who may edit the connection.
  const isEditor = useAppSelector(getIsProductEditor);
  return (
    <NetworkVendor
      description={intl.formatMessage({
        defaultMessage:
          'Intercom is a customer communications platform. Intercom integration adds the "Messenger" button to your apps. Members use it to chat with your support team. You can initiate conversations, send targeted push notifications to user segments, and use the full power of Intercom\'s marketing automation.',
      })}
      getCode={({ intercomAppId }) => intercomAppId}
      getIsEnabled={({ intercomEnabled }) => intercomEnabled}
      labelCode="App ID"
      onEdit={(network, titleText) => openModal('ModalProductSettingsIntegrationIntercomEdit', { network, titleText })}
      vendor="intercom"
    >
      {isEditor && <PushSetup />}
    </NetworkVendor>
  );
}

/** What the messenger needs to know of the published apps, to reach phones. */
function PushSetup() {
  const intl = useIntl();
  // The configuration may be absent, and then neither platform's section is shown.
  const appConfig = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig);
  // Stands in the value column where there is nothing to display, so that the reader is sent to
  // support for the keys.
  const contactSupport = <SupportLink>{intl.formatMessage({ defaultMessage: 'Contact Support' })}</SupportLink>;
  // Each platform depends on its own published flag, so an app published on iOS alone shows one
  // section. A null or undefined identifier appears as "-"; an empty string would be passed on as
  // it is.
  return (
    <>
      {appConfig?.iosAppIsPublished && (
        <SectionGroup header={intl.formatMessage({ defaultMessage: 'Enable Push Notifications on iOS' })}>
          <ListItemLabelValue isBorderBottom label=".p8 file, Key ID" value={contactSupport} />
          <ListItemLabelValue isBorderBottom label="Bundle ID" value={appConfig.iosBundleId ?? '-'} />
          <ListItemLabelValue label="Apple team ID" value={appConfig.appleTeamId ?? '-'} />
        </SectionGroup>
      )}
      {appConfig?.androidAppIsPublished && (
        <SectionGroup header={intl.formatMessage({ defaultMessage: 'Enable Push Notifications on Android' })}>
          <ListItemLabelValue label="Server API key" value={contactSupport} />
        </SectionGroup>
      )}
    </>
  );
}
