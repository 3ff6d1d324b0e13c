/*
 * Builds the bodies that a page shows in place of its content when something went wrong.
 * `PageBodyError` fills `PageBodyNoData` with a default picture, title and retry button, and the
 * two other bodies go through it with a text of their own. Properties spread after the defaults
 * replace them, so the order in the JSX matters.
 */
import { useIntl } from 'react-intl';
import { displayMode } from '@/platform/display-mode';
import { ButtonBigPrimary } from '../buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '../buttons/ButtonsBigWrapper';
import { Door } from '../illustrations/Door';
import type { SectionNoDataProps } from '../sections/SectionNoData';
import { PageBodyNoData } from './PageBodyNoData';

interface PageBodyErrorProps extends SectionNoDataProps {
  /**
   * Called without the tap event. When it is missing, no retry button is drawn.
   */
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

interface NotFoundProps {
  onReturnToHomeTap: () => void;
  /** Says what is missing. */
  text: string;
}

/** The record that a page's address names isn't there. */
export function PageBodyErrorNotFound({ onReturnToHomeTap, text }: NotFoundProps) {
  // In display mode the page offers no way back, only the text.
  const isDisplay = displayMode.useValue();
  const intl = useIntl();
  const label = intl.formatMessage({
    id: 'components-page-body-error-not-found-action',
    defaultMessage: 'Return',
  });
  // `button` reaches `PageBodyError` among its remaining properties and so takes the place of the
  // retry button, even when it is false.
  return (
    <PageBodyError
      button={
        !isDisplay && (
          <ButtonsBigWrapper>
            <ButtonBigPrimary label={label} onTap={() => onReturnToHomeTap()} />
          </ButtonsBigWrapper>
        )
      }
      text={text}
    />
  );
}

/** The signed-in person's role gives no access. */
export function PageBodyErrorNoPermission(props: PageBodyErrorProps) {
  const intl = useIntl();
  // Here the text comes after the spread, so a `text` from the caller is overridden, while its
  // `title`, `image` or `onRetry` still count.
  return (
    <PageBodyError
      {...props}
      text={intl.formatMessage({
        id: 'components-page-body-error-no-permission-text',
        defaultMessage: "You don't have permission to access this page.",
      })}
    />
  );
}
