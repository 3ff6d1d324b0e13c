/*
 * Checks a guest in by the code of their visit. `VisitCodeStep` takes the code, sends it with
 * `fetchVisitCheckIn` and gives the visit it gets back to `renderDone`, which picks the greeting.
 * An error of type `typeDone` that carries the visit arrives there too, with `wasDone` true, so a
 * second try still greets the guest by name.
 */
import { useIntl } from 'react-intl';
import { EXCEPTION_VISIT_ALREADY_CHECKED_IN } from '@/store/error-types';
import { useOpenedEvent } from '@/store/useUsageEvents';
import type { Organization } from '@/suite/organizations/types';
import { fetchVisitCheckIn } from './requests';
import { VisitCodeStep } from './VisitCodeStep';

export default function ModalOrganizationVisitCheckInNative({ organization }: { organization: Organization }) {
  const intl = useIntl();
  const { id: organizationId, networkRef: networkId } = organization;
  useOpenedEvent('AMPLITUDE_EVENT_VISIT_CHECKIN_OPENED', { networkId, organizationId });
  return (
    <VisitCodeStep
      organizationId={organizationId}
      renderDone={({ visitorName }, wasDone) => ({
        headline: wasDone
          ? intl.formatMessage({ defaultMessage: "You're already checked in, {visitorName}" }, { visitorName })
          : intl.formatMessage({ defaultMessage: "You're good to go, {visitorName}" }, { visitorName }),
      })}
      send={fetchVisitCheckIn}
      typeDone={EXCEPTION_VISIT_ALREADY_CHECKED_IN}
    />
  );
}
