import { useEffect, useRef, useState } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { alertError } from '../../components/feedback/alerts';
import { useErrorAlert } from '../../components/helpers/useErrorAlert';
import { triggerHapticFeedback } from '../../platform/haptics';
import { openPaymentWindow, type PaymentWindow } from '../../platform/payment-window';
import { getErrorTypeForSuite } from '../../store/error-texts';
import { EXCEPTION_PAYMENT_ALREADY_FINISHED } from '../../store/error-types';
import { FETCH_FAILURE_UNAUTHORIZED, getErrorWithType, isAnswerLost, toTypedError } from '../../store/errors';
import { convertFromSecToMsec } from '../../utils/units';

/** The gateway may tell the person before it tells the service. */
const QUESTIONS_AFTER_SUCCESS = 10;
const QUESTION_INTERVAL_MSEC = convertFromSecToMsec(1);
/** After so long a question counts as unanswered. */
const LONGEST_ANSWER_MSEC = convertFromSecToMsec(10);
/** From so many on the person is told why it takes so long. */
const UNANSWERED_TO_TELL = 3;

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

interface Progress {
  /** What the gateway says of a failure. */
  errorMessage?: string;
  /** The gateway says that it is paid, the service doesn't: with a bank it may take days. */
  isUnconfirmed?: boolean;
  /** The person is back from a page that may still be open. */
  isUnknown?: boolean;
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
  defaultMessage: "We can't tell yet whether the payment went through. This page says so as soon as we know.",
});

const wait = (msec: number) => new Promise((resolve) => setTimeout(resolve, msec));

const isSessionLost = (error: unknown) => toTypedError(error).type === FETCH_FAILURE_UNAUTHORIZED;

/** Nothing when there is no answer, which isn't a no. */
const ask = (fetchIsPaid: Payment['fetchIsPaid']): Promise<boolean | undefined> =>
  Promise.race([
    fetchIsPaid().catch((error) => (isAnswerLost(error) || isSessionLost(error) ? undefined : false)),
    wait(LONGEST_ANSWER_MSEC).then(() => undefined),
  ]);

interface Questions {
  /** How often the service may say no. */
  count: number;
  fetchIsPaid: Payment['fetchIsPaid'];
  /** Whether anybody still waits for the answer. */
  isAwaited: () => boolean;
  /** It isn't known yet, and may not be for a while. */
  onSilence: () => void;
}

/**
 * Asks until the service has answered, however long the connection is gone. When nobody waits any more it asks only
 * once, for the pages that still show the thing, and may answer nothing.
 */
async function isConfirmed({ count, fetchIsPaid, isAwaited, onSilence }: Questions): Promise<boolean | undefined> {
  let refusals = 0;
  let unanswered = 0;
  do {
    const isPaid = await ask(fetchIsPaid);
    if (isPaid) return true;
    if (isPaid === false) refusals += 1;
    else unanswered += 1;
    if (refusals === count) return false;
    if (isPaid === undefined && unanswered === UNANSWERED_TO_TELL) onSilence();
    await wait(QUESTION_INTERVAL_MSEC);
  } while (isAwaited());
  return undefined;
}

/**
 * Asks ever more rarely whether the money has come after all: from a page that was left open for the bank's app, or from
 * a slow bank.
 */
async function isPaidLater(fetchIsPaid: Payment['fetchIsPaid'], isAwaited: () => boolean): Promise<boolean> {
  for (let questions = 1; ; questions += 1) {
    await wait(questions * QUESTION_INTERVAL_MSEC);
    if (!isAwaited()) return false;
    if (await ask(fetchIsPaid)) return isAwaited();
  }
}

async function begin(page: PaymentWindow, request: () => Payment | Promise<Payment>) {
  try {
    const payment = await request();
    // An earlier try may have paid in another way, and only its answer got lost: then there is no page to pay on.
    if (!payment.url && !(await payment.fetchIsPaid())) throw getErrorWithType(undefined);
    return payment;
  } catch (error) {
    page.close();
    throw error;
  }
}

type Waiting = Pick<Questions, 'isAwaited' | 'onSilence'>;

async function finish(
  page: PaymentWindow,
  { fetchIsPaid, url }: Payment,
  waiting: Waiting,
): Promise<Progress | undefined> {
  if (!url) {
    page.close();
    return { state: 'paid' };
  }
  const { errorMessage, isPaid, isUnknown } = await page.pay(url);
  const isKnown = await isConfirmed({ ...waiting, count: isPaid ? QUESTIONS_AFTER_SUCCESS : 1, fetchIsPaid });
  if (isKnown === undefined) return undefined;
  if (isKnown) return { state: 'paid' };
  return { errorMessage, isUnconfirmed: isPaid, isUnknown, state: 'failed' };
}

/**
 * For everything that is paid on a gateway's page. `pay` is called within the tap, with the request that the payment
 * comes from, such as the one that creates a booking: when it fails, the person is told and the form stays. It answers
 * how the payment ended, or nothing when none began or the person left before that was known. One that has failed turns
 * to `paid` if the money comes while that still shows.
 */
export function usePaymentWindow({ onPaidLater }: { onPaidLater?: () => void } = {}) {
  const intl = useIntl();
  const alertFailure = useErrorAlert();
  const isRunning = useRef(false);
  const attempts = useRef(0);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const [shown, setProgress] = useState<Progress>({ state: 'idle' });
  const getFailure = ({ errorMessage, isUnconfirmed, isUnknown }: Progress): Failure => {
    // Whoever has paid must not read that it failed, nor that they should try again.
    const type = isUnconfirmed ? EXCEPTION_PAYMENT_ALREADY_FINISHED : undefined;
    const text = isUnknown ? intl.formatMessage(notKnownYet) : getErrorTypeForSuite({ type }, intl);
    return {
      errorText: errorMessage || text,
      errorTitle: isUnconfirmed || isUnknown ? intl.formatMessage(noAnswerYet) : undefined,
    };
  };

  const tellWaiting = () =>
    alertError({ text: intl.formatMessage(notKnownYet), title: intl.formatMessage(noAnswerYet) });

  const succeed = () => {
    setProgress({ state: 'paid' });
    triggerHapticFeedback('notificationSuccess');
  };

  const followFailure = async ({ fetchIsPaid }: Payment) => {
    const attempt = attempts.current;
    if (!(await isPaidLater(fetchIsPaid, () => isOpen.current && attempts.current === attempt))) return;
    succeed();
    onPaidLater?.();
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
    const progress =
      payment && (await finish(page, payment, { isAwaited: () => isOpen.current, onSilence: tellWaiting }));
    isRunning.current = false;
    if (progress?.state === 'paid') succeed();
    else setProgress(progress ?? { state: 'idle' });
    if (payment && progress?.state === 'failed') void followFailure(payment);
    return progress && { ...getFailure(progress), isPaid: progress.state === 'paid' };
  };

  return {
    ...getFailure(shown),
    /** Whether nobody says why the payment failed: as a rule its window was closed. */
    isAbandoned: shown.state === 'failed' && !shown.errorMessage && !shown.isUnconfirmed,
    pay,
    /** Back to the form. */
    reset: () => {
      attempts.current += 1;
      setProgress({ state: 'idle' });
    },
    state: shown.state,
  };
}
