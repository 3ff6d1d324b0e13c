import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '../../components/bodies/ModalBodyScrollView';
import { useForm } from '../../components/helpers/useForm';
import { ListItemSwitch } from '../../components/list-items/ListItemSwitch';
import { saveButton } from '../../components/nav-bars/bar-buttons';
import { NavBarForModals } from '../../components/nav-bars/NavBarForPages';
import { SectionGroup } from '../../components/sections/SectionGroup';
import { ListItemPick } from './ListItemPick';
import { getPicked, type PickList } from './picks';

interface Props {
  buttonId: string;
  /** What else can be set while members are copied. */
  children?: ReactNode;
  header?: string;
  initial: { isSynced: boolean | undefined; picked: string | null | undefined };
  labelPick: string;
  /** Where members can be copied to. */
  list: PickList;
  /** What the account's choice is called. */
  name: string | null | undefined;
  onSave: (isSynced: boolean, picked: string | null) => Promise<unknown>;
  /** Whose account it is. */
  owner: ReactNode;
  textSync: string;
}

/** Whether the location's members are copied to a vendor, and where to. */
export function SyncForm({ buttonId, children, initial, list, owner, ...props }: Props) {
  const intl = useIntl();
  const form = useForm({
    initial: { isSynced: initial.isSynced === true, picked: initial.picked ?? null },
  });
  const { isSynced } = form.values;
  const picked = getPicked(form.values.picked, list);
  // Members are copied to somewhere or not at all.
  const canSave = form.canSubmit && !list.isLoading && (!isSynced || picked !== null);
  const save = () => form.submit(() => props.onSave(isSynced, picked));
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
