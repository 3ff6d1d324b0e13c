import type { ReactNode } from 'react';
import { useAppSelector } from '@/store/store';
import type { RecordRequest } from '@/store/useRequest';
import { useRequest } from '@/store/useRequest';
import { NoAccess } from '@/suite/account/NoAccess';
import { getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import type { MembershipOrNetworkMembership, Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { CompanyAbsent } from './CompanyAbsent';
import { fetchCompanyGet } from './requests';
import { getMembershipCompany } from './selectors';
import type { Company } from './types';

interface Place {
  membership: MembershipOrNetworkMembership | undefined;
  organization: Organization;
}

interface Props {
  /** Draws the page once the company is known, also while it is asked for again. */
  children: (company: Company, request: RecordRequest) => ReactNode;
  /** What the person has to be in the company; any member, unless it says more. */
  isAllowed?: (place: Place) => boolean;
  /** Leads back from a company that is gone; home, unless the page knows a nearer place. */
  onReturn?: () => void;
  organizationId: string;
}

/** For the pages that show the signed-in person's company to them. */
export function OwnCompany({ children, isAllowed = () => true, onReturn, organizationId }: Props) {
  const organization = useOrganization(organizationId);
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  const company = useAppSelector((state) => getMembershipCompany(state, organizationId));
  const isOpen = isAllowed({ membership, organization });
  const companyId = membership?.companyRef;
  const request = useRequest(fetchCompanyGet, isOpen && companyId ? { companyId } : undefined);

  if (!companyId) return <CompanyAbsent />;
  if (!isOpen) return <NoAccess />;
  return company ? children(company, request) : <CompanyAbsent onReturn={onReturn} request={request} />;
}
