/*
 * Edits which details of a booking are synchronized to Google Calendar. The form starts from the
 * account's four flags, the switches are drawn from `synced`, and saving hands the edit to
 * `useAccountChange`, which also receives `onDone`. Name and email of the account are shown but
 * can't be changed here.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemSwitch } from '@/components/list-items/ListItemSwitch';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { UpdateProps } from '@/suite/integrations/types';
import { useAccountChange } from '@/suite/integrations/useAccountChange';
import { ValueRows } from '@/suite/integrations/ValueRows';
import { synced } from './synced';
import type { GoogleAccount } from './types';

export default function ModalSettingsIntegrationGoogleUpdate({
  account,
  onDone,
  organizationId,
}: UpdateProps<GoogleAccount>) {
  const intl = useIntl();
  // `'google'` and the location's id tell the shared hook which account to change; this modal adds
  // nothing but the form and the shape of the request.
  const { update } = useAccountChange('google', { organizationId }, onDone);
  // `=== true` turns a missing flag into `false`, so the switches start from real booleans. The
  // names must match the keys in `synced`, because `form.toggle(key)` looks them up; a new option
  // needs an entry in both places and in `GoogleAccount`.
  const form = useForm({
    initial: {
      memoSyncEnabled: account.memoSyncEnabled === true,
      titleSyncEnabled: account.titleSyncEnabled === true,
      userEmailSyncEnabled: account.userEmailSyncEnabled === true,
      userNameSyncEnabled: account.userNameSyncEnabled === true,
    },
    record: account,
  });
  // The submitted values themselves are ignored in favour of `edit`, which `update` takes. The
  // second function nests the fields under `account` for the request.
  const save = () => form.submit((_, edit) => update(edit, (fields) => ({ account: fields })));
  const name = intl.formatMessage({ id: 'user-name', defaultMessage: 'Name' });
  const email = intl.formatMessage({ defaultMessage: 'Email' });
  // The save button follows `form.canSubmit`. The border is left off the last switch: with four
  // options, indexes 0 to 2 have one and index 3 has none.
  return (
    <>
      <NavBarForModals
        rightButtons={[saveButton('NAVBAR_BUTTON_INTEGRATION_GOOGLE_UPDATE_SAVE', save, form.canSubmit)]}
      />
      <ModalBodyScrollView>
        <ValueRows
          rows={[
            { iconLeftNameAndroid: 'account-box', label: name, value: account.name },
            { iconLeftNameAndroid: 'email', label: email, value: account.email },
          ]}
        />
        <SectionGroup
          footer={intl.formatMessage({ defaultMessage: 'Selected data will be synchronized to Google Calendar.' })}
          header={intl.formatMessage({ defaultMessage: 'Sync' })}
        >
          {synced.map(({ iconLeftNameAndroid, key, label }, index) => (
            <ListItemSwitch
              {...form.toggle(key)}
              iconLeftNameAndroid={iconLeftNameAndroid}
              isBorderBottom={index < synced.length - 1}
              isPaddingLeftAndroid
              key={key}
              label={intl.formatMessage(label)}
            />
          ))}
        </SectionGroup>
      </ModalBodyScrollView>
    </>
  );
}
