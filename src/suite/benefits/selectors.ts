import { createOfferSelectors } from '@/suite/catalogue/selectors';
import type { Benefit } from './types';

/** Benefits and their categories, as whoever is signed in sees them at a location. */
export const benefitSelectors = createOfferSelectors<Benefit>({
  getCategories: ({ benefitCategoriesReducers }) => benefitCategoriesReducers.benefitCategories,
  getCategoryRef: ({ benefitCategoryRef }) => benefitCategoryRef,
  getOffers: ({ benefitsReducers }) => benefitsReducers.benefits,
  getTexts: ({ description, subtitle, title }) => [description, subtitle, title],
  isEnabled: ({ benefitsEnabled }) => benefitsEnabled,
});
