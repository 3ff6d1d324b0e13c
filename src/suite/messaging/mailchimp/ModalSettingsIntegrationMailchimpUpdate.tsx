/*
 * Edits how members are synchronized to Mailchimp: whether at all, to which audience and with
 * which tags. `SyncForm` keeps the switch and the audience, while a second form here keeps the
 * tags; both are merged on saving, so that one update carries everything. The audiences are
 * requested for the location and sorted before they are offered.
 */
import { useIntl } from 'react-intl';
import { useForm } from '@/components/helpers/useForm';
import { ListItemSwitch } from '@/components/list-items/ListItemSwitch';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useAppDispatch } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { fetchIntegrationsMailchimpListsGet } from '@/suite/integrations/requests';
import { SyncForm } from '@/suite/integrations/SyncForm';
import type { UpdateProps } from '@/suite/integrations/types';
import { useAccountChange } from '@/suite/integrations/useAccountChange';
import { ValueRows } from '@/suite/integrations/ValueRows';
import { compareTexts } from '@/utils/search';
import { tags } from './tags';
import type { MailchimpAccount } from './types';

/** The account's audiences by their names. */
function useAudiences(organizationId: string) {
  const dispatch = useAppDispatch();
  // Takes its arguments as an object, the form in which `useRequest` is given them below.
  const getAudiences = async (args: { organizationId: string }) => {
    const { lists } = await dispatch(fetchIntegrationsMailchimpListsGet(args));
    // The copy matters because `sort` reorders an array in place, and the received list should
    // stay as it came.
    return [...lists].sort((first, second) => compareTexts(first.name, second.name));
  };
  return useRequest(getAudiences, { organizationId });
}

/**
 * Used for the start of the form and again for the `before` side on saving. As both read a missing
 * flag as `false`, a tag that was never set and never touched is `false` before and after, and
 * doesn't look like a change.
 */
const getTags = (account: MailchimpAccount) => ({
  adminTagSyncEnabled: account.adminTagSyncEnabled === true,
  companyManagerTagSyncEnabled: account.companyManagerTagSyncEnabled === true,
  companyTitleTagSyncEnabled: account.companyTitleTagSyncEnabled === true,
  organizationTagSyncEnabled: account.organizationTagSyncEnabled === true,
});

/**
 * Unlike the Google form, it passes no function for nesting the fields: `update` gets just the
 * merged edit.
 */
export default function ModalSettingsIntegrationMailchimpUpdate({
  account,
  onDone,
  organizationId,
}: UpdateProps<MailchimpAccount>) {
  const intl = useIntl();
  const { update } = useAccountChange('mailchimp', { organizationId }, onDone);
  // Holds the tags alone. Its values join the edit in `onSave`, so this form is never submitted by
  // itself.
  const form = useForm({ initial: getTags(account) });
  // `getFields` turns the general choice of `SyncForm` into Mailchimp's field names. On saving,
  // the tags are spread over both sides of the edit. If just the company name is switched on,
  // `companyTitleTagSyncEnabled` is `false` in `before` and `true` in `after`, while the other
  // three tags are equal on both sides. Leaving them out of `before` would lose what they are
  // compared with. The last tag gets no border.
  return (
    <SyncForm
      account={account}
      buttonId="NAVBAR_BUTTON_INTEGRATION_MAILCHIMP_UPDATE_SAVE"
      getFields={(syncEnabled, listId) => ({ listId, syncEnabled })}
      initial={{ isSynced: account.syncEnabled, picked: account.listId }}
      labelPick={intl.formatMessage({
        id: 'suite-modal-settings-integration-mailchimp-update-account-audience',
        defaultMessage: 'Audience',
      })}
      list={useAudiences(organizationId)}
      name={account.listName}
      onSave={(edit) =>
        update({
          ...edit,
          after: { ...edit.after, ...form.values },
          before: { ...edit.before, ...getTags(account) },
        })
      }
      owner={<MailchimpOwner account={account} />}
      textSync={intl.formatMessage({
        id: 'suite-modal-settings-integration-mailchimp-update-sync-enabled-desc',
        defaultMessage:
          'Enable to sync members to Mailchimp. If a user with the same email already exists on Mailchimp, its record will be updated.',
      })}
    >
      <SectionGroup
        footer={intl.formatMessage({ defaultMessage: 'Add a corresponding tag to a contact on Mailchimp.' })}
        header={intl.formatMessage({ defaultMessage: 'Tags' })}
      >
        {tags.map(([key, label], index) => (
          <ListItemSwitch
            {...form.toggle(key)}
            isBorderBottom={index < tags.length - 1}
            key={key}
            label={intl.formatMessage(label)}
          />
        ))}
      </SectionGroup>
    </SyncForm>
  );
}

/**
 * Shows whose Mailchimp account it is, for reading only; these values take no part in the edit.
 */
function MailchimpOwner({ account }: { account: MailchimpAccount }) {
  const intl = useIntl();
  return (
    <ValueRows
      rows={[
        {
          iconLeftNameAndroid: 'account-box',
          label: intl.formatMessage({
            id: 'suite-modal-settings-integration-mailchimp-update-account-name',
            defaultMessage: 'Account Name',
          }),
          value: account.accountName,
        },
        {
          label: intl.formatMessage({
            id: 'suite-modal-settings-integration-mailchimp-update-account-login-name',
            defaultMessage: 'Username',
          }),
          value: account.loginName,
        },
        {
          iconLeftNameAndroid: 'email',
          label: intl.formatMessage({ defaultMessage: 'Email' }),
          value: account.loginEmail,
        },
      ]}
    />
  );
}
