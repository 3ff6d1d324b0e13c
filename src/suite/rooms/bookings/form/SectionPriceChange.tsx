/*
 * Shows the payment of an existing booking while its times are edited, in one of two forms. Where
 * no price is typed, it names the payment method and tells in the footer what the new length adds
 * or gives back. Where one is typed, it shows a single field, for credits or for money, with the
 * estimate as a hint. Both forms draw on the same estimates, which come from the room's hourly
 * price for the owner and the times now in the form. The estimate is never written into the price
 * field here.
 */
import { type IntlShape, useIntl } from 'react-intl';
import type { useForm } from '@/components/helpers/useForm';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import { getValidPriceAmount } from '@/suite/payments/currencies';
import { displayCredits, displayPrice, roundCredits } from '@/suite/payments/money';
import { getPaymentLabel } from '@/suite/payments/payment-label';
import { getGrossPrice, getTaxNote } from '@/suite/payments/taxes';
import { isGiven } from '@/utils/is-given';
import { getBookingPrice } from '../prices';
import { fetchRoomPriceGet } from '../requests';
import type { RoomBooking } from '../types';
import { type ChangeValues, getPriceKind } from './changes';
import { PriceField } from './PriceField';

/** What the booking would cost by its new length; nothing while the room's price isn't known. */
interface Estimates {
  /**
   * Each stays undefined on its own when the room has no hourly price of that kind, so a room
   * priced in credits alone gives no money estimate.
   */
  credits?: number;
  money?: number;
}

/**
 * The times come from the form, not from the booking, so an estimate changes as soon as a picker
 * does.
 */
function useEstimates({ roomRef, userOwner }: RoomBooking, { dateEnd, dateStart }: ChangeValues): Estimates {
  // The price is asked for the booking's owner, not for whoever is editing. Without an owner there
  // are no parameters to ask with, and both estimates stay undefined.
  const { answer } = useRequest(fetchRoomPriceGet, userOwner ? { roomId: roomRef, userRef: userOwner.id } : undefined);
  const estimate = (hourlyPrice: number | null | undefined) =>
    isGiven(hourlyPrice) ? getBookingPrice(hourlyPrice, dateStart, dateEnd) : undefined;
  return { credits: estimate(answer?.credits), money: estimate(answer?.money) };
}

/** What the new length costs its owner on top of what was charged, or gives back. */
function getDifferenceText(
  intl: IntlShape,
  { billItem, transaction }: RoomBooking,
  estimates: Estimates,
  creditsEmoji: string | null | undefined,
): string | undefined {
  // The sign of the difference picks the sentence, so the price must come in without one. No
  // difference gives no text, and with it no footer.
  const getText = (difference: number, price: string) => {
    if (difference === 0) return undefined;
    return difference > 0
      ? intl.formatMessage(
          {
            id: 'suite-modal-organization-bookings-booking-edit-user-pay-more-notice',
            defaultMessage: 'You will pay {price} extra.',
          },
          { price },
        )
      : intl.formatMessage(
          {
            id: 'suite-modal-organization-bookings-booking-edit-user-refund-notice',
            defaultMessage: 'You will get {price} refund.',
          },
          { price },
        );
  };
  // Compared with undefined because an estimate of 0 still counts: the whole charge is then the
  // refund.
  if (billItem && estimates.money !== undefined) {
    const { amount, currencyCode, taxIsInclusive, taxRate } = billItem;
    // What was charged can carry a minus, so its size is taken first. With -20 charged and 30
    // estimated the difference is 10, to be paid; with 15 estimated it is -5, a refund.
    const difference = getValidPriceAmount(estimates.money - Math.abs(amount), currencyCode);
    // Tax is worked out on the size of the difference alone, after the subtraction, so the
    // estimate and the charged amount must both be as the bill item states them.
    const price = getGrossPrice(Math.abs(difference), { taxEnabled: Boolean(taxRate), taxIsInclusive, taxRate });
    return getText(difference, displayPrice(price, currencyCode, intl.locale));
  }
  if (transaction?.credits && estimates.credits !== undefined) {
    // Rounded before it is compared with 0, so that a tiny remainder of the division into hours
    // doesn't show up as a payment or a refund.
    const difference = roundCredits(estimates.credits - Math.abs(transaction.credits.amount));
    return getText(difference, displayCredits(Math.abs(difference), creditsEmoji, intl.locale));
  }
  return undefined;
}

