/*
 * Keeps the list of memberships in step with what the service answers. Each action type maps to a
 * function that takes the held list and the action and returns the next list, mostly through the
 * shared merge helpers. Answers about one membership add or change a row, while lists are applied
 * within a scope of person, location or company, so that rows outside it stay. When a company is
 * loaded, its members are first moved in and out, and then the rows of the answer are merged over
 * the result.
 */
import {
  addOrReplace,
  addOrReplaceInPlace,
  mergeById,
  patchWhere,
  removeWhere,
  replaceInPlace,
  scopedMerge,
  scopedReplace,
} from '@/store/merge';
import { KEEP_OWN } from '@/store/session';
import { entitySlice } from '@/store/slices/entity-slice';
import { endedPlan, getCreditBalances } from './plan-owner';
import type { Membership, MembershipId } from './types';

/** Memberships are numbered, while paths and transactions name them by texts. */
const hasId = (id: MembershipId | null | undefined) => (membership: Membership) => String(membership.id) === String(id);

const setMembership = (memberships: Membership[], { payload }: { payload: { membership: Membership } }) =>
  addOrReplace(memberships, payload.membership);

const addMemberships = (memberships: Membership[], { payload }: { payload: { memberships: Membership[] } }) =>
  mergeById(memberships, payload.memberships);

/**
 * Unlike `setMembership`, this is for changes to a membership that is already held, which keeps
 * its position in the list.
 */
const updateMembership = (memberships: Membership[], { payload }: { payload: { membership: Membership } }) =>
  replaceInPlace(memberships, payload.membership);

/** Whoever stays in the company keeps their part in it; newcomers start as plain members, and so does who has left. */
function setCompanyMembers(memberships: Membership[], members: Membership[] | undefined, companyId: string) {
  // A missing list means that nothing is known and changes nothing; an empty one means that the
  // company has no members, and everybody held in it is taken out.
  if (!members) return memberships;
  const memberIds = new Set(members.map(({ id }) => id));
  // The two sides differ just for those who come or go: saved but not yet in the company, or in it
  // but no longer saved. Patching all saved members instead would demote the company's managers to
  // plain members.
  return patchWhere(
    memberships,
    ({ companyRef, id }) => memberIds.has(id) !== (companyRef === companyId),
    ({ id }): Partial<Membership> => ({
      companyPermission: 'USER_TEAM_MEMBER',
      companyRef: memberIds.has(id) ? companyId : null,
    }),
  );
}

function setSupportManagers(memberships: Membership[], managers: Membership[] | undefined, organizationId: string) {
  // As with companies, a missing list changes nothing, while an empty one clears the flag
  // throughout the location.
  if (!managers) return memberships;
  const managerIds = new Set(managers.map(({ id }) => id));
  // Members of this location are matched whether saved or not, so the flag is also taken from
  // those who were left out. With 1 saved at A, 1 becomes true, 2 at A becomes false, and 3 at B
  // isn't matched.
  return patchWhere(
    memberships,
    ({ id, organizationRef }) => managerIds.has(id) || organizationRef === organizationId,
    ({ id }) => ({ isSupportManager: managerIds.has(id) }),
  );
}

