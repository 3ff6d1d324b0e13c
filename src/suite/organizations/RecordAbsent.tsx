import { useIntl } from 'react-intl';
import { PageBodyError, PageBodyErrorNotFound } from '../../components/bodies/PageBodyError';
import { PageBodyLoader } from '../../components/bodies/PageBodyLoader';
import { useScreen } from '../../navigation/useScreen';
import { getErrorTypeForSuite } from '../../store/error-texts';
import { EXCEPTION_NO_INTERNET } from '../../store/error-types';
import type { TypedError } from '../../store/errors';

/** How loading the record goes: what `useRequest` answers. */
export interface RecordRequest {
  error?: TypedError;
  isLoading: boolean;
  isRefreshing: boolean;
  refresh: () => void;
}

interface Props {
  /** Home, unless the page knows a nearer place. */
  onReturn?: () => void;
  request: RecordRequest;
  /** Says that it couldn't be loaded; without it, why. */
  textFailed?: string;
  /** Says that there may be no such record. */
  textMissing: string;
  /** The error that means just that. Without it whatever the service refuses isn't there. */
  typeMissing?: string;
}

const isMissing = (type: string | undefined, typeMissing: string | undefined) =>
  typeMissing ? type === typeMissing : Boolean(type) && type !== EXCEPTION_NO_INTERNET;

/** Stands on a record's page while there is nothing to show, and says why. */
export function RecordAbsent({ onReturn, request, textFailed, textMissing, typeMissing }: Props) {
  const intl = useIntl();
  const { popToRoot } = useScreen();
  const { error, isLoading, isRefreshing, refresh } = request;
  if (isLoading || isRefreshing) return <PageBodyLoader />;
  if (error && !isMissing(error.type, typeMissing)) {
    return <PageBodyError onRetry={refresh} text={textFailed ?? getErrorTypeForSuite(error, intl)} />;
  }
  return <PageBodyErrorNotFound onReturnToHomeTap={onReturn ?? popToRoot} text={textMissing} />;
}
