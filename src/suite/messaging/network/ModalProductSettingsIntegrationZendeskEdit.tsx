/*
 * Fills the shared vendor form with Zendesk's texts and its pair of network fields, the switch and
 * the Web SDK key. The form starts from what the network holds now, and what getFields returns is
 * what gets saved. Both helper texts are plain strings here, with no element inside.
 */
import { useIntl } from 'react-intl';
import type { Network } from '@/suite/organizations/types';
import { NetworkVendorForm } from './NetworkVendorForm';

interface Props {
  network: Network;
  titleText: string;
}

export default function ModalProductSettingsIntegrationZendeskEdit({ network }: Props) {
  const intl = useIntl();
  return (
    <NetworkVendorForm
      buttonId="NAVBAR_BUTTON_PRODUCT_SETTINGS_INTEGRATION_ZENDESK_EDIT_SAVE"
      getFields={(zendeskEnabled, zendeskKey) => ({ zendeskEnabled, zendeskKey })}
      helpUrl="https://support.zendesk.com/hc/en-us/articles/4408836216218"
      initial={{ code: network.zendeskKey, isEnabled: network.zendeskEnabled }}
      label="Zendesk"
      labelCode="Web SDK key"
      network={network}
      textCode={intl.formatMessage({
        defaultMessage: 'Web SDK key is a parameter of Zendesk Widget script. It appears after the “=“ sign.',
      })}
      textSwitch={intl.formatMessage({ defaultMessage: 'Enable Zendesk Widget for the web application.' })}
    />
  );
}
