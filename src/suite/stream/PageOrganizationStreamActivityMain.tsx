/*
 * Shows one post with its comments and a field for writing another. The outer component fetches
 * the post, reads it from the store and owns its deletion; as long as the post is in the store, it
 * renders the inner one. That one connects the comments, the draft and the selection, and passes
 * them to the bar, the list and the composer. Two refs let them reach each other: one focuses the
 * field, the other scrolls the list to its end.
 */
import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodyKeyboardAvoidingSafeAreaViewColumn } from '@/components/bodies/PageBodySafeAreaViewColumn';
import { NavBarForComments, useCommentSelection } from '@/components/comments/useCommentSelection';
import { useAction } from '@/components/helpers/useAction';
import type { ListScroller } from '@/components/lists/ListPaged';
import type { ScreenProps } from '@/navigation/table';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { RecordAbsent } from '@/suite/account/RecordAbsent';
import { fetchNotificationStreamActivityDismiss, useDismissal } from '@/suite/notifications/dismissals';
import { getHasFeatureAccess } from '@/suite/organizations/selectors';
import { useRecordDeletion } from '@/suite/organizations/useRecordDeletion';
import { ActivityBar } from './ActivityBar';
import { ActivityComposer } from './comments/ActivityComposer';
import { CommentsList } from './comments/CommentsList';
import { useCommentDraft } from './comments/useCommentDraft';
import { useComments } from './comments/useComments';
import { Post } from './posts/Post';
import { fetchActivityDelete, fetchActivityGet } from './requests';
import { getActivityById } from './selectors';
import type { Activity } from './types';

interface Props extends ScreenProps<'PageOrganizationStreamActivityMain'> {
  /**
   * Set when the page is opened for writing; left out, the field doesn't take the focus by itself.
   */
  isCommentNewFormFocused?: boolean;
}

export default function PageOrganizationStreamActivityMain(props: Props) {
  const { activityId } = props;
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const request = useRequest(fetchActivityGet, { activityId });
  // The post comes from the store and not from the request's answer, so a post that is already
  // known shows before the answer arrives.
  const activity = useAppSelector((state) => getActivityById(state, activityId));
  // Runs with the page itself, whether or not the post is found.
  useDismissal(fetchNotificationStreamActivityDismiss({ activityId }));
  const deletion = useRecordDeletion(
    {
      text: intl.formatMessage({
        id: 'alert-confirmation-stream-delete-activity-text',
        defaultMessage: 'Are you sure you want to delete post?',
      }),
      title: intl.formatMessage({
        id: 'alert-confirmation-stream-delete-activity-title',
        defaultMessage: 'Delete Post',
      }),
    },
    () => dispatch(fetchActivityDelete({ activityId })),
  );

  // A deletion can take the post out of the store before it has finished. Without this check,
  // standing before the next one, the person would read that the post is missing while they are
  // deleting it.
  if (!activity && deletion.isRunning) return <PageBodyLoader />;
  // Covers both a post that is still being loaded and one that can't be had; `RecordAbsent` gets
  // the request to tell them apart.
  if (!activity) {
    return (
      <RecordAbsent
        onReturn={close}
        request={request}
        textMissing={intl.formatMessage({
          id: 'suite-page-organization-stream-activity-main-no-post',
          defaultMessage: 'The post is missing or has been deleted.',
        })}
      />
    );
  }
  return (
    <PostWithComments
      activity={activity}
      isDeleting={deletion.isRunning}
      isFocused={props.isCommentNewFormFocused}
      onDelete={deletion.ask}
      onRefresh={request.refresh}
    />
  );
}

interface ContentProps {
  activity: Activity;
  /** It doesn't show meanwhile, but what was being written is there again if the post stays. */
  isDeleting: boolean;
  /** The person comes to write a comment. */
  isFocused?: boolean;
  /**
   * Starts with the question, as `deletion.ask` is passed here; nothing is deleted before it is
   * answered.
   */
  onDelete: () => void;
  onRefresh: () => Promise<void>;
}

function PostWithComments({ activity, isDeleting, isFocused, onDelete, onRefresh }: ContentProps) {
  const field = useRef<{ focus: () => void }>(null);
  const scroller = useRef<ListScroller>(null);
  // Comments have their own access right, so somebody may see the post without them. `useComments`
  // gets the answer as its second argument.
  const canRead = useAppSelector((state) => getHasFeatureAccess(state, activity.organizationRef, 'streamComments'));
  const comments = useComments(activity.id, canRead);
  // The scroller is read inside the function, at the time of the call, because the ref is still
  // empty during the first render.
  const draft = useCommentDraft(comments, field, () => scroller.current?.scrollToEnd());
  const selection = useCommentSelection(comments.remove);
  // Pulling down reloads post and comments side by side, and the spinner stays until both are
  // done. `Promise.all` rejects as soon as one of them does.
  const refresh = useAction(() => Promise.all([onRefresh(), comments.refresh()]));
  const focusField = () => field.current?.focus();
  // Focusing has to wait for an effect, since the field exists only after rendering. It runs again
  // only if `isFocused` changes, so other renders don't pull the focus back.
  useEffect(() => {
    if (isFocused) field.current?.focus();
  }, [isFocused]);

  // Stands after all hooks, and the component stays mounted, so the draft outlives a deletion that
  // fails. Moving this check to the parent would throw the draft away.
  if (isDeleting) return <PageBodyLoader />;
  // The post is a child of the list, so it scrolls with the comments, while the composer stays
  // outside. `commentsCount` is undefined until there is a list, which differs from 0 comments.
  return (
    <>
      <NavBarForComments
        cancelId="NAVBAR_BUTTON_STREAM_ACTIVITY_COMMENT_CANCEL_ANDROID"
        deleteId="NAVBAR_BUTTON_STREAM_ACTIVITY_COMMENT_DELETE_ANDROID"
        selection={selection}
      >
        <ActivityBar activity={activity} onDelete={onDelete} />
      </NavBarForComments>
      <PageBodyKeyboardAvoidingSafeAreaViewColumn>
        <CommentsList
          activity={activity}
          comments={comments}
          onRefresh={refresh.run}
          onReply={draft.reply}
          onSelect={selection.select}
          ref={scroller}
          refreshing={refresh.isRunning}
          selectedId={selection.selectedId}
        >
          <Post activity={activity} commentsCount={comments.list?.length} onComment={focusField} />
        </CommentsList>
        <ActivityComposer activity={activity} draft={draft} ref={field} />
      </PageBodyKeyboardAvoidingSafeAreaViewColumn>
    </>
  );
}
