/*
 * Gives a select row its own group; validity comes from isValidAndroid, and undefined counts as
 * valid.
 */
import { ListItemSelect, type ListItemSelectProps } from '../list-items/ListItemSelect';
import { GroupOfOne, type OneRowGroupProps } from './GroupOfOne';

export function SectionGroupSelect<Value>(props: ListItemSelectProps<Value> & OneRowGroupProps) {
  return (
    <GroupOfOne {...props} isValid={props.isValidAndroid}>
      <ListItemSelect {...props} />
    </GroupOfOne>
  );
}
