import { createAppSelector, type RootState } from '@/store/store';
import {
  createSelectorByOrganizationId,
  getHasFeatureAccess,
  getMembershipByOrganizationIdAndUserId,
} from '@/suite/organizations/selectors';
import { parseDateToTimestamp } from '@/utils/dates';
import { compareTexts } from '@/utils/search';
import { hasBookableAccess } from './rules';
import type { Room } from './types';

/** Rooms or desks by title; of two with the same title the newer one comes first. */
export const getSortedBookables = <Item extends Pick<Room, 'createDate' | 'title'>>(items: readonly Item[]): Item[] =>
  [...items].sort(
    (first, second) =>
      compareTexts(first.title, second.title) ||
      (parseDateToTimestamp(second.createDate) ?? 0) - (parseDateToTimestamp(first.createDate) ?? 0),
  );

export const getRoomById = (state: RootState, roomId: string): Room | undefined =>
  state.roomsReducers.rooms.find(({ id }) => id === roomId);

/** Whether the signed-in person, or a visitor whom nobody knows, may see and book a room. */
export function getHasRoomAccess(state: RootState, organizationId: string, roomId: string): boolean {
  const room = getRoomById(state, roomId);
  const membership = getMembershipByOrganizationIdAndUserId(state, organizationId);
  return (
    room !== undefined && getHasFeatureAccess(state, organizationId, 'rooms') && hasBookableAccess(membership, room)
  );
}

/** Every room of a location that the app knows of, for administrators' lists. */
export const getRoomsAllByOrganizationId = createSelectorByOrganizationId(
  ({ roomsReducers }) => roomsReducers.rooms,
  getSortedBookables,
);

/** The rooms that the signed-in person, or a visitor whom nobody knows, may see and book. */
export const getRoomsByOrganizationId = createAppSelector(
  [
    getRoomsAllByOrganizationId,
    (state, organizationId: string) => getMembershipByOrganizationIdAndUserId(state, organizationId),
  ],
  (rooms, membership) => rooms.filter((room) => hasBookableAccess(membership, room)),
);
