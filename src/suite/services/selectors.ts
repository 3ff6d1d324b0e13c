import { createOfferSelectors } from '@/suite/catalogue/selectors';
import type { Service } from './types';

/** Products and their categories, as whoever is signed in sees them at a location. */
export const serviceSelectors = createOfferSelectors<Service>({
  getCategories: ({ serviceCategoriesReducers }) => serviceCategoriesReducers.serviceCategories,
  getCategoryRef: ({ serviceCategoryRef }) => serviceCategoryRef,
  getOffers: ({ servicesReducers }) => servicesReducers.services,
  getTexts: ({ description, title }) => [description, title],
  isEnabled: ({ servicesEnabled }) => servicesEnabled,
});
