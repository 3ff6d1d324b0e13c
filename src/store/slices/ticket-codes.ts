import type { TicketCode } from '@/suite/events/types';
import { addOrReplace, removeById } from '../merge';
import { entitySlice } from './entity-slice';

/** They are kept, so that a ticket that was shown once lets its holder in without a connection. */
export const ticketCodesReducers = entitySlice<{ ticketCodes: TicketCode[] }>('ticketCodes', {
  FETCH_EVENT_USER_LINK_SUCCESS: (codes, { meta, payload }) =>
    addOrReplace(codes, { id: meta.eventUserId, link: payload }),
  FETCH_EVENT_USER_DELETE_SUCCESS: (codes, { meta }) => removeById(codes, meta.eventUserId),
});
