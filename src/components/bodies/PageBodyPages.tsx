import type { usePages } from '../../store/usePages';
import { ListFooter } from '../lists/ListFooter';
import type { ListProps } from '../lists/ListPaged';
import { PageBodyError } from './PageBodyError';
import { PageBodyFlatList } from './PageBodyFlatList';
import { PageBodyLoader } from './PageBodyLoader';
import { PageBodyNoData } from './PageBodyNoData';

interface Props<Item> extends Pick<ListProps<Item>, 'getRowHeight' | 'renderRow'> {
  pages: Omit<ReturnType<typeof usePages>, 'items'> & { items: readonly Item[] };
  textFailed: string;
  titleEmpty: string;
}

/** A page that is one list, which the service hands out page by page. */
export function PageBodyPages<Item>({ pages, textFailed, titleEmpty, ...list }: Props<Item>) {
  const { error, hasNext, isLoading, isLoadingNext, isRefreshing, items, loadNext, refresh } = pages;
  if (items.length > 0) {
    return (
      <PageBodyFlatList
        {...list}
        items={items}
        ListFooterComponent={
          <ListFooter
            isLoading={isLoadingNext || isRefreshing}
            onRetry={hasNext ? loadNext : refresh}
            textFailed={error && textFailed}
          />
        }
        onEndReached={loadNext}
        onEndReachedThreshold={1}
      />
    );
  }
  if (isLoading || isRefreshing) return <PageBodyLoader />;
  return error ? <PageBodyError onRetry={refresh} text={textFailed} /> : <PageBodyNoData title={titleEmpty} />;
}
