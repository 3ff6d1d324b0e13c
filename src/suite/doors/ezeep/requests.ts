import { plain } from '@/store/request';
import type { Choice } from '@/suite/integrations/picks';

/** Whom the printers at ezeep are open to. */
export const fetchEzeepUserGroupsGet = plain({
  path: '/integrations/ezeep/v1.0/user_groups',
  list: 'userGroups',
  query: ({ organizationId }: { organizationId: string }) => ({ organizationRef: organizationId }),
  answer: ({ userGroups }: { userGroups: Choice[] }) => userGroups,
});
