import { useIntl } from 'react-intl';
import { EXCEPTION_ROOM_NOT_FOUND } from '../../store/error-types';
import type { TypedError } from '../../store/errors';
import { NoAccess } from '../account/NoAccess';
import { RecordAbsent } from '../organizations/RecordAbsent';

interface Props {
  /** Why the room couldn't be loaded. */
  error: TypedError | undefined;
  /** The room is there, but not for this person. */
  isKnown: boolean;
  onRetry: () => void;
}

/** Says why there is no room to show. */
export function RoomAbsent({ error, isKnown, onRetry }: Props) {
  const intl = useIntl();
  if (isKnown) return <NoAccess />;
  return (
    <RecordAbsent
      error={error}
      onRetry={onRetry}
      textMissing={intl.formatMessage({
        id: 'suite-page-organization-bookings-property-details-no-property',
        defaultMessage: 'This room may not exist or may have been removed.',
      })}
      typeMissing={EXCEPTION_ROOM_NOT_FOUND}
    />
  );
}
