/*
 * Edits how members of a location are copied to ezeep: whether at all, and to which user group.
 * The account handed in supplies the starting values and the rows about its owner, the groups are
 * requested for the location, and SyncForm puts them together. Its edit goes to update, which
 * comes from the same hook as connect in the connecting form.
 */
import { useIntl } from 'react-intl';
import { useRequest } from '@/store/useRequest';
import { SyncForm } from '@/suite/integrations/SyncForm';
import type { UpdateProps } from '@/suite/integrations/types';
import { useAccountChange } from '@/suite/integrations/useAccountChange';
import { ValueRows } from '@/suite/integrations/ValueRows';
import { fetchEzeepUserGroupsGet } from './requests';
import type { EzeepAccount } from './types';

export default function ModalSettingsIntegrationEzeepUpdate({
  account,
  onDone,
  organizationId,
}: UpdateProps<EzeepAccount>) {
  const intl = useIntl();
  const { update } = useAccountChange('ezeep', { organizationId }, onDone);
  // These rows are for reading only. As const keeps the icon name a literal type instead of
  // widening it to string.
  const owner = [
    {
      iconLeftNameAndroid: 'account-box',
      label: intl.formatMessage({
        id: 'suite-modal-settings-integration-ezeep-update-account-name',
        defaultMessage: 'Account Name',
      }),
      value: account.username,
    },
    {
      label: intl.formatMessage({
        id: 'suite-modal-settings-integration-ezeep-update-organization-name',
        defaultMessage: 'Organization Name',
      }),
      value: account.organizationName,
    },
  ] as const;
  // getFields turns the form's switch and pick back into the account's own field names: on with
  // group "7" becomes { syncEnabled: true, userGroupId: "7" }. The useRequest among the props is a
  // hook like the others; it may stand there because this return is reached on each render.
  return (
    <SyncForm
      account={account}
      buttonId="NAVBAR_BUTTON_INTEGRATION_EZEEP_UPDATE_SAVE"
      getFields={(syncEnabled, userGroupId) => ({ syncEnabled, userGroupId })}
      initial={{ isSynced: account.syncEnabled, picked: account.userGroupId }}
      labelPick={intl.formatMessage({
        id: 'suite-modal-settings-integration-ezeep-update-user-group',
        defaultMessage: 'User Group',
      })}
      list={useRequest(fetchEzeepUserGroupsGet, { organizationId })}
      name={account.userGroupName}
      onSave={(edit) => update(edit)}
      owner={<ValueRows rows={owner} />}
      textSync={intl.formatMessage({
        id: 'suite-modal-settings-integration-ezeep-update-sync-enabled-desc',
        defaultMessage:
          'Enable to sync members to ezeep. If a user with the same email already exists on ezeep, its record will be updated.',
      })}
    />
  );
}
