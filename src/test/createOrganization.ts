import type { Organization } from '@/suite/organizations/types';

/** A location in Berlin that offers nothing but what a test gives it. */
export const createOrganization = (fields: Partial<Organization> = {}): Organization => ({
  currencyCode: 'EUR',
  id: 'here',
  networkRef: 'network',
  timezoneId: 'Europe/Berlin',
  title: 'Here',
  ...fields,
});
