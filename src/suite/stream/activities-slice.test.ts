/*
 * Runs actions through the reducers and compares the state, written as short strings. A post has
 * one letter as its id, so 'abc+' is a feed of three posts with more to follow, and 'bc' means
 * that two posts are held. Each case of the table starts from the initial state, and its last
 * action is the page that its name speaks of.
 */
import { activitiesReducers } from './activities-slice';
import type { Activity } from './types';

const write = (id: string): Activity => ({ createDate: '', id, organizationRef: 'A', userRef: 'mara' });

interface Page {
  deleted?: string[];
  hashtag?: string;
  hasNext?: boolean;
  /**
   * One letter for each post: 'ab' makes a page of two.
   */
  ids: string;
  offset?: number;
  token?: string;
}

/**
 * The token stands in the request and in the answer alike, so two pages with the same token belong
 * to one reading of the feed.
 */
const load = ({ deleted, hashtag, hasNext = true, ids, offset, token = 'first' }: Page) => ({
  type: 'FETCH_ORGANIZATION_ACTIVITIES_GET_SUCCESS',
  meta: { hashtag, offset, organizationRef: 'A', searchToken: token, userRef: 'mara' },
  payload: {
    activities: [...ids].map(write),
    activitiesDeleted: deleted,
    searchQueryNext: hasNext ? 'offset=2' : undefined,
    searchToken: token,
  },
});
const create = (id: string) => ({ type: 'FETCH_ACTIVITY_CREATE_SUCCESS', payload: { activity: write(id) } });
const open = (id: string) => ({ type: 'FETCH_ACTIVITY_GET_SUCCESS', payload: { activity: write(id) } });

interface Feeds {
  created?: string;
  held: string;
  /** The ids of each feed, with a plus where more follow. */
  indexes: string[];
}

type Actions = Parameters<typeof activitiesReducers>[1][];
/**
 * An action with an empty type matches no row and so yields the initial state. An empty list of
 * created ids becomes undefined, which toEqual takes as missing, so a case without new posts
 * needn't name it.
 */
const reduce = (...actions: Actions): Feeds => {
  const { activities, createdIds, searchIndexes } = actions.reduce(
    activitiesReducers,
    activitiesReducers(undefined, { type: '' }),
  );
  return {
    created: createdIds?.join('') || undefined,
    held: activities.map(({ id }) => id).join(''),
    indexes: searchIndexes.map(({ hasNextPage, resultIds }) => resultIds.join('') + (hasNextPage ? '+' : '')),
  };
};

// A feed keeps the ids of deleted posts though the store drops the posts: 'ab', then 'c' with a
// deleted, gives 'bc' held and 'abc+' listed. After the new posts m and n, a page 'am' shows m, so
// just n remains as created and stays in front: 'nam'. A page with another token starts the feed
// anew when it has no offset, but with offset 2 it is thrown away.
test.each<[string, Actions, Feeds]>([
  ['goes on with its feed', [load({ ids: 'ab' }), load({ ids: 'bc' })], { held: 'abc', indexes: ['abc+'] }],
  ['ends its feed', [load({ hasNext: false, ids: 'a' }), load({ ids: 'b' })], { held: 'ab', indexes: ['ab'] }],
  [
    'with another token starts the feed anew',
    [load({ ids: 'ab' }), load({ ids: 'c', token: 'second' })],
    { held: 'c', indexes: ['c+'] },
  ],
  [
    'of another feed keeps what the first one shows',
    [load({ ids: 'ab' }), load({ hashtag: 'news', ids: 'c' })],
    { held: 'abc', indexes: ['ab+', 'c+'] },
  ],
  [
    'drops deleted posts, and still counts them',
    [load({ ids: 'ab' }), load({ deleted: ['a'], ids: 'c' })],
    { held: 'bc', indexes: ['abc+'] },
  ],
  ['leaves an opened post that it lacks', [open('x'), load({ ids: 'a' })], { held: 'xa', indexes: ['a+'] }],
  [
    'drops an opened post that is gone',
    [open('x'), load({ deleted: ['x'], ids: 'a' })],
    { held: 'a', indexes: ['ax+'] },
  ],
  [
    'leaves new posts that it lacks',
    [create('m'), create('n'), load({ ids: 'am' })],
    { created: 'n', held: 'nam', indexes: ['am+'] },
  ],
  [
    'that comes after the feed has begun anew comes too late',
    [load({ ids: 'ab' }), load({ ids: 'c', token: 'second' }), load({ ids: 'd', offset: 2 })],
    { held: 'c', indexes: ['c+'] },
  ],
  ['takes over a new post', [create('n'), load({ ids: 'na' })], { held: 'na', indexes: ['na+'] }],
])('a page of posts %s', (_, actions, expected) => {
  expect(reduce(...actions)).toEqual(expected);
});

test('a page that brings nothing new changes nothing', () => {
  const state = activitiesReducers(undefined, load({ ids: 'ab' }));
  // Asks for the very same object and not an equal one, because readers of the store compare by
  // reference and would be drawn again for a copy.
  expect(activitiesReducers(state, load({ ids: 'ab' }))).toBe(state);
});

test('likes are counted, the newest own one first', () => {
  const like = (id: string) => ({
    type: 'FETCH_ACTIVITY_REACTION_ADD_SUCCESS',
    meta: { activityId: 'a' },
    payload: { reaction: { activityRef: 'a', id, type: 'like' } },
  });
  // Takes back the oldest like, the one at the end of the list, so the two that are left still
  // show the order.
  const unlike = {
    type: 'FETCH_ACTIVITY_REACTION_REMOVE_SUCCESS',
    meta: { activityId: 'a', reactionId: '1', reactionKind: 'like' },
  };
  const [activity] = [open('a'), like('1'), like('2'), like('3'), unlike].reduce(
    activitiesReducers,
    activitiesReducers(undefined, { type: '' }),
  ).activities;
  // The opened post has no counts, so it goes from 0 to 3 and with the unlike to 2.
  expect(activity?.reactionCounts).toEqual({ like: 2 });
  expect(activity?.ownReactions?.like?.map(({ id }) => id)).toEqual(['3', '2']);
});
