import type { Fetched } from '@/store/actions';
import type { Company } from '@/suite/community/companies/types';
import type { MembershipRequest } from '@/suite/community/types';
import type { IntegrationConnectionStatus, IntegrationSyncStatus } from '@/suite/integrations/types';
import type { AltCurrency } from '@/suite/payments/types';
import type { User } from '@/suite/people/types';
import type { PlanAssignment } from '@/suite/plans/types';

/** Who may see something, from the fewest to everybody. */
export type VisibilityType = 'admins' | 'company' | 'members' | 'networkMembers' | 'public';

/** What a location offers its people; `admins` is for those who run it, `signedIn` for whoever has an account. */
export type Feature =
  | 'admins'
  | 'analytics'
  | 'benefits'
  | 'community'
  | 'desks'
  | 'doors'
  | 'events'
  | 'information'
  | 'membership'
  | 'rooms'
  | 'services'
  | 'settings'
  | 'signedIn'
  | 'stream'
  | 'streamCommenting'
  | 'streamComments'
  | 'streamPosting'
  | 'support'
  | 'visitors';

/** What a page can ask for: a feature of its location, or a part in the network. */
export type Access = Feature | 'networkEditors' | 'networkStaff';

export type BookingPeriod =
  | 'BOOKING_PERIOD_ONE_WEEK'
  | 'BOOKING_PERIOD_TWO_WEEKS'
  | 'BOOKING_PERIOD_ONE_MONTH'
  | 'BOOKING_PERIOD_THREE_MONTHS'
  | 'BOOKING_PERIOD_SIX_MONTHS'
  | 'BOOKING_PERIOD_ONE_YEAR';

export type Weekday = 'Monday' | 'Tuesday' | 'Wednesday' | 'Thursday' | 'Friday' | 'Saturday' | 'Sunday';

/** On which weekdays something can be booked. */
type BookableWeekdays<Feature extends string> = { [Day in Weekday as `${Feature}${Day}Enabled`]?: boolean };

interface OrganizationFeatures extends BookableWeekdays<'roomBooking'>, BookableWeekdays<'deskBooking'> {
  benefitsEnabled?: boolean;
  benefitsVisibilityType?: VisibilityType;
  communityVisibilityType?: VisibilityType;
  companyBusinessInformationPermission?:
    | 'ORGANIZATION_TEAM_BUSINESS_INFORMATION_PERMISSION_ADMIN'
    | 'ORGANIZATION_TEAM_BUSINESS_INFORMATION_PERMISSION_ADMIN_MANAGER';
  deskBookingEnabled?: boolean;
  deskBookingPeriod?: BookingPeriod;
  desksVisibilityType?: VisibilityType;
  eventsEnabled?: boolean;
  eventsVisibilityType?: VisibilityType;
  membershipVisibilityType?: VisibilityType;
  roomBookForFree?: 'ORGANIZATION_ROOM_BOOK_FOR_FREE_ONE_ACTIVE' | 'ORGANIZATION_ROOM_BOOK_FOR_FREE_UNLIMITED';
  roomBookingEnabled?: boolean;
  /** A time of day in the location's time zone, such as 08:00:00. */
  roomBookingFromTime?: string;
  roomBookingPeriod?: BookingPeriod;
  /** Midnight has the hour 24. */
  roomBookingUntilTime?: string;
  roomsVisibilityType?: VisibilityType;
  servicesEnabled?: boolean;
  servicesVisibilityType?: VisibilityType;
  streamCommentPermissionType?: VisibilityType;
  streamCommentsVisibilityType?: VisibilityType;
  streamEnabled?: boolean;
  streamPostPermissionType?: VisibilityType;
  streamVisibilityType?: VisibilityType;
  supportEnabled?: boolean;
  supportVisibilityType?: VisibilityType;
  visitorsCheckOutEnabled?: boolean;
  visitorsEnabled?: boolean;
  visitorsVisibilityType?: VisibilityType;
}

