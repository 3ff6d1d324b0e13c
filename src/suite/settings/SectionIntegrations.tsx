/*
 * Lists the entries of locationVendors as rows, each with the state of its connection and a way to
 * its page. A vendor names the fields to read, statusField and perhaps syncField, and the values
 * come from the organization.
 */
import { useIntl } from 'react-intl';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { ButtonFullIntegration } from '@/suite/integrations/ButtonFullIntegration';
import { locationVendors } from '@/suite/integrations/vendors';
import type { Organization } from '@/suite/organizations/types';

/** How the location's accounts with outside services are doing; each row leads to the account. */
export function SectionIntegrations({ organization }: { organization: Organization }) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const organizationId = organization.id;
  const vendors = Object.values(locationVendors);
  // Without a stored status the row counts as not connected, and a vendor without syncField gets
  // no sync status. The name is also the React key, so two vendors can't share one.
  return (
    <SectionGroup header={intl.formatMessage({ defaultMessage: 'Integrations' })}>
      {vendors.map(({ Icon, name, page, statusField, ...vendor }, index) => (
        <ButtonFullIntegration
          connectionStatus={organization[statusField] ?? 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED'}
          href={getHref(page, { organizationId })}
          Icon={Icon}
          isBorderBottom={index < vendors.length - 1}
          key={name}
          label={name}
          onTap={() => openPage(page, { organizationId })}
          syncStatus={'syncField' in vendor ? organization[vendor.syncField] : undefined}
        />
      ))}
    </SectionGroup>
  );
}
