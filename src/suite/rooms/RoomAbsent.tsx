import { useIntl } from 'react-intl';
import { PageBodyError, PageBodyErrorNotFound } from '../../components';
import { useScreen } from '../../navigation/useScreen';
import { getErrorTypeForSuite } from '../../store/error-texts';
import { EXCEPTION_ROOM_NOT_FOUND } from '../../store/error-types';
import type { TypedError } from '../../store/errors';
import { NoAccess } from '../account/NoAccess';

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
  const { popToRoot } = useScreen();
  if (isKnown) return <NoAccess />;
  if (error && error.type !== EXCEPTION_ROOM_NOT_FOUND) {
    return <PageBodyError onRetry={onRetry} text={getErrorTypeForSuite(error, intl)} />;
  }
  return (
    <PageBodyErrorNotFound
      onReturnToHomeTap={popToRoot}
      text={intl.formatMessage({
        id: 'suite-page-organization-bookings-property-details-no-property',
        defaultMessage: 'This room may not exist or may have been removed.',
      })}
    />
  );
}
