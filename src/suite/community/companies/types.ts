/*
 * Describes a company as the store holds it, and the actions that bring companies and their
 * changes into the store. A company extends a plan assignment, so its plan's fields lie directly
 * on it. Most other fields are optional or may be null, and readers have to provide a fallback.
 */
import type { Fetched } from '@/store/actions';
import type { Membership, MembershipId } from '@/suite/organizations/types';
import type { AltCurrency } from '@/suite/payments/types';
import type { User } from '@/suite/people/types';
import type { PlanAssignment } from '@/suite/plans/types';
import type { MembershipRequest } from '../types';

/** Members of a location who are billed together. */
export interface Company extends PlanAssignment {
  altCurrency?: Pick<AltCurrency, 'currencyCode' | 'exchangeRate'> | null;
  altCurrencyRef?: string | null;
  /**
   * Puts a warning icon on the company's bills row.
   */
  billAutoChargeFailed?: boolean;
  billAutoPay?: boolean;
  billBalanceToPay?: number | null;
  /** Negative while bills are unpaid. */
  billBalanceTotal?: number | null;
  /**
   * May run over several lines; the search index covers it together with the email and the title.
   */
  billingAddress?: string | null;
  /** What members who don't manage the company may put on its bill. */
  billMembersCredits?: boolean;
  /**
   * Counts only while the plan's `billDeskBookingEnabled` is on too; the other `billMembers`
   * fields depend on their own counterparts in the same way.
   */
  billMembersDeskBooking?: boolean;
  billMembersEvent?: boolean;
  billMembersRoomBooking?: boolean;
  billMembersService?: boolean;
  /**
   * Decides the order of companies that share a title.
   */
  createDate?: string;
  creditsBalance?: number | null;
  creditsBalanceExpiring?: number | null;
  creditsBalancePermanent?: number | null;
  /** Gets the bills beside the company's managers. */
  email?: string | null;
  id: string;
  /**
   * The organization that the company belongs to; lists are filtered by it.
   */
  organizationRef: string;
  paymentMethod?: Membership['paymentMethod'];
  stripeCustomer?: { link: string } | null;
  title: string;
}

/**
 * The first type given to `Fetched` is what reducers read as `meta`, the second what they read as
 * `payload`. Where there is no second type, as with deleting, the reducer works from `meta` alone.
 */
export interface CompanyActions {
  FETCH_COMPANIES_GET_SUCCESS: Fetched<{ organizationRef: string }, { companies: Company[] }>;
  FETCH_COMPANIES_PLAN_ASSIGN_SUCCESS: Fetched<{ companyId: string }, { company: Company }>;
  FETCH_COMPANIES_PLAN_DEACTIVATE_SUCCESS: Fetched<{ companyId: string }>;
  FETCH_COMPANIES_PLAN_UPDATE_SUCCESS: Fetched<{ company: Company }, { company: Company }>;
  /**
   * A new company needs only its organization and a title; everything else comes with the answer.
   */
  FETCH_COMPANY_CREATE_SUCCESS: Fetched<{ company: Pick<Company, 'organizationRef' | 'title'> }, { company: Company }>;
  FETCH_COMPANY_DELETE_SUCCESS: Fetched<{ companyId: string; isDeleteMembers?: boolean }>;
  /**
   * Only the company is certain to be there; the people and requests around it may be left out.
   */
  FETCH_COMPANY_GET_SUCCESS: Fetched<
    { companyId: string },
    { company: Company; membershipRequests?: MembershipRequest[]; memberships?: Membership[]; users?: User[] }
  >;
  /**
   * Answers with memberships and no company, and the companies' reducers have no case for it: who
   * belongs to a company is kept on the membership.
   */
  FETCH_COMPANY_MEMBERSHIPS_ADD_SUCCESS: Fetched<
    { companyId: string; membershipIds: MembershipId[] },
    { memberships: Membership[] }
  >;
  FETCH_COMPANY_MEMBERSHIP_ADD_SUCCESS: Fetched<
    { companyId: string; membershipId: MembershipId },
    { membership: Membership }
  >;
  /** The payload is the company as it was sent. */
  FETCH_COMPANY_UPDATE_SUCCESS: Fetched<{ companyId: string }, { company: Company }>;
  /** The payload is the list as it was sent. */
  FETCH_COMPANY_USERS_MEMBERS_UPDATE_SUCCESS: Fetched<
    { companyId: string },
    { membershipsWithCompanyMemberPermission: Membership[] }
  >;
}
