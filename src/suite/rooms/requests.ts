/*
 * Requests that list, read, create, change, delete and translate rooms. The success types named
 * here are the same ones that the rooms reducers and `RoomActions` are keyed by, so a rename has
 * to reach all three places.
 */
import { defineMessage } from 'react-intl';
import { inList } from '@/store/creations/made';
import { dispatching, plain } from '@/store/request';
import { updating } from '@/store/updating';

export const fetchRoomsGet = dispatching('FETCH_ROOMS_GET_SUCCESS', {
  path: '/organizations/v1.0/:organizationId/rooms',
  list: 'rooms',
});

export const fetchRoomGet = dispatching('FETCH_ROOM_GET_SUCCESS', {
  path: '/rooms/v1.0/:roomId',
  // The id is taken from the request's own parameter and renamed, because the action carries it as
  // `id`.
  gone: ({ roomId: id }) => ({ type: 'RECORD_REMOVE', id, list: 'rooms' }),
});

export const fetchRoomCreate = dispatching('FETCH_ROOM_CREATE_SUCCESS', {
  method: 'POST',
  path: '/rooms/v1.0',
  body: ({ room }) => ({ room }),
  creates: {
    name: 'room',
    label: defineMessage({ defaultMessage: 'Room' }),
    find: inList((room) => fetchRoomsGet({ organizationId: room.organizationRef }), 'rooms', ['title']),
  },
});

const sendRoom = dispatching('FETCH_ROOM_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/rooms/v1.0/:roomId',
  body: ({ room }) => ({ room }),
});

/**
 * `sendRoom` isn't exported, so other modules reach the PUT only through this pairing with the
 * read.
 */
export const fetchRoomUpdate = updating('room', fetchRoomGet, sendRoom, { related: { imageKey: ['imageUrl'] } });

export const fetchRoomDelete = dispatching('FETCH_ROOM_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/rooms/v1.0/:roomId',
  answer: 'ignored',
});

/** What the room says of itself, in another language. */
export const fetchRoomTranslation = plain({
  path: '/rooms/v1.0/:roomId/translation',
  query: ({ locale }: { locale: string }) => ({ locale }),
  answer: ({ text }: { text: string }) => ({ text }),
});
