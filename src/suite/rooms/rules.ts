import { hasMembershipVisibilityAccess, isMembershipAdmin } from '@/suite/organizations/rules';
import type { MembershipOrNetworkMembership, VisibilityType } from '@/suite/organizations/types';

interface Bookable {
  companyIds?: string[] | null;
  isPrivate?: boolean;
  visibilityType?: VisibilityType;
}

/** Whether somebody may see and book a room or a desk; a private one is for the members of its companies. */
export function hasBookableAccess(
  membership: MembershipOrNetworkMembership | undefined,
  { companyIds, isPrivate, visibilityType }: Bookable,
): boolean {
  if (isMembershipAdmin(membership)) return true;
  if (!hasMembershipVisibilityAccess(membership?.roleType, visibilityType)) return false;
  return !isPrivate || Boolean(membership?.companyRef && companyIds?.includes(membership.companyRef));
}
