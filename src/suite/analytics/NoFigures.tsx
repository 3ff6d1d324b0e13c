import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';

/** Says that the service's answer is missing, and asks for it again. */
export function NoFigures({ onRetry }: { onRetry: () => void }) {
  const intl = useIntl();
  return (
    <PageBodyError
      onRetry={onRetry}
      text={intl.formatMessage({ defaultMessage: "Couldn't show analytics. Check internet connection." })}
      title={undefined}
    />
  );
}
