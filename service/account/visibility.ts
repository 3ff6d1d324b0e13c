import type { Company } from '@/suite/community/companies/types';
import type { EventUser } from '@/suite/events/types';
import type { Membership, Organization, VisibilityType } from '@/suite/organizations/types';
import type { ProfileInBookingsVisibility, User } from '@/suite/people/types';
import type { Data } from '../data';
import type { StoredTicket } from '../events/sample';
import { findById } from '../lists';
import { allow } from '../rights';

type Place = Pick<Membership, 'companyRef' | 'organizationRef'>;

const isIn = (place: Place, { organizationRef }: Place) => place.organizationRef === organizationRef;

/** To which of the audiences that people choose between the viewer belongs, seen from somebody's places. */
function getAudiences(
  { memberships }: Data,
  places: readonly Place[],
  viewer: User | undefined,
): Record<VisibilityType, boolean> {
  const own = memberships.filter(({ userRef }) => userRef === viewer?.id);
  const shared = own.flatMap((membership) =>
    places.filter((place) => isIn(place, membership)).map(({ companyRef }) => ({ companyRef, membership })),
  );
  const admins = shared.some(({ membership }) => membership.roleType === 'ADMIN_ROLE_TYPE');
  return {
    admins,
    company: admins || shared.some(({ companyRef, membership }) => companyRef && membership.companyRef === companyRef),
    members: shared.length > 0,
    networkMembers: own.length > 0,
    public: true,
  };
}

/** Where somebody is a member, or asks to become one. */
const getPlaces = ({ membershipRequests, memberships }: Data, user: User | undefined): Place[] =>
  [...memberships, ...membershipRequests].filter(({ userRef }) => userRef === user?.id);

const bookingAudiences: Record<ProfileInBookingsVisibility, VisibilityType> = {
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH: 'members',
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH_MANAGERS: 'admins',
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_COMPANY: 'company',
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_NETWORK: 'networkMembers',
};

/** What of somebody's booking at a location the viewer may see, by the choices of that person. */
export function getBookingAccess(data: Data, owner: User | undefined, organizationRef: string, viewer?: User) {
  const place = getPlaces(data, owner).find((each) => each.organizationRef === organizationRef);
  const isOf = getAudiences(data, [place ?? { organizationRef }], viewer);
  const isOwnOrManaged = isOf.admins || (viewer !== undefined && viewer.id === owner?.id);
  return {
    /** What was noted, and how it was paid, laid over the record. */
    hidden: isOwnOrManaged
      ? {}
      : { billItem: undefined, memo: undefined, paymentType: undefined, transaction: undefined },
    people:
      isOwnOrManaged ||
      isOf[bookingAudiences[owner?.profileInBookingsVisibility ?? 'USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH']],
    title: isOwnOrManaged || isOf[owner?.bookingTitleVisibilityType ?? 'members'],
  };
}

/** Somebody of a booking, with the company that they belong to at its location. */
export function getBookingPerson(data: Data, userRef: string | null | undefined, organizationRef: string) {
  const user = data.users.find(({ id }) => id === userRef);
  const place = getPlaces(data, user).find((each) => each.organizationRef === organizationRef);
  const company = data.companies.find(({ id }) => id === place?.companyRef);
  return user && { ...user, company: company && { title: company.title } };
}

function presentUser(data: Data, user: User, viewer: User | undefined): User {
  if (user.id === viewer?.id) return user;
  if (user.deleteDate) return { deleteDate: user.deleteDate, id: user.id };
  const isOf = getAudiences(data, getPlaces(data, user), viewer);
  return {
    ...user,
    email: isOf[user.emailVisibilityType ?? 'members'] ? user.email : null,
    phoneNumber: isOf[user.phoneNumberVisibilityType ?? 'members'] ? user.phoneNumber : null,
  };
}

/** Others see where somebody belongs, not what they pay, owe or are said to be. */
function presentMembership(data: Data, membership: Membership, viewer: User | undefined): Partial<Membership> {
  const { companyPermission, companyRef, createDate, id, isActivated, isSupportManager } = membership;
  const { networkRef, organizationRef, roleType, userRef } = membership;
  if (userRef === viewer?.id || getAudiences(data, [{ organizationRef }], viewer).admins) return membership;
  const place = { networkRef, organizationRef, roleType, userRef };
  return { companyPermission, companyRef, createDate, id, isActivated, isSupportManager, ...place };
}

/** Others see that there is such a company, not what it pays. */
function presentCompany(data: Data, company: Company, viewer: User | undefined): Partial<Company> {
  const { createDate, id, organizationRef, title } = company;
  if (getAudiences(data, [{ companyRef: id, organizationRef }], viewer).company) return company;
  return { createDate, id, organizationRef, title };
}

/** Others see who comes to an event, not what that person has paid. */
function presentTicket(data: Data, ticket: StoredTicket, viewer: User | undefined): Partial<EventUser> {
  const { checkInDate, createDate, event, eventRef, id, organizationRef, role, user, userRef } = ticket;
  if (userRef === viewer?.id || getAudiences(data, [{ organizationRef }], viewer).admins) return ticket;
  return { checkInDate, createDate, event, eventRef, id, role, user, userRef };
}

/**
 * People, their memberships, companies and tickets, and the keys of a location, as whoever asks may see them. Everything that stands in an
 * answer goes through here, so that no route can forget it.
 */
export function present(data: Data, viewer: User | undefined, value: unknown): unknown {
  if (!value || typeof value !== 'object') return value;
  const isPerson = 'email' in value && 'id' in value && data.users.some(({ id }) => id === value.id);
  if (isPerson) return presentUser(data, value as User, viewer);
  if ('roleType' in value && 'userRef' in value) return presentMembership(data, value as Membership, viewer);
  if ('eventRef' in value && 'role' in value) return presentTicket(data, value as StoredTicket, viewer);
  if ('creditsBalance' in value) return presentCompany(data, value as Company, viewer);
  const isForMembers = 'wifiPassword' in value && !getAudiences(data, [], viewer).networkMembers;
  return isForMembers ? { ...value, bankDetails: null, wifiPassword: null } : value;
}

/** Whether what carries this visibility shows to the viewer at a location. */
export const isVisibleTo = (
  data: Data,
  viewer: User | undefined,
  organizationRef: string,
  visibility: VisibilityType = 'admins',
) => getAudiences(data, [{ organizationRef }], viewer)[visibility];

const features = {
  benefits: ['benefitsEnabled', 'benefitsVisibilityType'],
  comments: ['streamEnabled', 'streamCommentPermissionType'],
  desks: ['deskBookingEnabled', 'desksVisibilityType'],
  events: ['eventsEnabled', 'eventsVisibilityType'],
  posts: ['streamEnabled', 'streamPostPermissionType'],
  rooms: ['roomBookingEnabled', 'roomsVisibilityType'],
  services: ['servicesEnabled', 'servicesVisibilityType'],
  stream: ['streamEnabled', 'streamVisibilityType'],
  support: ['supportEnabled', 'supportVisibilityType'],
  visitors: ['visitorsEnabled', 'visitorsVisibilityType'],
} satisfies Record<string, [isEnabled: keyof Organization, visibility: keyof Organization]>;

/** Refuses whoever doesn't get the feature at the location, as long as it is switched on. */
export function allowFeature(
  data: Data,
  viewer: User | undefined,
  organizationRef: string,
  feature: keyof typeof features,
) {
  const organization = findById(data.organizations, organizationRef, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
  const [isEnabled, visibility] = features[feature];
  allow(organization[isEnabled] === true && isVisibleTo(data, viewer, organizationRef, organization[visibility]));
}
