import { useIntl } from 'react-intl';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { ListItemRetry } from '@/components/list-items/ListItemRetry';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { getPicked, type PickList } from './picks';

interface Props<Id extends number | string> {
  isDisabled?: boolean;
  isValidAndroid?: boolean;
  label: string;
  list: PickList<Id>;
  /** What the choice is called, for when the list can't be had. */
  name?: string | null;
  onChange: (id: Id | null) => void;
  selected: Id | null | undefined;
  textErrorAndroid?: string;
}

/** A choice among what the vendor has. Without the list it stays as it is, and the list can be asked for again. */
export function ListItemPick<Id extends number | string>({ list, name, selected, ...rest }: Props<Id>) {
  const intl = useIntl();
  const textNone = intl.formatMessage({ defaultMessage: 'Not Selected' });
  if (list.error && !list.answer) {
    return (
      <>
        <ListItemLabelValue isBorderBottom isPaddingLeftAndroid label={rest.label} value={name || textNone} />
        <ListItemRetry request={list} />
      </>
    );
  }
  const choices = (list.answer ?? []).map((choice) => ({ key: `${choice.id}`, label: choice.name, value: choice.id }));
  return (
    <ListItemSelect<Id | null>
      {...rest}
      isLoading={list.isLoading}
      isPaddingLeftAndroid
      items={[{ key: 'none', label: textNone, value: null }, ...choices]}
      selected={getPicked(selected, list)}
    />
  );
}
