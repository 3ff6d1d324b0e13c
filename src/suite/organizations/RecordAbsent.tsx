import { useIntl } from 'react-intl';
import { PageBodyError, PageBodyErrorNotFound } from '../../components';
import { useScreen } from '../../navigation/useScreen';
import { getErrorTypeForSuite } from '../../store/error-texts';
import type { TypedError } from '../../store/errors';

interface Props {
  /** Why the record couldn't be loaded. */
  error: TypedError | undefined;
  onRetry: () => void;
  /** Says that there may be no such record. */
  textMissing: string;
  /** The error that means just that. */
  typeMissing: string;
}

/** Says on a record's page why there is nothing to show. */
export function RecordAbsent({ error, onRetry, textMissing, typeMissing }: Props) {
  const intl = useIntl();
  const { popToRoot } = useScreen();
  if (error && error.type !== typeMissing) {
    return <PageBodyError onRetry={onRetry} text={getErrorTypeForSuite(error, intl)} />;
  }
  return <PageBodyErrorNotFound onReturnToHomeTap={popToRoot} text={textMissing} />;
}
