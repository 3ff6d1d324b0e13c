/*
 * Loads a network's users page by page and leaves out those who are hosts already, going on until
 * a page has somebody to show or names no next one.
 */
import { plain } from '@/store/request';
import type { User } from '@/suite/people/types';

interface UsersPage {
  searchQueryNext?: string | null;
  users: User[];
}

interface Search {
  networkId: string;
  searchQueryNext?: string;
  searchValue?: string;
}

const fetchNetworkUsersGet = plain({
  path: '/networks/v1.0/:networkId/users',
  list: 'users',
  query: ({ searchValue }: Search) => ({ searchValue }),
  answer: (page: UsersPage) => page,
});

/** People of the network who aren't hosts yet. Pages that hold only hosts are passed over. */
export async function fetchHostCandidatesGet({
  hostIds,
  ...search
}: Search & { hostIds: readonly string[] }): Promise<UsersPage> {
  const { searchQueryNext, users } = await fetchNetworkUsersGet(search);
  const candidates = users.filter(({ id }) => !hostIds.includes(id));
  // An empty page in the middle would look like an empty result. With hosts elif and leo, a page
  // of just these two leads on to 'offset=2', and the next page with leo and mei answers mei.
  return candidates.length === 0 && searchQueryNext
    ? fetchHostCandidatesGet({ hostIds, networkId: search.networkId, searchQueryNext })
    : { searchQueryNext, users: candidates };
}
