import { dispatching } from '../../store/request';
import type { Membership } from '../organizations/types';

export const fetchOrganizationSupportManagersUpdate = dispatching(
  'FETCH_ORGANIZATION_SUPPORT_MANAGERS_UPDATE_SUCCESS',
  {
    method: 'PUT',
    path: '/organizations/v1.3/:organizationId/support/managers',
    body: ({ memberships }: { memberships: Membership[] }) => ({ memberships }),
    sent: ({ memberships }) => ({ membershipsWithSupportManagerPermission: memberships }),
  },
);
