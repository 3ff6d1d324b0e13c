import { addOrReplace, removeById } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import type { TicketCode } from '../types';

/** They are kept, so that a ticket that was shown once lets its holder in without a connection. */
export const ticketCodesReducers = entitySlice<{ ticketCodes: TicketCode[] }>('ticketCodes', {
  FETCH_EVENT_USER_LINK_SUCCESS: (codes, { meta, payload }) =>
    addOrReplace(codes, { id: meta.eventUserId, link: payload }),
  FETCH_EVENT_USER_DELETE_SUCCESS: (codes, { meta }) => removeById(codes, meta.eventUserId),
});
