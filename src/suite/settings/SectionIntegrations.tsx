import { useIntl } from 'react-intl';
import {
  IconEzeep,
  IconFlow,
  IconGoogle,
  IconIronWifi,
  IconKakaoPay,
  IconKisi,
  IconMailchimp,
  IconPayBox,
  IconProxy,
  IconSaltoKs,
  IconStripe,
  IconWayForPay,
} from '../../components/icons/brands';
import { SectionGroup } from '../../components/sections/SectionGroup';
import { getHref } from '../../navigation/links';
import { useScreen } from '../../navigation/useScreen';
import { ButtonFullIntegration } from '../integrations/ButtonFullIntegration';
import type { Organization } from '../organizations/types';

// Their names are their own, in every language.
const vendors = [
  { connection: 'ezeepConnectionStatus', Icon: IconEzeep, name: 'ezeep', page: 'Ezeep', sync: 'ezeepSyncStatus' },
  { connection: 'flowConnectionStatus', Icon: IconFlow, name: 'Flow', page: 'Flow' },
  { connection: 'googleConnectionStatus', Icon: IconGoogle, name: 'Google', page: 'Google' },
  { connection: 'iwConnectionStatus', Icon: IconIronWifi, name: 'IronWiFi', page: 'IronWifi' },
  { connection: 'kakaopayConnectionStatus', Icon: IconKakaoPay, name: 'KakaoPay', page: 'KakaoPay' },
  { connection: 'kisiConnectionStatus', Icon: IconKisi, name: 'Kisi', page: 'Kisi' },
  {
    connection: 'mailchimpConnectionStatus',
    Icon: IconMailchimp,
    name: 'Mailchimp',
    page: 'Mailchimp',
    sync: 'mailchimpSyncStatus',
  },
  { connection: 'payboxConnectionStatus', Icon: IconPayBox, name: 'PayBox', page: 'PayBox' },
  { connection: 'proxyConnectionStatus', Icon: IconProxy, name: 'Proxy', page: 'Proxy' },
  {
    connection: 'saltoKSConnectionStatus',
    Icon: IconSaltoKs,
    name: 'SALTO KS',
    page: 'SaltoKS',
    sync: 'saltoKSSyncStatus',
  },
  { connection: 'stripeConnectionStatus', Icon: IconStripe, name: 'Stripe', page: 'Stripe' },
  { connection: 'wayforpayConnectionStatus', Icon: IconWayForPay, name: 'WayForPay', page: 'WayForPay' },
] as const;

/** The outside services that a location can work with. */
export function SectionIntegrations({ organization }: { organization: Organization }) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const organizationId = organization.id;
  return (
    <SectionGroup header={intl.formatMessage({ defaultMessage: 'Integrations' })}>
      {vendors.map(({ connection, Icon, name, page, ...vendor }, index) => {
        const screen = `PageOrganizationSettingsIntegrations${page}` as const;
        return (
          <ButtonFullIntegration
            connectionStatus={organization[connection] ?? 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED'}
            href={getHref(screen, { organizationId })}
            isBorderBottom={index < vendors.length - 1}
            key={name}
            label={name}
            onTap={() => openPage(screen, { organizationId })}
            renderIconLeft={({ size }) => <Icon size={size} />}
            syncStatus={'sync' in vendor ? organization[vendor.sync] : undefined}
          />
        );
      })}
    </SectionGroup>
  );
}
