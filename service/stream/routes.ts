/*
 * Serves a location's stream: posts, their comments and likes, pins, translations and previews of
 * links. The handlers change the shared lists in data directly, while presentActivity and
 * presentReaction add users, counts and the viewer's own reactions anew for each answer. Comments
 * and likes live in one list, told apart by their type, and a like of a comment also names that
 * comment as its parent. Rights hang on a post's organization, so a handler that checks them for
 * an existing post has to look the post up first.
 */
import { randomUUID } from 'node:crypto';
import type { User } from '@/suite/people/types';
import type {
  Activity,
  ActivityDraft,
  ActivityReaction,
  ActivityReactionDraft,
  LinkPreview,
} from '@/suite/stream/types';
import { allowFeature } from '../account/visibility';
import type { Data } from '../data';
import { findById, getFeedPage, removeById, removeWhere } from '../lists';
import { getActivityNotifications } from '../notifications/sample';
import { allow, allowOwn, isAdmin } from '../rights';
import { openRoute, Refusal, route } from '../router';
import type { StoredActivity, StoredReaction } from './sample';

/**
 * Has to stay a constant with its literal type: route reads the name activityId out of it, also
 * where the path is extended.
 */
const path = '/activities/v1.0/:activityId';

const findActivity = (data: Data, id: string) => findById(data.activities, id, 'EXCEPTION_STREAM_ACTIVITY_NOT_FOUND');
/**
 * Gives undefined for an unknown id, so a post or comment can still be shown without its user.
 */
const findUser = (data: Data, userRef: string) => data.users.find(({ id }) => id === userRef);

/** Everybody whom a comment names by their id, as they are called now. */
const getMentions = (data: Data, text: string) =>
  data.users
    .filter(({ id }) => text.includes(`@${id}`))
    .map(({ id, name, surname }) => ({ id, value: [name, surname].filter(Boolean).join(' ') }));

/**
 * Likes of a comment are entries of the same list that name it as their parent. With three of
 * them, one by the viewer, the count is 3 and ownChildren holds one. Without a signed-in viewer
 * the id is undefined and matches nobody.
 */
function presentReaction(data: Data, reaction: StoredReaction, viewer: User | undefined): ActivityReaction {
  const likes = data.reactions.filter(
    ({ parentReactionRef, type }) => type === 'like' && parentReactionRef === reaction.id,
  );
  // Mentions are looked up from the text at each answer, so they follow a change of name. Without
  // text the answer gets an empty data object.
  const text = reaction.data?.text;
  return {
    ...reaction,
    childrenCounts: { like: likes.length },
    data: text ? { mentions: getMentions(data, text), text } : {},
    ownChildren: { like: likes.filter(({ userRef }) => userRef === viewer?.id) },
    user: findUser(data, reaction.userRef),
  };
}

/** Likes of a comment are its own. */
const getReactions = (data: Data, activityId: string, type: string | null) =>
  data.reactions.filter(
    (reaction) =>
      reaction.activityRef === activityId &&
      reaction.type === type &&
      (type === 'comment' || !reaction.parentReactionRef),
  );

function presentActivity(data: Data, activity: StoredActivity, viewer: User | undefined): Activity {
  // The names on the left follow the order of the types on the right, so both have to be changed
  // together.
  const [comments, likes] = ['comment', 'like'].map((type) => getReactions(data, activity.id, type));
  const isOwn = ({ userRef }: StoredReaction) => userRef === viewer?.id;
  return {
    ...activity,
    ownReactions: { comment: comments?.filter(isOwn), like: likes?.filter(isOwn) },
    reactionCounts: { comment: comments?.length, like: likes?.length },
    user: findUser(data, activity.userRef),
  };
}

/**
 * Goes through the users and not the posts, so somebody who wrote several of them is listed once.
 */
const getAuthors = (data: Data, activities: readonly StoredActivity[]) =>
  data.users.filter(({ id }) => activities.some(({ userRef }) => userRef === id));

/**
 * Pinned posts come first: if only the second is pinned, 1 - 0 is positive and moves it ahead. On
 * a tie of 0 the later date wins. Dates are compared as text, which fits the order in time because
 * toISOString writes them all in one form.
 */
const compareActivities = (first: StoredActivity, second: StoredActivity) =>
  Number(second.isPinned) - Number(first.isPinned) || second.createDate.localeCompare(first.createDate);

/**
 * Compares whole words in lower case. "See #Tea-time!" is split into see and #tea-time, so it is
 * found by tea-time but not by tea. A post without text has no hashtags.
 */
