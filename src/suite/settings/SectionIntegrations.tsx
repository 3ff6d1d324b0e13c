import { useIntl } from 'react-intl';
import { SectionGroup } from '../../components/sections/SectionGroup';
import { getHref } from '../../navigation/links';
import { useScreen } from '../../navigation/useScreen';
import { getKeys } from '../../utils/keys';
import { ButtonFullIntegration } from '../integrations/ButtonFullIntegration';
import { type LocationVendor, locationVendors } from '../integrations/vendors';
import type { Organization } from '../organizations/types';

const pages = {
  ezeep: 'PageOrganizationSettingsIntegrationsEzeep',
  flow: 'PageOrganizationSettingsIntegrationsFlow',
  google: 'PageOrganizationSettingsIntegrationsGoogle',
  ironwifi: 'PageOrganizationSettingsIntegrationsIronWifi',
  kakaopay: 'PageOrganizationSettingsIntegrationsKakaoPay',
  kisi: 'PageOrganizationSettingsIntegrationsKisi',
  mailchimp: 'PageOrganizationSettingsIntegrationsMailchimp',
  paybox: 'PageOrganizationSettingsIntegrationsPayBox',
  proxy: 'PageOrganizationSettingsIntegrationsProxy',
  saltoks: 'PageOrganizationSettingsIntegrationsSaltoKS',
  stripe: 'PageOrganizationSettingsIntegrationsStripe',
  wayforpay: 'PageOrganizationSettingsIntegrationsWayForPay',
} as const satisfies Record<LocationVendor, string>;
const vendorKeys = getKeys(pages);

/** How the location's accounts with outside services are doing; each row leads to the account. */
export function SectionIntegrations({ organization }: { organization: Organization }) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const organizationId = organization.id;
  return (
    <SectionGroup header={intl.formatMessage({ defaultMessage: 'Integrations' })}>
      {vendorKeys.map((key, index) => {
        const { Icon, name, statusField, ...vendor } = locationVendors[key];
        return (
          <ButtonFullIntegration
            connectionStatus={organization[statusField] ?? 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED'}
            href={getHref(pages[key], { organizationId })}
            isBorderBottom={index < vendorKeys.length - 1}
            key={key}
            label={name}
            onTap={() => openPage(pages[key], { organizationId })}
            renderIconLeft={({ size }) => <Icon size={size} />}
            syncStatus={'syncField' in vendor ? organization[vendor.syncField] : undefined}
          />
        );
      })}
    </SectionGroup>
  );
}
