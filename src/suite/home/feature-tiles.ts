import { areaTiles } from '@/areas';
import type { Area } from '@/suite/area';
import { hasFeatureAccess } from '@/suite/organizations/rules';
import type { OrganizationMy } from './organizations-my';

export type FeatureTile = NonNullable<Area['tile']> & Pick<(typeof areaTiles)[number], 'page'>;

/** What the signed-in person, or a visitor whom nobody knows, may use at a location. */
export function getFeatureTiles(organization: OrganizationMy, userRef: string | undefined): FeatureTile[] {
  const { isNetworkMembership, membership } = organization;
  const roleType = membership?.roleType ?? (isNetworkMembership ? 'MEMBER_NETWORK_ROLE_TYPE' : undefined);
  return areaTiles.filter(({ feature }) => hasFeatureAccess(feature, { organization, roleType, userRef }));
}
