import { useIntl } from 'react-intl';
import type { RecordRequest } from '@/store/useRequest';
import { RecordAbsent } from '@/suite/account/RecordAbsent';

/** Stands on an event's page while there is no event to show. */
export function EventAbsent({ request }: { request: RecordRequest }) {
  const intl = useIntl();
  return (
    <RecordAbsent
      request={request}
      textMissing={intl.formatMessage({
        id: 'suite-page-organization-event-details-no-event',
        defaultMessage: 'This event may not exist or may have been removed.',
      })}
    />
  );
}
