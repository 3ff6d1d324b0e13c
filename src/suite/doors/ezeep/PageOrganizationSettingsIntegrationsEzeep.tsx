/*
 * Shows a location's connection to ezeep and opens the modals that set it up or change it.
 * IntegrationPage gets the integration and calls back: onConnect and onEdit open a modal and pass
 * their onDone on to it, while the child function draws the rows for an account. The two modals
 * are opened by name, with props that have to fit what they declare.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { IntegrationPage } from '@/suite/integrations/IntegrationPage';
import { useSyncRow } from '@/suite/integrations/sync';
import { useLocationIntegration } from '@/suite/integrations/useIntegration';
import { ValueRows } from '@/suite/integrations/ValueRows';
import type { EzeepAccount } from './types';

type Props = ScreenProps<'PageOrganizationSettingsIntegrationsEzeep'>;

/** The printers: whoever becomes a member of the location can use them. */
export default function PageOrganizationSettingsIntegrationsEzeep({ organizationId }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  return (
    <IntegrationPage
      description={intl.formatMessage({
        defaultMessage:
          'ezeep is a cloud-based print management solution. You can sync members to a user group on ezeep. This allows to give access to printers the moment members appear in the location.',
      })}
      integration={useLocationIntegration<EzeepAccount>('ezeep', organizationId)}
      onConnect={(onDone) => openModal('ModalSettingsIntegrationEzeepConnect', { onDone, organizationId })}
      onEdit={(account, onDone) =>
        openModal('ModalSettingsIntegrationEzeepUpdate', { account, onDone, organizationId })
      }
    >
      {(account) => <EzeepRows account={account} organizationId={organizationId} />}
    </IntegrationPage>
  );
}

/**
 * A component of its own because useSyncRow needs the account. That is known only inside the child
 * function above, and a hook can't be called in such a callback.
 */
function EzeepRows({ account, organizationId }: Props & { account: EzeepAccount }) {
  const intl = useIntl();
  // Gives a finished row about the sync, which takes its place between the owner's rows and the
  // user group.
  const syncRow = useSyncRow('ezeep', organizationId, account);
  // The last entry is false unless syncEnabled is exactly true, so null and undefined hide the
  // user group as well. With sync on, a group name that is null, missing or empty reads "Not
  // Selected".
  return (
    <ValueRows
      rows={[
        {
          iconLeftNameAndroid: 'account-box',
          label: intl.formatMessage({
            id: 'suite-page-organization-settings-integrations-ezeep-account-name',
            defaultMessage: 'Account Name',
          }),
          value: account.username,
        },
        {
          label: intl.formatMessage({
            id: 'suite-page-organization-settings-integrations-ezeep-organization-name',
            defaultMessage: 'Organization Name',
          }),
          value: account.organizationName,
        },
        syncRow,
        account.syncEnabled === true && {
          label: intl.formatMessage({
            id: 'suite-page-organization-settings-integrations-ezeep-user-group-name',
            defaultMessage: 'User Group',
          }),
          value: account.userGroupName || intl.formatMessage({ defaultMessage: 'Not Selected' }),
        },
      ]}
    />
  );
}
