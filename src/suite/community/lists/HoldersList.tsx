import { type ReactNode, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  BUTTON_3_LINES_HEIGHT,
  BUTTON_FULL_WITH_PHOTO_HEIGHT,
  getMediaMobileMaxWidth,
} from '@/components/layout/sizes';
import type { ListRowProps } from '@/components/lists/ListPaged';
import { useAppSelector } from '@/store/store';
import type { RecordRequest } from '@/store/useRequest';
import { getIsAdmin } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { isFilled } from '@/utils/checks';
import { getSearchResults, type SearchIndex } from '@/utils/search';
import { CommunityList } from './CommunityList';
import { HolderTableHead } from './HolderTable';
import type { Place } from './holder-texts';
import { type Listed, type SortBy, sortListed } from './sorting';
import { usePlace } from './usePlace';

/** What a tab of the community is given. */
export interface ListProps {
  /** Stands above the rows unless something is searched. */
  actionRow?: ReactNode;
  organization: Organization;
  /** What loads the list. Without it only what the app knows is searched. */
  request?: RecordRequest;
  search: string;
}

/** As much of a member or company as the viewer's role and window show. */
export interface HolderRowProps {
  isAdmin: boolean;
  isBorderBottom: boolean;
  isWide: boolean;
  place: Place;
}

interface Props<Item> extends ListProps {
  getListed: (item: Item) => Listed;
  getSearchIndex: (items: readonly Item[]) => SearchIndex<Item>;
  /** In the order of their names. */
  items: readonly Item[];
  /** What the table calls their names. */
  labelName: string;
  renderRow: (item: Item, row: HolderRowProps) => ReactNode;
  textEmpty: string;
}

const byName: SortBy = { column: 'title', order: 'asc' };

/** Members or companies, searched, and for administrators on wide windows a table that can be sorted. */
export function HoldersList<Item>({
  actionRow,
  getListed,
  getSearchIndex,
  items,
  labelName,
  organization,
  renderRow,
  search,
  ...list
}: Props<Item>) {
  const { width } = useWindowDimensions();
  const place = usePlace(organization);
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organization.id));
  const [sortBy, setSortBy] = useState(byName);
  const isWide = width > getMediaMobileMaxWidth();
  const isSearched = isFilled(search);
  // Without these the compiler takes sorting, indexing and searching for one step, and repeats all of it at each letter.
  const sorted = useMemo(() => sortListed(items, sortBy, getListed), [getListed, items, sortBy]);
  const index = useMemo(() => getSearchIndex(isSearched ? sorted : []), [getSearchIndex, isSearched, sorted]);
  return (
    <CommunityList
      {...list}
      hasFAB={isAdmin && list.request !== undefined}
      getRowHeight={() => (isAdmin && !isWide ? BUTTON_3_LINES_HEIGHT : BUTTON_FULL_WITH_PHOTO_HEIGHT)}
      head={
        isAdmin &&
        isWide && (
          <HolderTableHead
            labelName={labelName}
            onSortByChange={setSortBy}
            organization={organization}
            sortBy={sortBy}
          />
        )
      }
      items={isSearched ? getSearchResults(index, search) : sorted}
      ListHeaderComponent={actionRow}
      renderRow={({ isBorderBottom, item }: ListRowProps<Item>) =>
        renderRow(item, { isAdmin, isBorderBottom, isWide, place })
      }
      search={search}
    />
  );
}
