/*
 * Shows members with checkboxes, a search field and a save button, and leaves the choice itself to
 * the caller. The marks aren't kept here: isMarked is asked for each row and onMark reports a tap,
 * so the caller must update its own state for the box to change. The only state is the search
 * text, which narrows the candidates without touching any marks. The request drives the loader,
 * the error page and the list's footer.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyFlatList } from '@/components/bodies/PageBodyFlatList';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySearchNoResults } from '@/components/bodies/PageBodySearchNoResults';
import { LIST_ITEM_CHECKBOX_WITH_PHOTO_HEIGHT } from '@/components/layout/sizes';
import { ListItemCheckboxWithPhoto } from '@/components/list-items/ListItemCheckboxWithPhoto';
import { ListFooter } from '@/components/lists/ListFooter';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import type { BarButton } from '@/components/nav-bars/ScreenFrame';
import { getErrorTypeForSuite } from '@/store/error-texts';
import type { RecordRequest } from '@/store/useRequest';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { isFilled } from '@/utils/checks';
import { getSearchResults } from '@/utils/search';
import { type CommunityUser, getSearchIndexUsers } from './selectors';

interface Props {
  candidates: readonly CommunityUser[];
  /** Says which company each one belongs to. */
  hasCompanies?: boolean;
  /**
   * Asked anew on each render of a row, so it should be cheap and answer from the caller's current
   * choice.
   */
  isMarked: (user: CommunityUser) => boolean;
  onMark: (userId: string, isChecked: boolean) => void;
  /** How loading the location's members goes. */
  request: RecordRequest;
  saveButton: BarButton;
}

/** A modal in which some of a location's members are chosen. */
export function MembersChecklist({ candidates, hasCompanies = false, isMarked, onMark, request, saveButton }: Props) {
  const intl = useIntl();
  const [search, setSearch] = useState('');
  // Without a search text the candidates stay in the order the caller gave them, and no index is
  // asked for.
  const found = isFilled(search) ? getSearchResults(getSearchIndexUsers(candidates), search) : candidates;
  const { error, isLoading, isRefreshing, refresh } = request;
  const textFailed = error && getErrorTypeForSuite(error, intl);

  const renderBody = () => {
    // Loader and error page take the whole body only while there is nobody to show. Once there are
    // candidates, a failed refresh leaves the list in place and puts the error with its retry into
    // the footer.
    if (candidates.length === 0 && (isLoading || isRefreshing)) return <PageBodyLoader />;
    if (candidates.length === 0 && error) return <PageBodyError onRetry={refresh} text={textFailed} />;
    // Comes after the two checks above, or an empty list that is still loading would read as a
    // search without results. It is also what shows when loading went well but brought no
    // candidates.
    if (found.length === 0) return <PageBodySearchNoResults />;
    return (
      <PageBodyFlatList
        getRowHeight={() => LIST_ITEM_CHECKBOX_WITH_PHOTO_HEIGHT}
        items={found}
        keyboardShouldPersistTaps="always"
        ListFooterComponent={
          <ListFooter isLoading={isLoading || isRefreshing} onRetry={refresh} textFailed={textFailed} />
        }
        renderRow={({ isBorderBottom, item: user }) => (
          <ListItemCheckboxWithPhoto
            id={user.id}
            isBorderBottom={isBorderBottom}
            isChecked={isMarked(user)}
            label={getUserFullNameForMembershipActivated(intl, user)}
            onChange={onMark}
            photoUrl={user.photoUrl}
            value={hasCompanies && user.company?.title}
          />
        )}
      />
    );
  };
  return (
    <>
      <NavBarForModals
        onSearchValueChange={setSearch}
        rightButtons={[saveButton]}
        searchBar={candidates.length > 0}
        searchValue={search}
      />
      {renderBody()}
    </>
  );
}
