import { hasMembershipVisibilityAccess } from '@/suite/organizations/rules';
import type { RoleType } from '@/suite/organizations/types';
import { parseDateToTimestamp } from '@/utils/dates';
import { compareTexts } from '@/utils/search';
import type { Offer } from './types';

interface Visitor {
  organizationId: string;
  roleType: RoleType | undefined;
}

const isForLocation = ({ isPrivate, organizationIds }: Offer, organizationId: string) =>
  !isPrivate || Boolean(organizationIds?.includes(organizationId));

/** Whether somebody may open an offer at a location, and finds it there. */
export const hasOfferAccess = (offer: Offer, { organizationId, roleType }: Visitor) =>
  roleType === 'ADMIN_ROLE_TYPE' ||
  (hasMembershipVisibilityAccess(roleType, offer.visibilityType) && isForLocation(offer, organizationId));

/**
 * Whether the main page lays an offer out. It is the location's shop window: what only administrators may see, or other
 * locations, isn't in it for administrators either.
 */
export function isOfferVisible(offer: Offer, { organizationId, roleType }: Visitor): boolean {
  const { visibilityType } = offer;
  const isForMembers = visibilityType === 'members' || visibilityType === 'networkMembers';
  const isShown = isForMembers ? hasMembershipVisibilityAccess(roleType, visibilityType) : visibilityType !== 'admins';
  return isShown && isForLocation(offer, organizationId);
}

interface Dated {
  createDate?: string;
  title: string;
  updateDate?: string;
}

/** Positive when the second date is the later one; dates that can't be read are no later than others. */
const compareNewest = (first: string | undefined, second: string | undefined) =>
  (parseDateToTimestamp(second) ?? 0) - (parseDateToTimestamp(first) ?? 0) || 0;

/** By title; of two with the same title the newer one comes first. */
export const getSortedByTitle = <Item extends Dated>(items: readonly Item[]): Item[] =>
  [...items].sort(
    (first, second) => compareTexts(first.title, second.title) || compareNewest(first.createDate, second.createDate),
  );

/** What was changed last comes first. */
export const getSortedByUpdate = <Item extends Dated>(items: readonly Item[]): Item[] =>
  [...items].sort(
    (first, second) => compareNewest(first.updateDate, second.updateDate) || compareTexts(first.title, second.title),
  );
