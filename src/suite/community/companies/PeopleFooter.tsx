import { useIntl } from 'react-intl';
import { ListFooter } from '@/components/lists/ListFooter';
import { getErrorTypeForSuite } from '@/store/error-texts';
import type { RecordRequest } from '@/store/useRequest';

interface Props {
  /** How many people stand above. */
  count: number;
  /** What loads the company with its people. */
  request: RecordRequest;
}

/** Ends the list of a company's people. Before the company is loaded, the app may know of nobody but the viewer. */
export function PeopleFooter({ count, request: { error, isLoading, isRefreshing, refresh } }: Props) {
  const intl = useIntl();
  return (
    <ListFooter
      isLoading={isRefreshing || (isLoading && count < 2)}
      onRetry={refresh}
      textFailed={error && getErrorTypeForSuite(error, intl)}
    />
  );
}
