import { Component, type ErrorInfo, type ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { captureException } from '@/platform/crash-reports';
import { displayMode } from '@/platform/display-mode';
import { openStorePage } from '@/platform/store-page';
import { canReload, loadNewestBuild } from '@/platform/update';
import { useAppSelector } from '@/store/store';
import { startOver } from './start';

/** Answers a crash inside a screen with a report and a page that offers the newest version of the app. */
export class PageErrorBoundary extends Component<{ children: ReactNode }, { pageIsError: boolean }> {
  override state = { pageIsError: false };

  static getDerivedStateFromError() {
    return { pageIsError: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    captureException(error, { ...error, componentStack });
  }

  override render() {
    const startAnew = () => this.setState({ pageIsError: false });
    return this.state.pageIsError ? <PageErrorCrash onStartAnew={startAnew} /> : this.props.children;
  }
}

function PageErrorCrash({ onStartAnew }: { onStartAnew: () => void }) {
  const intl = useIntl();
  const isOnDisplay = displayMode.useValue();
  const appStoreId = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig?.iosAppStoreId);
  const update = async () => {
    if (!(await canReload())) return;
    // Without a store there is still a way out: what crashes may be what was saved.
    await openStorePage(appStoreId);
    await startOver();
    loadNewestBuild();
    onStartAnew();
  };
  // Guests would start over in the account of whoever put up the display.
  if (isOnDisplay) {
    const text = intl.formatMessage({
      id: 'suite-alerts-errors-internal-error',
      defaultMessage: 'Something went wrong. Try again.',
    });
    return <PageBodyError onRetry={onStartAnew} text={text} />;
  }
  return (
    <PageBodyError
      button={
        <ButtonsBigWrapper>
          <ButtonBigPrimary
            label={intl.formatMessage({ id: 'page-error-crash-action-mobile', defaultMessage: 'Update' })}
            onTap={update}
          />
        </ButtonsBigWrapper>
      }
      text={intl.formatMessage({
        id: 'page-error-crash-description-mobile',
        defaultMessage: 'The issue could be fixed already. Try updating the app.',
      })}
    />
  );
}
