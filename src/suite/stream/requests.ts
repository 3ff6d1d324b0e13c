/*
 * Describes the requests of the stream: posts, their pins and translations, likes, comments and
 * link previews. Those built with dispatching name a success action for the store, while those
 * built with plain have their answer read by the caller. Requests that create something carry a
 * find, which asks the service for what is there now and picks out what matches the draft. Several
 * definitions are spread from shared pieces, so a change to one of those reaches more than one
 * request.
 */
import { defineMessage } from 'react-intl';
import { agreesWith, toMade } from '@/store/creations/made';
import { EXCEPTION_STREAM_ACTIVITY_NOT_FOUND } from '@/store/error-types';
import type { FeedRequest } from '@/store/feed';
import { dispatching, plain } from '@/store/request';
import { updating } from '@/store/updating';
import type { Activity, ActivityReaction, ActivityReactionDraft, ActivityReactionType, LinkPreview } from './types';

export const fetchOrganizationActivitiesGet = dispatching('FETCH_ORGANIZATION_ACTIVITIES_GET_SUCCESS', {
  path: '/organizations/v1.3/:organizationId/activities',
  list: 'activities',
  // userRef is accepted but not sent: it goes only into meta, where it stands beside hashtag and
  // organizationRef, the three that getStreamIndex looks a feed up by. refreshSearchToken goes the
  // other way, sent but not in meta.
  query: ({
    hashtag,
    offset,
    refreshSearchToken,
    searchToken,
  }: FeedRequest & { hashtag?: string; userRef?: string }) => ({
    hashtag,
    offset,
    refreshSearchToken,
    searchToken,
  }),
  meta: ({ hashtag, offset, organizationId, searchToken, userRef }) => ({
    hashtag,
    offset,
    organizationRef: organizationId,
    searchToken,
    userRef,
  }),
});

/** A post that the service no longer knows leaves the store. */
const removeActivity = ({ activityId }: { activityId: string }) => ({ type: 'ACTIVITY_DELETE', activityId }) as const;
/**
 * Ties the removal to this one error, for pinning and unpinning. fetchActivityGet is given the
 * bare function instead.
 */
const gone = { [EXCEPTION_STREAM_ACTIVITY_NOT_FOUND]: removeActivity };

/**
 * Also handed to fetchActivityUpdate, and dispatched by the find of a like, so a change of its
 * answer touches those too.
 */
export const fetchActivityGet = dispatching('FETCH_ACTIVITY_GET_SUCCESS', {
  path: '/activities/v1.0/:activityId',
  gone: removeActivity,
});

/** For a look at what is new, which leaves the feed on the screen as it is. */
const fetchLatestActivities = plain({
  path: '/organizations/v1.3/:organizationId/activities',
  list: 'activities',
  // Gives the bare list, which find can filter directly. No query is defined, so no hashtag or
  // offset narrows it.
  answer: ({ activities }: { activities: Activity[] }) => activities,
});

export const fetchActivityCreate = dispatching('FETCH_ACTIVITY_CREATE_SUCCESS', {
  method: 'POST',
  path: '/activities/v1.1',
  body: ({ activity }) => ({ activity }),
  creates: {
    name: 'activity',
    label: defineMessage({ defaultMessage: 'Post' }),
    // A post is matched by its text and its author; attachments play no part. The author comes
    // from the settings in the store, not from the draft.
    find:
      ({ activity: { organizationRef, text } }) =>
      async (_dispatch, getState) => {
        const { userRef } = getState().settingsReducers;
        const activities = await fetchLatestActivities({ organizationId: organizationRef });
        // Wrapped as { activity }, whereas fetchLatestActivities gives bare posts.
        return toMade(activities.filter(agreesWith({ text, userRef }, 'text', 'userRef')), (activity) => ({
          activity,
        }));
      },
  },
});

/**
 * A file of { key, mime, url } goes out as { key, url }, and a post without attachments gets an
 * empty media list. Other attachments, such as a link preview, pass through unchanged.
 */
const sendActivity = dispatching('FETCH_ACTIVITY_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/activities/v1.1/:activity.id',
  // In the form of a new post, though the service has told more of its files, or of none.
  body: ({ activity: { attachments, ...activity } }) => ({
    activity: {
      ...activity,
      attachments: { ...attachments, media: attachments?.media?.map(({ key, url }) => ({ key, url })) ?? [] },
    },
  }),
});

/**
 * The way to change a post from outside, as sendActivity isn't exported. It is built from the
 * request that reads the post and the one that sends it.
 */
export const fetchActivityUpdate = updating('activity', fetchActivityGet, sendActivity);

export const fetchActivityDelete = dispatching('FETCH_ACTIVITY_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/activities/v1.0/:activityId',
  answer: 'ignored',
});

export const fetchActivityPin = dispatching('FETCH_ACTIVITY_PIN_SUCCESS', {
  method: 'PUT',
  path: '/activities/v1.0/:activityId/pin',
  answer: 'ignored',
  gone,
});