/** How the location's accounts with outside services are doing. */
export interface OrganizationIntegrations {
  ezeepConnectionStatus?: IntegrationConnectionStatus;
  ezeepSyncStatus?: IntegrationSyncStatus;
  flowConnectionStatus?: IntegrationConnectionStatus;
  googleConnectionStatus?: IntegrationConnectionStatus;
  iwConnectionStatus?: IntegrationConnectionStatus;
  kakaopayConnectionStatus?: IntegrationConnectionStatus;
  kisiAccessVisibilityType?: VisibilityType;
  kisiConnectionStatus?: IntegrationConnectionStatus;
  mailchimpConnectionStatus?: IntegrationConnectionStatus;
  mailchimpSyncStatus?: IntegrationSyncStatus;
  payboxConnectionStatus?: IntegrationConnectionStatus;
  proxyConnectionStatus?: IntegrationConnectionStatus;
  saltoKSConnectionStatus?: IntegrationConnectionStatus;
  saltoKSSyncStatus?: IntegrationSyncStatus;
  stripeConnectionStatus?: IntegrationConnectionStatus;
  wayforpayConnectionStatus?: IntegrationConnectionStatus;
}

/** A location of a network. A text that was never filled in is absent, null or empty. */
export interface Organization extends OrganizationFeatures, OrganizationIntegrations {
  address?: string | null;
  altCurrencies?: AltCurrency[];
  bankDetails?: string | null;
  billingAddress?: string | null;
  chargeCardEnabled?: boolean;
  /** How many percent of their credits members may spend in the network's other locations. */
  creditsBranchQuote?: number;
  creditsEnabled?: boolean;
  currencyCode: string;
  description?: string | null;
  descriptionLocale?: string | null;
  email?: string | null;
  id: string;
  invitationEmailEnabled?: boolean;
  link?: string | null;
  locale?: string;
  networkRef: string;
  policyDetails?: string | null;
  printersIntegrationType?: string | null;
  taxEnabled?: boolean;
  taxIsInclusive?: boolean;
  taxRate?: number | null;
  timezoneId: string;
  title: string;
  /** Isn't saved on the device: after a restart it is absent until the location is fetched again. */
  wifiPassword?: string | null;
  wifiSSID?: string | null;
}

/** A location as it is made. */
type OrganizationDraft = Pick<Organization, 'currencyCode' | 'locale' | 'networkRef' | 'timezoneId' | 'title'>;

/** A customer's group of locations. */
export interface Network {
  creditsEmoji?: string | null;
  customDomain?: string | null;
  /** Set while the network is being deleted. */
  deleteDate?: string | null;
  description?: string | null;
  iconOriginalKey?: string | null;
  iconOriginalUrl?: string | null;
  id: string;
  intercomAppId?: string | null;
  intercomConnectionStatus?: IntegrationConnectionStatus;
  intercomEnabled?: boolean;
  logoUrl?: string | null;
  privacy?: string | null;
  subdomain?: string;
  terms?: string | null;
  themeAccentColor?: string | null;
  themeBackgroundColorBottom?: string | null;
  themeBackgroundColorTop?: string | null;
  title: string;
  twilioConnectionStatus?: IntegrationConnectionStatus;
  /** The product administrator. */
  userRef?: string | null;
  zendeskConnectionStatus?: IntegrationConnectionStatus;
  zendeskEnabled?: boolean;
  zendeskKey?: string | null;
}

export type MembershipRoleType = 'ADMIN_ROLE_TYPE' | 'MEMBER_ROLE_TYPE';

/** `MEMBER_NETWORK_ROLE_TYPE` stands for a member of another location of the network; the service doesn't know it. */
export type RoleType = MembershipRoleType | 'MEMBER_NETWORK_ROLE_TYPE';

type CompanyPermission = 'USER_TEAM_ADMIN' | 'USER_TEAM_MEMBER';

/** Paths carry it as a text, records as a number. */
export type MembershipId = number | string;

