/*
 * Checks a guest out by the code of their visit, through the same `VisitCodeStep` as the check-in
 * but with its own request and its own error for a visit that was ended before. In both cases the
 * visit that comes back gives the name for the headline and, where it can be told, how long the
 * guest stayed.
 */
import { useIntl } from 'react-intl';
import { EXCEPTION_VISIT_ALREADY_CHECKED_OUT } from '@/store/error-types';
import { useOpenedEvent } from '@/store/useUsageEvents';
import type { Organization } from '@/suite/organizations/types';
import type { Visit } from '../types';
import { getVisitDuration } from '../visit-duration';
import { fetchVisitCheckOut } from './requests';
import { VisitCodeStep } from './VisitCodeStep';

export default function ModalOrganizationVisitCheckOutNative({ organization }: { organization: Organization }) {
  const intl = useIntl();
  const { id: organizationId, networkRef: networkId } = organization;
  useOpenedEvent('AMPLITUDE_EVENT_VISIT_CHECKOUT_OPENED', { networkId, organizationId });
  // Without a duration the falsy value itself is returned, so no sentence with a gap in it is
  // shown under the headline.
  const getDurationText = (visit: Visit) => {
    const duration = getVisitDuration(intl, visit);
    return duration && intl.formatMessage({ defaultMessage: 'Visit duration {duration}.' }, { duration });
  };
  return (
    <VisitCodeStep
      organizationId={organizationId}
      renderDone={(visit, wasDone) => ({
        headline: wasDone
          ? intl.formatMessage(
              { defaultMessage: "You're already checked out, {visitorName}" },
              { visitorName: visit.visitorName },
            )
          : intl.formatMessage(
              { defaultMessage: "You're good to go, {visitorName}" },
              { visitorName: visit.visitorName },
            ),
        text: getDurationText(visit),
      })}
      send={fetchVisitCheckOut}
      typeDone={EXCEPTION_VISIT_ALREADY_CHECKED_OUT}
    />
  );
}