export const fetchActivityUnpin = dispatching('FETCH_ACTIVITY_UNPIN_SUCCESS', {
  method: 'PUT',
  path: '/activities/v1.0/:activityId/unpin',
  answer: 'ignored',
  gone,
});

/** What a post says, in another language. */
export const fetchActivityTranslation = plain({
  path: '/activities/v1.0/:activityId/translation',
  // Only the locale is sent as a query; activityId fills the path.
  query: ({ locale }: { activityId: string; locale: string }) => ({ locale }),
  answer: ({ text }: { text: string }) => ({ text }),
});

/** Everybody's likes or comments of a post. */
export const fetchStreamReactionsGet = plain({
  path: '/activities/v1.0/:activityId/reactions',
  list: 'reactions',
  query: ({ reactionType }: { activityId: string; reactionType: ActivityReactionType }) => ({ type: reactionType }),
  answer: ({ reactions }: { reactions: ActivityReaction[] }) => reactions,
});

const adding = { method: 'POST', path: '/reactions/v1.0' } as const;
/**
 * Spread into the removal that tells the store and used as it is for the one that doesn't.
 */
const removing = { answer: 'ignored', method: 'DELETE', path: '/reactions/v1.0/:reactionId' } as const;

interface Addition {
  /**
   * Goes into meta and not into the body, where the draft names its post by activityRef.
   */
  activityId: string;
  reaction: ActivityReactionDraft;
}

const addingToPost = {
  ...adding,
  isAside: true,
  body: ({ reaction }: Addition) => ({ reaction }),
  meta: ({ activityId }: Addition) => ({ activityId }),
};

const addComment = dispatching('FETCH_ACTIVITY_REACTION_ADD_SUCCESS', {
  ...addingToPost,
  creates: {
    name: 'comment',
    label: defineMessage({ defaultMessage: 'Comment' }),
    // Author, parent and text must all agree. The parent keeps a reply apart from the same words
    // under another comment. The text lies inside data, which may be missing, so it is compared by
    // hand.
    find:
      ({ activityId, reaction: { data, parentReactionRef } }) =>
      async (_dispatch, getState) => {
        const { userRef } = getState().settingsReducers;
        const comments = await fetchStreamReactionsGet({ activityId, reactionType: 'comment' });
        const isSame = agreesWith({ parentReactionRef, userRef }, 'parentReactionRef', 'userRef');
        return toMade(
          comments.filter((comment) => isSame(comment) && comment.data?.text === data?.text),
          (reaction) => ({ reaction }),
        );
      },
  },
});
const addLike = dispatching('FETCH_ACTIVITY_REACTION_ADD_SUCCESS', {
  ...addingToPost,
  creates: {
    name: 'like',
    isUnique: true,
    // A like has no words to compare, so the person's own likes on a freshly read post decide.
    // Without any, toMade gets undefined.
    find:
      ({ activityId }) =>
      async (dispatch) => {
        const { activity } = await dispatch(fetchActivityGet({ activityId }));
        return toMade(activity.ownReactions?.like, (reaction) => ({ reaction }));
      },
  },
});
export const fetchActivityReactionRemove = dispatching('FETCH_ACTIVITY_REACTION_REMOVE_SUCCESS', {
  ...removing,
  isAside: true,
});

/** A like or a comment of a post, which the post counts. */
export const fetchActivityReactionAdd = (addition: Addition) =>
  addition.reaction.type === 'like' ? addLike(addition) : addComment(addition);

/** A like of a comment: the post's counts stay. */
export const fetchStreamReactionAdd = plain({
  ...adding,
  body: ({ reaction }: { reaction: ActivityReactionDraft }) => ({ reaction }),
  answer: ({ reaction }: { reaction: ActivityReaction }) => reaction,
  creates: {
    name: 'commentLike',
    isUnique: true,
    // parentReactionRef is the id of the liked comment. The post's comments are fetched, that one
    // is looked up, and the person's own like is read from its ownChildren. If the comment isn't
    // among them, the result is undefined.
    find:
      ({ reaction: { activityRef, parentReactionRef } }) =>
      async () => {
        const comments = await fetchStreamReactionsGet({ activityId: activityRef, reactionType: 'comment' });
        const liked = comments.find(({ id }) => id === parentReactionRef);
        // Left bare, as the answer of this request is a bare reaction too, unlike the { reaction }
        // of the two requests above that go to the store.
        return toMade(liked?.ownChildren?.like, (reaction) => reaction);
      },
  },
});
/**
 * Calls the same address as fetchActivityReactionRemove, but without an action for the store.
 */
export const fetchStreamReactionDelete = plain(removing);

/** What a web page says of itself. */
export const fetchStreamOgGet = plain({
  path: '/stream/v1.0/og',
  query: ({ url }: { url: string }) => ({ url }),
  // Null and a missing og both become undefined, so callers have one empty value to test for.
  answer: ({ og }: { og?: LinkPreview | null }) => og ?? undefined,
});
