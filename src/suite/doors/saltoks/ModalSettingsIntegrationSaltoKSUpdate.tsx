/*
 * Edits whether a location syncs its members to SALTO KS, and to which site. `SyncForm` runs the
 * form; it gets the stored values, the list of sites and `getFields`, which puts the switch and
 * the pick under the account's own field names. What it gives to `onSave` goes on to `update`.
 */
import { useIntl } from 'react-intl';
import { useRequest } from '@/store/useRequest';
import { SyncForm } from '@/suite/integrations/SyncForm';
import type { UpdateProps } from '@/suite/integrations/types';
import { useAccountChange } from '@/suite/integrations/useAccountChange';
import { ValueRows } from '@/suite/integrations/ValueRows';
import { fetchSaltoKSSitesGet } from './requests';
import type { SaltoKSAccount } from './types';

export default function ModalSettingsIntegrationSaltoKSUpdate({
  account,
  onDone,
  organizationId,
}: UpdateProps<SaltoKSAccount>) {
  const intl = useIntl();
  const { update } = useAccountChange('saltoks', { organizationId }, onDone);
  const email = intl.formatMessage({ defaultMessage: 'Email' });
  // The sites are requested as soon as the modal is drawn, also while syncing is off, unlike
  // Proxy's lists, which wait for the switch. The account's email is shown as a plain row.
  return (
    <SyncForm
      account={account}
      buttonId="NAVBAR_BUTTON_INTEGRATION_SALTOKS_UPDATE_SAVE"
      getFields={(syncEnabled, siteId) => ({ siteId, syncEnabled })}
      header={intl.formatMessage({ defaultMessage: 'Sync' })}
      initial={{ isSynced: account.syncEnabled, picked: account.siteId }}
      labelPick={intl.formatMessage({
        id: 'suite-modal-settings-integration-saltoks-update-site',
        defaultMessage: 'Site',
      })}
      list={useRequest(fetchSaltoKSSitesGet, { organizationId })}
      name={account.siteTitle}
      onSave={(edit) => update(edit)}
      owner={<ValueRows rows={[{ iconLeftNameAndroid: 'email', label: email, value: account.email }]} />}
      textSync={intl.formatMessage({
        id: 'suite-modal-settings-integration-saltoks-update-sync-enabled-desc',
        defaultMessage:
          'Enable to sync members to SALTO KS. To prevent duplicates, ensure the users you previously created on SALTO KS dashboard have email addresses.',
      })}
    />
  );
}
