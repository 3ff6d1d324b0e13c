/*
 * Lets a person pick a report type, narrow it with filters and open an address built from both.
 * The chosen type decides which fields stand below the picker and which list request gets
 * parameters: rooms for bookings, companies for transactions, neither for the other two types. The
 * filters are held here and the field groups send back partial changes, so the fields and the
 * download button work from the same values. The button is disabled while either list request is
 * loading.
 */
import { useState } from 'react';
import { defineMessages, useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { openURLEmbedded } from '@/components/feedback/openURL';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { useOpenedEvent } from '@/store/useUsageEvents';
import { fetchCompaniesGet } from '@/suite/community/companies/requests';
import { getCompaniesByOrganizationId } from '@/suite/community/companies/selectors';
import type { Organization } from '@/suite/organizations/types';
import { fetchRoomsGet } from '@/suite/rooms/requests';
import { getRoomsAllByOrganizationId } from '@/suite/rooms/selectors';
import { useNow } from '@/utils/useNow';
import { RoomBookingFields, TransactionFields } from './ReportFields';
import {
  changeFilters,
  getInitialFilters,
  getReportUrl,
  type ReportFilters,
  type ReportType,
  reportTypes,
} from './report';

/**
 * The keys are typed by ReportType, so a new report type without a label here fails the type
 * check.
 */
const labels = defineMessages<ReportType>({
  community: { defaultMessage: 'Community' },
  roomBookings: { defaultMessage: 'Room Bookings' },
  transactions: { defaultMessage: 'Transactions' },
  visitors: { defaultMessage: 'Visitors' },
});

/** Chooses what a report is about, and fetches it in a window of its own. */
export default function ModalOrganizationAnalyticsReportCreate({ organization }: { organization: Organization }) {
  const intl = useIntl();
  const { id: organizationId, networkRef: networkId, timezoneId } = organization;
  const now = useNow();
  const [reportType, setReportType] = useState<ReportType>('community');
  // The function runs on the first render only, so a later value of now doesn't overwrite what the
  // person has chosen.
  const [filters, setFilters] = useState(() => getInitialFilters(now, timezoneId));
  useOpenedEvent('AMPLITUDE_EVENT_ANALYTICS_REPORT_CREATE_OPEN', { networkId, organizationId });

  // The lists are read from the store, apart from the requests below; the requests travel to the
  // fields separately to tell how loading goes.
  const rooms = useAppSelector((state) => getRoomsAllByOrganizationId(state, organizationId));
  const companies = useAppSelector((state) => getCompaniesByOrganizationId(state, organizationId));
  // Both hooks run on every render whatever the type, as React needs a fixed order of hooks; only
  // the parameters depend on the choice.
  const roomsRequest = useRequest(fetchRoomsGet, reportType === 'roomBookings' ? { organizationId } : undefined);
  const companiesRequest = useRequest(
    fetchCompaniesGet,
    reportType === 'transactions' ? { organizationRef: organizationId } : undefined,
  );

  const fields = {
    filters,
    // Changes are applied to the filters of this render, so two calls before the next render would
    // keep only the second one's changes.
    onChange: (changes: Partial<ReportFilters>) => setFilters(changeFilters(filters, changes)),
  };
  return (
    <ModalBodyColumn>
      <ModalBodyScrollView>
        <SectionGroup>
          <ListItemSelect
            items={reportTypes.map((type) => ({ key: type, label: intl.formatMessage(labels[type]), value: type }))}
            label={intl.formatMessage({ defaultMessage: 'Report Type' })}
            onChange={(type) => {
              // Choosing the current type again keeps the filters. A real change starts them
              // afresh, so a room picked for bookings isn't carried into a report on transactions.
              if (type === reportType) return;
              setReportType(type);
              setFilters(getInitialFilters(now, timezoneId));
            }}
            selected={reportType}
          />
        </SectionGroup>
        {reportType === 'roomBookings' && <RoomBookingFields {...fields} items={rooms} request={roomsRequest} />}
        {reportType === 'transactions' && (
          <TransactionFields {...fields} items={companies} request={companiesRequest} />
        )}
      </ModalBodyScrollView>
      <ButtonsFooterWrapper>
        <ButtonBigPrimary
          isDisabled={roomsRequest.isLoading || companiesRequest.isLoading}
          label={intl.formatMessage({ defaultMessage: 'Download' })}
          onTap={() => openURLEmbedded(getReportUrl(reportType, filters, organization))}
        />
      </ButtonsFooterWrapper>
    </ModalBodyColumn>
  );
}
