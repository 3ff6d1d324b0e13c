import { useIntl } from 'react-intl';
import { useScreen } from '@/navigation/useScreen';
import type { RecordRequest } from '@/store/useRequest';
import { RecordAbsent } from '@/suite/account/RecordAbsent';

/** Stands on a bill's pages while there is no bill to show, or nothing is known of what is on it. */
export function BillAbsent({ request }: { request: RecordRequest }) {
  const intl = useIntl();
  const { close } = useScreen();
  return (
    <RecordAbsent
      onReturn={close}
      request={request}
      textFailed={intl.formatMessage({ defaultMessage: "Couldn't show bill items. Check the internet and try again." })}
      textMissing={intl.formatMessage({
        id: 'suite-page-organization-membership-company-bill-main-not-found',
        defaultMessage: 'The bill is missing or has been deleted.',
      })}
    />
  );
}
