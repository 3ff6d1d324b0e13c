/*
 * Reads and saves a location directly at the service, past the app's store, so that a screen can
 * be left holding a record that is out of date.
 */
import type { Organization } from '@/suite/organizations/types';
import type { renderScreen } from './renderScreen';

type Service = Awaited<ReturnType<typeof renderScreen>>['fetchFromService'];

/** The location as the service has it. */
export async function getSavedOrganization(fetchFromService: Service, id: string): Promise<Organization> {
  return (await (await fetchFromService(`/organizations/v1.0/${id}`)).json()).organization;
}

/** What another administrator saves, on another device. */
export async function changeOrganizationElsewhere(
  fetchFromService: Service,
  id: string,
  changes: Partial<Organization>,
) {
  // The saved record is read first because the whole of it is posted back. The spread is shallow:
  // a nested object in `changes` replaces the saved one entirely.
  const organization = { ...(await getSavedOrganization(fetchFromService, id)), ...changes };
  await fetchFromService(`/organizations/v1.3/${id}`, {
    body: JSON.stringify({ organization }),
    headers: { 'Content-Type': 'application/json' },
    method: 'POST',
  });
}
