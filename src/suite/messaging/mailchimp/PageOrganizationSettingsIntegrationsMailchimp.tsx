/*
 * Shows the location's Mailchimp account and its synchronization, and lets an admin connect or
 * edit it. The log-in runs outside the app through `useOutsideLogIn`; a new connection leads
 * straight to the edit modal, and what is saved there comes back through `integration.keep`. The
 * rows depend on `syncEnabled`: audience and tags appear only while synchronization is on.
 */
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { IntegrationPage } from '@/suite/integrations/IntegrationPage';
import { useSyncRow } from '@/suite/integrations/sync';
import { useLocationIntegration } from '@/suite/integrations/useIntegration';
import { useOutsideLogIn } from '@/suite/integrations/useOutsideLogIn';
import { useSwitchText, ValueRows } from '@/suite/integrations/ValueRows';
import { tags } from './tags';
import type { MailchimpAccount } from './types';

type Props = ScreenProps<'PageOrganizationSettingsIntegrationsMailchimp'>;

/** The newsletters that the location's members get. */
export default function PageOrganizationSettingsIntegrationsMailchimp({ credentials, organizationId }: Props) {
  const intl = useIntl();
  const { openModal } = useScreen();
  // Shared by the page, the log-in and the modal, so a change made through one of them shows in
  // the others.
  const integration = useLocationIntegration<MailchimpAccount>('mailchimp', organizationId);
  // Has the signature that both `onEdit` and `onConnected` call, with the account as its argument,
  // so it can be passed to either directly.
  const edit = (account: MailchimpAccount) =>
    openModal('ModalSettingsIntegrationMailchimpUpdate', { account, onDone: integration.keep, organizationId });
  // `edit` is passed without a check of the status, whereas the Google page first makes sure that
  // the connection is complete.
  const logIn = useOutsideLogIn({ credentials, integration, onConnected: edit, organizationId, vendor: 'mailchimp' });
  // The function given as children receives the account from `IntegrationPage`, so the rows
  // needn't deal with a missing one.
  return (
    <IntegrationPage
      description={intl.formatMessage({
        defaultMessage:
          'Mailchimp is an all-in-one marketing platform for growing businesses. You can synchronize members to your Mailchimp audience to send welcome emails or newsletters.',
      })}
      integration={integration}
      isConnecting={logIn.isRunning}
      onConnect={logIn.run}
      onEdit={edit}
    >
      {(account) => <MailchimpRows account={account} organizationId={organizationId} />}
    </IntegrationPage>
  );
}

/**
 * A component of its own because `useSyncRow` needs an account, and a hook can't be called inside
 * the function that `IntegrationPage` calls.
 */
function MailchimpRows({ account, organizationId }: { account: MailchimpAccount; organizationId: string }) {
  const intl = useIntl();
  const getSwitchText = useSwitchText();
  // The row for the synchronization comes from a shared hook that gets vendor, location and
  // account; it stands between the owner's details and the audience.
  const syncRow = useSyncRow('mailchimp', organizationId, account);
  // `=== true` makes the audience entry either a row or `false`, even when the flag is missing.
  // `||` rather than `??` lets an empty list name also read "Not Selected". The tags form a block
  // of their own, with one row per entry in `tags`, and a missing flag goes to `getSwitchText` as
  // undefined.
  return (
    <>
      <ValueRows
        rows={[
          {
            iconLeftNameAndroid: 'account-box',
            label: intl.formatMessage({
              id: 'suite-page-organization-settings-integrations-mailchimp-account-name',
              defaultMessage: 'Account Name',
            }),
            value: account.accountName,
          },
          {
            label: intl.formatMessage({
              id: 'suite-page-organization-settings-integrations-mailchimp-account-login-name',
              defaultMessage: 'Username',
            }),
            value: account.loginName,
          },
          {
            iconLeftNameAndroid: 'email',
            label: intl.formatMessage({ defaultMessage: 'Email' }),
            value: account.loginEmail,
          },
          syncRow,
          account.syncEnabled === true && {
            label: intl.formatMessage({
              id: 'suite-page-organization-settings-integrations-mailchimp-account-audience',
              defaultMessage: 'Audience',
            }),
            value: account.listName || intl.formatMessage({ defaultMessage: 'Not Selected' }),
          },
        ]}
      />
      {account.syncEnabled && (
        <ValueRows
          header={intl.formatMessage({ defaultMessage: 'Tags' })}
          rows={tags.map(([key, label]) => ({ label: intl.formatMessage(label), value: getSwitchText(account[key]) }))}
        />
      )}
    </>
  );
}
