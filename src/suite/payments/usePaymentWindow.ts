import { useRef, useState } from 'react';
import { defineMessage, type TypedMessageDescriptor, useIntl } from 'react-intl';
import { alertError } from '@/components/feedback/alerts';
import { useErrorAlert } from '@/components/helpers/useErrorAlert';
import { useIsOpen } from '@/components/helpers/useIsOpen';
import { triggerHapticFeedback } from '@/platform/haptics';
import { openPaymentWindow, type PaymentOutcome, type PaymentWindow } from '@/platform/payment-window';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { getErrorWithType, isRecordMissing } from '@/store/errors';
import { noteChange } from '@/store/reading';
import { type Answer, askLater, askUntilAnswered } from './payment-questions';
import { paymentPageBlocked, useGatewayPage } from './useGatewayPage';

/** The gateway may tell the person before it tells the service. */
const QUESTIONS_AFTER_SUCCESS = 10;

export interface Payment {
  /**
   * Asks the service, whose word alone counts: the window can be closed at any time. It is asked after a failure too,
   * so that the store learns what has become of the thing that was to be paid.
   */
  fetchIsPaid: () => Promise<boolean>;
  /** The gateway's page for this payment. */
  url: string | undefined;
}

/** The form shows while it is `idle` or `requesting`; then come the window and how it ended. */
type State = 'idle' | 'requesting' | 'paying' | 'paid' | 'failed';

/** Why there is no payment, where that is known and isn't the gateway's own word. */
type Reason = 'blocked' | 'ended' | 'tooLate' | 'unconfirmed' | 'unknown';

interface Progress {
  /** What the gateway says of a failure. */
  errorMessage?: string;
  reason?: Reason;
  state: State;
}

interface Failure {
  /** Why there is no payment. */
  errorText: string;
  /** Where something else than a failure is to be told. */
  errorTitle: string | undefined;
}

interface Outcome extends Failure {
  /** Whether the service has the money. */
  isPaid: boolean;
}

const noAnswerYet = defineMessage({ defaultMessage: 'No Answer Yet' });
const notKnownYet = defineMessage({
  defaultMessage: "We don't know yet whether the payment went through. You'll see it here as soon as we do.",
});
const reservationEnded = defineMessage({ defaultMessage: 'Reservation Ended' });

/** Whoever has paid must not read that it failed, nor that they should try again. */
const reasons: Record<Reason, { text: TypedMessageDescriptor; title: TypedMessageDescriptor }> = {
  blocked: {
    text: defineMessage({ defaultMessage: 'The payment page was never shown, so nothing was paid.' }),
    title: paymentPageBlocked,
  },
  ended: {
    text: defineMessage({
      defaultMessage: "It wasn't paid in time. If you were charged all the same, ask an administrator for a refund.",
    }),
    title: reservationEnded,
  },
  tooLate: {
    text: defineMessage({
      defaultMessage:
        'The payment went through, but by then the reservation had ended. Ask an administrator for a refund.',
    }),
    title: reservationEnded,
  },
  unconfirmed: {
    text: defineMessage({ defaultMessage: 'This transaction is already processing.' }),
    title: noAnswerYet,
  },
  unknown: { text: notKnownYet, title: noAnswerYet },
};

function ignoreMissing(error: unknown): undefined {
  if (!isRecordMissing(error)) throw error;
}

async function begin(page: PaymentWindow, request: () => Payment | Promise<Payment>) {
  try {
    const payment = await request();
    // An earlier try may have paid in another way, and only its answer got lost: then there is no page to pay on.
    if (!payment.url && !(await payment.fetchIsPaid().catch(ignoreMissing))) throw getErrorWithType(undefined);
    return payment;
  } catch (error) {
    page.close();
    throw error;
  }
}

function getReason(answer: Answer, { isBlocked, isDeclined, isPaid, isUnknown }: PaymentOutcome): Reason | undefined {
  if (isDeclined) return undefined;
  if (answer === 'gone') return isPaid ? 'tooLate' : 'ended';
  if (isPaid) return 'unconfirmed';
  if (isBlocked) return 'blocked';
  return isUnknown ? 'unknown' : undefined;
}