/** A person's place in a location. */
export interface Membership extends PlanAssignment {
  altCurrency?: AltCurrency | null;
  altCurrencyRef?: string | null;
  billAutoChargeFailed?: boolean;
  billAutoPay?: boolean;
  billBalanceToPay?: number | null;
  /** Negative while bills are unpaid. */
  billBalanceTotal?: number | null;
  billingAddress?: string | null;
  companyPermission?: CompanyPermission | null;
  companyRef?: string | null;
  createDate?: string;
  creditsBalance?: number | null;
  creditsBalanceExpiring?: number | null;
  creditsBalancePermanent?: number | null;
  /** Set once the membership has ended. */
  deleteDate?: string | null;
  id: number;
  isActivated?: boolean;
  isEmailDeliveryFailed?: boolean;
  isSupportManager?: boolean;
  networkRef: string;
  notes?: string | null;
  organizationRef: string;
  paymentMethod?: {
    bankAccount?: { type?: string | null } | null;
    card?: { type?: string | null } | null;
    mask?: string | null;
    type: 'bankAccount' | 'card';
  } | null;
  roleType: MembershipRoleType;
  stripeCustomer?: { link: string } | null;
  userRef: string;
}

/** How somebody stands at a location where they aren't a member themselves, but at another one of its network. */
export interface NetworkMembership extends Partial<Omit<Membership, 'roleType'>> {
  roleType: 'MEMBER_NETWORK_ROLE_TYPE';
}

export type MembershipOrNetworkMembership = Membership | NetworkMembership;

/** A member's invitation, a change of their place, their plan. */
interface MembershipActions {
  FETCH_MEMBERSHIP_GET_SUCCESS: Fetched<
    { membershipId: MembershipId },
    { company?: Company | null; membership: Membership; user: User }
  >;
  FETCH_MEMBERSHIP_INVITE_SUCCESS: Fetched<void, { membership: Membership; user: User }>;
  FETCH_MEMBERSHIP_PLAN_ASSIGN_SUCCESS: Fetched<{ membershipId: MembershipId }, { membership: Membership }>;
  FETCH_MEMBERSHIP_PLAN_DEACTIVATE_SUCCESS: Fetched<{ membershipId: MembershipId }>;
  FETCH_MEMBERSHIP_PLAN_UPDATE_SUCCESS: Fetched<{ membershipId: MembershipId }, { membership: Membership }>;
  FETCH_MEMBERSHIP_REMOVE_SUCCESS: Fetched<{ membershipId: MembershipId }>;
  FETCH_MEMBERSHIP_UPDATE_SUCCESS: Fetched<{ membershipId: MembershipId }, { membership: Membership }>;
  MEMBERSHIP_REMOVE: { membershipId: MembershipId };
}

interface NetworkActions {
  FETCH_NETWORK_DELETE_SUCCESS: Fetched<{ networkId: string }, { network: Network } | undefined>;
  FETCH_NETWORK_GET_SUCCESS: Fetched<{ networkId: string }, { network: Network }>;
  FETCH_NETWORK_UPDATE_SUCCESS: Fetched<{ networkId: string }, { network: Network }>;
}

export interface OrganizationActions extends MembershipActions, NetworkActions {
  FETCH_ORGANIZATIONS_GET_SUCCESS: Fetched<
    { networkRef?: string; userRef?: string },
    {
      membershipRequests?: MembershipRequest[];
      memberships: Membership[];
      networks: Network[];
      organizations: Organization[];
    }
  >;
  FETCH_ORGANIZATION_ADD_ADMIN_SUCCESS: Fetched<{ organizationId: string }, { membership: Membership }>;
  FETCH_ORGANIZATION_CREATE_SUCCESS: Fetched<
    { organization: OrganizationDraft },
    { membership: Membership; organization: Organization }
  >;
  FETCH_ORGANIZATION_DELETE_SUCCESS: Fetched<{ organizationId: string }>;
  FETCH_ORGANIZATION_GET_SUCCESS: Fetched<
    { organizationId: string; userRef?: string },
    { memberships?: Membership[]; network?: Network; organization: Organization }
  >;
  FETCH_ORGANIZATION_MEMBERSHIPS_GET_SUCCESS: Fetched<
    { organizationId: string },
    { companies?: Company[]; memberships: Membership[]; users: User[] }
  >;
  FETCH_ORGANIZATION_SUPPORT_MANAGERS_UPDATE_SUCCESS: Fetched<
    { organizationId: string },
    { membershipsWithSupportManagerPermission: Membership[] }
  >;
  FETCH_ORGANIZATION_UPDATE_SUCCESS: Fetched<{ organizationId: string }, { organization: Organization }>;
  ORGANIZATION_REMOVE: { meta: { organizationId: string } };
}
