import { dispatching } from '@/store/request';

/** The home page's cards, with the records that they name. */
export const fetchWidgetItemsGet = dispatching('FETCH_WIDGET_ITEMS_GET_SUCCESS', {
  path: '/widget/v1.0/items',
  list: 'items',
  query: ({ networkRef }) => ({ networkRef }),
});
