/*
 * Feeds actions to the memberships reducer and compares the whole list that comes out, so rows
 * that should stay as they were are checked along with those that change. The cases cover credit
 * balances, company membership, support managers and the answer about a single location.
 */
import type { Action } from '@/store/actions';
import { membershipsReducers } from './memberships-slice';
import type { Membership } from './types';

/**
 * The user's reference follows from the id, so `join(1)` belongs to `U1`; a test that needs a
 * second membership of the same person has to pass `userRef` itself.
 */
const join = (id: number, fields: Partial<Membership> = {}): Membership => ({
  id,
  networkRef: 'N',
  organizationRef: 'A',
  roleType: 'MEMBER_ROLE_TYPE',
  userRef: `U${id}`,
  ...fields,
});

/**
 * Actions run in turn, each on the list that the one before it left.
 */
const reduce = (memberships: Membership[], ...actions: Partial<Action>[]) =>
  actions.reduce((state, action) => membershipsReducers(state, { type: '', ...action }), { memberships }).memberships;

test('credits given and taken change the balances of the member whom the transaction names by a text', () => {
  const transfer = (type: string, amount: number) =>
    ({
      type: 'FETCH_USER_POINT_TRANSACTION_CREATE_SUCCESS',
      payload: { transactionCredits: { amount, membershipRefOwner: '7', type } },
    }) as Partial<Action>;
  // The total takes in all three amounts, 5 - 3 + 10 = 12, while the first two also go to the
  // expiring and the permanent balance. Member 7 starts without balances, which count as zero.
  expect(
    reduce(
      [join(7), join(8)],
      transfer('TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_EXPIRING', 5),
      transfer('TRANSACTION_CREDITS_TYPE_CHARGE_ADMIN_PERMANENT', -3),
      transfer('TRANSACTION_CREDITS_TYPE_PURCHASE_ALLOCATION', 10),
    ),
  ).toEqual([join(7, { creditsBalance: 12, creditsBalanceExpiring: 5, creditsBalancePermanent: -3 }), join(8)]);
});

test('saving a company’s members moves people in and out and leaves its managers in charge', () => {
  const manager = join(1, { companyPermission: 'USER_TEAM_ADMIN', companyRef: 'C' });
  const leaving = join(2, { companyPermission: 'USER_TEAM_ADMIN', companyRef: 'C' });
  const coming = join(3, { companyPermission: 'USER_TEAM_ADMIN', companyRef: 'D' });
  const other = join(4, { companyPermission: 'USER_TEAM_ADMIN', companyRef: 'D' });
  // With 1 and 3 saved for company C, 1 was there already and keeps its permission, 2 goes out,
  // and 3 moves over from D as a plain member although it managed D. Number 4 is neither in C nor
  // saved, so nothing touches it.
  expect(
    reduce([manager, leaving, coming, other], {
      type: 'FETCH_COMPANY_USERS_MEMBERS_UPDATE_SUCCESS',
      meta: { companyId: 'C' },
      payload: { membershipsWithCompanyMemberPermission: [manager, coming] },
    }),
  ).toEqual([
    manager,
    join(2, { companyPermission: 'USER_TEAM_MEMBER', companyRef: null }),
    join(3, { companyPermission: 'USER_TEAM_MEMBER', companyRef: 'C' }),
    other,
  ]);
});

test('whoever has left a company since it was last loaded is no longer in it', () => {
  const manager = join(1, { companyPermission: 'USER_TEAM_ADMIN', companyRef: 'C' });
  const colleague = join(2, { companyRef: 'C' });
  const other = join(3, { companyRef: 'D' });
  // The answer names the manager alone, so the colleague held under C loses the company, while the
  // member of D is left as is.
  expect(
    reduce([colleague, other, manager], {
      type: 'FETCH_COMPANY_GET_SUCCESS',
      meta: { companyId: 'C' },
      payload: { company: { id: 'C' }, memberships: [manager] },
    } as Partial<Action>),
  ).toEqual([join(2, { companyPermission: 'USER_TEAM_MEMBER', companyRef: null }), other, manager]);
});

test('support managers are those who were saved, at that location only', () => {
  const elsewhere = join(3, { isSupportManager: true, organizationRef: 'B' });
  // Number 2 is turned off because it belongs to location A and wasn't saved; number 3 keeps its
  // flag because it belongs to B.
  expect(
    reduce([join(1), join(2, { isSupportManager: true }), elsewhere], {
      type: 'FETCH_ORGANIZATION_SUPPORT_MANAGERS_UPDATE_SUCCESS',
      meta: { organizationId: 'A' },
      payload: { membershipsWithSupportManagerPermission: [join(1)] },
    }),
  ).toEqual([join(1, { isSupportManager: true }), join(2, { isSupportManager: false }), elsewhere]);
});

test('a location’s answer speaks for the signed-in person’s place there and nothing else', () => {
  const mineElsewhere = join(2, { organizationRef: 'B', userRef: 'U1' });
  const others = join(3);
  const fresh = join(4, { userRef: 'U1' });
  // Only `join(1)` matches both location A and person U1, so it alone gives way to the fresh row.
  expect(
    reduce([join(1), mineElsewhere, others], {
      type: 'FETCH_ORGANIZATION_GET_SUCCESS',
      meta: { organizationId: 'A', userRef: 'U1' },
      payload: { memberships: [fresh] },
    } as Partial<Action>),
  ).toEqual([mineElsewhere, others, fresh]);
});
