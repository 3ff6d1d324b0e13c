import { useIntl } from 'react-intl';
import { PageBodyError, PageBodyErrorNotFound } from '../../../components/bodies/PageBodyError';
import { PageBodyLoader } from '../../../components/bodies/PageBodyLoader';
import { useScreen } from '../../../navigation/useScreen';
import { getErrorTypeForSuite } from '../../../store/error-texts';
import { EXCEPTION_NO_INTERNET } from '../../../store/error-types';
import type { RecordRequest } from '../../organizations/RecordAbsent';

interface Props {
  /** Home, unless the page knows a nearer place. */
  onReturn?: () => void;
  /** Absent for people who belong to no company, so that none is asked for. */
  request?: RecordRequest;
}

/** Stands on a company's pages while there is no company to show. Without a connection nobody knows whether it exists. */
export function CompanyAbsent({ onReturn, request }: Props) {
  const intl = useIntl();
  const { popToRoot } = useScreen();
  const text = intl.formatMessage({ defaultMessage: 'This company may not exist or may have been removed.' });
  if (!request) return <PageBodyError text={text} />;
  const { error, isLoading, isRefreshing, refresh } = request;
  if (isLoading || isRefreshing) return <PageBodyLoader />;
  if (error?.type === EXCEPTION_NO_INTERNET) {
    return <PageBodyError onRetry={refresh} text={getErrorTypeForSuite(error, intl)} />;
  }
  return <PageBodyErrorNotFound onReturnToHomeTap={onReturn ?? popToRoot} text={text} />;
}
