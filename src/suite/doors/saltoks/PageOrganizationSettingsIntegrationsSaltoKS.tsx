/*
 * Shows a location's SALTO KS account, and connects or edits it. Connecting goes through
 * `useOutsideLogIn` instead of a modal of the app, and once it has succeeded the edit modal opens
 * for the new account. The page, the log-in and the modal work on the same `integration`.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { IntegrationPage } from '@/suite/integrations/IntegrationPage';
import { useSyncRow } from '@/suite/integrations/sync';
import { useLocationIntegration } from '@/suite/integrations/useIntegration';
import { useOutsideLogIn } from '@/suite/integrations/useOutsideLogIn';
import { ValueRows } from '@/suite/integrations/ValueRows';
import type { SaltoKSAccount } from './types';

type Props = ScreenProps<'PageOrganizationSettingsIntegrationsSaltoKS'>;

/** The doors: whoever becomes a member of the location can open them. */
export default function PageOrganizationSettingsIntegrationsSaltoKS({ credentials, organizationId }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const integration = useLocationIntegration<SaltoKSAccount>('saltoks', organizationId);
  // Serves both the page's `onEdit` and the log-in's `onConnected`. Handing over
  // `integration.keep` as `onDone` is what brings the edited account back to the integration that
  // this page shows.
  const edit = (account: SaltoKSAccount) =>
    openModal('ModalSettingsIntegrationSaltoKSUpdate', { account, onDone: integration.keep, organizationId });
  // `credentials` reach the page through the query that its entry in `doorScreens` names.
  const logIn = useOutsideLogIn({ credentials, integration, onConnected: edit, organizationId, vendor: 'saltoks' });
  return (
    <IntegrationPage
      description={intl.formatMessage({
        defaultMessage:
          'SALTO KS is the cloud-based access control solution for any company type or size. You can give access to new members instantly, the moment they are added to your Community.',
      })}
      integration={integration}
      isConnecting={logIn.isRunning}
      onConnect={logIn.run}
      onEdit={edit}
    >
      {(account) => <SaltoKSRows account={account} organizationId={organizationId} />}
    </IntegrationPage>
  );
}

/**
 * A component of its own, because `useSyncRow` is a hook that needs the account, and the page has
 * that only inside a function child, where hooks don't belong.
 */
function SaltoKSRows({ account, organizationId }: { account: SaltoKSAccount; organizationId: string }) {
  const intl = useIntl();
  const syncRow = useSyncRow('saltoks', organizationId, account);
  // While syncing is off, the site's entry is `false` instead of a row. While it is on and no site
  // has a title, the row stays and says `Not Selected`.
  return (
    <ValueRows
      rows={[
        {
          iconLeftNameAndroid: 'email',
          label: intl.formatMessage({ defaultMessage: 'Email' }),
          value: account.email,
        },
        syncRow,
        account.syncEnabled === true && {
          label: intl.formatMessage({
            id: 'suite-page-organization-settings-integrations-saltoks-account-site-title',
            defaultMessage: 'Site',
          }),
          value: account.siteTitle || intl.formatMessage({ defaultMessage: 'Not Selected' }),
        },
      ]}
    />
  );
}
