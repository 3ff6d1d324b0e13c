/*
 * Lets a person choose how to pay for an order and shows the price under the choices. The payment
 * options are requested for the organization and the product option; their answer brings both the
 * methods and the price of one piece. The chosen method lives in the order's form, not here, so
 * the button outside this section sees the same choice. PriceLine turns the price and the quantity
 * into one sentence.
 */
import { useIntl } from 'react-intl';
import { TextWithAmounts } from '@/components/texts/TextWithAmounts';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { getPaymentMethodDefault } from '@/suite/payments/payment-options';
import { SectionPaymentMethods } from '@/suite/payments/SectionPaymentMethods';
import { getPriceWithTaxes } from '@/suite/payments/taxes';
import type { Price } from '@/suite/payments/types';
import { usePaymentOptions } from '@/suite/payments/usePaymentOptions';
import { isGiven } from '@/utils/is-given';
import type { OrderForm } from './useOrder';

interface Props {
  currencyCode: string;
  form: OrderForm;
  isDisabled: boolean;
  /**
   * Worked out by the parent, which blocks its button with the same value.
   */
  isTooLittle: boolean;
  organization: Organization;
  serviceOptionId: string;
}

/** How an order is paid, and what it costs. */
export function SectionPayment({ currencyCode, form, isDisabled, isTooLittle, organization, serviceOptionId }: Props) {
  const intl = useIntl();
  const { paymentMethod, quantity } = form.values;
  // When the methods arrive, the form gets a default. The method already in the form is passed
  // along, so that getPaymentMethodDefault can take an earlier choice into account.
  const request = usePaymentOptions(
    { organizationRef: organization.id, serviceOptionRef: serviceOptionId },
    ({ paymentMethods }) =>
      form.startWith((values) => ({ paymentMethod: getPaymentMethodDefault(paymentMethods, values.paymentMethod) })),
  );
  // Empty until the request has answered, and the price line is left out for that long.
  const { answer } = request;
  return (
    <SectionPaymentMethods
      footer={[
        answer && (
          <PriceLine
            currencyCode={currencyCode}
            key="price"
            organization={organization}
            price={answer.price}
            quantity={quantity}
          />
        ),
      ]}
      isDisabled={isDisabled}
      isTooLittle={isTooLittle}
      onSelect={(option) => form.change({ paymentMethod: option })}
      organizationId={organization.id}
      request={request}
      selected={paymentMethod}
      textEmpty={intl.formatMessage({ defaultMessage: 'No available payment method to get the product.' })}
    />
  );
}

interface PriceProps extends Pick<Props, 'currencyCode' | 'organization'> {
  /** Of one. */
  price: Price;
  /**
   * The price is for one piece, and this is what it gets multiplied by.
   */
  quantity: number;
}

function PriceLine({ currencyCode, organization, price, quantity }: PriceProps) {
  const intl = useIntl();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  // Number() makes the amount numeric before it is multiplied: 3 credits taken twice are shown as
  // 6. An amount that isn't given stays undefined and drops out of the sentence.
  const credits = isGiven(price.credits)
    ? displayCredits(Number(price.credits) * quantity, creditsEmoji, intl.locale)
    : undefined;
  const money = isGiven(price.money)
    ? displayPrice(Number(price.money) * quantity, currencyCode, intl.locale)
    : undefined;
  // Two texts are kept for money. This one carries the tax wording and goes into the sentence,
  // while the bare amount goes to TextWithAmounts.
  const priceMoney = money && getPriceWithTaxes(intl, money, organization);
  // Whole sentences are kept for the separate cases instead of being joined from pieces, so that
  // translators can order the words freely.
  const getSentence = () => {
    if (priceMoney && credits) {
      return intl.formatMessage(
        { defaultMessage: 'The price is {priceMoney} or {priceCredits}.' },
        { priceCredits: credits, priceMoney },
      );
    }
    return priceMoney
      ? intl.formatMessage({ defaultMessage: 'The price is {priceMoney}.' }, { priceMoney })
      : intl.formatMessage({ defaultMessage: 'The price is {priceCredits}.' }, { priceCredits: credits });
  };
  return <TextWithAmounts amounts={[money, credits]}>{getSentence()}</TextWithAmounts>;
}
