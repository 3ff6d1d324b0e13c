/*
 * Reads credit options from the store: the sorted list of one organization through the shared
 * selector factory, or a single option by id, undefined when none has it.
 */
import type { RootState } from '@/store/store';
import { createSelectorByOrganizationId } from '@/suite/organizations/selectors';
import { getSortedCreditOptions } from './rules';

const getCreditOptions = ({ creditOptionsReducers }: RootState) => creditOptionsReducers.creditOptions;

export const getCreditOptionsByOrganizationId = createSelectorByOrganizationId(
  getCreditOptions,
  getSortedCreditOptions,
);

export const getCreditOptionById = (state: RootState, creditOptionId: string) =>
  getCreditOptions(state).find(({ id }) => id === creditOptionId);
