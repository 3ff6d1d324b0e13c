/*
 * Shows one comment on a post, with what the reader can do about it. The general CommentRow draws
 * it, and this code adds what belongs to the stream: links for mentions and hashtags, the right to
 * delete, and the actions below the text. Changes go through the comments object of the caller,
 * while replying and selecting are reported upwards, because they concern the page around the
 * comment.
 */
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { CommentDelete } from '@/components/comments/CommentDelete';
import { CommentAction, CommentRow } from '@/components/comments/CommentRow';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useWithSignIn } from '@/suite/account/sign-in/useWithSignIn';
import { getHasFeatureAccess, getIsAdmin } from '@/suite/organizations/selectors';
import { getUserFullNameForMembershipActivated } from '@/suite/people/names';
import { getUserRef } from '@/suite/people/selectors';
import { displayStreamLikesLabel } from '../count-labels';
import { LinkHashtag } from '../posts/PostText';
import type { ActivityReaction } from '../types';
import { useLike } from '../useLike';
import type { Comments } from './useComments';

interface Props {
  comment: ActivityReaction;
  /**
   * Carries out the likes and removals; they are asked for here by the id of the comment.
   */
  comments: Comments;
  isSelected: boolean;
  onReply: (comment: ActivityReaction) => void;
  onSelect: (commentId: string) => void;
  organizationId: string;
}

/** What somebody says about a post. */
export function Comment({ comment, comments, isSelected, onReply, onSelect, organizationId }: Props) {
  const intl = useIntl();
  const { openPage } = useScreen();
  const { createDate, data, id, user, userRef } = comment;
  // Administrators may delete any comment, others their own. Without the check for an empty
  // userRef, a comment without an author would count as own when the reader has no reference
  // either, since undefined equals undefined.
  const canDelete = useAppSelector(
    (state) => getIsAdmin(state, organizationId) || (Boolean(userRef) && userRef === getUserRef(state)),
  );
  const openUser = (userId: string) => openPage('PageProfileUserMain', { userId });
  // A mention that isn't in the data of the comment gives undefined instead of a link. One that is
  // known but has an empty name is still linked, under the default name.
  const renderMention = ({ mention }: { mention: string }) => {
    // The token holds the id as text, so the stored id is turned into text before the two are
    // compared.
    const known = data?.mentions?.find((each) => String(each.id) === mention);
    return (
      known && (
        <ActionLinkBlue href={getHref('PageProfileUserMain', { userId: mention })} onTap={() => openUser(mention)}>
          {known.value || intl.formatMessage({ id: 'utils-profile-name-default', defaultMessage: 'No Name' })}
        </ActionLinkBlue>
      )
    );
  };
  // A handler that is undefined leaves its action out: selecting needs Android and the right to
  // delete, and a comment without userRef has neither a tap nor a link to its author.
  return (
    <CommentRow
      actions={
        <Actions
          canDelete={canDelete}
          comment={comment}
          comments={comments}
          onReply={onReply}
          organizationId={organizationId}
        />
      }
      date={createDate ?? ''}
      isSelected={isSelected}
      name={getUserFullNameForMembershipActivated(intl, user)}
      onDelete={canDelete ? () => comments.remove(id) : undefined}
      onSelect={canDelete && Platform.OS === 'android' ? () => onSelect(id) : undefined}
      onUserTap={userRef ? () => openUser(userRef) : undefined}
      photoUrl={user?.photoUrl}
      renderHashtag={(token) => <LinkHashtag {...token} organizationId={organizationId} />}
      renderMention={renderMention}
      text={data?.text}
      userHref={userRef ? getHref('PageProfileUserMain', { userId: userRef }) : undefined}
    />
  );
}

type ActionsProps = Pick<Props, 'comment' | 'comments' | 'onReply' | 'organizationId'> & { canDelete: boolean };

/**
 * A component of its own, so its hooks for likes and sign-in belong to the row of actions and the
 * comment above needs none of them.
 */
function Actions({ canDelete, comment, comments, onReply, organizationId }: ActionsProps) {
  const intl = useIntl();
  const withSignIn = useWithSignIn();
  // Governs replying alone; the like is shown to those who may not comment as well.
  const canComment = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'streamCommenting'));
  // The hook gets the stored count and own likes, and gives back the ones to show. A comment
  // without likes counts as 0 with an empty list.
  const like = useLike({
    add: () => comments.like(comment.id),
    count: comment.childrenCounts?.like ?? 0,
    own: comment.ownChildren?.like ?? [],
    // Taking a like back needs the own likes, and the hook passes them in when it asks for the
    // removal.
    remove: (own) => comments.unlike(comment.id, own),
  });
  // The like shows its count from 1 on and the plain word at 0. A reply first goes through
  // sign-in, so onReply runs for somebody who can send it.
  return (
    <>
      <CommentAction
        isActive={like.isLiked}
        label={
          like.count > 0
            ? displayStreamLikesLabel(intl, like.count)
            : intl.formatMessage({ id: 'utils-stream-comments-like', defaultMessage: 'Like' })
        }
        onTap={like.toggle}
      />
      {canComment && (
        <CommentAction
          label={intl.formatMessage({ id: 'utils-stream-comments-reply', defaultMessage: 'Reply' })}
          onTap={() => withSignIn(() => onReply(comment))}
        />
      )}
      {canDelete && <CommentDelete onDelete={() => comments.remove(comment.id)} />}
    </>
  );
}
