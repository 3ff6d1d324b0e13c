import { BodyColumn } from '../base/Body';
import { ListPaged, type ListProps } from '../lists/ListPaged';

/** A page that is one long list. */
export function PageBodyFlatList<Item>(props: ListProps<Item>) {
  return (
    <BodyColumn>
      <ListPaged {...props} />
    </BodyColumn>
  );
}
