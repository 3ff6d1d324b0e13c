import { useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  BUTTON_3_LINES_HEIGHT,
  BUTTON_FULL_WITH_PHOTO_HEIGHT,
  getMediaMobileMaxWidth,
} from '../../../components/layout/sizes';
import { useAppSelector } from '../../../store/store';
import { isFilled } from '../../../utils/checks';
import { getSearchResults, type SearchIndex } from '../../../utils/search';
import { getIsAdmin } from '../../organizations/selectors';
import type { Organization } from '../../organizations/types';
import type { Listed, SortBy } from './sorting';
import { sortListed } from './sorting';

const byName: SortBy = { column: 'title', order: 'asc' };

interface Options<Item> {
  getListed: (item: Item) => Listed;
  getSearchIndex: (items: readonly Item[]) => SearchIndex<Item>;
  /** In the order of their names. */
  items: readonly Item[];
  organization: Organization;
  search: string;
}

/** A list of members or companies: sorted as its viewer chose, and searched. Administrators see a table where it fits. */
export function useListed<Item>({ getListed, getSearchIndex, items, organization, search }: Options<Item>) {
  const { width } = useWindowDimensions();
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organization.id));
  const [sortBy, setSortBy] = useState(byName);
  const isWide = width > getMediaMobileMaxWidth();
  const isSearched = isFilled(search);
  // Without these the compiler takes sorting, indexing and searching for one step, and repeats all of it at each letter.
  const sorted = useMemo(() => sortListed(items, sortBy, getListed), [getListed, items, sortBy]);
  const index = useMemo(() => getSearchIndex(isSearched ? sorted : []), [getSearchIndex, isSearched, sorted]);
  const found = isSearched ? getSearchResults(index, search) : sorted;
  return {
    found,
    getRowHeight: () => (isAdmin && !isWide ? BUTTON_3_LINES_HEIGHT : BUTTON_FULL_WITH_PHOTO_HEIGHT),
    isAdmin,
    isWide,
    setSortBy,
    sortBy,
  };
}
