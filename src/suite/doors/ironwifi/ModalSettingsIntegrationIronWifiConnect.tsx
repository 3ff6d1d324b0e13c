import { defineMessage } from 'react-intl';
import { ConnectForm } from '../../integrations/ConnectForm';
import type { IronWifiAccount } from './types';

interface Props {
  onDone: (account: IronWifiAccount) => void;
  organizationId: string;
}

const fields = [
  {
    helpUrl: 'https://www.ironwifi.com/api/',
    key: 'apiKey',
    label: 'API Key',
    textHelper: defineMessage({ defaultMessage: 'Application Key is required to access IronWiFi API.' }),
  },
];

export default function ModalSettingsIntegrationIronWifiConnect({ onDone, organizationId }: Props) {
  return <ConnectForm fields={fields} onDone={onDone} scope={{ organizationId }} vendor="ironwifi" />;
}
