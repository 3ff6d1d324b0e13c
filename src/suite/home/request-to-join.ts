/*
 * Decides from the store alone whether to offer the request to join, by checks whose order
 * matters: the network comes first, then the sign-in, the memberships and the requests.
 */
import type { RootState } from '@/store/store';

/** Offered to strangers, and to members of no location here who have still something to ask for. */
export function getIsRequestToJoinAvailable(state: RootState): boolean {
  const networkId = state.appConfigReducers.appConfig?.id;
  const { userRef } = state.settingsReducers;
  if (!networkId) return false;
  if (!userRef) return true;
  const isMine = (item: { userRef: string }) => item.userRef === userRef;
  const organizationIds = state.organizationsReducers.organizations
    .filter(({ networkRef }) => networkRef === networkId)
    .map(({ id }) => id);
  const memberships = state.membershipsReducers.memberships.filter(isMine);
  // A membership in another network doesn't count, as `organizationIds` holds only this one's.
  if (memberships.some(({ organizationRef }) => organizationIds.includes(organizationRef))) return false;
  const requests = state.membershipRequestsReducers.membershipRequests.filter(isMine);
  const requestedIds = new Set(requests.map(({ organizationRef }) => organizationRef));
  // One location not yet asked for is enough; with no locations the answer is false.
  return organizationIds.some((id) => !requestedIds.has(id));
}
