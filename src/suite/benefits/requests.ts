/*
 * Sets up the HTTP requests for benefits, their categories and the applications for them, as
 * options handed to `dispatching`, `plain` and `updating`. A `dispatching` request is given the
 * type of its success action, whose arguments and answer are declared in `BenefitActions`. A
 * `plain` one has no action type and is awaited without the store, as the lookup in
 * `fetchBenefitApply` does. Requests that create something also carry a `find`, which looks for
 * the record through one of the list requests here, so changing a list request affects creation
 * too.
 */
import { defineMessage } from 'react-intl';
import { agreesWith, inList, toMade } from '@/store/creations/made';
import { dispatching, plain } from '@/store/request';
import type { Thunk } from '@/store/store';
import { updating } from '@/store/updating';
import type { BenefitApplication, BenefitCategory } from './types';

export const fetchBenefitsByNetworkRefGet = dispatching('FETCH_BENEFITS_IN_NETWORK_GET_SUCCESS', {
  path: '/benefits/v1.0',
  list: 'benefits',
  query: ({ networkRef }) => ({ networkRef }),
});

/**
 * Shares its path and list with the request by network; the query parameter alone decides which
 * benefits are asked for.
 */
export const fetchBenefitsByCategoryRefGet = dispatching('FETCH_BENEFITS_IN_CATEGORY_GET_SUCCESS', {
  path: '/benefits/v1.0',
  list: 'benefits',
  query: ({ benefitCategoryRef }) => ({ benefitCategoryRef }),
  // The action names the category that was asked for, not a benefit: for `benefitCategoryRef` 'c1'
  // it removes 'c1' from `benefitCategories`.
  gone: ({ benefitCategoryRef: id }) => ({ type: 'RECORD_REMOVE', id, list: 'benefitCategories' }),
});

export const fetchBenefitGet = dispatching('FETCH_BENEFIT_GET_SUCCESS', {
  path: '/benefits/v1.0/:benefitId',
  gone: ({ benefitId: id }) => ({ type: 'RECORD_REMOVE', id, list: 'benefits' }),
});

/**
 * The lookup reads the list of the draft's own category and is given `title` as the field to go
 * by. A draft's category may be null or absent while the list request takes a string, hence the
 * `??`.
 */
export const fetchBenefitCreate = dispatching('FETCH_BENEFIT_CREATE_SUCCESS', {
  method: 'POST',
  path: '/benefits/v1.0',
  body: ({ benefit }) => ({ benefit }),
  creates: {
    name: 'benefit',
    label: defineMessage({ defaultMessage: 'Benefit' }),
    find: inList(
      (benefit) => fetchBenefitsByCategoryRefGet({ benefitCategoryRef: benefit.benefitCategoryRef ?? '' }),
      'benefits',
      ['title'],
    ),
  },
});

/**
 * Not exported: callers go through `fetchBenefitUpdate`, which joins this PUT with a read of the
 * same benefit.
 */
const sendBenefit = dispatching('FETCH_BENEFIT_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/benefits/v1.0/:benefitId',
  body: ({ benefit }) => ({ benefit }),
});

/**
 * `'benefit'` is the key that holds the record both in the answer of the read and in the arguments
 * of the PUT, so the three have to change together.
 */
export const fetchBenefitUpdate = updating('benefit', fetchBenefitGet, sendBenefit);

export const fetchBenefitDelete = dispatching('FETCH_BENEFIT_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/benefits/v1.0/:benefitId',
  answer: 'ignored',
});

export const fetchBenefitApply = dispatching('FETCH_BENEFIT_APPLY_SUCCESS', {
  method: 'POST',
  path: '/benefits/v1.0/:benefitId/apply',
  body: ({ userBenefitApplication }) => ({ userBenefitApplication }),
  creates: {
    name: 'benefitApplication',
    label: defineMessage({ defaultMessage: 'Benefit' }),
    // An application has no title to look for, so the match is made on the benefit and the
    // comment, among the user's own applications at that organization. With `benefitId` 'b1', an
    // application for 'b2' drops out before its comment is looked at.
    find:
      ({ benefitId, userBenefitApplication: { comment, organizationRef } }) =>
      async (_dispatch, getState) => {
        // The arguments of an application don't say who applies, so the user is taken from the
        // store.
        const { userRef } = getState().settingsReducers;
        const { benefitApplications } = await fetchBenefitApplicationsGet({ organizationRef, userRef });
        const isSame = (made: BenefitApplication) =>
          made.benefit.id === benefitId && agreesWith({ comment }, 'comment')(made);
        // Gives undefined for an application that is found, in line with `answer: 'ignored'`
        // below: this action is declared with arguments and no answer.
        return toMade(benefitApplications.filter(isSame), () => undefined);
      },
  },
  answer: 'ignored',
});

