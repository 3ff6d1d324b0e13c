/*
 * Checks when an arriving page is added to a held feed, dropped as too late or made its new
 * beginning, depending on the request's offset and three tokens: the held one, the page's and the
 * request's.
 */
import { type FeedRequest, mergeFeedPage } from './feed';

const key = { organizationRef: 'brewery' };
const held = {
  items: [{ id: 'new' }, { id: 'old' }],
  searchIndexes: [{ ...key, hasNextPage: true, resultIds: ['new', 'old'], searchToken: 'today' }],
};

test.each<[string, FeedRequest, string, string[]]>([
  ['goes on with the feed', { offset: 2, searchToken: 'today' }, 'today', ['new', 'old', 'older']],
  ['was asked of the feed as it was before', { offset: 2, searchToken: 'yesterday' }, 'yesterday', ['new', 'old']],
  ['belongs to a feed that the service has just begun', { offset: 2, searchToken: 'today' }, 'now', ['new', 'old']],
  ['begins the feed anew', { refreshSearchToken: true, searchToken: 'today' }, 'now', ['older']],
])('a page that %s', (_, request, searchToken, ids) => {
  // Records and index must agree: without an offset, `now` replaces `today`, and both lose `new`
  // and `old`.
  const { items, searchIndexes } = mergeFeedPage(held, { items: [{ id: 'older' }], searchToken }, key, request);
  expect([items.map(({ id }) => id), searchIndexes[0]?.resultIds]).toEqual([ids, ids]);
});
