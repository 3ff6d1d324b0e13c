import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions, View } from 'react-native';
import { PageBodyFlatList } from '@/components/bodies/PageBodyFlatList';
import { PageBodyNoRecords } from '@/components/bodies/PageBodyNoRecords';
import { ListFooter } from '@/components/lists/ListFooter';
import { usePages } from '@/store/usePages';
import { fetchNotificationProductUpdatesDismiss, useDismissal } from '@/suite/notifications/dismissals';
import { fetchProductUpdatesGet } from '../requests';
import type { ProductUpdate } from './types';
import { getUpdateHeight, UpdateCard } from './UpdateCard';

/** The widest card with its edges. */
const COLUMN_MAX_WIDTH = 576;

/** What is new in the service. */
export default function PageUpdatesMain() {
  const intl = useIntl();
  // The window can be wider than the column, so height estimates take the smaller of the two: 800
  // gives 576, while 390 stays 390.
  const { width } = useWindowDimensions();
  // A ref, so adding an id to the set doesn't draw the whole list again.
  const answered = useRef(new Set<number>());
  const pages = usePages(fetchProductUpdatesGet, {}, ({ productUpdates }) => productUpdates);
  const { errorNext, isLoadingNext, items, loadNext } = pages;
  const textFailed = intl.formatMessage({
    defaultMessage: "Couldn't show product updates. Check the internet and try again.",
  });
  useDismissal(fetchNotificationProductUpdatesDismiss());
  // Loaded items come before the state of the request: if a later page fails, the cards stay and
  // the footer offers loadNext as the retry.
  if (items.length > 0) {
    return (
      <PageBodyFlatList
        getRowHeight={(update: ProductUpdate) => getUpdateHeight(update, Math.min(width, COLUMN_MAX_WIDTH))}
        isRowMeasured
        items={items}
        ListFooterComponent={
          <ListFooter isLoading={isLoadingNext} onRetry={loadNext} textFailed={errorNext && textFailed} />
        }
        // With the first card's margin the distance that other cards have from the bar.
        ListHeaderComponent={<View style={{ height: 4 }} />}
        onEndReached={loadNext}
        onEndReachedThreshold={1}
        renderRow={({ item }) => <UpdateCard answered={answered} update={item} />}
        styleMaxWidth={COLUMN_MAX_WIDTH}
      />
    );
  }
  return (
    <PageBodyNoRecords
      request={pages}
      textFailed={textFailed}
      title={intl.formatMessage({
        id: 'suite-page-product-updates-no-updates-title',
        defaultMessage: 'No Product Updates',
      })}
    />
  );
}
