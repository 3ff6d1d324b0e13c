import { useIntl } from 'react-intl';
import { SectionGroup } from '../../../../components/sections/SectionGroup';
import { useAppSelector } from '../../../../store/store';
import { parseNumberFromString } from '../../../../utils/checks';
import { useNow } from '../../../../utils/useNow';
import { getCreditsEmoji } from '../../../organizations/selectors';
import type { Organization } from '../../../organizations/types';
import { getValidPriceAmount } from '../../../payments/currencies';
import { paymentTypeIsBill, paymentTypeIsCredits, paymentTypeIsExternal } from '../../../payments/payment-types';
import { SectionPaymentMethods } from '../../../payments/SectionPaymentMethods';
import { isRefundThresholdPassed } from '../../refunds';
import type { Room } from '../../types';
import {
  getPaymentMethodCreditsQuoteDescription,
  getPaymentMethodRefundDescription,
  getSectionPaymentMethodTextError,
} from '../payment-texts';
import { getRoomBookingPriceSentence } from '../price-labels';
import { isBalanceCreditsValid } from '../prices';
import { PriceField } from './PriceField';
import type { BookingCreation } from './useBookingCreation';

interface Props {
  creation: BookingCreation;
  isAdmin: boolean;
  organization: Organization;
  room: Room;
}

/** How a new booking is paid, what that costs, and what is given back. */
export function SectionPayment({ creation, isAdmin, organization, room }: Props) {
  const intl = useIntl();
  const now = useNow();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const { change, form, isBusy, paymentOptions, userRef } = creation;
  const { dateStart, paymentMethod, priceCredits, userRefOwner } = form.values;
  const { bookingRefundThreshold: threshold } = room;

  const choice = { intl, organizationId: organization.id, paymentMethod };
  const price = paymentOptions.answer?.price ?? {};
  const creditsError = getSectionPaymentMethodTextError(choice, {
    isBalanceValid: isBalanceCreditsValid(priceCredits, paymentMethod),
    isForSomebodyElse: userRefOwner !== userRef,
    isPriceValid: form.isValid('priceCredits'),
  });
  const refundText = getPaymentMethodRefundDescription(choice, {
    isPassed: isRefundThresholdPassed(dateStart, threshold, now),
    threshold,
  });
  return (
    <>
      <SectionPaymentMethods
        footer={[
          getRoomBookingPriceSentence({ creditsEmoji, intl, organization }, price, room.minimumTime),
          !isAdmin && getPaymentMethodCreditsQuoteDescription(choice),
        ]}
        footerError={!isAdmin && creditsError}
        isDisabled={isBusy}
        onSelect={(option) => change({ paymentMethod: option })}
        organizationId={organization.id}
        request={paymentOptions}
        selected={paymentMethod}
        textEmpty={intl.formatMessage({
          id: 'suite-modal-organization-bookings-booking-create-no-payment-method',
          defaultMessage: 'There is no payment method to make a reservation.',
        })}
      />
      {isAdmin && <TypedPrice creation={creation} creditsError={creditsError} organizationId={organization.id} />}
      {refundText && <SectionGroup footer={refundText} />}
    </>
  );
}

interface TypedPriceProps {
  creation: BookingCreation;
  creditsError: string | undefined;
  organizationId: string;
}

function TypedPrice({ creation: { form, isBusy }, creditsError, organizationId }: TypedPriceProps) {
  const intl = useIntl();
  const { paymentMethod, priceMoney } = form.values;
  const { creditsEmoji, currencyCode = '', organizationRef, type } = paymentMethod ?? {};
  if (paymentTypeIsCredits(type)) {
    return (
      <PriceField
        {...form.input('priceCredits')}
        currency={creditsEmoji}
        iconLeftNameAndroid="grade"
        isDisabled={isBusy || organizationRef !== organizationId}
        isValid={!creditsError}
        textErrorAndroid={creditsError}
      />
    );
  }
  if (!paymentTypeIsBill(type) && !paymentTypeIsExternal(type)) return null;

  const money = form.input('priceMoney');
  const round = () => {
    const price = parseNumberFromString(priceMoney);
    if (price !== undefined) form.change({ priceMoney: String(getValidPriceAmount(price, currencyCode)) });
    money.onBlur();
  };
  return (
    <PriceField
      {...money}
      currency={currencyCode}
      isDisabled={isBusy}
      onBlur={round}
      textErrorAndroid={intl.formatMessage({
        id: 'suite-modal-organization-bookings-booking-create-error-price-money',
        defaultMessage: 'Type a valid amount.',
      })}
    />
  );
}
