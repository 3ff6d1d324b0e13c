/*
 * Runs the checkout of one product option, from the quantity and comment to the payment and the
 * final message. It opens with the product it was given, asks for a fresh copy and passes the
 * better of the two to useOrder, which owns the form and the payment state. That state decides
 * what is drawn: a loader, a failure, the success view or the form itself. The total in credits is
 * worked out here and shared by the payment section, the footer's error and the button.
 */
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { ListItemStepper } from '@/components/list-items/ListItemStepper';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { isBalanceEnough } from '@/suite/payments/credits-shortage';
import { PaymentFailure } from '@/suite/payments/PaymentFailure';
import { PaymentSuccess } from '@/suite/payments/PaymentSuccess';
import { useCloseWithSurvey } from '@/suite/surveys/useSurvey';
import { fetchServiceGet } from '../requests';
import { serviceSelectors } from '../selectors';
import type { Service } from '../types';
import { OrderHead } from './OrderHead';
import { getPriceCredits, getServiceApplyButtonLabel, getShortageText } from './prices';
import { SectionPayment } from './SectionPayment';
import { getOrderedText, useOrder } from './useOrder';

interface Props {
  organizationId: string;
  service: Service;
  serviceOptionId: string | undefined;
}

export default function ModalOrganizationServiceApply({ organizationId, service: opened, serviceOptionId }: Props) {
  const intl = useIntl();
  // The page may have shown an old price, and whoever has signed in for the order may have a discount.
  useRequest(fetchServiceGet, { serviceId: opened.id });
  // Undefined until the store has the product, in which case the opened one serves.
  const latest = useAppSelector((state) => serviceSelectors.getOfferById(state, opened.id));
  // The fresh copy is used only if it still has the chosen option. If the option has been removed
  // meanwhile, or none was chosen, the opened product stays, so that the title, the price and the
  // option sent with the order keep belonging together.
  const service = latest?.options.some(({ id }) => id === serviceOptionId) ? latest : opened;
  const organization = useOrganization(organizationId);
  // All hooks of this component stand above the early returns below, since React needs the same
  // hooks in the same order on each render.
  const { buy, form, isBought, isBusy, isPlaced, payment } = useOrder({ organizationId, service, serviceOptionId });
  const { paymentMethod, quantity } = form.values;

  // These states replace the form altogether, so the fields and the button can't be used while a
  // payment runs.
  if (payment.state === 'paying') {
    return <PageBodyLoader description={intl.formatMessage({ defaultMessage: 'Payment is processing...' })} />;
  }
  if (payment.state === 'failed') {
    return (
      <PaymentFailure
        text={payment.errorText}
        title={payment.errorTitle ?? intl.formatMessage({ defaultMessage: 'Order Failed' })}
      />
    );
  }
  // Also true once a payment has ended as paid, so both ways of finishing an order lead here.
  if (isPlaced) return <OrderSuccess service={service} />;

  // Undefined when no option matches. The price then counts as 0 and the payment section isn't
  // drawn.
  const option = service.options.find(({ id }) => id === serviceOptionId);
  // Compares the chosen method with the whole order: an option of 3 credits taken twice needs 6.
  // The result blocks the button, while the error text also needs a method, because its wording
  // depends on the kind of credits. A missing method blocks the button too, which holds a purchase
  // back until SectionPayment has set one.
  const isTooLittle = !isBalanceEnough(paymentMethod, getPriceCredits(option, quantity));
  const comment = intl.formatMessage({ defaultMessage: 'Comment' });
  return (
    <ModalBodyColumn>
      <ModalBodyKeyboardAwareScrollView>
        <OrderHead option={option} service={service} />
        <SectionGroup>
          <ListItemStepper
            isDisabled={isBusy}
            label={intl.formatMessage({ defaultMessage: 'Quantity' })}
            onMinusTap={() => form.change({ quantity: quantity - 1 })}
            onPlusTap={() => form.change({ quantity: quantity + 1 })}
            value={quantity}
            valueMin={1}
          />
        </SectionGroup>
        <SectionGroupInputTextarea
          {...form.input('comment')}
          isDisabled={isBusy}
          label={comment}
          numberOfLines={1}
          placeholder={comment}
          textHelper={intl.formatMessage({
            defaultMessage: 'Provide additional information for the order, or ask any questions.',
          })}
        />
        {isBought && option && (
          <SectionPayment
            currencyCode={service.currencyCode}
            form={form}
            isDisabled={isBusy}
            isTooLittle={isTooLittle}
            organization={organization}
            serviceOptionId={option.id}
          />
        )}
      </ModalBodyKeyboardAwareScrollView>
      <ButtonsFooterWrapper textError={isTooLittle && paymentMethod ? getShortageText(intl, paymentMethod) : undefined}>
        <ButtonBigPrimary
          isDisabled={isBusy || !paymentMethod || isTooLittle}
          isLoading={isBusy}
          label={getServiceApplyButtonLabel({ intl, option, organization, paymentMethod, quantity, service })}
          onTap={buy}
        />
      </ButtonsFooterWrapper>
    </ModalBodyColumn>
  );
}

/**
 * A component of its own, so that the survey hook is first called when the order is through and
 * not while the form is open.
 */
function OrderSuccess({ service }: { service: Service }) {
  const intl = useIntl();
  const { isRunning, run } = useCloseWithSurvey('SURVEY_ANSWER_TRIGGER_TYPE_SERVICE_APPLY_SUCCESS');
  return (
    <PaymentSuccess
      isClosing={isRunning}
      onDone={() => run()}
      text={intl.formatMessage(getOrderedText(service))}
      title={intl.formatMessage({ defaultMessage: 'Good job!' })}
    />
  );
}
