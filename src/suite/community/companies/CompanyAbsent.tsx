import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import type { RecordRequest } from '@/store/useRequest';
import { RecordAbsent } from '@/suite/account/RecordAbsent';

interface Props {
  /** Home, unless the page knows a nearer place. */
  onReturn?: () => void;
  /** Absent for people who belong to no company, so that none is asked for. */
  request?: RecordRequest;
}

/** Stands on a company's pages while there is no company to show. */
export function CompanyAbsent({ onReturn, request }: Props) {
  const intl = useIntl();
  const text = intl.formatMessage({ defaultMessage: 'This company may not exist or may have been removed.' });
  if (!request) return <PageBodyError text={text} />;
  return <RecordAbsent onReturn={onReturn} request={request} textMissing={text} />;
}
