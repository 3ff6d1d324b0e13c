/*
 * Fills the shared vendor form with Intercom's texts and the two network fields it edits. The form
 * works with a plain switch and code, and getFields turns them back into the part of the network
 * record to be saved.
 */
import { useIntl } from 'react-intl';
import type { Network } from '@/suite/organizations/types';
import { SupportLink } from '../SupportLink';
import { NetworkVendorForm } from './NetworkVendorForm';

interface Props {
  network: Network;
  titleText: string;
}

export default function ModalProductSettingsIntegrationIntercomEdit({ network }: Props) {
  const intl = useIntl();
  // With an element among its values, formatMessage gives back a list of text and elements rather
  // than a string, and React wants a key on elements in a list.
  const contactSupport = (
    <SupportLink key="support">{intl.formatMessage({ defaultMessage: 'contact support' })}</SupportLink>
  );
  return (
    <NetworkVendorForm
      buttonId="NAVBAR_BUTTON_PRODUCT_SETTINGS_INTEGRATION_INTERCOM_EDIT_SAVE"
      getFields={(intercomEnabled, intercomAppId) => ({ intercomAppId, intercomEnabled })}
      helpUrl="https://www.intercom.com/help/en/articles/3539-where-can-i-find-my-workspace-id-app-id"
      initial={{ code: network.intercomAppId, isEnabled: network.intercomEnabled }}
      label="Intercom"
      labelCode="App ID"
      network={network}
      textCode={intl.formatMessage({
        defaultMessage: 'App ID is a unique code assigned to your app when you create it in Intercom.',
      })}
      textSwitch={intl.formatMessage(
        {
          defaultMessage:
            'Enable Intercom Messenger for the web application and user sync in real time. To set up Intercom on mobile, {contactSupport}.',
        },
        { contactSupport },
      )}
    />
  );
}
