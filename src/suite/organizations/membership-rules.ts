import {
  hasOrganizationBillingEnabled,
  isMembershipAdminOrMember,
  isOrganizationPrintersIntegrationSindoh,
} from './rules';
import type { MembershipOrNetworkMembership, Organization } from './types';

// What the signed-in person finds on the membership pages of a location. Their own things follow their role, those of
// their company the part that they have in it.

interface OwnPlace {
  membership: MembershipOrNetworkMembership | undefined;
}

interface Place extends OwnPlace {
  organization: Organization | undefined;
}

const isCompanyManager = ({ membership }: OwnPlace) => membership?.companyPermission === 'USER_TEAM_ADMIN';

export const isMembershipUserCreditsPermission = ({ membership }: OwnPlace) => isMembershipAdminOrMember(membership);

export const isMembershipUserBillsMainPermission = ({ membership, organization }: Place) =>
  isMembershipAdminOrMember(membership) && hasOrganizationBillingEnabled(organization);

export const isMembershipUserPrintedPagesPermission = ({ membership, organization }: Place) =>
  isMembershipAdminOrMember(membership) && isOrganizationPrintersIntegrationSindoh(organization);

export const isMembershipCompanyPlanPermission = (place: OwnPlace) => isCompanyManager(place);

export const isMembershipCompanyPaymentsPermission = (place: OwnPlace) => isCompanyManager(place);

export const isMembershipCompanyBillsMainPermission = (place: Place) =>
  isCompanyManager(place) && hasOrganizationBillingEnabled(place.organization);

export const isMembershipCompanySettingsPermission = isMembershipCompanyBillsMainPermission;

/** Only these two gateways keep a company's cards and accounts. */
export const isMembershipCompanyPaymentMethodsPermission = (place: Place) =>
  isCompanyManager(place) &&
  [place.organization?.stripeConnectionStatus, place.organization?.wayforpayConnectionStatus].includes(
    'INTEGRATION_CONNECTION_STATUS_CONNECTED',
  );
