/*
 * Lists items as radio rows, narrowed by an optional search, and hands back the value of the one
 * tapped. The search text gives the found items, and from these come both the rows and the
 * position the list starts at. The choice is not kept here, since the tap closes the screen and
 * passes the value on through the close callback.
 */
import { useState } from 'react';
import { getSearchIndex, getSearchResults } from '@/utils/search';
import type { SelectItem } from '../base/useItemPicker';
import { PageBodyFlatList } from '../bodies/PageBodyFlatList';
import { PageBodySearchNoResults } from '../bodies/PageBodySearchNoResults';
import { BUTTON_FULL_ANDROID_HEIGHT } from '../layout/sizes';
import { ListItemRadio } from '../list-items/ListItemRadio';
import { NavBarForPages } from '../nav-bars/NavBarForPages';
import { useScreenFrame } from '../nav-bars/ScreenFrame';

interface Props {
  isSearchBar?: boolean;
  items: readonly SelectItem<unknown>[];
  onChange: (value: unknown) => void;
  renderItem?: (item: SelectItem<unknown>) => React.ReactNode;
  /**
   * Compared by identity, so an object counts as selected only if it is the very one held by an
   * item.
   */
  selected?: unknown;
}

/** One choice out of a list: a tap makes it and closes the screen. */
export default function SelectItems({ isSearchBar = false, items, onChange, renderItem, selected }: Props) {
  const { close } = useScreenFrame();
  const [search, setSearch] = useState('');
  // The search goes by the label even where renderItem draws something else.
  const index = getSearchIndex(items, (item) => item.label);
  // The initial index is looked up in these results, not in all items; it is -1 when the selected
  // one is not among them.
  const found = getSearchResults(index, search);
  return (
    <>
      <NavBarForPages onSearchValueChange={setSearch} searchBar={isSearchBar} searchValue={search} />
      <PageBodyFlatList
        getRowHeight={() => BUTTON_FULL_ANDROID_HEIGHT}
        initialIndex={found.findIndex(({ value }) => value === selected)}
        items={found}
        keyboardShouldPersistTaps="always"
        ListEmptyComponent={<PageBodySearchNoResults />}
        listKey={search}
        renderRow={({ isBorderBottom, item }) => (
          <ListItemRadio
            iconIsRightIOS
            isBorderBottom={isBorderBottom}
            isChecked={item.value === selected}
            label={renderItem?.(item) ?? item.label}
            onTap={() => close(() => onChange(item.value))}
          />
        )}
      />
    </>
  );
}
