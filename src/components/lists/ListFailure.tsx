import { useIntl } from 'react-intl';
import { getErrorTypeForSuite } from '@/store/error-texts';
import type { RecordRequest } from '@/store/useRequest';
import { ListFooter } from './ListFooter';

interface Props {
  /** What loads the list. */
  request: Pick<RecordRequest, 'error' | 'isRefreshing' | 'refresh'>;
  /** Says that it couldn't be loaded; without it, why. */
  text?: string;
}

/** Says beside what is known of a list why there may be more, and asks again: without it the list would seem complete. */
export function ListFailure({ request: { error, isRefreshing, refresh }, text }: Props) {
  const intl = useIntl();
  if (!error) return null;
  return (
    <ListFooter isLoading={isRefreshing} onRetry={refresh} textFailed={text ?? getErrorTypeForSuite(error, intl)} />
  );
}
