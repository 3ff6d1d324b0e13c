import type { ReactNode } from 'react';
import { useAppSelector } from '../../../store/store';
import { NoAccess } from '../../account/NoAccess';
import { CompanyAbsent } from '../../community/companies/CompanyAbsent';
import { isMembershipCompanyPaymentsPermission } from '../../membership/rules';
import { getHasFeatureAccess, getIsAdmin, getMembershipByOrganizationIdAndUserId } from '../../organizations/selectors';
import { getUserRef } from '../../people/selectors';
import {
  fetchCompanyTransactionsCreditsGet,
  fetchCompanyTransactionsMoneyGet,
  fetchUserTransactionMoneyGet,
  fetchUserTransactionsCreditsGet,
} from '../requests';
import { TransactionHistory } from './TransactionHistory';

// Eight pages of one kind: the histories of a company and of a member, each of credits and of money, for administrators
// and for the people themselves.

interface Place {
  organizationId: string;
}

function ForAdmins({ children, organizationId }: Place & { children: ReactNode }) {
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organizationId));
  return isAdmin ? children : <NoAccess />;
}

interface CompanyPlace extends Place {
  companyId: string;
}

export const PageOrganizationCommunityCompanyTransactionsCredits = ({ companyId, organizationId }: CompanyPlace) => (
  <ForAdmins organizationId={organizationId}>
    <TransactionHistory
      filters={{ companyId }}
      operation={fetchCompanyTransactionsCreditsGet}
      organizationId={organizationId}
    />
  </ForAdmins>
);

export const PageOrganizationCommunityCompanyTransactionsMoney = ({ companyId, organizationId }: CompanyPlace) => (
  <ForAdmins organizationId={organizationId}>
    <TransactionHistory
      filters={{ companyId }}
      operation={fetchCompanyTransactionsMoneyGet}
      organizationId={organizationId}
    />
  </ForAdmins>
);

interface MemberPlace extends Place {
  userSelectedId: string;
}

export const PageOrganizationCommunityUserTransactionsCredits = ({ organizationId, userSelectedId }: MemberPlace) => (
  <ForAdmins organizationId={organizationId}>
    <TransactionHistory
      filters={{ organizationRef: organizationId, userRef: userSelectedId }}
      operation={fetchUserTransactionsCreditsGet}
      organizationId={organizationId}
    />
  </ForAdmins>
);

export const PageOrganizationCommunityUserTransactionsMoney = ({ organizationId, userSelectedId }: MemberPlace) => (
  <ForAdmins organizationId={organizationId}>
    <TransactionHistory
      filters={{ organizationRef: organizationId, userRef: userSelectedId }}
      operation={fetchUserTransactionMoneyGet}
      organizationId={organizationId}
    />
  </ForAdmins>
);

function useOwnPlace({ organizationId }: Place) {
  const userRef = useAppSelector(getUserRef);
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'membership'));
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  return { membership, userRef: hasAccess ? userRef : undefined };
}

/** Every member of the company may know what becomes of its credits. */
export function PageOrganizationMembershipCompanyTransactionsCredits(place: Place) {
  const { membership, userRef } = useOwnPlace(place);
  if (!userRef) return <NoAccess />;
  if (!membership?.companyRef) return <CompanyAbsent />;
  return (
    <TransactionHistory
      {...place}
      filters={{ companyId: membership.companyRef }}
      operation={fetchCompanyTransactionsCreditsGet}
    />
  );
}

/** Of its money only its managers. */
export function PageOrganizationMembershipCompanyTransactionsMoney(place: Place) {
  const { membership, userRef } = useOwnPlace(place);
  if (!userRef) return <NoAccess />;
  if (!membership?.companyRef) return <CompanyAbsent />;
  if (!isMembershipCompanyPaymentsPermission({ membership })) return <NoAccess />;
  return (
    <TransactionHistory
      {...place}
      filters={{ companyId: membership.companyRef }}
      operation={fetchCompanyTransactionsMoneyGet}
    />
  );
}

export function PageOrganizationMembershipUserTransactionsCredits(place: Place) {
  const { userRef } = useOwnPlace(place);
  if (!userRef) return <NoAccess />;
  return (
    <TransactionHistory
      {...place}
      filters={{ organizationRef: place.organizationId, userRef }}
      operation={fetchUserTransactionsCreditsGet}
    />
  );
}

export function PageOrganizationMembershipUserTransactionsMoney(place: Place) {
  const { userRef } = useOwnPlace(place);
  if (!userRef) return <NoAccess />;
  return (
    <TransactionHistory
      {...place}
      filters={{ organizationRef: place.organizationId, userRef }}
      operation={fetchUserTransactionMoneyGet}
    />
  );
}
