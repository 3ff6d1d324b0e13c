/*
 * Shows the location's Google account and lets an admin connect it, edit it or grant missing
 * access. `useLocationIntegration` holds the account and its status, `useOutsideLogIn` runs the
 * log-in outside the app, and the edit modal returns its result through `integration.keep`. An
 * incomplete connection changes the page: an error and a button for more access take the place of
 * the synchronization rows and of editing.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { IntegrationPage } from '@/suite/integrations/IntegrationPage';
import { useLocationIntegration } from '@/suite/integrations/useIntegration';
import { useOutsideLogIn } from '@/suite/integrations/useOutsideLogIn';
import { useSwitchText, ValueRows } from '@/suite/integrations/ValueRows';
import { ButtonConnect } from '@/suite/integrations/VendorBody';
import { synced } from './synced';
import type { GoogleAccount } from './types';

type Props = ScreenProps<'PageOrganizationSettingsIntegrationsGoogle'>;

/** The calendar that the location's bookings also stand in. */
export default function PageOrganizationSettingsIntegrationsGoogle({ credentials, organizationId }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  const integration = useLocationIntegration<GoogleAccount>('google', organizationId);
  // `integration.keep` goes along as `onDone`, which is how a saved account gets back to this
  // page. The same function serves the edit button and a fresh log-in.
  const edit = (account: GoogleAccount) =>
    openModal('ModalSettingsIntegrationGoogleUpdate', { account, onDone: integration.keep, organizationId });
  // `credentials` arrive with the screen's own parameters, so a log-in that comes back by opening
  // this page is handled by the same hook as one started here.
  const logIn = useOutsideLogIn({
    credentials,
    integration,
    onConnected: (account) => {
      // A fully connected account goes straight on to the choice of details. An incomplete one
      // stays on the page, where the missing access can be granted first.
      if (account.connectionStatus === 'INTEGRATION_CONNECTION_STATUS_CONNECTED') edit(account);
    },
    organizationId,
    vendor: 'google',
  });
  // Whoever logged in kept the calendar to themselves.
  const isIncomplete = integration.status === 'INTEGRATION_CONNECTION_STATUS_INCOMPLETE';
  // Without `onEdit` the page offers no editing, which is what an incomplete connection needs.
  // "Grant Additional Access" runs the same log-in as the first connection, and both buttons
  // follow `logIn.isRunning`.
  return (
    <IntegrationPage
      description={intl.formatMessage({
        defaultMessage:
          'Google provides Calendar — a time-management and scheduling calendar service. Select a calendar in a certain room settings to sync new and updated bookings into Google Calendar.',
      })}
      integration={integration}
      isConnecting={logIn.isRunning}
      onConnect={logIn.run}
      onEdit={isIncomplete ? undefined : edit}
    >
      {(account) => (
        <>
          <GoogleOwner account={account} isIncomplete={isIncomplete} />
          {isIncomplete ? (
            <ButtonConnect
              isLoading={logIn.isRunning}
              label={intl.formatMessage({ defaultMessage: 'Grant Additional Access' })}
              onTap={logIn.run}
            />
          ) : (
            <SyncedRows account={account} />
          )}
        </>
      )}
    </IntegrationPage>
  );
}

/**
 * `footerError` is `false` for a complete connection, so the error text is built just for an
 * incomplete one. A missing name becomes an empty label and a missing picture becomes `null`.
 */
function GoogleOwner({ account, isIncomplete }: { account: GoogleAccount; isIncomplete: boolean }) {
  const intl = useIntl();
  return (
    <ValueRows
      footerError={
        isIncomplete &&
        intl.formatMessage({
          defaultMessage: 'The integration is not fully configured. Please grant all required access to your calendar.',
        })
      }
      rows={[
        {
          label: account.name ?? '',
          photoUrl: account.imageUrl ?? null,
          value: account.email,
          valueIsDescription: true,
        },
      ]}
    />
  );
}

/**
 * Read-only counterpart of the switches in the edit modal. Both map over `synced`, so they list
 * the same details in the same order.
 */
function SyncedRows({ account }: { account: GoogleAccount }) {
  const intl = useIntl();
  const getSwitchText = useSwitchText();
  return (
    <ValueRows
      header={intl.formatMessage({ defaultMessage: 'Sync' })}
      rows={synced.map(({ iconLeftNameAndroid, key, label }) => ({
        iconLeftNameAndroid,
        label: intl.formatMessage(label),
        value: getSwitchText(account[key]),
      }))}
    />
  );
}
