import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyFlatList } from '@/components/bodies/PageBodyFlatList';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { PageBodySearchNoResults } from '@/components/bodies/PageBodySearchNoResults';
import { FAB_ROOM } from '@/components/buttons/FAB';
import { ListFooterLoader } from '@/components/lists/ListFooterLoader';
import type { ListProps } from '@/components/lists/ListPaged';
import { getErrorTypeForSuite } from '@/store/error-texts';
import type { RecordRequest } from '@/store/useRequest';
import { isFilled } from '@/utils/checks';

interface Props<Item> extends Pick<ListProps<Item>, 'getRowHeight' | 'items' | 'renderRow'> {
  /** Whether it can be pulled down to refresh. */
  canPull?: boolean;
  /** Whether a floating button lies over the end of the list. */
  hasFAB?: boolean;
  /** Stays in place above the rows. */
  head?: ReactNode;
  /** Stands above the rows unless something is searched. */
  ListHeaderComponent?: ReactNode;
  /** What loads the list. Without it only what the app knows is searched. */
  request?: RecordRequest;
  search: string;
  textEmpty: string;
}

/** The rows that a search leaves, or why there are none. A failed refresh is told above what is known. */
export function CommunityList<Item>({
  canPull = true,
  hasFAB = false,
  head,
  items,
  ListHeaderComponent,
  request,
  search,
  textEmpty,
  ...list
}: Props<Item>) {
  const intl = useIntl();
  const { error, isLoading = false, isRefreshing = false, refresh } = request ?? {};
  const onRefresh = canPull ? refresh : undefined;
  const failure = error && getErrorTypeForSuite(error, intl);
  const isSearched = isFilled(search);

  const getBodyWithoutRows = () => {
    if (isLoading || isRefreshing) return <PageBodyLoader />;
    if (failure) return <PageBodyError onRetry={refresh} text={failure} />;
    if (isSearched) return <PageBodySearchNoResults />;
    return <PageBodyNoData onRefresh={onRefresh} title={textEmpty} />;
  };
  if (items.length === 0) {
    return (
      <>
        {head}
        {!isSearched && ListHeaderComponent}
        {getBodyWithoutRows()}
      </>
    );
  }
  return (
    <>
      {head}
      <PageBodyFlatList
        {...list}
        error={error}
        items={items}
        keyboardShouldPersistTaps="always"
        ListFooterComponent={
          <>
            {isLoading && <ListFooterLoader />}
            {hasFAB && <View style={{ height: FAB_ROOM }} />}
          </>
        }
        ListHeaderComponent={!isSearched && ListHeaderComponent}
        onRefresh={onRefresh}
        onRetry={refresh}
        refreshing={isRefreshing}
      />
    </>
  );
}
