/*
 * Shows a network's Twilio connection and opens the modals that create or change it.
 * NetworkSettings supplies the network, its id and connection status go into useIntegration, and
 * the shared integration page draws the result. That page also supplies the onDone callbacks,
 * which are handed on to the modals so that they can report back.
 */
import { useIntl } from 'react-intl';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { IntegrationPage } from '@/suite/integrations/IntegrationPage';
import { useIntegration } from '@/suite/integrations/useIntegration';
import { useSwitchText, ValueRows } from '@/suite/integrations/ValueRows';
import { networkVendors } from '@/suite/integrations/vendors';
import { getIsProductAdmin } from '@/suite/organizations/selectors';
import type { Network } from '@/suite/organizations/types';
import { NetworkSettings } from '@/suite/product/NetworkSettings';
import type { TwilioAccount } from './types';

/** The text messages that the network sends. */
export default function PageProductSettingsIntegrationTwilio() {
  // Twilio is a component of its own so that its hooks run inside a component and with a network
  // at hand; they couldn't be called in this render function.
  return <NetworkSettings>{(network) => <Twilio network={network} />}</NetworkSettings>;
}

function Twilio({ network }: { network: Network }) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const networkId = network.id;
  // The status comes from the network record, and the scope names the same network, so both must
  // be taken from one network object.
  const integration = useIntegration<TwilioAccount>({
    key: 'twilio',
    scope: { networkId },
    status: network.twilioConnectionStatus,
    vendor: networkVendors.twilio,
  });
  // The admin check is a hook called within the JSX. That works because nothing above it returns
  // early; an early return added before this point would break the order of hooks.
  return (
    <IntegrationPage
      canChange={useAppSelector(getIsProductAdmin)}
      description={intl.formatMessage({
        defaultMessage:
          'Twilio is a cloud communications platform that connects you to customers on any digital channel. The integration allows to send Wi-Fi login codes and joining invitations by SMS.',
      })}
      integration={integration}
      onConnect={(onDone) => openModal('ModalProductSettingsIntegrationTwilioConnect', { networkId, onDone })}
      onEdit={(account, onDone) =>
        openModal('ModalProductSettingsIntegrationTwilioUpdate', { account, networkId, onDone })
      }
    >
      {(account) => <TwilioRows account={account} />}
    </IntegrationPage>
  );
}

/**
 * Receives the account only from the integration page's render function, so it needn't deal with a
 * missing one. Single fields may still be unset: names are passed on as they are, and switches go
 * through getSwitchText.
 */
function TwilioRows({ account }: { account: TwilioAccount }) {
  const intl = useIntl();
  const getSwitchText = useSwitchText();
  return (
    <ValueRows
      rows={[
        { label: 'Twilio', value: getSwitchText(account.isEnabled) },
        { label: 'Friendly Name', value: account.friendlyName },
        { label: 'Type', value: account.type },
        { label: 'Phone Number', value: account.phoneNumber },
        {
          label: intl.formatMessage({ defaultMessage: 'Login to Wi-Fi' }),
          value: getSwitchText(account.loginSmsEnabled),
        },
        {
          label: intl.formatMessage({ defaultMessage: 'Invitation' }),
          value: getSwitchText(account.invitationSmsEnabled),
        },
      ]}
    />
  );
}
