/*
 * Shows a searchable list of checkboxes and reports the whole selection after each tap. The typed
 * text goes through the search index to give the rows on show, while the ticked ids are held apart
 * from it, so a search that hides a ticked row does not untick it. The ids passed in only seed
 * that state.
 */
import { useState } from 'react';
import { getSearchIndex, getSearchResults } from '@/utils/search';
import { PageBodyFlatList } from '../bodies/PageBodyFlatList';
import { PageBodySearchNoResults } from '../bodies/PageBodySearchNoResults';
import { BUTTON_FULL_ANDROID_HEIGHT } from '../layout/sizes';
import { ListItemCheckbox } from '../list-items/ListItemCheckbox';
import { NavBarForModals } from '../nav-bars/NavBarForPages';

interface MultiselectItem {
  id: string;
  title: string;
}

export interface MultiselectProps {
  items: readonly MultiselectItem[];
  itemsIdsSelected: readonly string[];
  /** Gets the whole selection. */
  onItemSelect: (selection: { itemsIdsSelected: string[] }) => void;
}

/** Several choices out of a list; each tap counts at once. */
export default function ModalMultiselectNative({ items, itemsIdsSelected, onItemSelect }: MultiselectProps) {
  const [search, setSearch] = useState('');
  // What a screen was opened with never changes, so it keeps its own selection.
  const [selected, setSelected] = useState(itemsIdsSelected);
  const index = getSearchIndex(items, (item) => item.title);
  const found = getSearchResults(index, search);
  const change = (id: string, isChecked: boolean) => {
    // A newly ticked id goes to the end, so the order is that of ticking, not of the list: with a
    // and b selected, ticking c gives a, b, c, and unticking a then leaves b, c.
    const next = isChecked ? [...selected, id] : selected.filter((other) => other !== id);
    setSelected(next);
    // The caller gets the same array that was just stored, so both sides hold equal selections.
    onItemSelect({ itemsIdsSelected: next });
  };
  return (
    <>
      <NavBarForModals onSearchValueChange={setSearch} searchBar searchValue={search} />
      <PageBodyFlatList
        getRowHeight={() => BUTTON_FULL_ANDROID_HEIGHT}
        items={found}
        keyboardShouldPersistTaps="always"
        ListEmptyComponent={<PageBodySearchNoResults />}
        renderRow={({ isBorderBottom, item }) => (
          <ListItemCheckbox
            id={item.id}
            isBorderBottom={isBorderBottom}
            isChecked={selected.includes(item.id)}
            label={item.title}
            onChange={change}
          />
        )}
      />
    </>
  );
}
