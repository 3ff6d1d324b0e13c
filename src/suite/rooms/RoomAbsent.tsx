import { useIntl } from 'react-intl';
import type { RecordRequest } from '@/store/useRequest';
import { NoAccess } from '@/suite/account/NoAccess';
import { RecordAbsent } from '@/suite/account/RecordAbsent';

interface Props {
  /** The room is there, but not for this person. */
  isKnown: boolean;
  request: RecordRequest;
}

/** Stands on a room's pages while there is no room to show. */
export function RoomAbsent({ isKnown, request }: Props) {
  const intl = useIntl();
  if (isKnown) return <NoAccess />;
  return (
    <RecordAbsent
      request={request}
      textMissing={intl.formatMessage({
        id: 'suite-page-organization-bookings-property-details-no-property',
        defaultMessage: 'This room may not exist or may have been removed.',
      })}
    />
  );
}
