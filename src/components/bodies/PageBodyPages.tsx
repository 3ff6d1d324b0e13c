import { useIntl } from 'react-intl';
import type { usePages } from '../../store/usePages';
import { ButtonTextSmall } from '../buttons/ButtonTextSmall';
import { ListItemEmpty } from '../list-items/ListItemEmpty';
import { ListFooterLoader } from '../lists/ListFooterLoader';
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
  const intl = useIntl();
  const { error, hasNext, isLoading, isLoadingNext, isRefreshing, items, loadNext, refresh } = pages;
  const renderFooter = () => {
    if (isLoadingNext || isRefreshing) return <ListFooterLoader />;
    if (!error) return null;
    // The list would seem to end here.
    const retry = hasNext ? loadNext : refresh;
    return (
      <ListItemEmpty
        button={<ButtonTextSmall label={intl.formatMessage({ defaultMessage: 'Retry' })} onTap={() => retry()} />}
        text={textFailed}
      />
    );
  };
  if (items.length > 0) {
    return (
      <PageBodyFlatList
        {...list}
        items={items}
        ListFooterComponent={renderFooter()}
        onEndReached={loadNext}
        onEndReachedThreshold={1}
      />
    );
  }
  if (isLoading || isRefreshing) return <PageBodyLoader />;
  return error ? <PageBodyError onRetry={refresh} text={textFailed} /> : <PageBodyNoData title={titleEmpty} />;
}
