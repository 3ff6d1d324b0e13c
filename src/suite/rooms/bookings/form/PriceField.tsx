import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { SectionGroupInputText } from '@/components/sections/SectionGroupInputText';
import { hasCurrencyThousandths } from '@/suite/payments/currencies';

interface Props extends Omit<ComponentProps<typeof SectionGroupInputText>, 'label' | 'type'> {
  /** Its code, or the sign of credits. */
  currency: string | null | undefined;
}

/** The price of a booking, as only administrators set it. */
export function PriceField({ currency, ...field }: Props) {
  const intl = useIntl();
  return (
    <SectionGroupInputText
      {...field}
      hasThousandths={hasCurrencyThousandths(currency ?? '')}
      isPaddingLeftAndroid
      label={intl.formatMessage(
        { id: 'suite-modal-organization-bookings-booking-create-price', defaultMessage: 'Price, {currency}' },
        { currency },
      )}
      type="number"
    />
  );
}
