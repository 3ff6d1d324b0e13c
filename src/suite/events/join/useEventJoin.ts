/*
 * Carries a ticket from the choice of payment to the moment it is held. The loaded options put a
 * default method into the form, that method sets the sum, and useCheckout runs the purchase with
 * the steps given here: create the ticket, learn what was charged, learn whether it is paid, and
 * mark the end. When the creation fails, the event is loaded again to find a better reason than
 * the bare error.
 */
import { useState } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { useForm } from '@/components/helpers/useForm';
import { EXCEPTION_PAYMENT_FAILED } from '@/store/error-types';
import { getErrorWithFields } from '@/store/errors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { getCharged, getSumToPay } from '@/suite/payments/charged';
import { getPaymentMethodDefault } from '@/suite/payments/payment-options';
import type { PaymentOption } from '@/suite/payments/types';
import { useCheckout } from '@/suite/payments/useCheckout';
import { usePaymentOptions } from '@/suite/payments/usePaymentOptions';
import { getClosedLabel } from '../closed-label';
import { fetchEventGet, fetchEventUserCreate, fetchEventUserGet } from '../requests';
import { isPaymentOpen } from '../rules';
import { getOwnTicket } from '../selectors';
import { getPaid } from '../tickets/ticket-payment';
import type { Event } from '../types';

export const joinedText = defineMessage({ defaultMessage: "You've successfully joined the event." });

interface Values {
  paymentMethod: PaymentOption | undefined;
}

/** A ticket that is about to be had: the ways to pay for it, and the roads from the tap to the end. */
export function useEventJoin(event: Event, organization: Organization) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  // Set when the checkout reports the purchase; the isJoined handed out also covers a payment that
  // ended as paid.
  const [isJoined, setIsJoined] = useState(false);
  const form = useForm<Values>({ initial: { paymentMethod: undefined } });
  const { id: eventRef } = event;
  const { id: organizationId } = organization;
  // The current choice is passed along with the new options, so the default can take account of
  // what was already picked.
  const paymentOptions = usePaymentOptions({ eventRef, organizationRef: organizationId }, ({ paymentMethods }) =>
    form.startWith((values) => ({ paymentMethod: getPaymentMethodDefault(paymentMethods, values.paymentMethod) })),
  );

  const checkout = useCheckout(form, {
    create: (_, { paymentMethodId, type: paymentType }) => {
      const eventUser = { eventRef, paymentType, role: 'EVENT_ROLE_TYPE_ATTENDEE' } as const;
      return dispatch(fetchEventUserCreate({ eventUser, organizationId, paymentMethodId })).catch(async (error) => {
        // The last ticket may be somebody else's by now, or the event cancelled.
        const latest = await dispatch(fetchEventGet({ eventId: eventRef })).catch(() => undefined);
        // Judged by the event just loaded, not by the one the modal holds. A sold-out event gives
        // 'Sold Out' as the message; if the event is still open or couldn't be loaded, there is no
        // message.
        const message = latest && getClosedLabel(intl, latest.event, Date.now());
        // Both branches throw, so a failed creation stays failed for the checkout and only its
        // explanation may change.
        throw message ? getErrorWithFields({ message, type: EXCEPTION_PAYMENT_FAILED }) : error;
      });
    },
    fetchCharged: async ({ eventUser }) => getCharged(getPaid(eventUser)),
    // Asks the service anew, since the ticket in the store may date from before the payment. Paid
    // means that its payment is no longer open.
    fetchIsPaid: async ({ eventUser: { id: eventUserId } }) =>
      !isPaymentOpen((await dispatch(fetchEventUserGet({ eventUserId }))).eventUser),
    onBought: () => {
      setIsJoined(true);
      return undefined;
    },
    sumToPay: getSumToPay(
      form.values.paymentMethod,
      { credits: event.creditsPrice, money: event.moneyPriceDiscounted },
      organization,
    ),
    textBought: intl.formatMessage(joinedText),
  });
  const ticket = useAppSelector((state) => getOwnTicket(state, eventRef));

  // The spread stands first, so the keys below win over any of the same name in checkout.
  return {
    ...checkout,
    choose: (paymentMethod: PaymentOption) => form.change({ paymentMethod }),
    isJoined: isJoined || checkout.payment.state === 'paid',
    /** The payment's window was closed, but the place is still held for it. */
    isPaymentDue: checkout.payment.isAbandoned && ticket !== undefined && isPaymentOpen(ticket),
    isSending: form.isBusy,
    paymentMethod: form.values.paymentMethod,
    paymentOptions,
  };
}

/**
 * Taken from the hook itself, so components that receive the result follow its shape without a
 * second declaration.
 */
export type EventJoin = ReturnType<typeof useEventJoin>;
