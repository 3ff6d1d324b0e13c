/*
 * Declares the requests for companies: reading, creating, changing and deleting them, adding
 * memberships, and handling their plans. Each one names the action that carries its answer, and
 * the slices take it from there. The two requests that send a changed company stay private;
 * callers use the versions wrapped by `updating`, which also know how to load the company.
 */
import { defineMessage } from 'react-intl';
import { inList } from '@/store/creations/made';
import { dispatching, flag } from '@/store/request';
import { updating } from '@/store/updating';
import { getAssignmentSubject, hasPlan, planChange } from '@/suite/plans/rules';
import type { PlanAssignment } from '@/suite/plans/types';
import type { Company } from './types';

export const fetchCompaniesGet = dispatching('FETCH_COMPANIES_GET_SUCCESS', {
  path: '/organizations/v1.0/:organizationRef/companies',
  list: 'companies',
});

/** The company with its members, and with those whom it has invited. */
export const fetchCompanyGet = dispatching('FETCH_COMPANY_GET_SUCCESS', {
  path: '/companies/v1.0/:companyId',
  // A company that is gone is removed from the `companies` list by the id that was asked for.
  gone: ({ companyId: id }) => ({ type: 'RECORD_REMOVE', id, list: 'companies' }),
});

export const fetchCompanyCreate = dispatching('FETCH_COMPANY_CREATE_SUCCESS', {
  method: 'POST',
  path: '/companies/v1.0',
  body: ({ company }) => ({ company }),
  creates: {
    name: 'company',
    label: defineMessage({ defaultMessage: 'Company' }),
    find: inList((company) => fetchCompaniesGet({ organizationRef: company.organizationRef }), 'companies', ['title']),
  },
});

/** A field that is left out is gone. */
const sendCompany = dispatching('FETCH_COMPANY_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/companies/v1.0/:company.id',
  body: ({ company }: { company: Company }) => ({ company }),
  // The reducer finds the company to replace by this id, so it has to be given along with the
  // action.
  meta: ({ company }) => ({ companyId: company.id }),
  sent: ({ company }) => ({ company }),
});

const sendCompanyPlan = dispatching('FETCH_COMPANIES_PLAN_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/companies/v1.1/:company.id/plan',
  body: ({ company }) => ({ company }),
});

/**
 * A PUT here drops what it leaves out, so an edit needs the whole company and not just the changed
 * fields; that is why the loading request is handed over beside the sending one.
 */
export const fetchCompanyUpdate = updating('company', fetchCompanyGet, sendCompany);
/**
 * Works like the update above but sends to the plan's own path, with `planChange` as a further
 * rule for the edit.
 */
export const fetchCompanyPlanUpdate = updating('company', fetchCompanyGet, sendCompanyPlan, planChange);

/** Its members stay in the location, unless they are to go with it. */
export const fetchCompanyDelete = dispatching('FETCH_COMPANY_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/companies/v1.0/:companyId',
  // Without the wish to delete members the parameter is undefined rather than false.
  query: ({ isDeleteMembers }) => ({ isDeleteMembers: isDeleteMembers ? flag : undefined }),
  answer: 'ignored',
});

export const fetchCompanyMembershipAdd = dispatching('FETCH_COMPANY_MEMBERSHIP_ADD_SUCCESS', {
  method: 'POST',
  path: '/companies/v1.1/:companyId/memberships/:membershipId',
  // The path already names both the company and the membership, so nothing is left to send.
  body: () => undefined,
});

export const fetchCompanyMembershipsAdd = dispatching('FETCH_COMPANY_MEMBERSHIPS_ADD_SUCCESS', {
  method: 'PUT',
  path: '/companies/v1.1/:companyId/memberships',
  body: ({ membershipIds }) => ({ membershipIds }),
});

/** A template's plan comes with its `planRef`, one made for this company with a period instead. */
export const fetchCompanyPlanAssign = dispatching('FETCH_COMPANIES_PLAN_ASSIGN_SUCCESS', {
  method: 'POST',
  path: '/companies/v1.0/:companyId/plan/assign',
  // The company's id is already in the path and is taken out of the body, and the credits change
  // their name. `{ companyId: 'a', planRef: 'p', planCredits: 10 }` is sent as `{ planRef: 'p',
  // planCreditsAmount: 10 }`.
  body: ({ companyId: _, planCredits, ...plan }: PlanAssignment & { companyId: string }) => ({
    ...plan,
    planCreditsAmount: planCredits,
  }),
  meta: ({ companyId }) => ({ companyId }),
  creates: {
    name: 'companyPlan',
    subject: getAssignmentSubject,
    isUnique: true,
    label: defineMessage({ defaultMessage: 'Plan' }),
    // Tells whether the plan has already been assigned, by loading the company and comparing its
    // plan with the one asked for.
    find:
      ({ companyId, ...plan }) =>
      async (dispatch) => {
        const { company } = await dispatch(fetchCompanyGet({ companyId }));
        // A match has the shape of the request's own answer, a payload with the company; an empty
        // list means that the plan isn't there.
        return hasPlan(company, plan) ? [{ payload: { company } }] : [];
      },
  },
});

export const fetchCompanyPlanDeactivate = dispatching('FETCH_COMPANIES_PLAN_DEACTIVATE_SUCCESS', {
  method: 'DELETE',
  path: '/companies/v1.0/:companyId/plan',
  answer: 'ignored',
});
