import { useIntl } from 'react-intl';
import { ButtonBigPrimary } from '../buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '../buttons/ButtonsBigWrapper';
import { Door } from '../illustrations/Door';
import type { SectionNoDataProps } from '../sections/SectionNoData';
import { PageBodyNoData } from './PageBodyNoData';

export interface PageBodyErrorProps extends SectionNoDataProps {
  onRetry?: () => void;
}

/** What a page shows when its request failed. */
export function PageBodyError({ onRetry, ...rest }: PageBodyErrorProps) {
  const intl = useIntl();
  return (
    <PageBodyNoData
      button={
        onRetry && (
          <ButtonsBigWrapper>
            <ButtonBigPrimary label={intl.formatMessage({ defaultMessage: 'Retry' })} onTap={() => onRetry()} />
          </ButtonsBigWrapper>
        )
      }
      image={<Door scene="unplugged" />}
      title={intl.formatMessage({ defaultMessage: 'Something Happened' })}
      {...rest}
    />
  );
}

/** The same in a tab whose address names nothing. */
export function TabBodyError() {
  const intl = useIntl();
  return (
    <PageBodyError
      text={intl.formatMessage({
        id: 'suite-page-error-not-found-description',
        defaultMessage: "We couldn't find the page you were looking for.",
      })}
    />
  );
}

export default PageBodyError;
