/*
 * Keeps the loaded products and product categories in two flat lists, which change only when a
 * request has succeeded. One action can reach both lists: answers about a network or a category
 * bring products together with categories, and deleting a category also removes its products. What
 * was asked for is read from `meta`, what came back from `payload`.
 */
import { addOrReplace, mergeById, removeById, removeWhere, scopedMerge, stableScopedMerge } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import type { Service, ServiceCategory } from './types';

const setService = (services: Service[], { payload }: { payload: { service: Service } }) =>
  addOrReplace(services, payload.service);

export const servicesReducers = entitySlice<{ services: Service[] }>('services', {
  // The scope is taken from the request, because an empty answer holds no product from which it
  // could be read.
  FETCH_SERVICES_IN_NETWORK_GET_SUCCESS: (services, { meta, payload }) =>
    stableScopedMerge(services, payload.services, { networkRef: meta.networkRef }),
  FETCH_SERVICES_IN_CATEGORY_GET_SUCCESS: (services, { meta, payload }) =>
    stableScopedMerge(services, payload.services, { serviceCategoryRef: meta.serviceCategoryRef }),
  FETCH_SERVICE_CREATE_SUCCESS: setService,
  FETCH_SERVICE_GET_SUCCESS: setService,
  FETCH_SERVICE_UPDATE_SUCCESS: setService,
  FETCH_SERVICE_DELETE_SUCCESS: (services, { meta }) => removeById(services, meta.serviceId),
  // The products go by their reference to the category, since the action carries nothing but the
  // category's id.
  FETCH_SERVICE_CATEGORY_DELETE_SUCCESS: (services, { meta }) =>
    removeWhere(services, { serviceCategoryRef: meta.serviceCategoryId }),
});

/**
 * The category is optional because the answer for a single product may come without one.
 * `addOrReplace` then receives undefined.
 */
const setCategory = (categories: ServiceCategory[], { payload }: { payload: { serviceCategory?: ServiceCategory } }) =>
  addOrReplace(categories, payload.serviceCategory);

const setCategoriesOfNetwork = (
  categories: ServiceCategory[],
  { meta, payload }: { meta: { networkRef: string }; payload: { serviceCategories: ServiceCategory[] } },
) => scopedMerge(categories, payload.serviceCategories, { networkRef: meta.networkRef });

export const serviceCategoriesReducers = entitySlice<{ serviceCategories: ServiceCategory[] }>('serviceCategories', {
  FETCH_SERVICE_CATEGORIES_GET_SUCCESS: setCategoriesOfNetwork,
  FETCH_SERVICES_IN_NETWORK_GET_SUCCESS: setCategoriesOfNetwork,
  // The request names a category but no network, so this answer can't stand for a network's whole
  // list and is merged by id.
  FETCH_SERVICES_IN_CATEGORY_GET_SUCCESS: (categories, { payload }) => mergeById(categories, payload.serviceCategories),
  FETCH_SERVICE_CATEGORY_CREATE_SUCCESS: setCategory,
  FETCH_SERVICE_CATEGORY_GET_SUCCESS: setCategory,
  FETCH_SERVICE_CATEGORY_UPDATE_SUCCESS: setCategory,
  FETCH_SERVICE_GET_SUCCESS: setCategory,
  FETCH_SERVICE_CATEGORY_DELETE_SUCCESS: (categories, { meta }) => removeById(categories, meta.serviceCategoryId),
});
