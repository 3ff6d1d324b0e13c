import { useIntl } from 'react-intl';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { useAppSelector } from '@/store/store';
import { getIsAdmin } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { getBookingButtonLabel, isBalanceCreditsValid, isCreditsQuoteValid } from '../prices';
import { type BookingCheckout, getCreditsError } from './checkout';

interface Props {
  checkout: BookingCheckout;
  /** Something is missing that has nothing to do with the payment. */
  isIncomplete?: boolean;
  organization: Organization;
  /** Of one unit: what costs no credits can be had with those of any location. */
  priceCredits: number | null | undefined;
}

/** Books a room or a desk, and says what that costs. */
export function BookingFooter({ checkout, isIncomplete = false, organization, priceCredits }: Props) {
  const intl = useIntl();
  const isAdmin = useAppSelector((state) => getIsAdmin(state, organization.id));
  const { buy, form, isBusy, prices, values } = checkout;
  const paymentMethod = isIncomplete ? undefined : values.paymentMethod;
  const canPay =
    paymentMethod !== undefined &&
    isBalanceCreditsValid(prices.credits.value, paymentMethod) &&
    (priceCredits === 0 || isCreditsQuoteValid(paymentMethod, organization.id));
  return (
    // Administrators read it under the price that they can change.
    <ButtonsFooterWrapper textError={isAdmin ? undefined : getCreditsError(intl, checkout)}>
      <ButtonBigPrimary
        isDisabled={!canPay || !form.canSubmit || isBusy}
        isLoading={form.isBusy}
        label={getBookingButtonLabel({
          bookingPriceCredits: prices.credits.value,
          bookingPriceMoney: prices.money.value,
          intl,
          organization,
          paymentMethod,
        })}
        onTap={buy}
      />
    </ButtonsFooterWrapper>
  );
}
