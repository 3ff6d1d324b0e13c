import type { TypedMessageDescriptor } from 'react-intl';
import type { PictureTileProps } from '@/components/buttons/ButtonImageTextSmall';
import type { MaterialIconName } from '@/components/icons/MaterialIcon';
import type { Category, Offer } from './types';

type Text =
  | 'addCategory'
  | 'addFirstCategory'
  | 'addOffer'
  | 'categoriesFailed'
  | 'categoryDeleteText'
  | 'categoryDeleteTitle'
  | 'categoryMissing'
  | 'emptyForAdmins'
  | 'emptyForMembers'
  | 'noCategories'
  | 'noOffers'
  | 'offersFailed';

export type CatalogueTexts = Record<Text, TypedMessageDescriptor>;

/** What is different between benefits and products on the pages that list them at a location. */
export interface Catalogue<Item extends Offer> {
  addCategory: () => void;
  /** Into the given category, if there is one. */
  addOffer: (categoryId?: string) => void;
  /** How an offer looks, and where it leads. */
  getTile: (offer: Item) => PictureTileProps;
  getCategoryHref: (categoryId: string) => string | undefined;
  icon: MaterialIconName;
  isAdmin: boolean;
  openCategory: (category: Category) => void;
  texts: CatalogueTexts;
}
