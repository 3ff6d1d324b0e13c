import { createAppSelector, type RootState } from '@/store/store';
import { getUserRef } from '@/suite/people/selectors';
import type { User } from '@/suite/people/types';
import { compareTexts } from '@/utils/search';
import { hasFeatureAccess, isMembershipAdmin } from './rules';
import type {
  Access,
  Feature,
  Membership,
  MembershipId,
  MembershipOrNetworkMembership,
  Network,
  NetworkMembership,
  Organization,
} from './types';

const getOrganizations = (state: RootState) => state.organizationsReducers.organizations;
const getMemberships = (state: RootState) => state.membershipsReducers.memberships;
const getNetworks = (state: RootState) => state.networksReducers.networks;

/** The network that this build is made for, if it is made for one. */
export const getNetworkId = (state: RootState) => state.appConfigReducers.appConfig?.id;

/** That network's record, once it has been fetched. */
export const getNetworkOfBuild = (state: RootState): Network | undefined =>
  getNetworks(state).find(({ id }) => id === getNetworkId(state));

/** For the records of one kind that belong to a location, in the order that `sort` gives them. */
export const createSelectorByOrganizationId = <Item extends { organizationRef: string }>(
  getItems: (state: RootState) => readonly Item[],
  sort: (items: Item[]) => Item[] = (items) => items,
) =>
  createAppSelector([getItems, (_state, organizationId: string) => organizationId], (items, organizationId) =>
    sort(items.filter(({ organizationRef }) => organizationRef === organizationId)),
  );

export const getOrganizationById = (state: RootState, organizationId: string): Organization | undefined =>
  getOrganizations(state).find(({ id }) => id === organizationId);

export const getNetworkByOrganizationId = (state: RootState, organizationId: string): Network | undefined => {
  const organization = getOrganizationById(state, organizationId);
  return organization && getNetworks(state).find(({ id }) => id === organization.networkRef);
};

/** The sign of the credits that people pay with at a location. */
export const getCreditsEmoji = (state: RootState, organizationId: string) =>
  getNetworkByOrganizationId(state, organizationId)?.creditsEmoji;

/** Whoever owns the network that this build is made for, also when their account has been deleted. */
export function getUserProductAdmin(state: RootState): User | undefined {
  const network = getNetworkOfBuild(state);
  return network && state.usersReducers.users.find(({ id }) => id === network.userRef);
}

const getInNetwork = (organizations: readonly Organization[], networkId: string | undefined) =>
  organizations
    .filter(({ networkRef }) => networkRef === networkId)
    .sort((first, second) => compareTexts(first.title, second.title));

/** The location itself included. */
export const getOrganizationsInNetworkByOrganizationId = createAppSelector(
  [getOrganizations, getOrganizationById],
  (organizations, organization) => getInNetwork(organizations, organization?.networkRef),
);

/** All locations of the network that this build is made for. */
export const getOrganizationsOfBuild = createAppSelector([getOrganizations, getNetworkId], getInNetwork);

const networkMembership: NetworkMembership = { roleType: 'MEMBER_NETWORK_ROLE_TYPE' };

/** Somebody's place at a location: the signed-in person's, unless another is given. */
export function getMembershipByOrganizationIdAndUserId(
  state: RootState,
  organizationId: string,
  userRef = getUserRef(state),
): MembershipOrNetworkMembership | undefined {
  const organization = getOrganizationById(state, organizationId);
  if (!organization || !userRef) return undefined;
  const memberships = getMemberships(state).filter((membership) => membership.userRef === userRef);
  return (
    memberships.find(({ organizationRef }) => organizationRef === organizationId) ??
    (memberships.some(({ networkRef }) => networkRef === organization.networkRef) ? networkMembership : undefined)
  );
}

/** Whether the signed-in person runs a location. */
export const getIsAdmin = (state: RootState, organizationId: string) =>
  isMembershipAdmin(getMembershipByOrganizationIdAndUserId(state, organizationId));

/** Whether the signed-in person, or a visitor whom nobody knows, may use a feature of a location. */
export const getHasFeatureAccess = (state: RootState, organizationId: string, feature: Feature) =>
  hasFeatureAccess(feature, {
    organization: getOrganizationById(state, organizationId),
    roleType: getMembershipByOrganizationIdAndUserId(state, organizationId)?.roleType,
    userRef: getUserRef(state),
  });

export const getMembershipById = (state: RootState, membershipId: MembershipId): Membership | undefined =>
  getMemberships(state).find(({ id }) => String(id) === String(membershipId));

/** The location's present members. */
export const getMembershipsByOrganizationId = createSelectorByOrganizationId(getMemberships, (memberships) =>
  memberships.filter(({ deleteDate }) => !deleteDate),
);

export const getMembershipsIsAdminInAnyOrganization = (state: RootState) =>
  getMemberships(state).some((membership) => membership.userRef === getUserRef(state) && isMembershipAdmin(membership));

/** In the network that this build is made for. */
const getMembershipsIsAdminInNetwork = (state: RootState) =>
  getMemberships(state).some(
    (membership) =>
      membership.userRef === getUserRef(state) &&
      membership.networkRef === getNetworkId(state) &&
      isMembershipAdmin(membership),
  );

export const getIsProductAdmin = ({ appConfigReducers, settingsReducers }: RootState) =>
  Boolean(settingsReducers.userRef) && appConfigReducers.appConfig?.userRef === settingsReducers.userRef;

/** Whether the signed-in person may change what holds for the whole network. */
export const getIsProductEditor = (state: RootState) =>
  state.settingsReducers.hasProductSettingsEditPermission === true || getIsProductAdmin(state);

/** Whether the signed-in person runs the network that this build is made for. */
export const getIsNetworkStaff = (state: RootState) =>
  Boolean(getNetworkId(state)) && (getMembershipsIsAdminInNetwork(state) || getIsProductEditor(state));

/** Whether the signed-in person, or a visitor whom nobody knows, has all that a page asks for. */
export const getHasAccess = (state: RootState, access: readonly Access[], organizationId = '') =>
  access.every((each) => {
    if (each === 'networkEditors') return getIsProductEditor(state);
    return each === 'networkStaff' ? getIsNetworkStaff(state) : getHasFeatureAccess(state, organizationId, each);
  });

/** What the network is called; "quorvint" until it has given itself a name. */
export const getNetworkTitle = ({ appConfigReducers }: RootState) => appConfigReducers.appConfig?.title || 'quorvint';

/** Of equally frequent values the first. */
function getMostFrequent<Value>(values: readonly Value[]): Value | undefined {
  const count = (value: Value) => values.filter((each) => each === value).length;
  return values.reduce<Value | undefined>(
    (best, value) => (best === undefined || count(value) > count(best) ? value : best),
    undefined,
  );
}

/** What most of the network's locations have, for the next one. */
export const getOrganizationPresets = createAppSelector(
  [getOrganizations, getNetworkId],
  (organizations, networkId) => {
    const inNetwork = organizations.filter(({ networkRef }) => networkRef === networkId);
    return {
      currencyCode: getMostFrequent(inNetwork.map(({ currencyCode }) => currencyCode)),
      locale: getMostFrequent(inNetwork.flatMap(({ locale }) => locale ?? [])),
      timezoneId: getMostFrequent(inNetwork.map(({ timezoneId }) => timezoneId)),
    };
  },
);
