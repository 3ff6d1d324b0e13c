/*
 * Builds the page component for an area from the area's name and a component that draws its
 * charts. The page looks up the location, requests the area's figures and shows a loader, a retry
 * page or the charts. Time zone travels by context, so charts deep inside needn't have it passed
 * down.
 */
import { type ComponentType, createContext } from 'react';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { useFullWidth } from '@/components/nav-bars/LargeTitle';
import { useRequest } from '@/store/useRequest';
import type { Organization } from '@/suite/organizations/types';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { NoFigures } from '../NoFigures';
import { fetchAnalyticsAreaGet } from '../requests';
import type { Area, AreaFigures } from '../types';

/** Where the days of the charts begin. */
export const TimeZoneContext = createContext('UTC');

/** The title stands already where it will over the charts. */
function ChartsToCome() {
  useFullWidth();
  return <PageBodyLoader />;
}

export interface ChartsProps<Name extends Area> {
  figures: AreaFigures[Name];
  organization: Organization;
}

/** A page of charts about one area of a location. */
export function createAreaPage<Name extends Area>(area: Name, Charts: ComponentType<ChartsProps<Name>>) {
  // Call createAreaPage once per area, outside rendering: a new component type on each render
  // would make React discard the page's state.
  return function AreaPage({ organizationId }: { organizationId: string }) {
    const organization = useOrganization(organizationId);
    const request = useRequest(fetchAnalyticsAreaGet<Name>, { area, organizationId });

    // A refresh shows the loader too, so the charts are mounted anew with the next answer.
    if (request.isLoading || request.isRefreshing) return <ChartsToCome />;
    if (!request.answer) return <NoFigures onRetry={request.refresh} />;
    return (
      <PageBodySafeAreaScrollView>
        <TimeZoneContext value={organization.timezoneId}>
          <Charts figures={request.answer} organization={organization} />
        </TimeZoneContext>
      </PageBodySafeAreaScrollView>
    );
  };
}
