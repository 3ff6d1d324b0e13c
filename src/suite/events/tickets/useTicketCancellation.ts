/*
 * Cancels a ticket through the service and reports what became of the payment. `ask` shows the
 * refund text and, once confirmed, records whether a refund is due before it calls `run`. `run`
 * deletes the ticket, announces the refund or its absence, and then calls `onCanceled`. The record
 * lives in a ref, so that `run` can compare the promise with the situation after the answer.
 */
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { alertError, alertSuccess } from '@/components/feedback/alerts';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { useAppDispatch } from '@/store/store';
import type { Refund } from '@/suite/rooms/bookings/types';
import { fetchEventUserDelete } from '../requests';
import type { Event, EventUser } from '../types';
import { getEventUserRefundText, isTicketRefundAutomatic } from './ticket-payment';

interface Options {
  creditsEmoji: string | null | undefined;
  /** Unknown where only the ticket has been opened. */
  event: Event | undefined;
  /** Says what was given back. */
  getRefundedText: (refund: Refund) => string | undefined;
  onCanceled: () => unknown;
  onError?: (error: unknown) => void;
  ticket: EventUser | undefined;
}

/** Cancels a ticket: `ask` says first what becomes of the payment, `run` does it at once. */
export function useTicketCancellation(options: Options) {
  const { creditsEmoji, event, getRefundedText, onCanceled, onError, ticket } = options;
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  // It stays false until `ask` has been confirmed, so a `run` without any question before it never
  // complains of a missed refund.
  const isRefundPromised = useRef(false);
  const getIsRefundDue = () => Boolean(ticket && event && isTicketRefundAutomatic(event, ticket, Date.now()));
  const { isRunning, run } = useAction(
    async () => {
      if (!ticket) return;
      const answer = await dispatch(fetchEventUserDelete({ eventUserId: ticket.id }));
      const refund = answer?.refund;
      // No text comes out when nothing was given back, and then no success is announced.
      const text = refund && getRefundedText(refund);
      if (text) alertSuccess({ text });
      else if (answer && isRefundPromised.current && !getIsRefundDue()) {
        alertError({
          text: intl.formatMessage({ defaultMessage: 'The ticket was canceled, but it was too late for a refund.' }),
          title: intl.formatMessage({ defaultMessage: 'No Refund' }),
        });
      }
      await onCanceled();
    },
    { onError },
  );
  const ask = () => {
    const question = intl.formatMessage({ defaultMessage: 'Are you sure you want to cancel ticket?' });
    // Computed afresh at each call, as the clock may pass the limit while the question is open.
    // With a start at 10:00 and a one-hour threshold, 10 credits are refunded at 08:24 but no
    // longer at 09:30; confirming then asks again with the new text.
    const getRefundText = () => ticket && getEventUserRefundText(intl, event, ticket, creditsEmoji, Date.now());
    const refundText = getRefundText();
    const title = intl.formatMessage({ defaultMessage: 'Cancel Ticket' });
    confirm({ isCancellation: true, text: `${question} ${refundText}`, title }, () => {
      // Whoever has thought about it past the limit would lose what they were promised.
      if (getRefundText() !== refundText) return ask();
      // This must come before `run`, which reads it once the service has answered and the limit
      // may have passed.
      isRefundPromised.current = getIsRefundDue();
      return run();
    });
  };
  return { ask, isRunning, run };
}