const getProgress = (answer: Answer, outcome: PaymentOutcome): Progress =>
  answer === 'paid'
    ? { state: 'paid' }
    : { errorMessage: outcome.errorMessage, reason: getReason(answer, outcome), state: 'failed' };

/**
 * For everything that is paid on a gateway's page. `pay` is called within the tap, with the request that the payment
 * comes from, such as the one that creates a booking: when it fails, the person is told and the form stays. It answers
 * how the payment ended, or nothing when none began or the person left before that was known. One that has failed turns
 * to `paid` if the money comes while that still shows.
 */
export function usePaymentWindow({ onPaidLater }: { onPaidLater?: () => void } = {}) {
  const intl = useIntl();
  const alertFailure = useErrorAlert();
  const showPage = useGatewayPage();
  const isRunning = useRef(false);
  const attempts = useRef(0);
  const isOpen = useIsOpen();
  const [shown, setProgress] = useState<Progress>({ state: 'idle' });
  const getFailure = ({ errorMessage, reason }: Progress): Failure => ({
    errorText: errorMessage || (reason ? intl.formatMessage(reasons[reason].text) : getErrorTypeForSuite({}, intl)),
    errorTitle: reason && intl.formatMessage(reasons[reason].title),
  });

  const tellWaiting = () =>
    alertError({ text: intl.formatMessage(notKnownYet), title: intl.formatMessage(noAnswerYet) });

  const succeed = () => {
    // An older question may get its answer only now.
    noteChange();
    setProgress({ state: 'paid' });
    triggerHapticFeedback('notificationSuccess');
  };

  const followFailure = async ({ fetchIsPaid }: Payment, outcome: PaymentOutcome) => {
    const attempt = attempts.current;
    const answer = await askLater(fetchIsPaid, () => isOpen.current && attempts.current === attempt);
    if (answer === 'gone') setProgress(getProgress(answer, outcome));
    if (answer !== 'paid') return;
    succeed();
    onPaidLater?.();
  };

  const finish = async (page: PaymentWindow, payment: Payment): Promise<Progress> => {
    const { fetchIsPaid, url } = payment;
    if (!url) {
      page.close();
      return { state: 'paid' };
    }
    const outcome = await showPage(page, url);
    const answer = await askUntilAnswered({
      count: outcome.isPaid ? QUESTIONS_AFTER_SUCCESS : 1,
      fetchIsPaid,
      isAwaited: () => isOpen.current,
      onSilence: tellWaiting,
    });
    if (!answer) return { state: 'idle' };
    if (answer === 'unpaid') void followFailure(payment, outcome);
    return getProgress(answer, outcome);
  };

  const pay = async (request: () => Payment | Promise<Payment>): Promise<Outcome | undefined> => {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    attempts.current += 1;
    const page = openPaymentWindow();
    setProgress({ state: 'requesting' });
    const payment = await begin(page, request).catch((error) => {
      alertFailure(error);
      return undefined;
    });
    if (payment) setProgress({ state: 'paying' });
    const progress: Progress = payment ? await finish(page, payment) : { state: 'idle' };
    isRunning.current = false;
    const isPaid = progress.state === 'paid';
    if (isPaid) succeed();
    else setProgress(progress);
    return progress.state === 'idle' ? undefined : { ...getFailure(progress), isPaid };
  };

  return {
    ...getFailure(shown),
    /** Whether it can still be paid: as a rule the payment's window was closed. */
    isAbandoned:
      shown.state === 'failed' &&
      !shown.errorMessage &&
      (!shown.reason || ['blocked', 'unknown'].includes(shown.reason)),
    pay,
    /** Back to the form. */
    reset: () => {
      attempts.current += 1;
      setProgress({ state: 'idle' });
    },
    state: shown.state,
  };
}