export const fetchBenefitTranslation = plain({
  path: '/benefits/v1.0/:benefitId/translation',
  // `benefitId` is typed here because the path needs it, but it stays out of the query.
  query: ({ locale }: { benefitId: string; locale: string }) => ({ locale }),
  answer: (body: { text: string }) => body,
});

/** How often somebody has applied for one benefit. */
export const fetchBenefitApplicationsOfUserGet = plain({
  path: '/benefits/v1.0/:benefitId/applications/:userId',
  list: 'benefitApplications',
  // Just the length counts, so the entries stay `unknown`: three applications give 3, none gives
  // 0. There is no `query` to declare the path's parameters, so the unused `_args` does it.
  answer: ({ benefitApplications }: { benefitApplications: unknown[] }, _args: { benefitId: string; userId: string }) =>
    benefitApplications.length,
});

interface ApplicationsPage {
  benefitApplications: BenefitApplication[];
  searchQueryNext?: string | null;
}

export const fetchBenefitApplicationsGet = plain({
  path: '/benefit_applications/v1.0',
  list: 'benefitApplications',
  // Without `userRef` the request names the organization alone; with it, one person's applications
  // there.
  query: ({ organizationRef, userRef }: { organizationRef: string; userRef?: string }) => ({
    organizationRef,
    userRef,
  }),
  answer: (body: ApplicationsPage) => body,
});

export const fetchBenefitCategoriesGet = dispatching('FETCH_BENEFIT_CATEGORIES_GET_SUCCESS', {
  path: '/benefit_categories/v1.0',
  list: 'benefitCategories',
  query: ({ networkRef }) => ({ networkRef }),
});

export const fetchBenefitCategoryCreate = dispatching('FETCH_BENEFIT_CATEGORY_CREATE_SUCCESS', {
  method: 'POST',
  path: '/benefit_categories/v1.0',
  body: ({ benefitCategory }) => ({ benefitCategory }),
  creates: {
    name: 'benefitCategory',
    label: defineMessage({ defaultMessage: 'Category' }),
    find: inList((category) => fetchBenefitCategoriesGet({ networkRef: category.networkRef }), 'benefitCategories', [
      'title',
    ]),
  },
});

/**
 * `networkRef` serves the read before an update, `benefitCategoryId` picks the category from that
 * list and fills the path of the PUT.
 */
interface OfCategory {
  benefitCategoryId: string;
  networkRef: string;
}

const sendBenefitCategory = dispatching('FETCH_BENEFIT_CATEGORY_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/benefit_categories/v1.0/:benefitCategoryId',
  body: ({ benefitCategory }) => ({ benefitCategory }),
});

/**
 * Categories are read here as a list of their network, so the current one is picked out of that
 * list before `sendBenefitCategory` gets its turn.
 */
export const fetchBenefitCategoryUpdate = updating(
  'benefitCategory',
  ({ benefitCategoryId, networkRef }: OfCategory): Thunk<Promise<{ benefitCategory?: BenefitCategory }>> =>
    async (dispatch) => {
      const { benefitCategories } = await dispatch(fetchBenefitCategoriesGet({ networkRef }));
      // `find` gives undefined if the category is no longer in the list, which is why
      // `benefitCategory` is optional in the thunk's answer.
      return { benefitCategory: benefitCategories.find(({ id }) => id === benefitCategoryId) };
    },
  sendBenefitCategory,
);

export const fetchBenefitCategoryDelete = dispatching('FETCH_BENEFIT_CATEGORY_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/benefit_categories/v1.0/:benefitCategoryId',
  answer: 'ignored',
});
