import { useAppSelector } from '@/store/store';
import { getOrganizationById } from './selectors';
import type { Organization } from './types';

/** The location of a `PageOrganization...`, which `OrganizationGuard` shows only while the location is known. */
export function useOrganization(organizationId: string): Organization {
  const organization = useAppSelector((state) => getOrganizationById(state, organizationId));
  if (!organization) throw new Error(`The location ${organizationId} isn't known.`);
  return organization;
}
