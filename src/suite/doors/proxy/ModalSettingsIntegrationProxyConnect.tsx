/*
 * Hands the shared `ConnectForm` what it needs to connect one vendor: two fields, the scope of one
 * location and the vendor's name. The secret differs from the key by `isSecret`, and `onDone` goes
 * through to the form as it came.
 */
import { defineMessage } from 'react-intl';
import { ConnectForm } from '@/suite/integrations/ConnectForm';
import type { ConnectProps } from '@/suite/integrations/types';
import type { ProxyAccount } from './types';

const helpUrl = 'https://proxy.com';

const fields = [
  {
    helpUrl,
    key: 'appKey',
    label: 'Application Key',
    textHelper: defineMessage({ defaultMessage: 'Application Key is required to access Proxy API.' }),
  },
  {
    helpUrl,
    isSecret: true,
    key: 'appSecret',
    label: 'Application Secret',
    textHelper: defineMessage({ defaultMessage: 'Application Secret is required to sign API requests.' }),
  },
];

export default function ModalSettingsIntegrationProxyConnect({ onDone, organizationId }: ConnectProps<ProxyAccount>) {
  return <ConnectForm fields={fields} onDone={onDone} scope={{ organizationId }} vendor="proxy" />;
}
