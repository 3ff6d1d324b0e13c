/*
 * Wraps a switch row in its own group, handing the same props to both.
 */
import { ListItemSwitch, type ListItemSwitchProps } from '../list-items/ListItemSwitch';
import { GroupOfOne, type OneRowGroupProps } from './GroupOfOne';

export function SectionGroupSwitch(props: ListItemSwitchProps & OneRowGroupProps) {
  return (
    <GroupOfOne {...props}>
      <ListItemSwitch {...props} />
    </GroupOfOne>
  );
}
