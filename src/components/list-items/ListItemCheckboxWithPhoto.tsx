import { ListItemCheckbox, type ListItemCheckboxProps } from './ListItemCheckbox';

/** A person among several that may be chosen. */
export function ListItemCheckboxWithPhoto({ photoUrl = null, ...rest }: ListItemCheckboxProps) {
  return (
    <ListItemCheckbox
      {...rest}
      isSmallAndroid={false}
      isSmallIOS={false}
      photoUrl={photoUrl}
      renderIconLeft={undefined}
    />
  );
}
