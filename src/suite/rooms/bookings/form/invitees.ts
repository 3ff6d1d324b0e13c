import type { CommunityUser } from '@/suite/community/selectors';
import type { User } from '@/suite/people/types';
import type { RoomBookingAttendee } from '../types';

/** Whom the owner of a booking can invite: the people of their company, and whoever is invited already. */
export function getInviteeCandidates(
  people: readonly CommunityUser[],
  ownerId: string | undefined,
  attendees: readonly RoomBookingAttendee[] = [],
): User[] {
  const companyId = people.find(({ id }) => id === ownerId)?.company?.id;
  const colleagues = companyId ? people.filter(({ company, id }) => company?.id === companyId && id !== ownerId) : [];
  const invited = attendees.map(({ user }) => user).filter(({ id }) => colleagues.every((user) => user.id !== id));
  return [...colleagues, ...invited];
}
