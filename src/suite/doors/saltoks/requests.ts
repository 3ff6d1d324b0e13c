import { plain } from '@/store/request';

/** The buildings that a location's SALTO KS account has doors in. */
export const fetchSaltoKSSitesGet = plain({
  path: '/integrations/saltoks/v1.0/sites',
  list: 'sites',
  query: ({ organizationId }: { organizationId: string }) => ({ organizationRef: organizationId }),
  answer: ({ sites }: { sites: { id: string; title: string }[] }) =>
    sites.map(({ id, title }) => ({ id, name: title })),
});
