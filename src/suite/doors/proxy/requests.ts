/*
 * Describes the reads that fill the Proxy form's lists, each needing the ids picked in the lists
 * before it. `organizationId` is the app's location and is sent as `organizationRef`, while
 * `orgId` is the vendor's own: the two must not be mixed up.
 */
import { plain } from '@/store/request';
import type { Choice } from '@/suite/integrations/picks';

/**
 * Each interface extends the one above, so groups can't be asked for without both `orgId` and
 * `siteId`.
 */
interface OfLocation {
  organizationId: string;
}

interface OfOrg extends OfLocation {
  orgId: string;
}

interface OfSite extends OfOrg {
  siteId: string;
}

// What the vendor calls an organization holds sites, and a site holds groups of people.

export const fetchProxyOrganizationsGet = plain({
  path: '/integrations/proxy/v1.0/orgs',
  list: 'orgs',
  query: ({ organizationId }: OfLocation) => ({ organizationRef: organizationId }),
  answer: ({ orgs }: { orgs: Choice[] }) => orgs,
});

export const fetchProxySitesGet = plain({
  path: '/integrations/proxy/v1.0/sites',
  list: 'sites',
  query: ({ organizationId, orgId }: OfOrg) => ({ organizationRef: organizationId, orgId }),
  answer: ({ sites }: { sites: Choice[] }) => sites,
});

export const fetchProxyGroupsGet = plain({
  path: '/integrations/proxy/v1.0/groups',
  list: 'groups',
  query: ({ organizationId, orgId, siteId }: OfSite) => ({ organizationRef: organizationId, orgId, siteId }),
  answer: ({ groups }: { groups: Choice[] }) => groups,
});
