/*
 * Keeps the home widgets in the store: a successful fetch replaces the list, and dismissing the
 * product update notice removes the widgets of that type.
 */
import { keepEqual } from '@/store/merge';
import { stateSlice } from '@/store/slices/entity-slice';
import type { WidgetItem } from './types';

interface WidgetsState {
  items: WidgetItem[];
}

const initialState: WidgetsState = { items: [] };

export const widgetsReducers = stateSlice<WidgetsState>('widgetsReducers', {
  initialState,
  rows: {
    // An answer without items hands `keepEqual` a falsy value instead of a new state.
    FETCH_WIDGET_ITEMS_GET_SUCCESS: (state, { payload }) => keepEqual(state, payload.items && { items: payload.items }),
    FETCH_NOTIFICATIONS_PRODUCT_UPDATE_DISMISS_SUCCESS: (state) =>
      keepEqual(state, { items: state.items.filter(({ type }) => type !== 'WIDGET_ITEM_TYPE_PRODUCT_UPDATE') }),
  },
});
