/*
 * Shows a location's gateway, whichever the vendor key names. The key selects the description and
 * fields from gateways, the integration to load and the modals to open. IntegrationPage gives the
 * modals their onDone and the rows their account.
 */
import { useIntl } from 'react-intl';
import { useScreen } from '@/navigation/useScreen';
import { IntegrationPage } from '../IntegrationPage';
import { useLocationIntegration } from '../useIntegration';
import { ValueRows } from '../ValueRows';
import { type GatewayAccount, type GatewayKey, gateways } from './gateways';
import { usePaymentRows } from './payments';

interface Props {
  organizationId: string;
  vendor: GatewayKey;
}

/**
 * These must match the modal names in screens, capitals included: kakaopay opens
 * ModalSettingsIntegrationKakaoPayConnect, or the same name ending in Update.
 */
const modalNames = { flow: 'Flow', kakaopay: 'KakaoPay', paybox: 'PayBox', wayforpay: 'WayForPay' } as const;

/** A gateway that members can pay through. */
export function GatewayPage({ organizationId, vendor }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const integration = useLocationIntegration<GatewayAccount>(vendor, organizationId);
  const name = modalNames[vendor];
  return (
    <IntegrationPage
      description={intl.formatMessage(gateways[vendor].description)}
      integration={integration}
      onConnect={(onDone) => openModal(`ModalSettingsIntegration${name}Connect`, { onDone, organizationId })}
      onEdit={(account, onDone) =>
        openModal(`ModalSettingsIntegration${name}Update`, { account, onDone, organizationId })
      }
    >
      {(account) => <GatewayRows account={account} vendor={vendor} />}
    </IntegrationPage>
  );
}

/**
 * Separate from GatewayPage so that usePaymentRows, a hook, runs in a component and not in the
 * children function.
 */
function GatewayRows({ account, vendor }: { account: GatewayAccount; vendor: GatewayKey }) {
  const intl = useIntl();
  const gateway = gateways[vendor];
  // Secret fields are left out by the presence of isSecret, not by its value. For flow that leaves
  // the API Key alone.
  const shown = gateway.fields.filter((field) => !('isSecret' in field));
  return (
    <>
      <ValueRows rows={shown.map(({ key, label }) => ({ label, value: account[key] as string | undefined }))} />
      <ValueRows
        header={intl.formatMessage({ defaultMessage: 'Payments' })}
        rows={usePaymentRows(account, 'hasRefunds' in gateway)}
      />
    </>
  );
}
