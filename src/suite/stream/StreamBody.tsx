/*
 * Draws the posts of an organization, or those of one hashtag in it, and an empty page while there
 * are none. The feed tells how loading goes and how to go on, but the posts are read from the
 * store through a selector, so a post changed there shows without a new request.
 */
import { useIntl } from 'react-intl';
import { useWindowDimensions, View } from 'react-native';
import { PageBodyFlatList } from '@/components/bodies/PageBodyFlatList';
import { PageBodyNoRecords } from '@/components/bodies/PageBodyNoRecords';
import { FAB_ROOM } from '@/components/buttons/FAB';
import { ListFooter } from '@/components/lists/ListFooter';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { useAppSelector } from '@/store/store';
import type { useFeed } from '@/store/useFeed';
import { PostCard } from './posts/Post';
import { getPostHeight } from './posts/post-height';
import { getStreamActivities } from './selectors';
import type { Activity } from './types';

/** The widest card with its edges. */
export const STREAM_COLUMN_MAX_WIDTH = 576;

interface Props {
  /** Writes the first post, for those who may. */
  buttonEmpty?: { label: string; onTap: () => void } | false;
  /**
   * Has to be the feed of the same organization and hashtag as the other props, since nothing here
   * compares them.
   */
  feed: ReturnType<typeof useFeed>;
  hashtag?: string;
  /** A new value shows the list from its top. */
  listKey?: string;
  organizationId: string;
  textEmpty: string;
}

/** Posts, one card under the other. */
export function StreamBody({ buttonEmpty, feed, hashtag, listKey, organizationId, textEmpty }: Props) {
  const intl = useIntl();
  const { width } = useWindowDimensions();
  const activities = useAppSelector((state) => getStreamActivities(state, organizationId, hashtag));
  const { errorNext, isLoadingNext, isRefreshing, loadNext, refresh } = feed;

  // Also the case while the first page loads or after it failed, so the whole feed goes along as
  // request.
  if (activities.length === 0) {
    return (
      <PageBodyNoRecords
        button={buttonEmpty}
        request={feed}
        text={textEmpty}
        title={intl.formatMessage({ id: 'suite-page-organization-stream-main-empty', defaultMessage: 'No Posts' })}
      />
    );
  }
  // Heights are reckoned for the width that a card can take: 390 in a window of 390, but 576 in
  // one of 768. A failed next page is told in the footer, where a retry calls loadNext again,
  // while feed.error goes to the list itself.
  return (
    <PageBodyFlatList
      error={feed.error}
      getRowHeight={(activity: Activity) => getPostHeight(activity, Math.min(width, STREAM_COLUMN_MAX_WIDTH))}
      isRowMeasured
      items={activities}
      ListFooterComponent={
        <View style={{ paddingBottom: FAB_ROOM }}>
          <ListFooter
            isLoading={isLoadingNext}
            onRetry={loadNext}
            textFailed={errorNext && getErrorTypeForSuite(errorNext, intl)}
          />
        </View>
      }
      listKey={listKey}
      onEndReached={loadNext}
      onRefresh={refresh}
      refreshing={isRefreshing}
      renderRow={renderPost}
      styleMaxWidth={STREAM_COLUMN_MAX_WIDTH}
    />
  );
}

/**
 * Stands outside the component, so the list gets the same function at each render.
 */
const renderPost = ({ item }: { item: Activity }) => <PostCard activity={item} />;
