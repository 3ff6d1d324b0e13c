import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyError, PageBodyErrorNotFound } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { useScreen } from '@/navigation/useScreen';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { EXCEPTION_INVALID_PARAMS } from '@/store/error-types';
import { isAccessRefused, isRecordMissing } from '@/store/errors';
import type { RecordRequest } from '@/store/useRequest';
import { NoAccess } from './NoAccess';

interface Props {
  /** In place of the sentence, for a page that says in its own way that there is no such record. */
  children?: ReactNode;
  /** Home, unless the page knows a nearer place. */
  onReturn?: () => void;
  request: RecordRequest;
  /** Says that it couldn't be loaded; without it, why. */
  textFailed?: string;
  /** Says that there may be no such record. */
  textMissing?: string;
}

/** Stands on a record's page while there is nothing to show, and says why: only the service knows that a record is gone. */
export function RecordAbsent({ children, onReturn, request, textFailed, textMissing = '' }: Props) {
  const intl = useIntl();
  const { popToRoot } = useScreen();
  const { error, isLoading, isRefreshing, refresh } = request;
  if (isLoading || isRefreshing) return <PageBodyLoader />;
  if (error && isAccessRefused(error)) return <NoAccess />;
  // With an id that names no record the service can't do anything either.
  if (error && !isRecordMissing(error) && error.type !== EXCEPTION_INVALID_PARAMS) {
    return <PageBodyError onRetry={refresh} text={textFailed ?? getErrorTypeForSuite(error, intl)} />;
  }
  return children ?? <PageBodyErrorNotFound onReturnToHomeTap={onReturn ?? popToRoot} text={textMissing} />;
}
