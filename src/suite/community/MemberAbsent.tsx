import { useIntl } from 'react-intl';
import type { RecordRequest } from '@/store/useRequest';
import { RecordAbsent } from '@/suite/account/RecordAbsent';

/** Stands on a member's pages while there is no member to show. */
export function MemberAbsent({ request }: { request: RecordRequest }) {
  const intl = useIntl();
  return (
    <RecordAbsent
      request={request}
      textMissing={intl.formatMessage({ defaultMessage: 'This member may not exist or may have been removed.' })}
    />
  );
}
