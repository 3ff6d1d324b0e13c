import type { Feature, Organization, RoleType, VisibilityType } from './types';

type HasRole = { roleType?: RoleType } | null | undefined;

export const isMembershipAdmin = (membership: HasRole) => membership?.roleType === 'ADMIN_ROLE_TYPE';

/** Members of the network's other locations aren't. */
export const isMembershipAdminOrMember = (membership: HasRole) =>
  isMembershipAdmin(membership) || membership?.roleType === 'MEMBER_ROLE_TYPE';

export const hasMembershipCompany = (membership: { companyRef?: string | null } | undefined) =>
  Boolean(membership?.companyRef);

/** Whether members get bills for what they use. */
export const hasOrganizationBillingEnabled = (organization: Partial<Organization> | undefined) =>
  Boolean(organization?.chargeCardEnabled);

export const hasOrganizationAccessKisi = (organization: Partial<Organization> | undefined) =>
  organization?.kisiConnectionStatus === 'INTEGRATION_CONNECTION_STATUS_CONNECTED';

export const isOrganizationPrintersIntegrationSindoh = (organization: Organization | undefined) =>
  organization?.printersIntegrationType === 'PRINTERS_INTEGRATION_SINDOH';

const visibilitiesByRole: { [roleType: string]: readonly VisibilityType[] | undefined } = {
  ADMIN_ROLE_TYPE: ['admins', 'members', 'networkMembers', 'public'],
  MEMBER_ROLE_TYPE: ['members', 'networkMembers', 'public'],
  MEMBER_NETWORK_ROLE_TYPE: ['networkMembers', 'public'],
};

/** Whether somebody with this role may see what carries this visibility; a role that the app doesn't know is like none. */
export function hasMembershipVisibilityAccess(roleType: RoleType | undefined, visibility: VisibilityType | undefined) {
  if (!visibility) return false;
  return visibilitiesByRole[roleType ?? '']?.includes(visibility) ?? visibility === 'public';
}

type GetVisibility = (
  organization: Partial<Organization>,
  userRef: string | undefined,
) => VisibilityType | false | undefined;

/** Features that a location can be visited for: the most open one decides who may see the location at all. */
const visibleFeatures = {
  benefits: ({ benefitsEnabled, benefitsVisibilityType }) => benefitsEnabled && benefitsVisibilityType,
  desks: ({ deskBookingEnabled, desksVisibilityType }) => deskBookingEnabled && desksVisibilityType,
  events: ({ eventsEnabled, eventsVisibilityType }) => eventsEnabled && eventsVisibilityType,
  rooms: ({ roomBookingEnabled, roomsVisibilityType }) => roomBookingEnabled && roomsVisibilityType,
  services: ({ servicesEnabled, servicesVisibilityType }) => servicesEnabled && servicesVisibilityType,
  stream: ({ streamEnabled, streamVisibilityType }) => streamEnabled && streamVisibilityType,
  support: ({ supportEnabled, supportVisibilityType }) => supportEnabled && supportVisibilityType,
  visitors: ({ visitorsEnabled, visitorsVisibilityType }) => visitorsEnabled && visitorsVisibilityType,
} satisfies Record<string, GetVisibility>;

/** The least that somebody must be to see the location: a member of it, of its network, or anybody. */
export function getMinRequiredVisibilityType(organization: Partial<Organization>, userRef: string | undefined) {
  const { membershipVisibilityType } = organization;
  const visibilities = Object.values(visibleFeatures).map((getVisibility) => getVisibility(organization));
  if (visibilities.includes('public') || (userRef && membershipVisibilityType === 'public')) return 'public';
  return [...visibilities, membershipVisibilityType].includes('networkMembers') ? 'networkMembers' : 'members';
}

/** Who may use each feature; nobody while it is switched off. */
const features: Record<Feature, GetVisibility> = {
  ...visibleFeatures,
  admins: () => 'admins',
  analytics: () => 'admins',
  community: ({ communityVisibilityType }) => communityVisibilityType,
  doors: (organization) => hasOrganizationAccessKisi(organization) && organization.kisiAccessVisibilityType,
  information: getMinRequiredVisibilityType,
  membership: ({ membershipVisibilityType }, userRef) => (userRef ? membershipVisibilityType : undefined),
  settings: () => 'admins',
  signedIn: (_organization, userRef) => (userRef ? 'public' : undefined),
  streamCommenting: ({ streamCommentPermissionType, streamEnabled }) => streamEnabled && streamCommentPermissionType,
  streamComments: ({ streamCommentsVisibilityType, streamEnabled }) => streamEnabled && streamCommentsVisibilityType,
  streamPosting: ({ streamEnabled, streamPostPermissionType }) => streamEnabled && streamPostPermissionType,
};

interface Visitor {
  organization: Partial<Organization> | undefined;
  roleType: RoleType | undefined;
  /** The signed-in person, if there is one. */
  userRef: string | undefined;
}

export function hasFeatureAccess(feature: Feature, { organization = {}, roleType, userRef }: Visitor) {
  return hasMembershipVisibilityAccess(roleType, features[feature](organization, userRef) || undefined);
}
