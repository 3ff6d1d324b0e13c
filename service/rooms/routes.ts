/*
 * Serves the rooms of a location and holds the lookups that bookings and the door display share.
 * Rooms are stored with their list prices; present adds the viewer's own price to a copy on the
 * way out. Reading is possible without signing in, except for the translation, and writing is for
 * administrators of the room's location.
 */
import { randomUUID } from 'node:crypto';
import type { User } from '@/suite/people/types';
import type { Room, RoomDraft } from '@/suite/rooms/types';
import type { Data } from '../data';
import { findById, removeById, removeWhere } from '../lists';
import { getListPrice, getPrice, type Offer } from '../payments/prices';
import { allow, findForAdmin, isAdmin } from '../rights';
import { openRoute, route } from '../router';

const missing = 'EXCEPTION_PROPERTY_NOT_FOUND';

export const findRoom = (data: Data, id: string) => findById(data.rooms, id, missing);

/**
 * The list prices are taken out of the room, and getListPrice works out the offer from them and
 * the remaining fields. What one person pays is left to getPrice.
 */
export function getRoomOffer(data: Data, id: string): Offer {
  const { priceCredits, priceMoney, ...room } = findRoom(data, id);
  const price = getListPrice(room, { credits: priceCredits, money: priceMoney });
  return { area: 'rooms', organizationRef: room.organizationRef, price };
}

/**
 * The discounted price depends on who asks, so it is worked out for each answer and not written to
 * the stored room.
 */
const present = (data: Data, room: Room, user: User | undefined): Room => ({
  ...room,
  moneyPriceDiscounted: getPrice(data, getRoomOffer(data, room.id), user?.id).money,
});

/** An uploaded picture is named by its key; a room that comes without one has none any more. */
const withPicture = <Draft extends RoomDraft>(room: Draft): Draft => ({
  ...room,
  imageKey: room.imageKey,
  imageUrl: room.imageKey ? `/storage/${room.imageKey}` : room.imageUrl,
});

type Private = Pick<Room, 'companyIds' | 'isPrivate' | 'organizationRef'>;

/** A private room or desk is for the members of its companies. */
export function canSeePrivate(
  { companyIds, isPrivate, organizationRef }: Private,
  data: Data,
  user: User | undefined,
): boolean {
  // Without a user no membership matches, so somebody who isn't signed in sees just the rooms that
  // aren't private.
  const own = data.memberships.find(
    (membership) => membership.userRef === user?.id && membership.organizationRef === organizationRef,
  );
  // A member without a company, or a private room that lists no companies, ends in false;
  // administrators of the location pass before that is looked at.
  return (
    !isPrivate ||
    own?.roleType === 'ADMIN_ROLE_TYPE' ||
    Boolean(own?.companyRef && companyIds?.includes(own.companyRef))
  );
}

export const roomRoutes = [
  openRoute('GET', '/organizations/v1.0/:organizationId/rooms', ({ data, params, user }) => ({
    rooms: data.rooms
      .filter((room) => room.organizationRef === params.organizationId && canSeePrivate(room, data, user))
      .map((room) => present(data, room, user)),
  })),
  openRoute('GET', '/rooms/v1.0/:roomId', ({ data, params, user }) => ({
    room: present(data, findRoom(data, params.roomId), user),
  })),
  route('POST', '/rooms/v1.0', ({ body, data, user }) => {
    const { room: draft } = body<{ room: RoomDraft }>();
    allow(isAdmin(data, user, draft.organizationRef));
    // The id and the date come last, so they replace any that were sent with the draft.
    const room: Room = { ...withPicture(draft), createDate: new Date().toISOString(), id: randomUUID() };
    data.rooms.push(room);
    return { room: present(data, room, user) };
  }),
  route('PUT', '/rooms/v1.0/:roomId', ({ body, data, params, user }) => {
    // The right is checked against the stored room's location, before the body is applied.
    const room = findForAdmin(data, user, data.rooms, params.roomId, missing);
    // Fields missing from the body keep their old values. The picture key is the exception:
    // withPicture always sets it, if need be to undefined, which clears the old one.
    return { room: present(data, Object.assign(room, withPicture(body<{ room: Room }>().room)), user) };
  }),
  route('DELETE', '/rooms/v1.0/:roomId', ({ data, params, user }) => {
    const { id } = findForAdmin(data, user, data.rooms, params.roomId, missing);
    removeById(data.rooms, id);
    // The room's bookings go with it, as changing one later would look up a room that is gone.
    removeWhere(data.roomBookings, ({ roomRef }) => roomRef === id);
  }),
  route('GET', '/rooms/v1.0/:roomId/translation', ({ data, params, query }) => ({
    text: `[${query.get('locale')}] ${findRoom(data, params.roomId).description}`,
  })),
  openRoute('GET', '/rooms/v1.0/:roomId/link', ({ data, params, url }) => {
    const { id, organizationRef } = findRoom(data, params.roomId);
    return { dynamicLink: { shortLink: `${url.origin}/suite/organizations/${organizationRef}/rooms/${id}` } };
  }),
];
