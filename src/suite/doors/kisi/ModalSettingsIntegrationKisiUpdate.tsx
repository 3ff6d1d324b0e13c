/*
 * Edits three settings of a connected Kisi account: its emails, who sees the doors, and the place
 * whose locks are shown. The form starts from the account with defaults filled in, while the
 * places are loaded by a separate request. On saving, the chosen place id is looked up through
 * that request's result before the edit goes to `update`, which is why saving has to wait for the
 * places.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import { useRequest } from '@/store/useRequest';
import { ListItemPick } from '@/suite/integrations/ListItemPick';
import { getPicked } from '@/suite/integrations/picks';
import type { UpdateProps } from '@/suite/integrations/types';
import { useAccountChange } from '@/suite/integrations/useAccountChange';
import { ValueRows } from '@/suite/integrations/ValueRows';
import type { VisibilityType } from '@/suite/organizations/types';
import { getVisibilityLabel } from '@/suite/organizations/visibility-texts';
import { fetchKisiPlacesGet } from './requests';
import type { KisiAccount } from './types';

/** Whom the doors can be shown to. */
const visibilityTypes: readonly VisibilityType[] = ['admins', 'members', 'networkMembers'];

/**
 * Gives each field a definite start value: an account with none of the three set begins with
 * `members`, false and null. `=== true` turns a missing flag into false, and `||` turns a missing
 * place id, or 0, into null. The account itself goes along as `record`.
 */
const useKisiForm = (account: KisiAccount) =>
  useForm({
    initial: {
      kisiAccessVisibilityType: account.kisiAccessVisibilityType ?? 'members',
      notifyEnabled: account.notifyEnabled === true,
      placeId: account.placeId || null,
    },
    record: account,
  });

export default function ModalSettingsIntegrationKisiUpdate({
  account,
  onDone,
  organizationId,
}: UpdateProps<KisiAccount>) {
  const intl = useIntl();
  const { update } = useAccountChange('kisi', { organizationId }, onDone);
  const form = useKisiForm(account);
  // The same result feeds the picker below and `getPicked` in `save`, so both work from one list.
  const places = useRequest(fetchKisiPlacesGet, { organizationId });
  // `after` has to follow the spread, or an `after` inside `edit` would win and undo the lookup.
  // It holds the form's values with only `placeId` replaced by what `getPicked` returns; the rest
  // of `edit` passes through as it is.
  const save = () =>
    form.submit((values, edit) =>
      update({ ...edit, after: { ...values, placeId: getPicked(values.placeId, places) } }),
    );
  // During loading `getPicked` would have no list to look the place up in. Once the request is
  // over, the form alone decides, even if the request brought no places.
  const canSave = form.canSubmit && !places.isLoading;
  // Used both as the section's header and inside the helper text, which reads "Select who can see
  // the Access page." in English.
  const access = intl.formatMessage({ defaultMessage: 'Access' });
  return (
    <>
      <NavBarForModals rightButtons={[saveButton('NAVBAR_BUTTON_INTEGRATION_KISI_UPDATE_SAVE', save, canSave)]} />
      <ModalBodyScrollView>
        <KisiOwner account={account} />
        <SectionGroupSwitch
          {...form.toggle('notifyEnabled')}
          isPaddingLeftAndroid
          label={intl.formatMessage({ defaultMessage: 'Kisi Emails' })}
          textHelper={intl.formatMessage({
            defaultMessage: "Send Kisi's invitation and access notification emails to users explaining how Kisi works.",
          })}
        />
        <SectionGroupSelect
          {...form.select('kisiAccessVisibilityType')}
          header={access}
          isPaddingLeftAndroid
          items={getSelectItems(visibilityTypes, (type) => getVisibilityLabel(intl, type))}
          label={intl.formatMessage({ defaultMessage: 'Visibility' })}
          textHelper={intl.formatMessage({ defaultMessage: 'Select who can see the {page} page.' }, { page: access })}
        />
        <SectionGroup footer={intl.formatMessage({ defaultMessage: 'Show locks only from the selected Place.' })}>
          <ListItemPick {...form.select('placeId')} label="Place" list={places} name={account.placeName} />
        </SectionGroup>
      </ModalBodyScrollView>
    </>
  );
}

/**
 * Shows who connected the account and which Kisi organization it belongs to. These rows have no
 * connection to the form, so they can't be edited here and don't follow its changes.
 */
function KisiOwner({ account }: { account: KisiAccount }) {
  const intl = useIntl();
  return (
    <ValueRows
      rows={[
        {
          iconLeftNameAndroid: 'account-box',
          label: intl.formatMessage({ id: 'user-name', defaultMessage: 'Name' }),
          value: account.userName,
        },
        {
          iconLeftNameAndroid: 'email',
          label: intl.formatMessage({ defaultMessage: 'Email' }),
          value: account.userEmail,
        },
        { label: intl.formatMessage({ defaultMessage: 'Organization Name' }), value: account.organizationName },
        { label: intl.formatMessage({ defaultMessage: 'Organization Domain' }), value: account.domain },
      ]}
    />
  );
}
