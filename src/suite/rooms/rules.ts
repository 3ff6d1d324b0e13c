import { hasMembershipVisibilityAccess, isMembershipAdmin } from '../organizations/rules';
import type { MembershipOrNetworkMembership } from '../organizations/types';
import type { Room } from './types';

/** Whether somebody may see and book a room; a private one is for the members of its companies. */
export function hasRoomAccess(
  membership: MembershipOrNetworkMembership | undefined,
  { companyIds, isPrivate, visibilityType }: Room,
): boolean {
  if (isMembershipAdmin(membership)) return true;
  if (!hasMembershipVisibilityAccess(membership?.roleType, visibilityType)) return false;
  return !isPrivate || Boolean(membership?.companyRef && companyIds?.includes(membership.companyRef));
}