interface Props {
  booking: RoomBooking;
  /** Its owner may make the booking longer or shorter. */
  canChangeDuration: boolean;
  /**
   * The values supply the times for the estimates, and input() binds the one price field that is
   * shown.
   */
  form: ReturnType<typeof useForm<ChangeValues>>;
  /** Only administrators set a price. */
  isPriceTyped: boolean;
}

/** How the booking was paid, and what its new length changes about that. */
export function SectionPriceChange({ booking, canChangeDuration, form, isPriceTyped }: Props) {
  const intl = useIntl();
  const { organizationRef } = booking;
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationRef));
  const estimates = useEstimates(booking, form.values);
  const header = intl.formatMessage({ defaultMessage: 'Payment' });
  // The difference is worked out only for whoever can change the length; for others the footer is
  // simply false.
  if (!isPriceTyped) {
    return (
      <SectionGroup
        footer={canChangeDuration && getDifferenceText(intl, booking, estimates, creditsEmoji)}
        header={header}
      >
        <ListItemLabelValue
          iconLeftNameAndroid="payment"
          label={intl.formatMessage({ defaultMessage: 'Method' })}
          value={getPaymentLabel(intl, creditsEmoji, booking)}
        />
      </SectionGroup>
    );
  }

  const getEstimateText = (price: string) =>
    intl.formatMessage(
      {
        id: 'suite-modal-organization-bookings-booking-edit-estimated-price',
        defaultMessage: 'Estimated price: {currency}',
      },
      { currency: price },
    );
  // Everything that isn't credits, an undefined kind included, goes on to the money field below.
  if (getPriceKind(booking) === 'credits') {
    return (
      <PriceField
        {...form.input('priceCredits')}
        currency={creditsEmoji}
        header={header}
        iconLeftNameAndroid="grade"
        textErrorAndroid={intl.formatMessage({
          id: 'suite-modal-organization-bookings-booking-edit-error-price-credits',
          defaultMessage: 'Type a valid amount of credits.',
        })}
        textHelper={
          estimates.credits !== undefined &&
          getEstimateText(displayCredits(estimates.credits, creditsEmoji, intl.locale))
        }
      />
    );
  }

  const { billItem, transaction } = booking;
  // The tax details sit on the bill item or on the item within the transaction's money, while the
  // currency code below is read from that money itself. The bill goes first in both, so that tax
  // and currency come from the same source.
  const { taxIsInclusive, taxRate } = billItem ?? transaction?.money?.item ?? {};
  const { currencyCode = '' } = billItem ?? transaction?.money ?? {};
  // Either note can be missing: the estimate while it is unknown, the tax note when there is no
  // rate or the tax is already included. Filtering before the join keeps a stray separator or the
  // word "false" out of the hint.
  const notes = [
    estimates.money !== undefined && getEstimateText(displayPrice(estimates.money, currencyCode, intl.locale)),
    taxRate && !taxIsInclusive && getTaxNote(intl, taxRate),
  ];
  return (
    <PriceField
      {...form.input('priceMoney')}
      currency={currencyCode}
      header={header}
      textErrorAndroid={intl.formatMessage({
        id: 'suite-modal-organization-bookings-booking-edit-error-price-money',
        defaultMessage: 'Type a valid amount.',
      })}
      textHelper={notes.filter(Boolean).join('. ')}
    />
  );
}
