/** A page that is one long list. */
export { ListPaged as PageBodyFlatList } from '../lists/ListPaged';
