/*
 * Describes the requests that read, create, change, delete and translate desks. Most are named
 * after the action that carries their result. A change is put together from two of them, the one
 * that reads a desk and the one that sends it.
 */
import { defineMessage } from 'react-intl';
import { inList } from '@/store/creations/made';
import { dispatching, plain } from '@/store/request';
import { updating } from '@/store/updating';
import { getSeatsNumbered } from './form/values';

export const fetchDesksGet = dispatching('FETCH_DESKS_GET_SUCCESS', {
  path: '/organizations/v1.0/:organizationId/desks',
  list: 'desks',
});

export const fetchDeskGet = dispatching('FETCH_DESK_GET_SUCCESS', {
  path: '/desks/v1.0/:deskId',
  // Turns the request's deskId into the id by which the record is removed from the desks list.
  gone: ({ deskId: id }) => ({ type: 'RECORD_REMOVE', id, list: 'desks' }),
});

/**
 * The list to search for the new desk is that of the draft's own location, taken from
 * organizationRef.
 */
export const fetchDeskCreate = dispatching('FETCH_DESK_CREATE_SUCCESS', {
  method: 'POST',
  path: '/desks/v1.0',
  body: ({ desk }) => ({ desk }),
  creates: {
    name: 'desk',
    label: defineMessage({ defaultMessage: 'Desk' }),
    find: inList((desk) => fetchDesksGet({ organizationId: desk.organizationRef }), 'desks', ['title']),
  },
});

/**
 * Not exported: a desk sent directly would skip the numbering of seats in fetchDeskUpdate.
 */
const sendDesk = dispatching('FETCH_DESK_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/desks/v1.0/:deskId',
  body: ({ desk }) => ({ desk }),
});

export const fetchDeskUpdate = updating('desk', fetchDeskGet, sendDesk, {
  // Numbers new seats against the latest desk, not the one the form was opened with. If somebody
  // else has added seat 4 meanwhile, an own new seat 4 becomes 5.
  combine: (desk, latest) => ({ ...desk, seats: getSeatsNumbered(desk.seats, latest.seats) }),
  related: { imageKey: ['imageUrl'] },
});

export const fetchDeskDelete = dispatching('FETCH_DESK_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/desks/v1.0/:deskId',
  answer: 'ignored',
});

/** What the desk says of itself, in another language. */
export const fetchDeskTranslation = plain({
  path: '/desks/v1.0/:deskId/translation',
  // The deskId belongs to the path, so the query holds the locale alone.
  query: ({ locale }: { deskId: string; locale: string }) => ({ locale }),
  answer: ({ text }: { text: string }) => ({ text }),
});
