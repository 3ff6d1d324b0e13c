/*
 * Defines the requests that read, create, change and delete locations and networks, most of them
 * tied to the store action that reports their success. Updates and refreshes of one location wait
 * in a queue, kept in `turns` by the location's id, while different locations don't wait for each
 * other. An update reads the latest record and saves the edited one within a single turn. Code
 * that runs inside a turn must not await another turn of the same location, as it would wait for
 * itself.
 */
import { defineMessage } from 'react-intl';
import { agreesWith, toMade } from '@/store/creations/made';
import { EXCEPTION_ORGANIZATION_NOT_FOUND } from '@/store/error-types';
import { getErrorWithType } from '@/store/errors';
import { dispatching, plain } from '@/store/request';
import type { Thunk } from '@/store/store';
import { updating } from '@/store/updating';
import type { Membership, Network, Organization } from './types';

interface OrganizationAnswer {
  memberships?: Membership[];
  network?: Network;
  organization: Organization;
}

export const fetchOrganizationsGet = dispatching('FETCH_ORGANIZATIONS_GET_SUCCESS', {
  path: '/organizations/v1.0',
  list: 'organizations',
  query: ({ networkRef }) => ({ networkRef }),
});

/** With a `networkRef`, a location of another network counts as missing. */
export const fetchOrganizationGet = dispatching('FETCH_ORGANIZATION_GET_SUCCESS', {
  path: '/organizations/v1.0/:organizationId',
  answer: (body: OrganizationAnswer, { networkRef }: { networkRef?: string; userRef?: string }) => {
    if (networkRef && networkRef !== body.organization.networkRef) {
      throw getErrorWithType(EXCEPTION_ORGANIZATION_NOT_FOUND);
    }
    return body;
  },
  gone: {
    // Keyed by the type that `answer` throws for a location of another network, so both places
    // have to use the same constant.
    [EXCEPTION_ORGANIZATION_NOT_FOUND]: ({ organizationId }) => ({
      type: 'ORGANIZATION_REMOVE',
      meta: { organizationId },
    }),
  },
});

export const fetchOrganizationCreate = dispatching('FETCH_ORGANIZATION_CREATE_SUCCESS', {
  method: 'POST',
  path: '/organizations/v1.3',
  body: ({ organization }) => ({ organization }),
  creates: {
    name: 'organization',
    label: defineMessage({
      id: 'suite-modal-organization-user-request-to-join-workspace-label',
      defaultMessage: 'Location',
    }),
    find:
      ({ organization: draft }) =>
      async (dispatch, getState) => {
        const { userRef } = getState().settingsReducers;
        const { memberships, organizations } = await dispatch(
          fetchOrganizationsGet({ networkRef: draft.networkRef, userRef }),
        );
        // Each location that agrees with the draft is paired with the signed-in person's own
        // memberships there. Somebody else's location of the same title yields an empty list, and
        // so nothing that could pass for this person's creation.
        return organizations.filter(agreesWith(draft, 'title')).flatMap((organization) =>
          toMade(
            memberships.filter((own) => own.organizationRef === organization.id && own.userRef === userRef),
            (membership) => ({ membership, organization }),
          ),
        );
      },
  },
});

/**
 * Carries the whole record, unchanged fields included. It isn't exported, so that other modules
 * save through `fetchOrganizationUpdate`, which takes a turn and starts from a fresh record.
 */
const sendOrganization = dispatching('FETCH_ORGANIZATION_UPDATE_SUCCESS', {
  method: 'POST',
  path: '/organizations/v1.3/:organizationId',
  body: ({ organization }: { organization: Organization }) => ({ organization }),
});

/** The last thing that was asked of each location. */
const turns = new Map<string, Promise<unknown>>();

/** One after the other: a record that was read before a save and comes after it would undo it. */
function takeTurn<Answer>(organizationId: string, request: () => Promise<Answer>): Promise<Answer> {
  // Without an earlier request this starts from a promise that is already resolved. The `catch`
  // comes before `then` so that a failed request doesn't fail those behind it; its own caller
  // still gets the rejection from the turn it was given.
  const turn = Promise.resolve(turns.get(organizationId))
    .catch(() => undefined)
    .then(request);
  // Stored before anything is awaited, so that a second call straight after this one finds it.
  // With two updates and a refresh at once, the second update waits for the first, and the refresh
  // for the second.
  turns.set(organizationId, turn);
  return turn;
}

/** Brings a location up to date while it may be being changed. */
export const fetchOrganizationRefresh =
  (args: Parameters<typeof fetchOrganizationGet>[0]): Thunk<ReturnType<ReturnType<typeof fetchOrganizationGet>>> =>
  (dispatch) =>
    takeTurn(args.organizationId, () => dispatch(fetchOrganizationGet(args)));

/** Reads a location again for whoever is signed in. */
export const fetchOrganizationLatest =
  ({ organizationId }: { organizationId: string }): Thunk<Promise<OrganizationAnswer>> =>
  (dispatch, getState) =>
    dispatch(fetchOrganizationGet({ organizationId, userRef: getState().settingsReducers.userRef }));

/**
 * Reads with `fetchOrganizationLatest`, which takes no turn. With `fetchOrganizationRefresh` in
 * its place, an update would wait for a turn queued behind its own and never end.
 */
const updateOrganization = updating('organization', fetchOrganizationLatest, sendOrganization);

/**
 * The turn spans both the read and the save. If just the save waited, two updates could read the
 * same record, and the later one would put back the field that the earlier one had changed.
 */
export const fetchOrganizationUpdate =
  (args: Parameters<typeof updateOrganization>[0]): Thunk<Promise<unknown>> =>
  (dispatch) =>
    takeTurn(args.organizationId, () => dispatch(updateOrganization(args)));

export const fetchOrganizationDelete = dispatching('FETCH_ORGANIZATION_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/organizations/v1.3/:organizationId',
  answer: 'ignored',
});

/** Makes the product administrator an administrator of the location. */
export const fetchOrganizationAddAdmin = dispatching('FETCH_ORGANIZATION_ADD_ADMIN_SUCCESS', {
  method: 'PUT',
  path: '/organizations/v1.3/:organizationId/add_admin',
  body: () => undefined,
});

/** What the location says of itself, in another language. */
export const fetchOrganizationTranslation = plain({
  path: '/organizations/v1.3/:organizationId/translation',
  query: ({ locale }: { locale: string }) => ({ locale }),
  answer: ({ text }: { text: string }) => ({ text }),
});

export const fetchNetworkGet = dispatching('FETCH_NETWORK_GET_SUCCESS', {
  path: '/networks/v1.0/:networkId',
});

const sendNetwork = dispatching('FETCH_NETWORK_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/networks/v1.0/:network.id',
  body: ({ network }: { network: Network }) => ({ network }),
  // The argument is the whole network, so its id is lifted out under `networkId`, the name that
  // the other network requests use.
  meta: ({ network }) => ({ networkId: network.id }),
});

/**
 * The two background colours name each other, while the icon's relation runs one way: the key
 * names the URL, but the URL doesn't name the key.
 */
export const fetchNetworkUpdate = updating('network', fetchNetworkGet, sendNetwork, {
  related: {
    iconOriginalKey: ['iconOriginalUrl'],
    themeBackgroundColorBottom: ['themeBackgroundColorTop'],
    themeBackgroundColorTop: ['themeBackgroundColorBottom'],
  },
});

export const fetchNetworkDelete = dispatching('FETCH_NETWORK_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/networks/v1.1/:networkId',
});