const hasHashtag = ({ text }: StoredActivity, hashtag: string) =>
  text
    ?.toLowerCase()
    .split(/[^\p{L}\p{M}\p{N}_#-]+/u)
    .includes(`#${hashtag.toLowerCase()}`) ?? false;

/** Posts come with the keys of their files; what these are, the storage knows. */
const withTypes = (data: Data, attachments: ActivityDraft['attachments']) => ({
  ...attachments,
  media: attachments?.media?.map((file) => ({ ...file, mime: data.files.get(file.key)?.type })),
});

/** No page is really read: its address has to do. */
function getPreview(data: Data, url: string): LinkPreview {
  // A preview that some post already carries for exactly this address is preferred to one made up
  // from its words.
  const known = data.activities.find(({ attachments }) => attachments?.og?.url === url)?.attachments?.og;
  const { hostname, pathname } = new URL(url.includes('://') ? url : `http://${url}`);
  // /blog/old-kilns becomes "blog old kilns". A bare address has the path /, which leaves no
  // words, and its host name is the title.
  const words = pathname.split(/[^\p{L}\p{N}]+/u).filter(Boolean);
  return known ?? { title: words.join(' ') || hostname, url };
}

/**
 * Makes one route for each direction. The value is set and not toggled, so asking twice for the
 * same one changes nothing.
 */
const setPinned = (isPinned: boolean) =>
  route('PUT', `${path}/${isPinned ? 'pin' : 'unpin'}`, ({ data, params, user }) => {
    const activity = findActivity(data, params.activityId);
    // Pinning is for admins, so having written the post isn't enough.
    allow(isAdmin(data, user, activity.organizationRef));
    activity.isPinned = isPinned;
  });

export const streamRoutes = [
  openRoute('GET', '/organizations/v1.3/:organizationId/activities', ({ data, params, query, user }) => {
    allowFeature(data, user, params.organizationId, 'stream');
    const hashtag = query.get('hashtag');
    // sort works in place, but on the new array the filters made, so the stored list keeps its
    // order.
    const found = data.activities
      .filter(({ organizationRef }) => organizationRef === params.organizationId)
      .filter((activity) => !hashtag || hasHashtag(activity, hashtag))
      .sort(compareActivities);
    const { deletedIds, items, ...feed } = getFeedPage({ found, ids: data.feedIds, list: data.activities }, query);
    return {
      ...feed,
      activities: items.map((activity) => presentActivity(data, activity, user)),
      activitiesDeleted: deletedIds,
      users: getAuthors(data, items),
    };
  }),
  openRoute('GET', path, ({ data, params, user }) => {
    const activity = findActivity(data, params.activityId);
    allowFeature(data, user, activity.organizationRef, 'stream');
    return { activity: presentActivity(data, activity, user), users: getAuthors(data, [activity]) };
  }),
  route('POST', '/activities/v1.1', ({ body, data, user }) => {
    const draft = body<{ activity: ActivityDraft }>().activity;
    allowFeature(data, user, draft.organizationRef, 'posts');
    // The fields after the draft replace what it may bring along, so nobody can post in another's
    // name or pin a post by sending it pinned.
    const activity: StoredActivity = {
      ...draft,
      attachments: withTypes(data, draft.attachments),
      createDate: new Date().toISOString(),
      id: randomUUID(),
      isPinned: false,
      userRef: user.id,
    };
    data.activities.push(activity);
    // Made from the finished activity, as the draft has no id yet that notifications could refer
    // to.
    data.notifications.push(...getActivityNotifications(data.memberships, activity));
    return { activity: presentActivity(data, activity, user) };
  }),
  route('PUT', '/activities/v1.1/:activityId', ({ body, data, params, user }) => {
    const activity = findActivity(data, params.activityId);
    allowOwn(data, user, activity);
    // Only these two are taken from the body, so an edit can't touch author, date, organization or
    // pin. Both are always written: leaving one out clears it.
    const { attachments, text } = body<{ activity: Activity }>().activity;
    Object.assign(activity, { attachments: withTypes(data, attachments), text });
    return { activity: presentActivity(data, activity, user) };
  }),
  route('DELETE', path, ({ data, params, user }) => {
    // The check needs the post, so it comes before the removal. Likes of comments carry the post's
    // id too and go with the rest of its reactions.
    allowOwn(data, user, findActivity(data, params.activityId));
    removeById(data.activities, params.activityId);
    removeWhere(data.reactions, ({ activityRef }) => activityRef === params.activityId);
    removeWhere(data.notifications, ({ activityRef }) => activityRef === params.activityId);
  }),
  setPinned(true),
  setPinned(false),
  openRoute('GET', `${path}/translation`, ({ data, params, query }) => ({
    text: `[${query.get('locale')}] ${findActivity(data, params.activityId).text}`,
  })),
  openRoute('GET', `${path}/reactions`, ({ data, params, query, user }) => {
    const { id, organizationRef } = findActivity(data, params.activityId);
    allowFeature(data, user, organizationRef, 'stream');
    // Without a type in the query no reaction matches, and the list is empty.
    return {
      reactions: getReactions(data, id, query.get('type')).map((reaction) => presentReaction(data, reaction, user)),
    };
  }),
  route('POST', '/reactions/v1.0', ({ body, data, user }) => {
    const draft = body<{ reaction: ActivityReactionDraft }>().reaction;
    const { organizationRef } = findActivity(data, draft.activityRef);
    // Writing a comment depends on a feature of its own, while a like needs no more than the
    // stream.
    allowFeature(data, user, organizationRef, draft.type === 'comment' ? 'comments' : 'stream');
    const reaction = { ...draft, createDate: new Date().toISOString(), id: randomUUID(), userRef: user.id };
    data.reactions.push(reaction);
    return { reaction: presentReaction(data, reaction, user) };
  }),
  route('DELETE', '/reactions/v1.0/:reactionId', ({ data, params, user }) => {
    const { activityRef, id, userRef } = findById(data.reactions, params.reactionId);
    // The rights need an organization, which is taken from the post the reaction belongs to.
    const { organizationRef } = findActivity(data, activityRef);
    allowOwn(data, user, { organizationRef, userRef });
    // A comment takes its likes with it, since they name it as their parent.
    removeWhere(data.reactions, (reaction) => reaction.id === id || reaction.parentReactionRef === id);
  }),
  openRoute('GET', '/stream/v1.0/og', ({ data, query }) => {
    const url = query.get('url') ?? '';
    if (!URL.canParse(url.includes('://') ? url : `http://${url}`)) throw new Refusal('EXCEPTION_INVALID_PARAMS');
    return { og: getPreview(data, url) };
  }),
];
