/*
 * Shows a feed of events as cards, or in their place a notice of no access or an empty page, with
 * a floating button for administrators laid over it. The feed arrives from the caller and holds
 * ids; the events themselves are read from the store by those ids. Reaching the end of the scroll
 * loads the next page, while a retry of the whole body refreshes the feed. Creating is left to the
 * caller's onCreate, which the button and the empty page share.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { PageBodyNoRecords } from '@/components/bodies/PageBodyNoRecords';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { FAB, FAB_ROOM } from '@/components/buttons/FAB';
import { EDGE } from '@/components/layout/sizes';
import { ListFooter } from '@/components/lists/ListFooter';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { useAppSelector } from '@/store/store';
import type { useFeed } from '@/store/useFeed';
import { NoAccess } from '@/suite/account/NoAccess';
import { getIsAdmin } from '@/suite/organizations/selectors';
import { ButtonEvent } from './ButtonEvent';
import { getEventsByIds } from './selectors';
import { createEvent } from './useEventCreation';

/** The widest card with its edges. */
const COLUMN_MAX_WIDTH = 560 + 2 * EDGE;

interface Props {
  feed: ReturnType<typeof useFeed>;
  hasAccess: boolean;
  onCreate: () => void;
  /** Without it the list can't be pulled down to refresh. */
  onRefresh?: () => void;
  organizationId: string;
}

/** The events of a location or a network, and the way to add one. */
export function EventsBody(props: Props) {
  const intl = useIntl();
  // Being an administrator is not enough for the button: without access the body shows NoAccess,
  // and nothing can be created from there.
  const isAdmin = useAppSelector((state) => getIsAdmin(state, props.organizationId));
  return (
    <>
      <Events {...props} />
      <FAB
        icon="add"
        label={intl.formatMessage(createEvent)}
        onPress={props.onCreate}
        visible={isAdmin && props.hasAccess}
      />
    </>
  );
}

/** One card under the other. */
function Events({ feed, hasAccess, onCreate, onRefresh, organizationId }: Props) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  // Cards follow what the store holds for these ids, so an edit to an event shows up here without
  // loading the feed again.
  const events = useAppSelector((state) => getEventsByIds(state, feed.ids));
  const { errorNext, isLoadingNext, isRefreshing, loadNext, refresh } = feed;

  if (!hasAccess) return <NoAccess />;
  // No events can also mean that the feed is still loading or has failed, which is why the empty
  // page is given the feed's state and not just its texts.
  if (events.length === 0) {
    // The caller's onRefresh is written after the spread so that it wins over a field of that name
    // in the feed. When the caller gave none, it stays undefined here as well.
    return (
      <PageBodyNoRecords
        button={isAdmin && { label: intl.formatMessage(createEvent), onTap: onCreate }}
        request={{ ...feed, onRefresh }}
        text={
          isAdmin
            ? intl.formatMessage({ defaultMessage: 'Create an event for members to easily find and join it.' })
            : intl.formatMessage({ defaultMessage: 'Easily find and join events here.' })
        }
        title={intl.formatMessage({
          id: 'suite-page-organization-events-main-no-events-title',
          defaultMessage: 'No Events',
        })}
      />
    );
  }
  // Two failures are kept apart: feed.error belongs to the body and is retried with refresh,
  // errorNext belongs to the footer and is retried with loadNext, which leaves the loaded cards in
  // place. Administrators get extra room at the end, or the floating button would cover the last
  // card.
  return (
    <PageBodySafeAreaScrollView
      error={feed.error}
      onEndReached={loadNext}
      onRefresh={onRefresh}
      onRetry={refresh}
      refreshing={isRefreshing}
      styleMaxWidth={COLUMN_MAX_WIDTH}
    >
      <View style={styles.cards}>
        {events.map((event) => {
          const link = { eventId: event.id, organizationId };
          return (
            <ButtonEvent
              event={event}
              href={getHref('PageOrganizationEventDetails', link)}
              isAdmin={isAdmin}
              key={event.id}
              onTap={() => openPage('PageOrganizationEventDetails', link)}
            />
          );
        })}
      </View>
      <ListFooter
        isLoading={isLoadingNext}
        onRetry={loadNext}
        textFailed={errorNext && getErrorTypeForSuite(errorNext, intl)}
      />
      {isAdmin && <View style={{ height: FAB_ROOM }} />}
    </PageBodySafeAreaScrollView>
  );
}

const styles = StyleSheet.create({ cards: { gap: EDGE, padding: EDGE, paddingTop: EDGE / 2 } });
