/*
 * Runs the candidate search against a faked fetch, and checks both the page that comes out and the
 * query strings that went in.
 */
import { fetchHostCandidatesGet } from './candidates';

test('pages that hold only hosts are passed over, and a search text arrives whole', async () => {
  const pages = [
    { searchQueryNext: 'offset=2', users: [{ id: 'elif' }, { id: 'leo' }] },
    { searchQueryNext: 'offset=4', users: [{ id: 'leo' }, { id: 'mei' }] },
  ];
  // Each call takes the next page off the array, so the order of requests decides the answers.
  const send = jest.fn(async (_url: string) => Response.json(pages.shift()));
  globalThis.fetch = send as unknown as typeof fetch;
  const search = { hostIds: ['elif', 'leo'], networkId: 'fernhill', searchValue: 'a & b' };
  expect(await fetchHostCandidatesGet(search)).toEqual({ searchQueryNext: 'offset=4', users: [{ id: 'mei' }] });
  // The second request carries the cursor alone; the text isn't repeated.
  expect(send.mock.calls.map(([url]) => new URL(url).search)).toEqual(['?searchValue=a%20%26%20b', '?offset=2']);
});
