import { useIntl } from 'react-intl';
import { PageBodyError, PageBodyErrorNoPermission, PageBodyErrorNotFound } from '../../components/bodies/PageBodyError';
import { PageBodyLoader } from '../../components/bodies/PageBodyLoader';
import { useScreen } from '../../navigation/useScreen';
import { EXCEPTION_BILL_NOT_FOUND, EXCEPTION_USER_HAS_NO_PERMISSION } from '../../store/error-types';
import type { RecordRequest } from '../organizations/RecordAbsent';

/** Stands on a bill's pages while there is no bill to show, or nothing is known of what is on it. */
export function BillAbsent({ request }: { request: RecordRequest }) {
  const intl = useIntl();
  const { close } = useScreen();
  const { error, isLoading, isRefreshing, refresh } = request;
  if (isLoading || isRefreshing) return <PageBodyLoader />;
  if (error?.type === EXCEPTION_USER_HAS_NO_PERMISSION) return <PageBodyErrorNoPermission />;
  if (error && error.type !== EXCEPTION_BILL_NOT_FOUND) {
    return (
      <PageBodyError
        onRetry={refresh}
        text={intl.formatMessage({
          defaultMessage: "Couldn't show bill items. Check the internet and try again.",
        })}
      />
    );
  }
  return (
    <PageBodyErrorNotFound
      onReturnToHomeTap={close}
      text={intl.formatMessage({
        id: 'suite-page-organization-membership-company-bill-main-not-found',
        defaultMessage: 'The bill is missing or has been deleted.',
      })}
    />
  );
}
