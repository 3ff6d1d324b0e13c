/*
 * Sets up the shared messenger page for Zendesk by naming the network fields that hold its switch
 * and key and the modal that edits them. It passes no children, so a connected network shows just
 * the account values.
 */
import { useIntl } from 'react-intl';
import { useScreen } from '@/navigation/useScreen';
import { NetworkVendor } from './NetworkVendor';

export default function PageProductSettingsIntegrationZendesk() {
  const intl = useIntl();
  const { openModal } = useScreen();
  return (
    <NetworkVendor
      description={intl.formatMessage({
        defaultMessage:
          'Zendesk is a customer service software and sales CRM. Zendesk integration adds the "Chat" button to your apps. Members use it to create support conversations and chat with administrators.',
      })}
      getCode={({ zendeskKey }) => zendeskKey}
      getIsEnabled={({ zendeskEnabled }) => zendeskEnabled}
      labelCode="Web SDK key"
      onEdit={(network, titleText) => openModal('ModalProductSettingsIntegrationZendeskEdit', { network, titleText })}
      vendor="zendesk"
    />
  );
}
