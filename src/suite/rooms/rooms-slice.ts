/*
 * Keeps the stored rooms in step with finished requests: single rooms are added or replaced, a
 * list is merged under its organization, and deletions take out one room or all those of an
 * organization.
 */
import { addOrReplaceInPlace, removeById, removeWhere, stableScopedMerge } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import type { Room } from './types';

const setRoom = (rooms: Room[], { payload }: { payload: { room: Room } }) => addOrReplaceInPlace(rooms, payload.room);

export const roomsReducers = entitySlice<{ rooms: Room[] }>('rooms', {
  FETCH_ROOMS_GET_SUCCESS: (rooms, { meta, payload }) =>
    stableScopedMerge(rooms, payload.rooms, { organizationRef: meta.organizationId }),
  FETCH_ROOM_CREATE_SUCCESS: setRoom,
  FETCH_ROOM_GET_SUCCESS: setRoom,
  FETCH_ROOM_UPDATE_SUCCESS: setRoom,
  // The id comes from `meta`, as this action is typed without a room in its answer.
  FETCH_ROOM_DELETE_SUCCESS: (rooms, { meta }) => removeById(rooms, meta.roomId),
  FETCH_ORGANIZATION_DELETE_SUCCESS: (rooms, { meta }) => removeWhere(rooms, { organizationRef: meta.organizationId }),
});
