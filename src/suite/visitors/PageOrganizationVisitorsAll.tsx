/*
 * Lists the visits and visit requests of a whole organization in tabs, loaded page by page. Two
 * usePages calls do the loading and keep the paging state, while the items come from the store
 * through selectors. The tabs receive both merged into one object per list, and the open tab is
 * part of the page's address.
 */
import { getHref } from '@/navigation/links';
import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { usePages } from '@/store/usePages';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { fetchVisitRequestsAllGet, fetchVisitsAllGet } from './requests';
import { getVisitRequestsAllByOrganizationId, getVisitsAllByOrganizationId } from './selectors';
import { VisitorTabs } from './VisitorTabs';

/**
 * Where both lists begin: 25 records from offset 0, that is records 0 to 24.
 */
const firstPage = { limit: 25, offset: 0 };

type Props = ScreenProps<'PageOrganizationVisitorsAll'>;

/** Everybody's visits and requests at a location, for its administrators. */
export default function PageOrganizationVisitorsAll({ organizationId, tab = 'visits' }: Props) {
  const { timezoneId } = useOrganization(organizationId);
  const visits = useAppSelector((state) => getVisitsAllByOrganizationId(state, organizationId));
  const visitRequests = useAppSelector((state) => getVisitRequestsAllByOrganizationId(state, organizationId));
  // One scope serves both requests, so visits and requests are loaded for the same organization
  // with the same page size.
  const scope = { ...firstPage, organizationId };
  const visitPages = usePages(fetchVisitsAllGet, scope, (answer) => answer.visits);
  const requestPages = usePages(fetchVisitRequestsAllGet, scope, (answer) => answer.visitRequests);
  return (
    <VisitorTabs
      getHrefOfTab={(key) => getHref('PageOrganizationVisitorsAll', { organizationId, tab: key })}
      // As the store has them, so that an answer to a request shows at once.
      pages={{ ...visitPages, items: visits }}
      requestPages={{ ...requestPages, items: visitRequests }}
      tabKey={tab}
      timezoneId={timezoneId}
    />
  );
}
