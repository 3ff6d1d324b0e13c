/*
 * Shows a location's Stripe integration: the description, the way to connect, and the connected
 * account's owner and payment switches. Connecting goes through useOutsideLogIn instead of a form
 * of keys, and both its onConnected and the page's onEdit lead to the same update modal.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { usePaymentRows } from './gateways/payments';
import { type StripeAccount, StripeOwner } from './gateways/StripeOwner';
import { IntegrationPage } from './IntegrationPage';
import { useLocationIntegration } from './useIntegration';
import { useOutsideLogIn } from './useOutsideLogIn';
import { ValueRows } from './ValueRows';

type Props = ScreenProps<'PageOrganizationSettingsIntegrationsStripe'>;

export default function PageOrganizationSettingsIntegrationsStripe({ credentials, organizationId }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const integration = useLocationIntegration<StripeAccount>('stripe', organizationId);
  // The modal's onDone is integration.keep, so what the modal hands back goes to the same
  // integration that this page shows.
  const edit = (account: StripeAccount) =>
    openModal('ModalSettingsIntegrationStripeUpdate', { account, onDone: integration.keep, organizationId });
  const logIn = useOutsideLogIn({ credentials, integration, onConnected: edit, organizationId, vendor: 'stripe' });
  return (
    <IntegrationPage
      description={intl.formatMessage({
        defaultMessage:
          'Stripe is an online payments platform available in 46 countries. It supports payment cards, Apple Pay, and Google Pay. Users can make one-time purchases and securely save their cards for recurring payments.',
      })}
      integration={integration}
      isConnecting={logIn.isRunning}
      onConnect={logIn.run}
      onEdit={edit}
    >
      {(account) => <StripeRows account={account} />}
    </IntegrationPage>
  );
}

/**
 * A component of its own because usePaymentRows is a hook, and the page's children are a function,
 * where hooks mustn't be called.
 */
function StripeRows({ account }: { account: StripeAccount }) {
  const intl = useIntl();
  return (
    <>
      <StripeOwner account={account} />
      <ValueRows header={intl.formatMessage({ defaultMessage: 'Payments' })} rows={usePaymentRows(account)} />
    </>
  );
}
