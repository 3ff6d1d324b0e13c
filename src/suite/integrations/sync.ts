/*
 * Makes the row that tells how copying a location's members to ezeep, Mailchimp or Salto KS last
 * went. The status comes from the organization in the store, while the date and the error come
 * from the account that the page holds. Both are put into words that depend on the vendor.
 */
import { defineMessages, type MessageDescriptor, useIntl } from 'react-intl';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { parseDateToTimestamp } from '@/utils/dates';
import { formatDateTimeRelative } from '@/utils/time-formats';
import { useNow } from '@/utils/useNow';
import type { IntegrationAccount, IntegrationSyncStatus } from './types';
import type { ValueRow } from './ValueRows';
import { locationVendors } from './vendors';

/** An account that the location's members are copied to. */
export interface SyncedAccount extends IntegrationAccount {
  lastSyncDate?: string | null;
  /** In the vendor's own words. */
  lastSyncError?: string | null;
  /**
   * The row below doesn't go by this but by the organization's status.
   */
  syncEnabled?: boolean;
}

type SyncedVendor = 'ezeep' | 'mailchimp' | 'saltoks';

/**
 * The English is the same for all three, but each has its own id and can be translated separately.
 * The ids are written out in full so that they can be found by searching.
 */
const labels = defineMessages<SyncedVendor>({
  ezeep: {
    id: 'suite-page-organization-settings-integrations-ezeep-sync-status',
    defaultMessage: 'Sync Status',
  },
  mailchimp: {
    id: 'suite-page-organization-settings-integrations-mailchimp-sync-status',
    defaultMessage: 'Sync Status',
  },
  saltoks: {
    id: 'suite-page-organization-settings-integrations-saltoks-sync-status',
    defaultMessage: 'Sync Status',
  },
});
const disabled = defineMessages<SyncedVendor>({
  ezeep: {
    id: 'suite-page-organization-settings-integrations-ezeep-sync-status-disabled',
    defaultMessage: 'Disabled sync',
  },
  mailchimp: {
    id: 'suite-page-organization-settings-integrations-mailchimp-sync-status-disabled',
    defaultMessage: 'Disabled sync',
  },
  saltoks: {
    id: 'suite-page-organization-settings-integrations-saltoks-sync-status-disabled',
    defaultMessage: 'Disabled sync',
  },
});
const failed = defineMessages<SyncedVendor>({
  ezeep: {
    id: 'suite-page-organization-settings-integrations-ezeep-sync-status-error',
    defaultMessage: 'Error occurred on the last sync',
  },
  mailchimp: {
    id: 'suite-page-organization-settings-integrations-mailchimp-sync-status-error',
    defaultMessage: 'Error occurred on the last sync',
  },
  saltoks: {
    id: 'suite-page-organization-settings-integrations-saltoks-sync-status-error',
    defaultMessage: 'Error occurred on the last sync',
  },
});
/**
 * The date is filled in as relative time when the row is made.
 */
const succeeded: Record<SyncedVendor, MessageDescriptor> = defineMessages<SyncedVendor>({
  ezeep: {
    id: 'suite-page-organization-settings-integrations-ezeep-sync-status-success',
    defaultMessage: 'Successful sync {date}',
  },
  mailchimp: {
    id: 'suite-page-organization-settings-integrations-mailchimp-sync-status-success',
    defaultMessage: 'Successful sync {date}',
  },
  saltoks: {
    id: 'suite-page-organization-settings-integrations-saltoks-sync-status-success',
    defaultMessage: 'Successful sync {date}',
  },
});

/** How the last copy of the members went. */
export function useSyncRow(vendor: SyncedVendor, organizationId: string, account: SyncedAccount): ValueRow {
  const intl = useIntl();
  const now = useNow();
  const organization = useOrganization(organizationId);
  const timestamp = parseDateToTimestamp(account.lastSyncDate);
  // Without a usable date the placeholder is filled with nothing, and the text ends after
  // "Successful sync".
  const date = timestamp === undefined ? '' : formatDateTimeRelative(timestamp, intl.formatRelativeTime, now);
  // The record needs a text for every status, so a new status won't compile until it has one here.
  const texts: Record<IntegrationSyncStatus, string> = {
    INTEGRATION_SYNC_STATUS_DISABLED: intl.formatMessage(disabled[vendor]),
    INTEGRATION_SYNC_STATUS_ERROR: intl.formatMessage(failed[vendor]),
    INTEGRATION_SYNC_STATUS_PENDING: intl.formatMessage({ defaultMessage: 'Pending sync' }),
    INTEGRATION_SYNC_STATUS_SUCCESS: intl.formatMessage(succeeded[vendor], { date }),
  };
  // A Mailchimp account without a status reads as "Disabled sync". For ezeep and Salto KS a
  // missing status stays unknown, and the row has no value.
  const missing = vendor === 'mailchimp' ? 'INTEGRATION_SYNC_STATUS_DISABLED' : undefined;
  // The vendor's entry names the field of the organization to read; null and undefined both fall
  // back.
  const status = organization[locationVendors[vendor].syncField] ?? missing;
  // The error is handed on whatever the status is, and the check on status avoids looking up a
  // text for undefined.
  return { error: account.lastSyncError, label: intl.formatMessage(labels[vendor]), value: status && texts[status] };
}
