import { randomUUID } from 'node:crypto';
import type { User } from '../../src/suite/people/types';
import type { Room, RoomDraft } from '../../src/suite/rooms/types';
import type { Data } from '../data';
import { findById, removeById, removeWhere, updateById } from '../lists';
import type { Offer } from '../payments/options';
import { openRoute, route } from '../router';

export const findRoom = (data: Data, id: string) => findById(data.rooms, id, 'EXCEPTION_PROPERTY_NOT_FOUND');

export function getRoomOffer(data: Data, id: string): Offer {
  const { isCreditsEnabled, isMoneyEnabled, moneyPriceDiscounted, organizationRef, priceCredits } = findRoom(data, id);
  return {
    billedBy: 'billMembersRoomBooking',
    organizationRef,
    price: { credits: isCreditsEnabled ? priceCredits : null, money: isMoneyEnabled ? moneyPriceDiscounted : null },
  };
}

/** An uploaded picture is named by its key; a room that comes without one has none any more. */
const withPicture = <Draft extends RoomDraft>(room: Draft): Draft => ({
  ...room,
  imageKey: room.imageKey,
  imageUrl: room.imageKey ? `/storage/${room.imageKey}` : room.imageUrl,
  moneyPriceDiscounted: room.isMoneyEnabled ? room.priceMoney : null,
});

type Private = Pick<Room, 'companyIds' | 'isPrivate' | 'organizationRef'>;

/** A private room or desk is for the members of its companies. */
export function canSeePrivate(
  { companyIds, isPrivate, organizationRef }: Private,
  data: Data,
  user: User | undefined,
): boolean {
  const own = data.memberships.find(
    (membership) => membership.userRef === user?.id && membership.organizationRef === organizationRef,
  );
  return (
    !isPrivate ||
    own?.roleType === 'ADMIN_ROLE_TYPE' ||
    Boolean(own?.companyRef && companyIds?.includes(own.companyRef))
  );
}

export const roomRoutes = [
  openRoute('GET', '/organizations/v1.0/:organizationId/rooms', ({ data, params, user }) => ({
    rooms: data.rooms.filter(
      (room) => room.organizationRef === params.organizationId && canSeePrivate(room, data, user),
    ),
  })),
  openRoute('GET', '/rooms/v1.0/:roomId', ({ data, params }) => ({ room: findRoom(data, params.roomId) })),
  route('POST', '/rooms/v1.0', ({ body, data }) => {
    const { room: draft } = body<{ room: RoomDraft }>();
    const room: Room = { ...withPicture(draft), createDate: new Date().toISOString(), id: randomUUID() };
    data.rooms.push(room);
    return { room };
  }),
  route('PUT', '/rooms/v1.0/:roomId', ({ body, data, params }) => {
    const { room } = body<{ room: Room }>();
    return { room: updateById(data.rooms, params.roomId, withPicture(room), 'EXCEPTION_PROPERTY_NOT_FOUND') };
  }),
  route('DELETE', '/rooms/v1.0/:roomId', ({ data, params }) => {
    findRoom(data, params.roomId);
    removeById(data.rooms, params.roomId);
    removeWhere(data.roomBookings, ({ roomRef }) => roomRef === params.roomId);
  }),
  route('GET', '/rooms/v1.0/:roomId/translation', ({ data, params, query }) => ({
    text: `[${query.get('locale')}] ${findRoom(data, params.roomId).description}`,
  })),
  openRoute('GET', '/rooms/v1.0/:roomId/link', ({ data, params, url }) => {
    const { id, organizationRef } = findRoom(data, params.roomId);
    return { dynamicLink: { shortLink: `${url.origin}/suite/organizations/${organizationRef}/rooms/${id}` } };
  }),
];
