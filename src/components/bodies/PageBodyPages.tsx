/*
 * Draws the list as soon as there is an item; without one the whole request goes to the body for
 * no records, which picks between loader, error and empty text. Reaching the end and the footer's
 * retry both call `loadNext`, while the list's own retry calls `refresh`.
 */
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { getErrorTypeForSuite } from '@/store/error-texts';
import type { usePages } from '@/store/usePages';
import { FAB_ROOM } from '../buttons/FAB';
import { ListFooter } from '../lists/ListFooter';
import type { ListProps } from '../lists/ListPaged';
import { PageBodyFlatList } from './PageBodyFlatList';
import { PageBodyNoRecords } from './PageBodyNoRecords';

interface Props<Item> extends Pick<ListProps<Item>, 'getRowHeight' | 'renderRow'> {
  /** A floating button lies over the page. */
  hasFAB?: boolean;
  /**
   * Items and refresh handler take the list's types instead of the hook's, so that `renderRow`
   * gets an `Item`.
   */
  pages: Omit<ReturnType<typeof usePages>, 'items'> & Pick<ListProps<Item>, 'items' | 'onRefresh'>;
  /** Says that they couldn't be loaded; without it, why. */
  textFailed?: string;
  titleEmpty: string;
}

/** A page that is one list, which the service hands out page by page. */
export function PageBodyPages<Item>({ hasFAB = false, pages, textFailed, titleEmpty, ...list }: Props<Item>) {
  const intl = useIntl();
  const { error, errorNext, isLoadingNext, isRefreshing, items, loadNext, onRefresh, refresh } = pages;
  // Rows that are there outlast a failure: if a refresh fails with 20 items loaded, they stay and
  // `error` goes to the list.
  if (items.length > 0) {
    return (
      <PageBodyFlatList
        {...list}
        error={error}
        items={items}
        ListFooterComponent={
          <View style={hasFAB && { paddingBottom: FAB_ROOM }}>
            <ListFooter
              isLoading={isLoadingNext}
              onRetry={loadNext}
              textFailed={errorNext && (textFailed ?? getErrorTypeForSuite(errorNext, intl))}
            />
          </View>
        }
        onEndReached={loadNext}
        onEndReachedThreshold={1}
        onRefresh={onRefresh}
        onRetry={refresh}
        refreshing={isRefreshing}
      />
    );
  }
  return <PageBodyNoRecords request={pages} textFailed={textFailed} title={titleEmpty} />;
}
