/*
 * Runs the exported rules against one membership and location at a time and compares the names of
 * those that pass with the expected list. A rule that permits too much therefore fails a row just
 * as one that permits too little.
 */
import * as rules from './membership-rules';
import type { MembershipOrNetworkMembership, Organization } from './types';

type Permission = keyof typeof rules;

const own: Permission[] = [
  'isMembershipUserCreditsPermission',
  'isMembershipUserBillsMainPermission',
  'isMembershipUserPrintedPagesPermission',
];
const ofCompany: Permission[] = [
  'isMembershipCompanyPlanPermission',
  'isMembershipCompanyPaymentsPermission',
  'isMembershipCompanyBillsMainPermission',
  'isMembershipCompanySettingsPermission',
  'isMembershipCompanyPaymentMethodsPermission',
];

const allOn: Partial<Organization> = {
  chargeCardEnabled: true,
  printersIntegrationType: 'PRINTERS_INTEGRATION_SINDOH',
  wayforpayConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_CONNECTED',
};
const allOff: Partial<Organization> = {
  printersIntegrationType: 'PRINTERS_INTEGRATION_EZEEP',
  stripeConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_INCOMPLETE',
};

// A network member gets nothing even where everything is on. An administrator at the `allOff`
// location keeps credits alone, because bills and printed pages also ask something of the
// location.
test.each<[Partial<MembershipOrNetworkMembership> | undefined, Partial<Organization> | undefined, Permission[]]>([
  [undefined, undefined, []],
  [{ roleType: 'MEMBER_NETWORK_ROLE_TYPE' }, allOn, []],
  [{ companyPermission: 'USER_TEAM_MEMBER', roleType: 'MEMBER_ROLE_TYPE' }, allOn, own],
  [{ roleType: 'ADMIN_ROLE_TYPE' }, allOff, ['isMembershipUserCreditsPermission']],
  [{ companyPermission: 'USER_TEAM_ADMIN', roleType: 'MEMBER_ROLE_TYPE' }, allOn, [...own, ...ofCompany]],
  [
    { companyPermission: 'USER_TEAM_ADMIN', roleType: 'MEMBER_ROLE_TYPE' },
    allOff,
    ['isMembershipUserCreditsPermission', 'isMembershipCompanyPlanPermission', 'isMembershipCompanyPaymentsPermission'],
  ],
])('%j at %j may see', (membership, organization, expected) => {
  const place = {
    membership: membership as MembershipOrNetworkMembership | undefined,
    organization: organization as Organization | undefined,
  };
  // The module's exports are all called as rules, so a helper exported from there would end up in
  // these results too. Sorting both lists makes the order of exports irrelevant.
  const permissions = Object.entries(rules).flatMap(([name, isPermitted]) => (isPermitted(place) ? [name] : []));
  expect(permissions.sort()).toEqual([...expected].sort());
});
