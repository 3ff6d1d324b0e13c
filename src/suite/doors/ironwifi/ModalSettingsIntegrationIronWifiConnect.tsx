/*
 * Connects an IronWiFi account to a location by giving the shared connect form a single field, the
 * API key, and the organization as its scope.
 */
import { defineMessage } from 'react-intl';
import { ConnectForm } from '@/suite/integrations/ConnectForm';
import type { ConnectProps } from '@/suite/integrations/types';
import type { IronWifiAccount } from './types';

/**
 * `defineMessage` only declares the text here, since `intl` isn't available outside a component.
 */
const fields = [
  {
    helpUrl: 'https://www.ironwifi.com/api/',
    key: 'apiKey',
    label: 'API Key',
    textHelper: defineMessage({ defaultMessage: 'Application Key is required to access IronWiFi API.' }),
  },
];

export default function ModalSettingsIntegrationIronWifiConnect({
  onDone,
  organizationId,
}: ConnectProps<IronWifiAccount>) {
  return <ConnectForm fields={fields} onDone={onDone} scope={{ organizationId }} vendor="ironwifi" />;
}
