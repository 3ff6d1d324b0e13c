/*
 * Lets a guest search for a host and hands the chosen one back to the form underneath. The typed
 * text drives `useSearchPages`, whose items fill the list page by page, while one function finds
 * the text for an empty list. A tap on a row selects and closes; a minute without a touch or a key
 * leaves this screen and the form as well.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyFlatList } from '@/components/bodies/PageBodyFlatList';
import { BUTTON_FULL_ANDROID_HEIGHT } from '@/components/layout/sizes';
import { ListItemEmpty } from '@/components/list-items/ListItemEmpty';
import { ListItemLoader } from '@/components/list-items/ListItemLoader';
import { ListItemRadio } from '@/components/list-items/ListItemRadio';
import { ListFooter } from '@/components/lists/ListFooter';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { useScreen } from '@/navigation/useScreen';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { EXCEPTION_SEARCH_VALUE_IS_TOO_SHORT } from '@/store/error-types';
import { useSearchPages } from '@/store/useSearchPages';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { isStringTrimmedEmpty } from '@/utils/checks';
import { IdleWatch } from './IdleWatch';
import { fetchVisitHostsGet, type VisitHost } from './requests';

interface Props {
  /**
   * Only marks the row that is already chosen; undefined as long as there is none.
   */
  host: VisitHost | undefined;
  /** Takes the form away as well, which lies under this. */
  onIdle: () => void;
  onSelect: (host: VisitHost) => void;
  organizationId: string;
}

/** Where a guest looks for the person they came to see. */
export default function ModalOrganizationVisitHostSelectNative({ host, onIdle, onSelect, organizationId }: Props) {
  const intl = useIntl();
  const { close } = useScreen();
  const [searchValue, setSearchValue] = useState('');
  const isBlank = isStringTrimmedEmpty(searchValue);
  // A blank search passes undefined in place of parameters. Otherwise the text is sent without
  // outer spaces, so ' ann ' searches for 'ann'.
  const { error, errorNext, isLoading, isLoadingNext, items, listKey, loadNext } = useSearchPages(
    fetchVisitHostsGet,
    isBlank ? undefined : { organizationId, searchValue: searchValue.trim() },
    ({ users }) => users,
  );

  // The order matters: a blank field asks the guest to type, a search that is too short asks for
  // more characters though it comes as an error, and only then do other errors or an empty result
  // get their text.
  const getEmptyText = () => {
    if (isBlank) return intl.formatMessage({ defaultMessage: 'Start typing to search for a host.' });
    if (error?.type === EXCEPTION_SEARCH_VALUE_IS_TOO_SHORT) {
      return intl.formatMessage({ defaultMessage: 'Type more characters.' });
    }
    return error
      ? getErrorTypeForSuite(error, intl)
      : intl.formatMessage({ id: 'utils-search-nothing-found', defaultMessage: 'Nothing found.' });
  };
  // Closing this screen alone would uncover the form with the guest's name and address, which
  // would then stay until its own watch ran out.
  const leave = () => {
    void close();
    onIdle();
  };
  return (
    <IdleWatch onIdle={leave} typed={searchValue}>
      <NavBarForModals onSearchValueChange={setSearchValue} searchBar searchValue={searchValue} />
      <PageBodyFlatList
        getRowHeight={() => BUTTON_FULL_ANDROID_HEIGHT}
        items={items}
        keyboardShouldPersistTaps="always"
        ListEmptyComponent={isLoading ? <ListItemLoader /> : <ListItemEmpty text={getEmptyText()} />}
        ListFooterComponent={
          items.length > 0 && (
            <ListFooter
              isLoading={isLoadingNext}
              onRetry={loadNext}
              textFailed={errorNext && getErrorTypeForSuite(errorNext, intl)}
            />
          )
        }
        listKey={listKey}
        onEndReached={loadNext}
        onEndReachedThreshold={1}
        renderRow={({ isBorderBottom, item }) => (
          <ListItemRadio
            iconIsRightIOS
            isBorderBottom={isBorderBottom}
            isChecked={item.id === host?.id}
            label={getUserFullNameForMembershipActivated(intl, item)}
            onTap={() => {
              // The form gets the host before this screen closes, so it already shows the name
              // when it comes back into view.
              onSelect(item);
              void close();
            }}
            value={item.companyTitle}
          />
        )}
      />
    </IdleWatch>
  );
}
