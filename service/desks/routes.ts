/*
 * Lists, reads, creates, changes, deletes and translates desks, working directly on the lists in
 * `data`. Handlers that answer with a desk pass it through `present`, which adds the money price
 * for the asking user by way of `getDeskOffer`. That function looks the desk up by id again, so a
 * desk has to be in `data.desks` before it can be presented. Changing and deleting fetch the desk
 * through `findForAdmin`, while creating checks rights against the organization named in the
 * draft.
 */
import { randomUUID } from 'node:crypto';
import type { Desk, DeskDraft } from '@/suite/desks/types';
import type { User } from '@/suite/people/types';
import type { Data } from '../data';
import { findById, removeById, removeWhere } from '../lists';
import { getListPrice, getPrice, type Offer } from '../payments/prices';
import { allow, findForAdmin, isAdmin } from '../rights';
import { canSeePrivate } from '../rooms/routes';
import { openRoute, route } from '../router';

const missing = 'EXCEPTION_DESK_NOT_FOUND';

export const findDesk = (data: Data, id: string) => findById(data.desks, id, missing);

export function getDeskOffer(data: Data, id: string): Offer {
  // The two stored prices are split off so that `getListPrice` gets them as `credits` and `money`,
  // apart from the desk's other fields.
  const { creditsPrice, moneyPrice, ...desk } = findDesk(data, id);
  const price = getListPrice(desk, { credits: creditsPrice, money: moneyPrice });
  return { area: 'desks', organizationRef: desk.organizationRef, price };
}

const present = (data: Data, desk: Desk, user: User | undefined): Desk => ({
  ...desk,
  moneyPriceDiscounted: getPrice(data, getDeskOffer(data, desk.id), user?.id).money,
});

/** An uploaded picture is named by its key; a desk that comes without one has none any more. */
const withPicture = <Draft extends Omit<DeskDraft, 'seats'>>(desk: Draft): Draft => ({
  ...desk,
  imageUrl: desk.imageUrl ?? (desk.imageKey ? `/storage/${desk.imageKey}` : null),
});

export const deskRoutes = [
  openRoute('GET', '/organizations/v1.0/:organizationId/desks', ({ data, params, user }) => ({
    desks: data.desks
      .filter((desk) => desk.organizationRef === params.organizationId && canSeePrivate(desk, data, user))
      .map((desk) => present(data, desk, user)),
  })),
  openRoute('GET', '/desks/v1.0/:deskId', ({ data, params, user }) => ({
    desk: present(data, findDesk(data, params.deskId), user),
  })),
  route('POST', '/desks/v1.0', ({ body, data, user }) => {
    const { desk: draft } = body<{ desk: DeskDraft }>();
    allow(isAdmin(data, user, draft.organizationRef));
    // Keys after the spread win over the draft: id and date are made here, and seats keep their
    // ids but are numbered by position, so three seats become 1, 2 and 3.
    const desk: Desk = {
      ...withPicture(draft),
      createDate: new Date().toISOString(),
      id: randomUUID(),
      seats: draft.seats.map(({ id }, index) => ({ id, number: index + 1 })),
    };
    data.desks.push(desk);
    return { desk: present(data, desk, user) };
  }),
  route('PUT', '/desks/v1.0/:deskId', ({ body, data, params, user }) => {
    const desk = findForAdmin(data, user, data.desks, params.deskId, missing);
    // Assigning in place keeps the same object in the list. Fields that the body leaves out stay
    // as they were, except `imageUrl`, which is worked out anew.
    return { desk: present(data, Object.assign(desk, withPicture(body<{ desk: Desk }>().desk)), user) };
  }),
  route('DELETE', '/desks/v1.0/:deskId', ({ data, params, user }) => {
    const { id } = findForAdmin(data, user, data.desks, params.deskId, missing);
    removeById(data.desks, id);
    // Bookings refer to the desk by id, so they go with it.
    removeWhere(data.deskBookings, ({ deskRef }) => deskRef === id);
  }),
  route('GET', '/desks/v1.0/:deskId/translation', ({ data, params, query }) => ({
    text: `[${query.get('locale')}] ${findDesk(data, params.deskId).description}`,
  })),
];
