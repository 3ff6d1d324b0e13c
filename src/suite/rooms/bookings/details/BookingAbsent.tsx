import { useIntl } from 'react-intl';
import { useAppSelector } from '@/store/store';
import type { RecordRequest } from '@/store/useRequest';
import { RecordAbsent } from '@/suite/account/RecordAbsent';
import { PageBodyLoginRequired } from '@/suite/account/sign-in/PageBodyLoginRequired';
import { PaymentFailure } from '@/suite/payments/PaymentFailure';
import { getIsSignedIn } from '@/suite/people/selectors';
import type { PendingPayment } from './usePendingPayment';

interface Props {
  /** How its payment ended, if one was made here. */
  failure: PendingPayment['failure'];
  request: RecordRequest;
}

/** Stands on the page of a room's or a desk's booking while there is none to show. */
export function BookingAbsent({ failure, request }: Props) {
  const intl = useIntl();
  const isSignedIn = useAppSelector(getIsSignedIn);
  if (failure?.title) return <PaymentFailure {...failure} />;
  if (failure) return <PaymentFailure text={intl.formatMessage({ defaultMessage: 'Could not pay for booking.' })} />;
  if (!isSignedIn && !request.isLoading) return <PageBodyLoginRequired />;
  return (
    <RecordAbsent
      request={request}
      textMissing={intl.formatMessage({
        id: 'suite-page-organization-bookings-booking-details-not-found',
        defaultMessage: 'This booking may not exist or may have been removed.',
      })}
    />
  );
}
