import { useAppSelector } from '@/store/store';
import { useFeed } from '@/store/useFeed';
import { getUserRef } from '@/suite/people/selectors';
import { fetchOrganizationActivitiesGet } from './requests';
import { getStreamIndex } from './selectors';

/** A location's posts as the signed-in person may see them: all, or those with a hashtag. */
export function useStream(organizationId: string, hashtag?: string) {
  const userRef = useAppSelector(getUserRef);
  return useFeed(fetchOrganizationActivitiesGet, { hashtag, organizationId, userRef }, (state) =>
    getStreamIndex(state, organizationId, hashtag),
  );
}
