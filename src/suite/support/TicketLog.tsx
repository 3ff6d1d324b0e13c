/*
 * Draws a ticket's activities as one scrolling list, newest first, below whatever the caller
 * passes as children. An activity is turned into text first: a comment gives its own words, an
 * event gives a sentence from getTicketEventText, and one for which there is no sentence is left
 * out. The height reckoned for a row and the photo drawn in it both come from getMediaSize, so
 * they have to change together. What is selected, and what happens on selecting or deleting,
 * belongs to the caller.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CommentDelete } from '@/components/comments/CommentDelete';
import { CommentRow } from '@/components/comments/CommentRow';
import { getCommentHeight } from '@/components/comments/comment-height';
import { COLUMN_MAX_WIDTH, EDGE } from '@/components/layout/sizes';
import { ListPaged, type ListProps } from '@/components/lists/ListPaged';
import { MediaPreview } from '@/components/media/MediaPreview';
import { SectionTitle } from '@/components/sections/SectionTitle';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { parseDateToTimestamp } from '@/utils/dates';
import { getTicketEventText } from './texts';
import type { TicketActivity } from './types';

/** The newest first. */
const getSortedTicketActivities = (activities: readonly TicketActivity[] | null | undefined) =>
  [...(activities ?? [])].sort(
    (first, second) => parseDateToTimestamp(second.createDate) - parseDateToTimestamp(first.createDate),
  );

/**
 * Both go through rest to ListPaged. They are spread before the list's own props, so those set
 * here win over anything with the same name.
 */
interface Props extends Pick<ListProps<TicketActivity>, 'onRefresh' | 'refreshing'> {
  activities: readonly TicketActivity[] | null | undefined;
  /**
   * Asked for comments alone: an event gets no handlers, whatever this would return for it.
   */
  canDelete: (activity: TicketActivity) => boolean;
  /** The ticket, which scrolls with them. */
  children: ReactNode;
  onDelete: (activityId: string) => void;
  onSelect: (activityId: string) => void;
  selectedId: string | undefined;
}

/** What has happened to a ticket, and what was said about it. */
export function TicketLog({ activities, canDelete, children, onDelete, onSelect, selectedId, ...rest }: Props) {
  const intl = useIntl();
  // Read here for the row heights and again in Media for the photo, so that both follow when the
  // window changes its width.
  const pageWidth = useWindowDimensions().width;
  // A comment without words gives an empty string and stays in the list, as it may still have a
  // photo. Undefined comes from events of an unknown type, and the filter on the items drops
  // those.
  const getText = (activity: TicketActivity) =>
    activity.type === 'comment' ? (activity.text ?? '') : getTicketEventText(intl, activity);
  return (
    <ListPaged
      {...rest}
      // The composer moves with the keyboard, and the list with it.
      automaticallyAdjustKeyboardInsets={false}
      getRowHeight={({ media, text, user }) =>
        getCommentHeight(user, text) + (media ? getMediaSize(media, pageWidth).styleHeight : 0)
      }
      isRowMeasured
      items={getSortedTicketActivities(activities).filter((activity) => getText(activity) !== undefined)}
      keyboardDismissMode="interactive"
      ListFooterComponent={<View style={styles.end} />}
      ListHeaderComponent={
        <>
          {children}
          <SectionTitle isSmall label={intl.formatMessage({ defaultMessage: 'Activity' })} />
        </>
      }
      renderRow={({ item }) => (
        <Entry
          activity={item}
          isSelected={item.id === selectedId}
          text={getText(item)}
          {...(item.type === 'comment' &&
            canDelete(item) && { onDelete: () => onDelete(item.id), onSelect: () => onSelect(item.id) })}
        />
      )}
      styleMaxWidth={COLUMN_MAX_WIDTH}
    />
  );
}

interface EntryProps {
  activity: TicketActivity;
  isSelected: boolean;
  /**
   * Comes together with onSelect or not at all, so a row that can't be deleted has no handler for
   * selecting either.
   */
  onDelete?: () => void;
  onSelect?: () => void;
  text?: string;
}

function Entry({ activity, isSelected, onDelete, onSelect, text }: EntryProps) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const { createDate, media, type, user } = activity;
  const isComment = type === 'comment';
  // An activity without a user gets neither a link nor something to tap, as there is no profile to
  // open.
  const profile = user ? { userId: user.id } : undefined;
  return (
    <CommentRow
      actions={onDelete && <CommentDelete onDelete={onDelete} />}
      date={createDate}
      isEvent={!isComment}
      isSelected={isSelected}
      media={isComment && media && <Media {...media} />}
      name={getUserFullNameForMembershipActivated(intl, user)}
      onSelect={onSelect}
      onUserTap={profile && (() => openPage('PageProfileUserMain', profile))}
      photoUrl={user?.photoUrl}
      text={text}
      userHref={profile && getHref('PageProfileUserMain', profile)}
    />
  );
}

type MediaFile = NonNullable<TicketActivity['media']>;

/** The photo of the person before it, and the edges. */
const BESIDE_MEDIA = 56 + 32;

/** As large as it is, unless the page is narrower. */
function getMediaSize({ height, width }: MediaFile, pageWidth: number) {
  // On a page 388 wide, and a column limit above that, 388 - 88 leaves 300: a photo of 600 by 400
  // is drawn 300 wide and 400 * 300 / 600 = 200 high. One that is 200 wide keeps its size, as
  // nothing is enlarged.
  const styleWidth = Math.min(width, Math.min(pageWidth, COLUMN_MAX_WIDTH) - BESIDE_MEDIA);
  return { styleHeight: (height * styleWidth) / width, styleWidth };
}

function Media(media: MediaFile) {
  const { width } = useWindowDimensions();
  return <MediaPreview {...getMediaSize(media, width)} mime={media.mime} url={media.url} />;
}

const styles = StyleSheet.create({ end: { height: EDGE } });
