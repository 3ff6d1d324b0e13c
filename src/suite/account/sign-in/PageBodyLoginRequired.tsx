/*
 * Chooses between a loader, an error and the offer to sign in. When the service couldn't be asked
 * who is signed in, `isUnanswered` from the store brings up the error, and its retry dispatches
 * `keepSessionUp` again. When it's clear that nobody is signed in, a button opens
 * `ModalAuthPopup`.
 */
import { useIntl } from 'react-intl';
import { PageBodyError } from '@/components/bodies/PageBodyError';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { useAction } from '@/components/helpers/useAction';
import { useScreen } from '@/navigation/useScreen';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { keepSessionUp } from '../useSessionUpkeep';

/** Stands in place of what only signed-in people can use. */
export function PageBodyLoginRequired() {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { openModal } = useScreen();
  const isUnanswered = useAppSelector(({ settingsReducers }) => settingsReducers.isUnanswered);
  const retry = useAction(() => dispatch(keepSessionUp));
  // Must come before the check of `isUnanswered`: `keepSessionUp` dispatches `SETTINGS_ASKED` only
  // once its question has failed, so the error would otherwise stay in view while the retry runs.
  if (retry.isRunning) return <PageBodyLoader />;
  // Somebody may be signed in all the same.
  if (isUnanswered) return <PageBodyError onRetry={retry.run} text={getErrorTypeForSuite(undefined, intl)} />;
  return (
    <PageBodyNoData
      button={
        <ButtonsBigWrapper>
          <ButtonBigPrimary
            label={intl.formatMessage({ defaultMessage: 'Log In' })}
            onTap={() => openModal('ModalAuthPopup')}
          />
        </ButtonsBigWrapper>
      }
      text={intl.formatMessage({ defaultMessage: 'Please authenticate to access the page.' })}
      title={intl.formatMessage({ defaultMessage: 'Log In Required' })}
    />
  );
}
