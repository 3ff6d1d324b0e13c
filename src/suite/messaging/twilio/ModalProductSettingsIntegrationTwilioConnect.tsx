/*
 * Asks for the two credentials of a Twilio account through the shared connect form. The scope ties
 * the connection to one network, and onDone goes straight to the form.
 */
import { defineMessage } from 'react-intl';
import { ConnectForm } from '@/suite/integrations/ConnectForm';
import type { OnDone } from '@/suite/integrations/types';
import type { TwilioAccount } from './types';

interface Props {
  networkId: string;
  onDone: OnDone<TwilioAccount>;
}

const helpUrl = 'https://www.twilio.com/docs/usage/requests-to-twilio';

/**
 * Defined once outside the component, so the labels of helper texts are descriptors rather than
 * translated strings.
 */
const fields = [
  {
    helpUrl,
    key: 'accountSid',
    label: 'Account SID',
    textHelper: defineMessage({ defaultMessage: 'Account SID is required to access Twilio API.' }),
  },
  {
    helpUrl,
    isSecret: true,
    key: 'authToken',
    label: 'Auth Token',
    textHelper: defineMessage({ defaultMessage: 'Auth Token is required to sign API requests.' }),
  },
];

export default function ModalProductSettingsIntegrationTwilioConnect({ networkId, onDone }: Props) {
  return <ConnectForm fields={fields} onDone={onDone} scope={{ networkId }} vendor="twilio" />;
}
