import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemSwitch } from '@/components/list-items/ListItemSwitch';
import { saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { Edit } from '@/utils/changes';
import { ListItemPick } from './ListItemPick';
import { getPicked, type PickList } from './picks';

interface Props<Fields extends object> {
  account: object;
  buttonId: string;
  /** What else can be set while members are copied. */
  children?: ReactNode;
  /** What the vendor's account calls them. */
  getFields: (isSynced: boolean, picked: string | null) => Fields;
  header?: string;
  initial: { isSynced: boolean | undefined; picked: string | null | undefined };
  labelPick: string;
  /** Where members can be copied to. */
  list: PickList;
  /** What the account's choice is called. */
  name: string | null | undefined;
  onSave: (edit: Edit<Fields>) => Promise<unknown>;
  /** Whose account it is. */
  owner: ReactNode;
  textSync: string;
}

/** Whether the location's members are copied to a vendor, and where to. */
export function SyncForm<Fields extends object>({ buttonId, children, initial, list, owner, ...props }: Props<Fields>) {
  const intl = useIntl();
  const form = useForm({
    initial: { isSynced: initial.isSynced === true, picked: initial.picked ?? null },
    record: props.account,
  });
  const { isSynced } = form.values;
  const picked = getPicked(form.values.picked, list);
  // Members are copied to somewhere or not at all.
  const canSave = form.canSubmit && !list.isLoading && (!isSynced || picked !== null);
  const save = () =>
    form.submitAs(
      (values) => props.getFields(values.isSynced, values.picked),
      (_, edit) => props.onSave({ ...edit, after: props.getFields(isSynced, picked) }),
    );
  return (
    <>
      <NavBarForModals rightButtons={[saveButton(buttonId, save, canSave)]} />
      <ModalBodyScrollView>
        {owner}
        <SectionGroup footer={props.textSync} header={props.header}>
          <ListItemSwitch
            {...form.toggle('isSynced')}
            isBorderBottom={isSynced}
            isPaddingLeftAndroid
            label={intl.formatMessage({ defaultMessage: 'Sync' })}
          />
          {isSynced && (
            <ListItemPick {...form.select('picked')} label={props.labelPick} list={list} name={props.name} />
          )}
        </SectionGroup>
        {isSynced && children}
      </ModalBodyScrollView>
    </>
  );
}
