/*
 * Walks one buyer through the purchase of a package of credits, from choosing a way to pay to the
 * message that it worked. The hook useCreditPurchase holds the form, the checkout and the payment
 * options, and the component turns their state into one of four views: a loader, a failure, a
 * success, or the choice with its button. The package is read from the store on each render, so
 * the price and the sum follow a refreshed list. All hooks are called above the first early
 * return, because React needs the same hooks in the same order on every render.
 */
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { TextMarkdown } from '@/components/texts/TextMarkdown';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { PaymentFailure } from '@/suite/payments/PaymentFailure';
import { PaymentSuccess } from '@/suite/payments/PaymentSuccess';
import { getPriceSentence } from '@/suite/payments/price-sentence';
import { SectionPaymentMethods } from '@/suite/payments/SectionPaymentMethods';
import { isFilled } from '@/utils/checks';
import { CreditsLamp } from '../CreditsLamp';
import { fetchCreditOptionsGet } from '../requests';
import { getPriceToPay } from '../rules';
import { getCreditOptionById } from '../selectors';
import { type CreditPurchase, creditsBoughtText, useCreditPurchase } from './useCreditPurchase';

/** Sells a package of credits to a member or a company. */
export default function ModalOrganizationCreditOptionPurchase(props: CreditPurchase) {
  const { creditOption: opened, organization } = props;
  // The page may have shown an old price, and the present one arrives while this is open.
  useRequest(fetchCreditOptionsGet, { organizationId: organization.id });
  // While the store doesn't hold this package, the one the modal was opened with stands in, so
  // creditOption is never undefined below.
  const creditOption = useAppSelector((state) => getCreditOptionById(state, opened.id)) ?? opened;
  const intl = useIntl();
  const { close } = useScreen();
  // The package comes after the spread props and so replaces the opened one; otherwise the
  // checkout would reckon with another price than the button shows.
  const purchase = useCreditPurchase({ ...props, creditOption });
  const { buy, form, isBought, isBusy, payment, paymentOptions } = purchase;
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));

  // A running or failed payment is looked at before isBought, so it wins if both should hold at
  // once.
  if (payment.state === 'paying') {
    return <PageBodyLoader description={intl.formatMessage({ defaultMessage: 'Payment is processing...' })} />;
  }
  if (payment.state === 'failed') return <PaymentFailure text={payment.errorText} title={payment.errorTitle} />;
  if (isBought) {
    return (
      <PaymentSuccess
        onDone={() => close()}
        text={intl.formatMessage(creditsBoughtText)}
        title={intl.formatMessage({ defaultMessage: 'Good job!' })}
      />
    );
  }

  const { amount, description } = creditOption;
  // Undefined until a way to pay has been proposed or chosen, and until then the button stays
  // disabled.
  const { paymentMethod } = form.values;
  // Reckoned from the discounted price and the organization's taxes: 80 with 7.5 % on top is shown
  // as 86, with the tax included as 80.
  const priceToPay = getPriceToPay(creditOption, organization);
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        <CreditsLamp amount={displayCredits(amount, creditsEmoji, intl.locale)}>
          {isFilled(description) && <TextMarkdown>{description}</TextMarkdown>}
        </CreditsLamp>
        <SectionPaymentMethods
          footer={[
            getPriceSentence(
              { creditsEmoji, currencyCode: organization.currencyCode, intl, organization },
              paymentOptions.answer?.price ?? {},
            ),
          ]}
          isDisabled={isBusy}
          onSelect={(option) => form.change({ paymentMethod: option })}
          organizationId={organization.id}
          request={paymentOptions}
          selected={paymentMethod}
          textEmpty={intl.formatMessage({ defaultMessage: 'No available payment method to get credits.' })}
        />
      </ModalBodyKeyboardAwareScrollView>
      <ButtonsFooterWrapper>
        <ButtonBigPrimary
          isDisabled={!paymentMethod || isBusy}
          isLoading={isBusy}
          label={intl.formatMessage(
            { defaultMessage: 'Get for {price}' },
            { price: displayPrice(priceToPay, organization.currencyCode, intl.locale) },
          )}
          onTap={buy}
        />
      </ButtonsFooterWrapper>
    </ModalBodyColumn>
  );
}
