/*
 * Loads the likes of one post and lists the people behind them, each row leading to a profile
 * where there is one. The request passes through four states, checked in a fixed order: loading,
 * failed, empty, filled.
 */
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyFlatList } from '@/components/bodies/PageBodyFlatList';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ButtonFullUser } from '@/components/buttons/ButtonFull';
import { BUTTON_FULL_WITH_PHOTO_HEIGHT } from '@/components/layout/sizes';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useRequest } from '@/store/useRequest';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { fetchStreamReactionsGet } from './requests';
import type { ActivityReaction } from './types';

/** Who likes a post. */
export default function ModalOrganizationStreamActivityLikes({ activityId }: { activityId: string }) {
  const intl = useIntl();
  const { openPage } = useScreen();
  // `as const` keeps the type at 'like' instead of widening it to a string.
  const request = useRequest(fetchStreamReactionsGet, { activityId, reactionType: 'like' as const });
  // Without an answer this is an empty list, which looks just like a post nobody likes. The checks
  // for loading and errors therefore have to stand before the one for the length.
  const likes = request.answer ?? [];

  // A refresh counts as loading too, so a tap on Retry replaces the error with the loader.
  if (request.isLoading || request.isRefreshing) return <PageBodyLoader />;
  if (request.error) {
    return (
      <PageBodyError
        onRetry={request.refresh}
        text={intl.formatMessage({
          id: 'suite-modal-organization-stream-activity-get-failure',
          defaultMessage: "Couldn't show likes. Check internet connection.",
        })}
      />
    );
  }
  // Reached only when the request has neither an error nor anything under way, so zero really
  // means no likes.
  if (likes.length === 0) {
    return (
      <PageBodyNoData
        text={intl.formatMessage({
          id: 'suite-modal-organization-stream-activity-likes-no-likes',
          defaultMessage: 'No Likes',
        })}
      />
    );
  }
  // Rows have one fixed height, so the list needn't measure them. A like without `userRef` still
  // gets a row, but with neither `href` nor `onTap`, as there is no profile to open. The photo is
  // optional for the same reason: `user` may be absent.
  return (
    <PageBodyFlatList
      getRowHeight={() => BUTTON_FULL_WITH_PHOTO_HEIGHT}
      items={likes}
      renderRow={({ isBorderBottom, item: { user, userRef } }: { isBorderBottom: boolean; item: ActivityReaction }) => (
        <ButtonFullUser
          href={userRef ? getHref('PageProfileUserMain', { userId: userRef }) : undefined}
          isBorderBottom={isBorderBottom}
          label={getUserFullNameForMembershipActivated(intl, user)}
          onTap={userRef ? () => openPage('PageProfileUserMain', { userId: userRef }) : undefined}
          photoUrl={user?.photoUrl}
        />
      )}
    />
  );
}
