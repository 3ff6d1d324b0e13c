import type { CommunityUser } from '@/suite/community/selectors';
import type { User } from '@/suite/people/types';
import type { RoomBookingAttendee } from '../types';

/** Nothing for whoever has none, or isn't known yet. */
export const getCompanyId = (people: readonly CommunityUser[], userId: string | undefined) =>
  people.find(({ id }) => id === userId)?.membership.companyRef ?? undefined;

/** Whom the owner of a booking can invite: the people of their company, and whoever is invited already. */
export function getInviteeCandidates(
  people: readonly CommunityUser[],
  ownerId: string | undefined,
  attendees: readonly RoomBookingAttendee[] = [],
): User[] {
  const companyId = getCompanyId(people, ownerId);
  const colleagues = companyId
    ? people.filter(({ id, membership }) => membership.companyRef === companyId && id !== ownerId)
    : [];
  const invited = attendees.map(({ user }) => user).filter(({ id }) => colleagues.every((user) => user.id !== id));
  return [...colleagues, ...invited];
}
