/*
 * Joins the general comment field to a post: who may write, who is signed in and what the draft
 * holds. The draft lives with the caller, so the text isn't kept here. Sign-in is offered on the
 * first focus and asked for again on sending, because the offer can be closed without signing in.
 */
import { type Ref, useRef } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { CommentComposer } from '@/components/comments/CommentComposer';
import { useAppSelector } from '@/store/store';
import { useWithSignIn } from '@/suite/account/sign-in/useWithSignIn';
import { getHasFeatureAccess } from '@/suite/organizations/selectors';
import { getFullName } from '@/suite/people/names';
import { getUserLoggedIn } from '@/suite/people/selectors';
import { STREAM_COLUMN_MAX_WIDTH } from '../StreamBody';
import type { Activity } from '../types';
import type { CommentDraft } from './useCommentDraft';

interface Props {
  activity: Activity;
  draft: CommentDraft;
  /**
   * Lets the caller move the focus into the field.
   */
  ref: Ref<{ focus: () => void }>;
}

/** Where a comment on a post is written, by whoever may. */
export function ActivityComposer({ activity, draft, ref }: Props) {
  const intl = useIntl();
  const withSignIn = useWithSignIn();
  const canComment = useAppSelector((state) =>
    getHasFeatureAccess(state, activity.organizationRef, 'streamCommenting'),
  );
  const user = useAppSelector(getUserLoggedIn);
  // A ref and not state, as the change has nothing to draw and must count at once for the next
  // focus.
  const isSignInOffered = useRef(false);
  // Stands after the hooks, which React needs in the same order at each render, even when the
  // permission changes.
  if (!canComment) return null;

  // Only once: a browser gives the focus back when the offer is closed, which would open it again and again.
  const offerSignIn = () => {
    if (isSignInOffered.current) return;
    isSignInOffered.current = true;
    // Nothing is to follow the sign-in here; the person just goes on writing.
    withSignIn(() => undefined);
  };
  // A hashtag is valid as it stands, but a mention counts only if the draft knows the name as
  // mentioned, so an at sign with other words remains plain text.
  return (
    <View style={styles.column}>
      <CommentComposer
        isLoading={draft.isSending}
        isTokenValid={(token) =>
          token.type === 'hashtag' || (token.type === 'mention' && draft.isMentioned(token.name))
        }
        onChange={draft.setText}
        onFocus={offerSignIn}
        onSubmit={() => withSignIn(() => draft.send(activity))}
        placeholder={intl.formatMessage({
          id: 'suite-page-organization-stream-activity-main-comment-placeholder',
          defaultMessage: 'Add a comment...',
        })}
        ref={ref}
        text={draft.text}
        userName={getFullName(user)}
        userPhotoUrl={user?.photoUrl}
      />
    </View>
  );
}

/**
 * As wide as the posts at most and centered like them, so the field stays in line with the column
 * on a wide window.
 */
const styles = StyleSheet.create({ column: { alignSelf: 'center', maxWidth: STREAM_COLUMN_MAX_WIDTH, width: '100%' } });
