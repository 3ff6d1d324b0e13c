import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { PageBodyNoRecords } from '@/components/bodies/PageBodyNoRecords';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ListFooter } from '@/components/lists/ListFooter';
import { usePages } from '@/store/usePages';
import { useOpenedEvent } from '@/store/useUsageEvents';
import { fetchNotificationProductUpdatesDismiss, useDismissal } from '@/suite/notifications/dismissals';
import { fetchProductUpdatesGet } from '../requests';
import { UpdateCard } from './UpdateCard';

/** What is new in the service. */
export default function PageUpdatesMain() {
  const intl = useIntl();
  useOpenedEvent('AMPLITUDE_EVENT_PRODUCT_UPDATES_OPENED');
  const pages = usePages(fetchProductUpdatesGet, {}, ({ productUpdates }) => productUpdates);
  const { error, hasNext, isLoadingNext, isRefreshing, items, loadNext, refresh } = pages;
  const textFailed = intl.formatMessage({
    defaultMessage: "Couldn't show product updates. Check the internet and try again.",
  });
  useDismissal(fetchNotificationProductUpdatesDismiss());
  if (items.length > 0) {
    return (
      <PageBodySafeAreaScrollView onEndReached={loadNext}>
        <View style={styles.cards}>
          {items.map((update) => (
            <UpdateCard key={update.id} update={update} />
          ))}
        </View>
        <ListFooter
          isLoading={isLoadingNext || isRefreshing}
          onRetry={hasNext ? loadNext : refresh}
          textFailed={error && textFailed}
        />
      </PageBodySafeAreaScrollView>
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

const styles = StyleSheet.create({
  cards: { alignSelf: 'center', gap: 8, maxWidth: 576, paddingBottom: 8, paddingHorizontal: 8, width: '100%' },
});
