import { useIntl } from 'react-intl';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CommentDelete } from '@/components/comments/CommentDelete';
import { CommentRow } from '@/components/comments/CommentRow';
import { COLUMN, COLUMN_MAX_WIDTH } from '@/components/layout/sizes';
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

interface Props {
  activities: readonly TicketActivity[] | null | undefined;
  canDelete: (activity: TicketActivity) => boolean;
  onDelete: (activityId: string) => void;
  onSelect: (activityId: string) => void;
  selectedId: string | undefined;
}

/** What has happened to a ticket, and what was said about it. */
export function TicketLog({ activities, canDelete, onDelete, onSelect, selectedId }: Props) {
  const intl = useIntl();
  return (
    <View style={styles.column}>
      <SectionTitle isSmall label={intl.formatMessage({ defaultMessage: 'Activity' })} />
      <View role="list">
        {getSortedTicketActivities(activities).map((activity) => (
          <Entry
            activity={activity}
            isSelected={activity.id === selectedId}
            key={activity.id}
            {...(activity.type === 'comment' &&
              canDelete(activity) && { onDelete: () => onDelete(activity.id), onSelect: () => onSelect(activity.id) })}
          />
        ))}
      </View>
    </View>
  );
}

interface EntryProps {
  activity: TicketActivity;
  isSelected: boolean;
  onDelete?: () => void;
  onSelect?: () => void;
}

function Entry({ activity, isSelected, onDelete, onSelect }: EntryProps) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const { createDate, media, type, user } = activity;
  const isComment = type === 'comment';
  const text = isComment ? activity.text : getTicketEventText(intl, activity);
  if (!isComment && !text) return null;
  const profile = user ? { userId: user.id } : undefined;
  return (
    <View role="listitem">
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
    </View>
  );
}

/** The photo of the person before it, and the edges. */
const BESIDE_MEDIA = 56 + 32;

/** As large as it is, unless the page is narrower. */
function Media({ height, mime, url, width }: NonNullable<TicketActivity['media']>) {
  const pageWidth = Math.min(useWindowDimensions().width, COLUMN_MAX_WIDTH);
  const styleWidth = Math.min(width, pageWidth - BESIDE_MEDIA);
  return <MediaPreview mime={mime} styleHeight={(height * styleWidth) / width} styleWidth={styleWidth} url={url} />;
}

const styles = StyleSheet.create({ column: COLUMN });
