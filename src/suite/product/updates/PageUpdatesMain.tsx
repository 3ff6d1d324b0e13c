import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { PageBodyError } from '../../../components/bodies/PageBodyError';
import { PageBodyLoader } from '../../../components/bodies/PageBodyLoader';
import { PageBodyNoData } from '../../../components/bodies/PageBodyNoData';
import { PageBodySafeAreaScrollView } from '../../../components/bodies/PageBodySafeAreaScrollView';
import { ListFooterLoader } from '../../../components/lists/ListFooterLoader';
import { useAppDispatch, useAppSelector } from '../../../store/store';
import { usePages } from '../../../store/usePages';
import { useOpenedEvent } from '../../../store/useUsageEvents';
import { NoAccess } from '../../account/NoAccess';
import { fetchNotificationProductUpdatesDismiss } from '../../notifications/dismissals';
import { getIsSignedIn } from '../../people/selectors';
import { fetchProductUpdatesGet } from '../requests';
import { UpdateCard } from './UpdateCard';

/** What is new in the service. */
export default function PageUpdatesMain() {
  const isSignedIn = useAppSelector(getIsSignedIn);
  useOpenedEvent('AMPLITUDE_EVENT_PRODUCT_UPDATES_OPENED');
  return isSignedIn ? <Updates /> : <NoAccess />;
}

function Updates() {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const pages = usePages(fetchProductUpdatesGet, {}, ({ productUpdates }) => productUpdates);
  const { error, isLoading, isLoadingNext, isRefreshing, items, loadNext, refresh } = pages;
  useEffect(() => {
    // Nobody needs to know that the news on the home page couldn't be put away.
    dispatch(fetchNotificationProductUpdatesDismiss()).catch(() => undefined);
  }, [dispatch]);

  if (items.length > 0) {
    return (
      <PageBodySafeAreaScrollView onEndReached={loadNext}>
        <View style={styles.cards}>
          {items.map((update) => (
            <UpdateCard key={update.id} update={update} />
          ))}
        </View>
        {isLoadingNext && <ListFooterLoader />}
      </PageBodySafeAreaScrollView>
    );
  }
  if (isLoading || isRefreshing) return <PageBodyLoader />;
  if (error) {
    return (
      <PageBodyError
        onRetry={refresh}
        text={intl.formatMessage({
          defaultMessage: "Couldn't show product updates. Check the internet and try again.",
        })}
      />
    );
  }
  return (
    <PageBodyNoData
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
