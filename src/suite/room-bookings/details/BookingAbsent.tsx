/*
 * Picks the one explanation to show when a booking can't be displayed. A failed payment comes
 * first, then a missing login, and last the error of the request itself. RecordAbsent handles that
 * last case and is told which error type means that the booking is gone.
 */
import { useIntl } from 'react-intl';
import {
  ButtonBigSecondary,
  ButtonsBigWrapper,
  IllustrationStatusFailureSvg,
  PageBodyNoData,
} from '../../../components';
import { useScreen } from '../../../navigation/useScreen';
import { EXCEPTION_BOOKING_NOT_FOUND } from '../../../store/error-types';
import type { TypedError } from '../../../store/errors';
import { useAppSelector } from '../../../store/store';
import { PageBodyLoginRequired } from '../../account/PageBodyLoginRequired';
import { getIsSignedIn } from '../../account/selectors';
import { RecordAbsent } from '../../organizations/RecordAbsent';

interface Props {
  /** Why the booking couldn't be loaded. */
  error: TypedError | undefined;
  /**
   * Outranks the error: when it is true, neither the error nor onRetry is used.
   */
  isPaymentFailed: boolean;
  onRetry: () => void;
}

/** Says why there is no booking to show, of a room or of a desk. */
export function BookingAbsent({ error, isPaymentFailed, onRetry }: Props) {
  const intl = useIntl();
  const { close } = useScreen();
  const isSignedIn = useAppSelector(getIsSignedIn);
  // Checked before the login, so a reader who is signed out also learns that the payment failed.
  if (isPaymentFailed) {
    return (
      <PageBodyNoData
        button={
          <ButtonsBigWrapper>
            <ButtonBigSecondary label={intl.formatMessage({ defaultMessage: 'Go Back' })} onTap={() => close()} />
          </ButtonsBigWrapper>
        }
        image={<IllustrationStatusFailureSvg />}
        text={intl.formatMessage({ defaultMessage: 'Could not pay for booking.' })}
        title={intl.formatMessage({ defaultMessage: 'Payment Failed' })}
      />
    );
  }
  // Without a login the request's error isn't shown, and the reader is asked to sign in instead.
  if (!isSignedIn) return <PageBodyLoginRequired />;
  return (
    <RecordAbsent
      error={error}
      onRetry={onRetry}
      textMissing={intl.formatMessage({
        id: 'suite-page-organization-bookings-booking-details-not-found',
        defaultMessage: 'This booking may not exist or may have been removed.',
      })}
      typeMissing={EXCEPTION_BOOKING_NOT_FOUND}
    />
  );
}
