/*
 * Checks who may see and book a room, and in which order rooms are listed. The access cases lay a
 * few fields over one base room and pair it with a kind of membership, or with none for a visitor.
 */
import type { MembershipOrNetworkMembership } from '@/suite/organizations/types';
import { hasBookableAccess } from './rules';
import { getSortedBookables } from './selectors';
import type { Room } from './types';

/**
 * With nothing laid over it, this room is for members and not private, so each case names only
 * what differs.
 */
const room: Room = {
  bookingStepMinutes: 15,
  id: 'room',
  maximumTime: 60,
  minimumTime: 15,
  organizationRef: 'house',
  title: 'Room',
  visibilityType: 'members',
};
const member = { companyRef: 'kiln', roleType: 'MEMBER_ROLE_TYPE' } as MembershipOrNetworkMembership;
/**
 * Without a company the private room stays closed, whatever `companyIds` holds.
 */
const loner = { companyRef: null, roleType: 'MEMBER_ROLE_TYPE' } as MembershipOrNetworkMembership;
/**
 * Has no company at all, so the last access case passes by the role alone.
 */
const admin = { roleType: 'ADMIN_ROLE_TYPE' } as MembershipOrNetworkMembership;
const neighbour = { roleType: 'MEMBER_NETWORK_ROLE_TYPE' } as MembershipOrNetworkMembership;

test.each<[string, Partial<Room>, MembershipOrNetworkMembership | undefined, boolean]>([
  ['a member a room for members', {}, member, true],
  ['a neighbour a room for members', {}, neighbour, false],
  ['a visitor a public room', { visibilityType: 'public' }, undefined, true],
  ['a visitor a private room, though public', { isPrivate: true, visibilityType: 'public' }, undefined, false],
  ['a member the private room of their company', { companyIds: ['kiln'], isPrivate: true }, member, true],
  ['a member without a company a private room', { companyIds: ['kiln'], isPrivate: true }, loner, false],
  ['an administrator a private room of nobody', { companyIds: [], isPrivate: true }, admin, true],
])('%s', (_, fields, membership, hasAccess) => {
  expect(hasBookableAccess(membership, { ...room, ...fields })).toBe(hasAccess);
});

test('rooms are listed by title, namesakes from the newest', () => {
  const rooms = [
    { ...room, createDate: '2025-01-01T00:00:00Z', id: 'old', title: 'Booth' },
    { ...room, id: 'yard', title: 'Yard' },
    { ...room, createDate: '2026-01-01T00:00:00Z', id: 'new', title: 'Booth' },
    { ...room, id: 'attic', title: 'attic' },
  ];
  // The two booths come in with 2025 first and must leave with 2026 first. Plain code unit order
  // would put 'attic' last, after 'Yard', so this also holds the comparison to ignoring case.
  expect(getSortedBookables(rooms).map(({ id }) => id)).toEqual(['attic', 'new', 'old', 'yard']);
});
