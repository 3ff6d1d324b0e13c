/*
 * Builds sample companies, memberships and membership requests. `createCommunityData` gathers them
 * from the tables here: `places` holds a row for each person at a location, and `getRole` and
 * `getPeculiarities` supply what differs from the common values. The objects are made anew on each
 * call, which matters because `moveCredits` writes new balances straight into the owners. Recent
 * dates are reckoned from `now`, the rest share one fixed joining date.
 */
import type { Company } from '@/suite/community/companies/types';
import type { MembershipRequest } from '@/suite/community/types';
import type { Membership, MembershipRoleType } from '@/suite/organizations/types';
import type { User } from '@/suite/people/types';
import whiteLabel from '../../config/white-label.json';
import { getInstant } from '../time';

const joined = '2024-03-04T09:00:00.000Z';
const timezoneId = 'Europe/Berlin';
const { networkId: networkRef } = whiteLabel.config;

/**
 * Nothing expires at first, so the permanent credits equal the balance, 40 and 40 for the first
 * company. `letCreditsLapse` splits them later for owners that have a `planPeriod`. A negative
 * `billBalanceTotal`, here -180, is money owed.
 */
const createCompanies = (): Company[] => [
  {
    billBalanceTotal: 0,
    billCreditsEnabled: true,
    billDeskBookingEnabled: true,
    billEventEnabled: true,
    billingAddress: 'Kiln Studio GmbH\nBrauhofstraße 12, 10115 Berlin',
    billMembersRoomBooking: true,
    billRoomBookingEnabled: true,
    billMembersService: true,
    createDate: joined,
    creditsBalance: 40,
    creditsBalanceExpiring: 0,
    creditsBalancePermanent: 40,
    email: 'office@kiln.example',
    id: 'kiln-studio',
    organizationRef: 'old-brewery',
    planTitle: 'Team Room',
    title: 'Kiln Studio',
  },
  {
    billBalanceTotal: -180,
    createDate: joined,
    creditsBalance: 12,
    creditsBalanceExpiring: 0,
    creditsBalancePermanent: 12,
    id: 'northlight-studio',
    organizationRef: 'old-brewery',
    title: 'Northlight Studio',
  },
  {
    billBalanceTotal: 0,
    createDate: joined,
    creditsBalance: 6,
    creditsBalanceExpiring: 0,
    creditsBalancePermanent: 6,
    id: 'tide-and-timber',
    organizationRef: 'harbour-loft',
    title: 'Tide & Timber',
  },
];

/**
 * The last two parts may be left off; a company without a plan title would need `undefined` in
 * between.
 */
type Place = [userRef: string, organizationRef: string, credits: number, planTitle?: string, companyRef?: string];

/**
 * The position of a row becomes the membership's id: nora is 1, leo 2, clara 4, and nora's second
 * place 10. The sample credit history refers to 1, 2 and 4, so new rows belong at the end.
 */
const places: Place[] = [
  ['nora', 'old-brewery', 24, 'Fixed Desk', 'kiln-studio'],
  ['leo', 'old-brewery', 24, 'Flex 10', 'kiln-studio'],
  ['amir', 'old-brewery', 36, 'Fixed Desk'],
  ['clara', 'old-brewery', 12, 'Team Studio', 'northlight-studio'],
  ['elif', 'old-brewery', 0],
  ['jonas', 'old-brewery', 8, 'Flex 10'],
  ['mei', 'old-brewery', 16, 'Flex 10'],
  ['piotr', 'old-brewery', 4, 'Day Pass'],
  ['ada', 'old-brewery', 5, 'Day Pass'],
  ['nora', 'harbour-loft', 10],
  ['ines', 'harbour-loft', 18, 'Flex 10', 'tide-and-timber'],
];

/**
 * The role depends on the location as well: nora is a plain member at harbour-loft.
 */
const getRole = (userRef: string, organizationRef: string): MembershipRoleType =>
  userRef === 'nora' && organizationRef === 'old-brewery' ? 'ADMIN_ROLE_TYPE' : 'MEMBER_ROLE_TYPE';

/** Who looks after the place, who owes something, and who has just come. */
const getPeculiarities = (now: Date): Record<string, Partial<Membership>> => ({
  elif: { isSupportManager: true },
  jonas: { billAutoChargeFailed: true, billBalanceTotal: -95 },
  piotr: { billBalanceTotal: -25, createDate: getInstant(now, 0, '00:00', timezoneId).toISOString() },
});

function createMemberships(now: Date): Membership[] {
  const peculiarities = getPeculiarities(now);
  // What is peculiar to a person is spread after the common values and replaces them, so jonas
  // gets -95 instead of 0 on his bill. It is looked up by person alone and would apply at each of
  // their locations.
  return places.map(([userRef, organizationRef, credits, planTitle, companyRef], index) => ({
    billBalanceTotal: 0,
    companyPermission: ['clara', 'nora'].includes(userRef) ? 'USER_TEAM_ADMIN' : 'USER_TEAM_MEMBER',
    companyRef: companyRef ?? null,
    createDate: joined,
    creditsBalance: credits,
    creditsBalanceExpiring: 0,
    creditsBalancePermanent: credits,
    id: index + 1,
    isActivated: userRef !== 'ada',
    networkRef,
    organizationRef,
    roleType: getRole(userRef, organizationRef),
    planTitle,
    ...peculiarities[userRef],
    userRef,
  }));
}

function createMembershipRequests(now: Date, users: User[]): MembershipRequest[] {
  // People ask for themselves unless a creator is named. Someone absent from `users` leaves `user`
  // undefined, and the request is made all the same. The id holds just the person, so two requests
  // by one person would clash.
  const getRequest = (userRef: string, day: number, creatorRef = userRef) => ({
    createDate: getInstant(now, day, '09:00', timezoneId).toISOString(),
    id: `request-of-${userRef}`,
    organizationRef: 'old-brewery',
    user: users.find(({ id }) => id === userRef),
    userCreator: users.find(({ id }) => id === creatorRef),
    userRef,
  });
  // One request was made by a colleague and names a company, the other was made by the person and
  // has none.
  return [
    {
      ...getRequest('ruben', -1, 'clara'),
      comment:
        'Hello! I join Clara’s team in October as an illustrator. I draw in the mornings and would love a seat by the window.',
      company: { id: 'northlight-studio', title: 'Northlight Studio' },
      companyRef: 'northlight-studio',
    },
    { ...getRequest('daan', -3), comment: 'I build furniture and look for a quiet desk for two days a week.' },
  ];
}

export const createCommunityData = (now: Date, users: User[]) => ({
  companies: createCompanies(),
  membershipRequests: createMembershipRequests(now, users),
  memberships: createMemberships(now),
});
