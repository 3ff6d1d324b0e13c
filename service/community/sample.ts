import whiteLabel from '../../config/white-label.json';
import type { Company } from '../../src/suite/community/companies/types';
import type { MembershipRequest } from '../../src/suite/community/types';
import type { Membership, MembershipRoleType } from '../../src/suite/organizations/types';

const joined = '2024-03-04T09:00:00.000Z';
const { networkId: networkRef } = whiteLabel.config;

const createCompanies = (): Company[] => [
  {
    billMembersRoomBooking: true,
    createDate: joined,
    creditsBalance: 40,
    creditsBalanceExpiring: 0,
    creditsBalancePermanent: 40,
    id: 'kiln-studio',
    organizationRef: 'old-brewery',
    planTitle: 'Team Room',
    title: 'Kiln Studio',
  },
];

type Place = [userRef: string, organizationRef: string, credits: number, planTitle?: string, companyRef?: string];

const places: Place[] = [
  ['nora', 'old-brewery', 24, 'Fixed Desk', 'kiln-studio'],
  ['leo', 'old-brewery', 24, 'Flex 10', 'kiln-studio'],
  ['amir', 'old-brewery', 36, 'Fixed Desk'],
  ['clara', 'old-brewery', 12, 'Team Studio'],
  ['elif', 'old-brewery', 0],
  ['jonas', 'old-brewery', 8, 'Flex 10'],
  ['mei', 'old-brewery', 16, 'Flex 10'],
  ['piotr', 'old-brewery', 4, 'Day Pass'],
  ['ada', 'old-brewery', 5, 'Day Pass'],
  ['nora', 'harbour-loft', 10],
  ['ines', 'harbour-loft', 18, 'Flex 10'],
];

const getRole = (userRef: string, organizationRef: string): MembershipRoleType =>
  userRef === 'nora' && organizationRef === 'old-brewery' ? 'ADMIN_ROLE_TYPE' : 'MEMBER_ROLE_TYPE';

const createMemberships = (): Membership[] =>
  places.map(([userRef, organizationRef, credits, planTitle, companyRef], index) => ({
    companyPermission: userRef === 'nora' ? 'USER_TEAM_ADMIN' : 'USER_TEAM_MEMBER',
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
    userRef,
  }));

export const createCommunityData = () => ({
  companies: createCompanies(),
  membershipRequests: [] as MembershipRequest[],
  memberships: createMemberships(),
});
