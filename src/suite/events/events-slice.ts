/*
 * Keeps the events in one list, and beside it the search indexes by which feeds are found. Pages
 * of the organization's and the network's feed pass through mergePage, which updates both fields
 * at once, while answers about a single event touch the list of events alone.
 */
import type { Actions } from '@/store/actions';
import { type FeedKey, type FeedRequest, mergeFeedPage, type SearchIndex } from '@/store/feed';
import { addOrReplace, keepEqual, removeById } from '@/store/merge';
import { stateSlice } from '@/store/slices/entity-slice';
import type { Event } from './types';

interface EventsState {
  events: Event[];
  searchIndexes: SearchIndex[];
}

type EventsPage = Actions['FETCH_NETWORK_EVENTS_GET_SUCCESS']['payload'];

const initialState: EventsState = { events: [], searchIndexes: [] };

const setEvent = (events: Event[], { payload }: { payload: { event: Event } }) => addOrReplace(events, payload.event);

function mergePage(state: EventsState, payload: EventsPage, key: FeedKey, request: FeedRequest): EventsState {
  // Without events in the answer the same state object is returned, so readers see no change. An
  // empty array is truthy and still gets merged.
  if (!payload.events) return state;
  const { items, searchIndexes } = mergeFeedPage(
    { items: state.events, searchIndexes: state.searchIndexes },
    { ...payload, deletedIds: payload.eventsDeleted, items: payload.events },
    key,
    request,
  );
  return keepEqual(state, { events: items, searchIndexes });
}

export const eventsReducers = stateSlice<EventsState>('eventsReducers', {
  initialState,
  fieldRows: {
    events: {
      FETCH_EVENT_CREATE_SUCCESS: setEvent,
      FETCH_EVENT_GET_SUCCESS: setEvent,
      FETCH_EVENT_UPDATE_SUCCESS: setEvent,
      FETCH_EVENT_CANCEL_SUCCESS: setEvent,
      FETCH_EVENT_DELETE_SUCCESS: (events, { meta }) => removeById(events, meta.eventId),
    },
  },
  rows: {
    // The key tells the feeds apart: organizationRef here, networkRef below. Pages must look up
    // the feed with the same key.
    FETCH_ORGANIZATION_EVENTS_GET_SUCCESS: (state, { meta, payload }) =>
      mergePage(state, payload, { organizationRef: meta.organizationRef }, meta),
    FETCH_NETWORK_EVENTS_GET_SUCCESS: (state, { meta, payload }) =>
      mergePage(state, payload, { networkRef: meta.networkRef }, meta),
  },
});
