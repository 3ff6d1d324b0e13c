/*
 * Holds the home widgets as one list that a fetch replaces and a dismissal filters, both through
 * `keepEqual`.
 */
import type { WidgetItem } from '@/suite/home/types';
import { keepEqual } from '../merge';
import { stateSlice } from './entity-slice';

interface WidgetsState {
  items: WidgetItem[];
}

const initialState: WidgetsState = { items: [] };

export const widgetsReducers = stateSlice<WidgetsState>('widgetsReducers', {
  initialState,
  rows: {
    // An answer without `items` hands on `undefined`, not an empty list.
    FETCH_WIDGET_ITEMS_GET_SUCCESS: (state, { payload }) => keepEqual(state, payload.items && { items: payload.items }),
    // All product updates leave at once.
    FETCH_NOTIFICATIONS_PRODUCT_UPDATE_DISMISS_SUCCESS: (state) =>
      keepEqual(state, { items: state.items.filter(({ type }) => type !== 'WIDGET_ITEM_TYPE_PRODUCT_UPDATE') }),
  },
});
