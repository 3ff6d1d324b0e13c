/*
 * Describes the requests for plans and for Kisi groups. Those made with `dispatching` name a
 * success action, which the plans slice reduces; the groups are fetched with `plain`, which names
 * none, so they don't reach that slice.
 */
import { defineMessage } from 'react-intl';
import { inList } from '@/store/creations/made';
import { dispatching, plain } from '@/store/request';
import { updating } from '@/store/updating';
import { compareTexts } from '@/utils/search';
import type { KisiGroup } from './types';

export const fetchPlansGet = dispatching('FETCH_PLANS_GET_SUCCESS', {
  path: '/plans/v1.0',
  list: 'plans',
  query: ({ organizationId }) => ({ organizationRef: organizationId }),
});

export const fetchPlanGet = dispatching('FETCH_PLAN_GET_SUCCESS', {
  path: '/plans/v1.0/:planId',
  // Takes the plan out of the `plans` list by its id.
  gone: ({ planId: id }) => ({ type: 'RECORD_REMOVE', id, list: 'plans' }),
});

/**
 * A created plan is looked for in the list of its own organization, by period, price and title.
 */
export const fetchPlanCreate = dispatching('FETCH_PLAN_CREATE_SUCCESS', {
  method: 'POST',
  path: '/plans/v1.0',
  body: ({ plan }) => ({ plan }),
  creates: {
    name: 'plan',
    label: defineMessage({ defaultMessage: 'Plan' }),
    find: inList((plan) => fetchPlansGet({ organizationId: plan.organizationRef }), 'plans', [
      'period',
      'price',
      'title',
    ]),
  },
});

/**
 * Not exported: other modules change a plan through `fetchPlanEdit`, which pairs this with
 * `fetchPlanGet`.
 */
const sendPlan = dispatching('FETCH_PLAN_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/plans/v1.0/:planId',
  body: ({ plan }) => ({ plan }),
});

export const fetchPlanEdit = updating('plan', fetchPlanGet, sendPlan);

export const fetchPlanDelete = dispatching('FETCH_PLAN_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/plans/v1.0/:planId',
  answer: 'ignored',
});

/** Of equal names the latest first. */
const compareGroups = (first: KisiGroup, second: KisiGroup) =>
  compareTexts(first.name, second.name) || second.id - first.id;

/** What a plan can open: groups of doors of the location's Kisi account. */
export const fetchKisiGroupsGet = plain({
  path: '/integrations/kisi/v1.0/groups',
  list: 'groups',
  query: ({ organizationId }: { organizationId: string }) => ({ organizationRef: organizationId }),
  // `sort` works in place, hence the copy. Two groups of the same name with the ids 4 and 9 come
  // as 9, 4.
  answer: ({ groups }: { groups: KisiGroup[] }) => [...groups].sort(compareGroups),
});
