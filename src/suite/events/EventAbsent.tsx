import { useIntl } from 'react-intl';
import { EXCEPTION_NO_INTERNET } from '../../store/error-types';
import { RecordAbsent, type RecordRequest } from '../organizations/RecordAbsent';

/** Stands on an event's page while there is no event to show. */
export function EventAbsent({ request }: { request: RecordRequest }) {
  const intl = useIntl();
  const type = request.error?.type;
  return (
    <RecordAbsent
      request={request}
      textMissing={intl.formatMessage({
        id: 'suite-page-organization-event-details-no-event',
        defaultMessage: 'This event may not exist or may have been removed.',
      })}
      // The service has no word of its own for it: whatever it refuses isn't there.
      typeMissing={type && type !== EXCEPTION_NO_INTERNET ? type : ''}
    />
  );
}