export const membershipsReducers = entitySlice<{ memberships: Membership[] }>('memberships', {
  FETCH_COMPANY_MEMBERSHIP_ADD_SUCCESS: setMembership,
  FETCH_MEMBERSHIP_GET_SUCCESS: setMembership,
  FETCH_MEMBERSHIP_INVITE_SUCCESS: setMembership,
  FETCH_MEMBERSHIP_REQUEST_APPROVE_SUCCESS: setMembership,
  FETCH_ORGANIZATION_ADD_ADMIN_SUCCESS: setMembership,
  FETCH_ORGANIZATION_CREATE_SUCCESS: setMembership,
  FETCH_MEMBERSHIP_PLAN_UPDATE_SUCCESS: updateMembership,
  FETCH_MEMBERSHIP_UPDATE_SUCCESS: updateMembership,
  FETCH_MEMBERSHIP_PLAN_ASSIGN_SUCCESS: (memberships, { payload }) =>
    addOrReplaceInPlace(memberships, payload.membership),
  // The action brings only an id and no new row, so the held membership is patched to one whose
  // plan has ended.
  FETCH_MEMBERSHIP_PLAN_DEACTIVATE_SUCCESS: (memberships, { meta }) =>
    patchWhere(memberships, hasId(meta.membershipId), endedPlan),
  FETCH_MEMBERSHIP_REMOVE_SUCCESS: (memberships, { meta }) => removeWhere(memberships, hasId(meta.membershipId)),
  // This action carries the id on itself, not in `meta`.
  MEMBERSHIP_REMOVE: (memberships, { membershipId }) => removeWhere(memberships, hasId(membershipId)),

  // Drops the memberships of everybody but the person whom the action names.
  [KEEP_OWN]: (memberships, own) => removeWhere(memberships, ({ userRef }) => userRef !== own.userRef),
  FETCH_ORGANIZATIONS_GET_SUCCESS: (memberships, { meta, payload }) =>
    scopedReplace(memberships, payload.memberships, { userRef: meta.userRef }),
  FETCH_USER_GET_SUCCESS: (memberships, { meta, payload }) =>
    scopedReplace(memberships, payload.memberships, { userRef: meta.userRef }),
  // The scope needs both references: by location alone it would cover the other members held
  // there, by person alone their memberships elsewhere.
  FETCH_ORGANIZATION_GET_SUCCESS: (memberships, { meta, payload }) =>
    scopedMerge(memberships, payload.memberships, { organizationRef: meta.organizationId, userRef: meta.userRef }),
  FETCH_ORGANIZATION_MEMBERSHIPS_GET_SUCCESS: (memberships, { meta, payload }) =>
    scopedReplace(memberships, payload.memberships, { organizationRef: meta.organizationId }),
  FETCH_ORGANIZATION_DELETE_SUCCESS: (memberships, { meta }) =>
    removeWhere(memberships, { organizationRef: meta.organizationId }),
  // Whoever isn't among the company's members any more has left it.
  FETCH_COMPANY_GET_SUCCESS: (memberships, { meta, payload }) =>
    mergeById(setCompanyMembers(memberships, payload.memberships, meta.companyId), payload.memberships),
  FETCH_COMPANY_MEMBERSHIPS_ADD_SUCCESS: addMemberships,

  // Members either go with the company or stay at the location without one, back to plain members.
  FETCH_COMPANY_DELETE_SUCCESS: (memberships, { meta: { companyId, isDeleteMembers } }) =>
    isDeleteMembers
      ? removeWhere(memberships, { companyRef: companyId })
      : patchWhere(memberships, { companyRef: companyId }, { companyPermission: 'USER_TEAM_MEMBER', companyRef: null }),
  FETCH_COMPANY_USERS_MEMBERS_UPDATE_SUCCESS: (memberships, { meta, payload }) =>
    setCompanyMembers(memberships, payload.membershipsWithCompanyMemberPermission, meta.companyId),
  FETCH_ORGANIZATION_SUPPORT_MANAGERS_UPDATE_SUCCESS: (memberships, { meta, payload }) =>
    setSupportManagers(memberships, payload.membershipsWithSupportManagerPermission, meta.organizationId),
  // The owner's id comes as a text, '7' for membership 7, hence `hasId`. An answer without a
  // credit transaction leaves the list as it is.
  FETCH_USER_POINT_TRANSACTION_CREATE_SUCCESS: (memberships, { payload: { transactionCredits } }) =>
    transactionCredits
      ? patchWhere(memberships, hasId(transactionCredits.membershipRefOwner), getCreditBalances(transactionCredits))
      : memberships,
});
