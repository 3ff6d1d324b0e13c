/*
 * Binds each history page to its request and to the filters that say whose history it is. The
 * community pages pass on the ids they get as props. The membership pages work out the person or
 * the company themselves, through OwnHistory and CompanyHistory, and the latter may answer with
 * another screen instead of a history. They all end in TransactionHistory, which does the loading
 * and the drawing.
 */
import { useAppSelector } from '@/store/store';
import { NoAccess } from '@/suite/account/NoAccess';
import { CompanyAbsent } from '@/suite/community/companies/CompanyAbsent';
import { isMembershipCompanyPaymentsPermission } from '@/suite/organizations/membership-rules';
import { getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import { useUserRef } from '@/suite/people/useUserRef';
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

interface CompanyPlace extends Place {
  companyId: string;
}

/**
 * A company is found by companyId alone; organizationId still goes along for the emoji and for the
 * modal.
 */
export const PageOrganizationCommunityCompanyTransactionsCredits = ({ companyId, organizationId }: CompanyPlace) => (
  <TransactionHistory
    filters={{ companyId }}
    operation={fetchCompanyTransactionsCreditsGet}
    organizationId={organizationId}
  />
);

export const PageOrganizationCommunityCompanyTransactionsMoney = ({ companyId, organizationId }: CompanyPlace) => (
  <TransactionHistory
    filters={{ companyId }}
    operation={fetchCompanyTransactionsMoneyGet}
    organizationId={organizationId}
  />
);

interface MemberPlace extends Place {
  /**
   * Whose history it is; not necessarily the person who is signed in.
   */
  userSelectedId: string;
}

/**
 * Unlike a company, a person is asked for together with the organization, so the filters name
 * both.
 */
export const PageOrganizationCommunityUserTransactionsCredits = ({ organizationId, userSelectedId }: MemberPlace) => (
  <TransactionHistory
    filters={{ organizationRef: organizationId, userRef: userSelectedId }}
    operation={fetchUserTransactionsCreditsGet}
    organizationId={organizationId}
  />
);

export const PageOrganizationCommunityUserTransactionsMoney = ({ organizationId, userSelectedId }: MemberPlace) => (
  <TransactionHistory
    filters={{ organizationRef: organizationId, userRef: userSelectedId }}
    operation={fetchUserTransactionMoneyGet}
    organizationId={organizationId}
  />
);

interface CompanyHistoryProps extends Place {
  /**
   * Left out means false: the history is then open to whoever has a company in this organization.
   */
  isForManagers?: boolean;
  /**
   * The type of the credits request stands for both, so the money request must keep parameters and
   * a result that fit it.
   */
  operation: typeof fetchCompanyTransactionsCreditsGet;
}

/** Of the signed-in person's company. */
function CompanyHistory({ isForManagers = false, operation, organizationId }: CompanyHistoryProps) {
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  // Comes first, because without a company there are no payments to have a permission for. A
  // missing membership and one without a company end the same way.
  if (!membership?.companyRef) return <CompanyAbsent />;
  // TransactionHistory is mounted after both checks, so somebody turned away here doesn't set off
  // its loading.
  if (isForManagers && !isMembershipCompanyPaymentsPermission({ membership })) return <NoAccess />;
  return (
    <TransactionHistory
      filters={{ companyId: membership.companyRef }}
      operation={operation}
      organizationId={organizationId}
    />
  );
}

export const PageOrganizationMembershipCompanyTransactionsCredits = (place: Place) => (
  <CompanyHistory {...place} operation={fetchCompanyTransactionsCreditsGet} />
);

/**
 * The flag makes the difference to the page above: a member without the payments permission can
 * see the company's credits but not its money.
 */
export const PageOrganizationMembershipCompanyTransactionsMoney = (place: Place) => (
  <CompanyHistory {...place} isForManagers operation={fetchCompanyTransactionsMoneyGet} />
);

interface OwnHistoryProps extends Place {
  /**
   * As in CompanyHistoryProps, one type serves the credits and the money request.
   */
  operation: typeof fetchUserTransactionsCreditsGet;
}

function OwnHistory({ operation, organizationId }: OwnHistoryProps) {
  // Takes the place of userSelectedId on the community pages; the filters are otherwise the same.
  const userRef = useUserRef();
  return (
    <TransactionHistory
      filters={{ organizationRef: organizationId, userRef }}
      operation={operation}
      organizationId={organizationId}
    />
  );
}

export const PageOrganizationMembershipUserTransactionsCredits = (place: Place) => (
  <OwnHistory {...place} operation={fetchUserTransactionsCreditsGet} />
);

export const PageOrganizationMembershipUserTransactionsMoney = (place: Place) => (
  <OwnHistory {...place} operation={fetchUserTransactionMoneyGet} />
);
