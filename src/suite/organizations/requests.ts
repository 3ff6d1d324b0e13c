import { EXCEPTION_ORGANIZATION_NOT_FOUND } from '../../store/error-types';
import { getErrorWithType } from '../../store/errors';
import { dispatching, flag, plain } from '../../store/request';
import type { Thunk } from '../../store/store';
import type { Membership, Network, Organization } from './types';

interface OrganizationAnswer {
  memberships: Membership[];
  network?: Network;
  organization: Organization;
}

interface FeedPage {
  offset?: number;
  organizationId: string;
  refreshSearchToken?: boolean;
  searchToken?: string;
}

export const fetchOrganizationsGet = dispatching('FETCH_ORGANIZATIONS_GET_SUCCESS', {
  path: () => '/organizations/v1.0',
  query: ({ networkRef }) => ({ networkRef }),
});

/** With a `networkRef`, a location of another network counts as missing. */
export const fetchOrganizationGet = dispatching('FETCH_ORGANIZATION_GET_SUCCESS', {
  path: ({ organizationId }: { networkRef?: string; organizationId: string; userRef?: string }) =>
    `/organizations/v1.0/${organizationId}`,
  answer: (body: OrganizationAnswer, { networkRef }) => {
    if (networkRef && networkRef !== body.organization.networkRef) {
      throw getErrorWithType(EXCEPTION_ORGANIZATION_NOT_FOUND);
    }
    return body;
  },
  gone: {
    [EXCEPTION_ORGANIZATION_NOT_FOUND]: ({ organizationId }) => ({
      type: 'ORGANIZATION_REMOVE',
      meta: { organizationId },
    }),
  },
});

export const fetchOrganizationCreate = dispatching('FETCH_ORGANIZATION_CREATE_SUCCESS', {
  method: 'POST',
  path: () => '/organizations/v1.3',
  body: ({ organization }) => ({ organization }),
});

const sendOrganization = dispatching('FETCH_ORGANIZATION_UPDATE_SUCCESS', {
  method: 'POST',
  path: ({ organizationId }: { organization: Organization; organizationId: string }) =>
    `/organizations/v1.3/${organizationId}`,
  body: ({ organization }) => ({ organization }),
});

/**
 * Saves a location whole. One that was restored on the device lacks its Wi-Fi password, which the service would then
 * forget: it is asked for first.
 */
export const fetchOrganizationUpdate =
  ({
    organization,
    organizationId,
  }: {
    organization: Organization;
    organizationId: string;
  }): Thunk<Promise<{ organization: Organization }>> =>
  async (dispatch, getState) => {
    let { wifiPassword } = organization;
    if (wifiPassword === undefined) {
      const { userRef } = getState().settingsReducers;
      const answer = await dispatch(fetchOrganizationGet({ organizationId, userRef }));
      wifiPassword = answer.organization.wifiPassword;
    }
    return dispatch(sendOrganization({ organization: { ...organization, wifiPassword }, organizationId }));
  };

export const fetchOrganizationDelete = dispatching('FETCH_ORGANIZATION_DELETE_SUCCESS', {
  method: 'DELETE',
  path: ({ organizationId }) => `/organizations/v1.3/${organizationId}`,
  answer: 'ignored',
});

/** Makes the product administrator an administrator of the location. */
export const fetchOrganizationAddAdmin = dispatching('FETCH_ORGANIZATION_ADD_ADMIN_SUCCESS', {
  method: 'PUT',
  path: ({ organizationId }) => `/organizations/v1.3/${organizationId}/add_admin`,
  body: () => undefined,
});

export const fetchOrganizationActivitiesGet = dispatching('FETCH_ORGANIZATION_ACTIVITIES_GET_SUCCESS', {
  path: ({ organizationId }: FeedPage & { hashtag?: string; userRef?: string }) =>
    `/organizations/v1.3/${organizationId}/activities`,
  query: ({ hashtag, offset, refreshSearchToken, searchToken }) => ({
    hashtag,
    offset,
    refreshSearchToken,
    searchToken,
  }),
  meta: ({ hashtag, organizationId, userRef }) => ({ hashtag, organizationRef: organizationId, userRef }),
});

export const fetchOrganizationEventsGet = dispatching('FETCH_ORGANIZATION_EVENTS_GET_SUCCESS', {
  path: ({ organizationId }: FeedPage) => `/organizations/v1.3/${organizationId}/events`,
  query: ({ offset, refreshSearchToken, searchToken }) => ({ offset, refreshSearchToken, searchToken }),
  meta: ({ organizationId }) => ({ organizationRef: organizationId }),
});

export const fetchOrganizationMembershipsGet = dispatching('FETCH_ORGANIZATION_MEMBERSHIPS_GET_SUCCESS', {
  path: ({ organizationId }: { includeCompanies?: boolean; organizationId: string }) =>
    `/organizations/v1.0/${organizationId}/memberships`,
  query: ({ includeCompanies }) => ({ includeCompanies: includeCompanies ? flag : undefined }),
});

export const fetchOrganizationSupportManagersUpdate = dispatching(
  'FETCH_ORGANIZATION_SUPPORT_MANAGERS_UPDATE_SUCCESS',
  {
    method: 'PUT',
    path: ({ organizationId }: { memberships: Membership[]; organizationId: string }) =>
      `/organizations/v1.3/${organizationId}/support/managers`,
    body: ({ memberships }) => ({ memberships }),
    sent: ({ memberships }) => ({ membershipsWithSupportManagerPermission: memberships }),
  },
);

/** Invites everybody in a file that was uploaded. */
export const fetchOrganizationUsersBulkInvite = dispatching('FETCH_ORGANIZATION_USERS_BULK_INVITE_SUCCESS', {
  method: 'POST',
  path: ({ organizationId }: { filename: string; organizationId: string }) =>
    `/organizations/v1.0/${organizationId}/invites`,
  body: ({ filename }) => ({ filename }),
});

/** What the location says of itself, in another language. */
export const fetchOrganizationTranslation = plain({
  path: ({ organizationId }: { locale: string; organizationId: string }) =>
    `/organizations/v1.3/${organizationId}/translation`,
  query: ({ locale }) => ({ locale }),
  answer: ({ text }: { text: string }) => ({ text }),
});

export const fetchNotificationsGet = dispatching('FETCH_NOTIFICATIONS_GET_SUCCESS', {
  path: () => '/notifications/v1.0',
  query: ({ networkRef }) => ({ networkRef }),
});

/** The home page's cards, with the records that they name. */
export const fetchWidgetItemsGet = dispatching('FETCH_WIDGET_ITEMS_GET_SUCCESS', {
  path: () => '/widget/v1.0/items',
  query: ({ networkRef }) => ({ networkRef }),
});
