/*
 * Runs getDeskBookingPermissions against a fixed clock, for an owner, another member, someone
 * signed out and an administrator, on days around that moment. Each row is checked twice, first
 * with a booking paid in personal credits and then with one paid externally, where mayDelete alone
 * may differ.
 */
import type { MembershipOrNetworkMembership } from '@/suite/organizations/types';
import { createOrganization } from '@/test/createOrganization';
import type { DeskBooking } from '../types';
import { getDeskBookingPermissions } from './rules';

/**
 * Fixed so that the rows keep their meaning: 2026-10-21 is still ahead, 2026-10-20 has begun and
 * 2026-10-19 is over.
 */
const now = Date.parse('2026-10-20T08:30:00Z');
const member = { roleType: 'MEMBER_ROLE_TYPE' } as MembershipOrNetworkMembership;
const admin = { roleType: 'ADMIN_ROLE_TYPE' } as MembershipOrNetworkMembership;

test.each([
  ['the owner', member, 'leo', '2026-10-21', { mayDelete: true, mayMove: true, maySeePayment: true }],
  ['the owner', member, 'leo', '2026-10-20', { mayDelete: true, mayMove: false, maySeePayment: true }],
  ['another member', member, 'mei', '2026-10-21', { mayDelete: false, mayMove: false, maySeePayment: false }],
  ['nobody', undefined, undefined, '2026-10-21', { mayDelete: false, mayMove: false, maySeePayment: false }],
  ['an administrator', admin, 'nora', '2026-10-20', { mayDelete: true, mayMove: true, maySeePayment: true }],
  ['an administrator', admin, 'nora', '2026-10-19', { mayDelete: true, mayMove: false, maySeePayment: true }],
])('on October 20, %s (%j, %s) of seats on %s', (_, membership, userRef, date, permissions) => {
  const booking = { date, paymentType: 'PAYMENT_TYPE_CREDITS_PERSONAL', userRefOwner: 'leo' } as DeskBooking;
  expect(getDeskBookingPermissions(booking, createOrganization(), { membership, now, userRef })).toEqual(permissions);
  // External payment takes the right to delete from the owner: leo's rows go from true to false,
  // while nora's stay true.
  const mayDelete = membership === admin;
  const outside = { ...booking, paymentType: 'PAYMENT_TYPE_EXTERNAL' } as const;
  expect(getDeskBookingPermissions(outside, createOrganization(), { membership, now, userRef })).toEqual({
    ...permissions,
    mayDelete,
  });
});
