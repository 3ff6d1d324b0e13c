/*
 * Asks for confirmation, deletes the booking, reports the refund and closes the page. `ask` words
 * the question by whether the refund limit has passed, and checks the limit again once the person
 * confirms. `run` then learns whether a refund was promised, so that it can tell when the promise
 * wasn't kept. The request itself and the limit come from the caller, which lets rooms and desks
 * share the hook.
 */
import { useIntl } from 'react-intl';
import { alertError, alertSuccess } from '@/components/feedback/alerts';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { useScreen } from '@/navigation/useScreen';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji, getOrganizationById } from '@/suite/organizations/selectors';
import { getUserRef } from '@/suite/people/selectors';
import type { Refunded, RoomBooking } from '../types';
import { type Charged, getBookingDeleteText, getRefundText, isRefundAutomatic } from './refund-texts';

interface Booking extends Charged, Pick<RoomBooking, 'organizationRef' | 'userOwner'> {
  /** Desks name their owner also without the record. */
  userRefOwner?: string;
}

interface Deletion {
  fetchDelete: () => Promise<Refunded>;
  /**
   * A function and not a value, because the answer changes with time: it is called for the
   * question, on confirmation and after the deletion.
   */
  getIsTooLateForRefund: () => boolean;
  /**
   * Runs before the page closes, also when nothing was refunded.
   */
  onDeleted?: () => void;
}

/** Deletes the booking of a room or a desk and closes its page, once the person knows what is refunded. */
export function useBookingDeletion(
  booking: Booking | undefined,
  { fetchDelete, getIsTooLateForRefund, onDeleted }: Deletion,
) {
  const intl = useIntl();
  const confirm = useConfirmation();
  const { close } = useScreen();
  const userRef = useAppSelector(getUserRef);
  const organizationRef = booking?.organizationRef ?? '';
  const currencyCode = useAppSelector((state) => getOrganizationById(state, organizationRef)?.currencyCode);
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationRef));

  // `isRefundPromised` is what the confirmed question said, not what came of it. If `fetchDelete`
  // rejects, nothing below runs and the page stays open.
  const { isRunning, run } = useAction(async (isRefundPromised: boolean) => {
    const answer = await fetchDelete();
    const refund = answer?.refund;
    // Decides between the text with the amount and the one about the booking owner. `userRefOwner`
    // goes first, as the owner's record may be absent.
    const isOwner = (booking?.userRefOwner ?? booking?.userOwner?.id) === userRef;
    const text = refund && currencyCode && getRefundText({ creditsEmoji, intl }, refund, { currencyCode, isOwner });
    if (text) alertSuccess({ text });
    else if (answer && isRefundPromised && getIsTooLateForRefund()) {
      // Reached when the limit passed while the request was under way. With a limit at 12:00,
      // confirming at 11:59 promises a refund, but an answer at 12:01 without one needs this
      // explanation.
      alertError({
        text: intl.formatMessage({ defaultMessage: 'The booking was deleted, but it was too late for a refund.' }),
        title: intl.formatMessage({ defaultMessage: 'No Refund' }),
      });
    }
    onDeleted?.();
    await close();
  });

  // Does nothing until the booking is there.
  const ask = () => {
    if (!booking) return;
    // Kept for this one question, so that the callback can compare it with the state at
    // confirmation.
    const isTooLate = getIsTooLateForRefund();
    const question = {
      text: getBookingDeleteText({ creditsEmoji, intl }, booking, isTooLate),
      title: intl.formatMessage({
        id: 'alert-confirmation-organization-booking-delete-title',
        defaultMessage: 'Delete Booking',
      }),
    };
    // With a limit at 12:00, a question from 11:58 that is confirmed at 12:01 compares true with
    // false. Nothing is deleted then; the person is asked anew with the text for a late deletion.
    // A refund to a card counts as not promised here, since it doesn't come by itself.
    confirm(question, () => {
      // Whoever has thought about it past the limit would lose what they were promised.
      if (getIsTooLateForRefund() === isTooLate) return run(!isTooLate && isRefundAutomatic(booking));
      return ask();
    });
  };
  return { ask, isRunning };
}
