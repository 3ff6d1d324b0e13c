import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';

/** Stands on administrators' pages of a location that doesn't use credits. */
export function CreditsOff() {
  const intl = useIntl();
  return (
    <PageBodyError
      text={intl.formatMessage({
        id: 'suite-page-organization-community-user-credits-error-credit-system-off',
        defaultMessage: 'The credit system is disabled.',
      })}
    />
  );
}
