import { defineMessage } from 'react-intl';

/** What the copied members can be marked with. */
export const tags = [
  ['adminTagSyncEnabled', defineMessage({ defaultMessage: 'Administrator' })],
  ['companyManagerTagSyncEnabled', defineMessage({ defaultMessage: 'Company Manager' })],
  ['companyTitleTagSyncEnabled', defineMessage({ defaultMessage: 'Company Name' })],
  ['organizationTagSyncEnabled', defineMessage({ defaultMessage: 'Location' })],
] as const;
