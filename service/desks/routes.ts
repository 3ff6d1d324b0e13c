import { randomUUID } from 'node:crypto';
import type { Desk, DeskDraft } from '../../src/suite/desks/types';
import type { Data } from '../data';
import { findById, removeById, removeWhere, updateById } from '../lists';
import type { Offer } from '../payments/options';
import { canSeePrivate } from '../rooms/routes';
import { openRoute, route } from '../router';

export const findDesk = (data: Data, id: string) => findById(data.desks, id, 'EXCEPTION_DESK_NOT_FOUND');

export function getDeskOffer(data: Data, id: string): Offer {
  const { creditsPrice, isCreditsEnabled, isMoneyEnabled, moneyPriceDiscounted, organizationRef } = findDesk(data, id);
  return {
    billedBy: 'billMembersDeskBooking',
    organizationRef,
    price: { credits: isCreditsEnabled ? creditsPrice : null, money: isMoneyEnabled ? moneyPriceDiscounted : null },
  };
}

/** An uploaded picture is named by its key; a desk that comes without one has none any more. */
const withPicture = <Draft extends Omit<DeskDraft, 'seats'>>(desk: Draft): Draft => ({
  ...desk,
  imageUrl: desk.imageUrl ?? (desk.imageKey ? `/storage/${desk.imageKey}` : null),
  moneyPriceDiscounted: desk.moneyPrice,
});

export const deskRoutes = [
  openRoute('GET', '/organizations/v1.0/:organizationId/desks', ({ data, params, user }) => ({
    desks: data.desks.filter(
      (desk) => desk.organizationRef === params.organizationId && canSeePrivate(desk, data, user),
    ),
  })),
  openRoute('GET', '/desks/v1.0/:deskId', ({ data, params }) => ({ desk: findDesk(data, params.deskId) })),
  route('POST', '/desks/v1.0', ({ body, data }) => {
    const { desk: draft } = body<{ desk: DeskDraft }>();
    const desk: Desk = {
      ...withPicture(draft),
      createDate: new Date().toISOString(),
      id: randomUUID(),
      seats: draft.seats.map(({ id }, index) => ({ id, number: index + 1 })),
    };
    data.desks.push(desk);
    return { desk };
  }),
  route('PUT', '/desks/v1.0/:deskId', ({ body, data, params }) => {
    const { desk } = body<{ desk: Desk }>();
    return { desk: updateById(data.desks, params.deskId, withPicture(desk), 'EXCEPTION_DESK_NOT_FOUND') };
  }),
  route('DELETE', '/desks/v1.0/:deskId', ({ data, params }) => {
    findDesk(data, params.deskId);
    removeById(data.desks, params.deskId);
    removeWhere(data.deskBookings, ({ deskRef }) => deskRef === params.deskId);
  }),
  route('GET', '/desks/v1.0/:deskId/translation', ({ data, params, query }) => ({
    text: `[${query.get('locale')}] ${findDesk(data, params.deskId).description}`,
  })),
];
