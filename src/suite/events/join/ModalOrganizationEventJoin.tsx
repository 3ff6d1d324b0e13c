/*
 * Takes a person from choosing how to pay for an event to the words that end the purchase. The
 * state lives in useEventJoin, and the modal shows one view of it, tested in this order: joined,
 * paying, failed, and otherwise the form. In the form, the payment section and the footer button
 * read the same join object, so a method picked above at once decides the label, the error and
 * whether the button can be tapped.
 */
import { useIntl } from 'react-intl';
import { ModalBodyColumn, ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { PaymentFailure } from '@/suite/payments/PaymentFailure';
import { PaymentSuccess } from '@/suite/payments/PaymentSuccess';
import { getPriceSentence } from '@/suite/payments/price-sentence';
import { SectionPaymentMethods } from '@/suite/payments/SectionPaymentMethods';
import { useCloseWithSurvey } from '@/suite/surveys/useSurvey';
import { useNow } from '@/utils/useNow';
import { getClosedLabel } from '../closed-label';
import { EventTitle } from '../EventTitle';
import { fetchEventGet } from '../requests';
import { getEventById } from '../selectors';
import { ticketPendingText } from '../tickets/ticket-payment';
import type { Event } from '../types';
import { getEventBuyButtonLabel, getTicketCreditsError, getTicketRefundDescription } from './texts';
import { type EventJoin, joinedText, useEventJoin } from './useEventJoin';

interface Props {
  event: Event;
  organization: Organization;
}

export default function ModalOrganizationEventJoin({ event: opened, organization }: Props) {
  const intl = useIntl();
  const now = useNow();
  // The page may have shown an old price.
  useRequest(fetchEventGet, { eventId: opened.id });
  // The store's copy wins as soon as there is one, so a changed price or a cancellation shows
  // while the modal is open. The event handed in serves only where the store has none.
  const event = useAppSelector((state) => getEventById(state, opened.id)) ?? opened;
  const closeWithSurvey = useCloseWithSurvey('SURVEY_ANSWER_TRIGGER_TYPE_EVENT_JOIN_SUCCESS');
  const join = useEventJoin(event, organization);
  // isBusy locks the button and the payment methods; isSending only makes the button show that it
  // is loading.
  const { buy, isBusy, isSending, payment, paymentMethod } = join;

  // Tested before the payment states, because isJoined also covers a payment that ended as 'paid'.
  if (join.isJoined) {
    return (
      <PaymentSuccess
        isClosing={closeWithSurvey.isRunning}
        onDone={closeWithSurvey.run}
        text={intl.formatMessage(joinedText)}
        title={intl.formatMessage({ defaultMessage: 'Good job!' })}
      />
    );
  }
  if (payment.state === 'paying') {
    return <PageBodyLoader description={intl.formatMessage({ defaultMessage: 'Payment is processing...' })} />;
  }
  if (payment.state === 'failed') {
    // A payment window that was closed while the place is still held isn't a failed join, so it
    // gets the text for a pending ticket. Other failures show their own text, under 'Join Failed'
    // when they bring no title.
    return join.isPaymentDue ? (
      <PaymentFailure text={intl.formatMessage(ticketPendingText)} title={payment.errorTitle} />
    ) : (
      <PaymentFailure
        text={payment.errorText}
        title={payment.errorTitle ?? intl.formatMessage({ defaultMessage: 'Join Failed' })}
      />
    );
  }
  // A closed label outranks the rest: with 'Sold Out' the button reads so and is disabled,
  // whatever method is chosen. With no such label, the button still needs a chosen method with
  // enough credits, and the footer shows the reason when they fall short.
  const closedLabel = getClosedLabel(intl, event, now);
  const creditsError = getTicketCreditsError({ event, intl, paymentMethod });
  return (
    <ModalBodyColumn>
      <ModalBodyScrollView>
        <EventTitle event={event} />
        <SectionPayment event={event} join={join} organization={organization} />
      </ModalBodyScrollView>
      <ButtonsFooterWrapper textError={creditsError}>
        <ButtonBigPrimary
          isDisabled={isBusy || !paymentMethod || (closedLabel ?? creditsError) !== undefined}
          isLoading={isSending}
          label={closedLabel ?? getEventBuyButtonLabel({ event, intl, paymentMethod }, organization)}
          onTap={buy}
        />
      </ButtonsFooterWrapper>
    </ModalBodyColumn>
  );
}

/** How the ticket is paid, what it costs, and what is given back. */
function SectionPayment({ event, join, organization }: Props & { join: EventJoin }) {
  const intl = useIntl();
  const now = useNow();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const { choose, isBusy, paymentMethod, paymentOptions } = join;
  // One choice feeds both the refund text and the credits check, so the two speak of the same
  // method.
  const choice = { event, intl, paymentMethod };
  // There is no price until the options have been answered; the empty object lets the price
  // sentence be asked for all the same.
  const price = paymentOptions.answer?.price ?? {};
  // isTooLittle rests on the same function as the error in the footer, so the section and the
  // button agree on when credits fall short.
  return (
    <SectionPaymentMethods
      footer={[
        getPriceSentence({ creditsEmoji, currencyCode: event.currencyCode, intl, organization }, price),
        getTicketRefundDescription(choice, now),
      ]}
      isDisabled={isBusy}
      isTooLittle={getTicketCreditsError(choice) !== undefined}
      onSelect={choose}
      organizationId={organization.id}
      request={paymentOptions}
      selected={paymentMethod}
      textEmpty={intl.formatMessage({ defaultMessage: 'There is no payment method to join this event.' })}
    />
  );
}
