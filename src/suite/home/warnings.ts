import type { Company } from '@/suite/community/companies/types';
import { isMembershipCompanyBillsMainPermission } from '@/suite/organizations/membership-rules';
import type { Feature } from '@/suite/organizations/types';
import type { OrganizationMy } from './organizations-my';

/** A bill couldn't be charged, to the member or to the company whose bills they see. */
function getMembershipIsWarning(organization: OrganizationMy, companies: readonly Company[]): boolean {
  const { membership } = organization;
  if (!membership) return false;
  if (membership.billAutoChargeFailed) return true;
  if (!isMembershipCompanyBillsMainPermission({ membership, organization })) return false;
  return companies.some(({ billAutoChargeFailed, id }) => id === membership.companyRef && billAutoChargeFailed);
}

const getSettingsIsWarning = ({ ezeepSyncStatus, mailchimpSyncStatus, saltoKSSyncStatus }: OrganizationMy) =>
  [ezeepSyncStatus, mailchimpSyncStatus, saltoKSSyncStatus].includes('INTEGRATION_SYNC_STATUS_ERROR');

/** Whether something went wrong that the feature's own page can mend. */
export function getHasWarning(feature: Feature, organization: OrganizationMy, companies: readonly Company[]): boolean {
  if (feature === 'membership') return getMembershipIsWarning(organization, companies);
  return feature === 'settings' && getSettingsIsWarning(organization);
}
