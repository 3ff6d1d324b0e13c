/*
 * Reads a bill's owner from the store and asks for it only while it is absent there. The company
 * goes first: with a `companyRef` set, the result is the company or undefined, even if a
 * membership is at hand.
 */
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { fetchCompanyGet } from '@/suite/community/companies/requests';
import { getCompanyById } from '@/suite/community/companies/selectors';
import { fetchMembershipGet } from '@/suite/community/requests';
import { getMembershipById } from '@/suite/organizations/selectors';
import type { Bill } from './types';

/** The company or the member whose bill it is. Whoever comes by a link doesn't have them yet. */
export function useBillOwner({ companyRef, membershipRef }: Pick<Bill, 'companyRef' | 'membershipRef'>) {
  const company = useAppSelector((state) => getCompanyById(state, companyRef));
  const membership = useAppSelector((state) => getMembershipById(state, membershipRef ?? ''));
  // Hooks can't stand behind a condition, so the parameters become undefined where there is no
  // reference or the record is already held.
  useRequest(fetchCompanyGet, companyRef && !company ? { companyId: companyRef } : undefined);
  useRequest(fetchMembershipGet, membershipRef && !membership ? { membershipId: membershipRef } : undefined);
  return companyRef ? company : membership;
}
