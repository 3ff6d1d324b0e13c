import { useIntl } from 'react-intl';
import {
  ButtonBigSecondary,
  ButtonsBigWrapper,
  IllustrationStatusFailureSvg,
  PageBodyError,
  PageBodyErrorNotFound,
  PageBodyNoData,
} from '../../../components';
import { useScreen } from '../../../navigation/useScreen';
import { getErrorTypeForSuite } from '../../../store/error-texts';
import { EXCEPTION_BOOKING_NOT_FOUND } from '../../../store/error-types';
import type { TypedError } from '../../../store/errors';
import { useAppSelector } from '../../../store/store';
import { PageBodyLoginRequired } from '../../account/PageBodyLoginRequired';
import { getIsSignedIn } from '../../account/selectors';

interface Props {
  /** Why the booking couldn't be loaded. */
  error: TypedError | undefined;
  isPaymentFailed: boolean;
  onRetry: () => void;
}

/** Says why there is no booking to show, of a room or of a desk. */
export function BookingAbsent({ error, isPaymentFailed, onRetry }: Props) {
  const intl = useIntl();
  const { close, popToRoot } = useScreen();
  const isSignedIn = useAppSelector(getIsSignedIn);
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
  if (!isSignedIn) return <PageBodyLoginRequired />;
  if (error && error.type !== EXCEPTION_BOOKING_NOT_FOUND) {
    return <PageBodyError onRetry={onRetry} text={getErrorTypeForSuite(error, intl)} />;
  }
  return (
    <PageBodyErrorNotFound
      onReturnToHomeTap={popToRoot}
      text={intl.formatMessage({
        id: 'suite-page-organization-bookings-booking-details-not-found',
        defaultMessage: 'This booking may not exist or may have been removed.',
      })}
    />
  );
}
