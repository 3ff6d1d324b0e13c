import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { useErrorAlert } from '../../components/helpers/useErrorAlert';
import { triggerHapticFeedback } from '../../platform/haptics';
import { openPaymentWindow, type PaymentWindow } from '../../platform/payment-window';
import { getErrorTypeForSuite } from '../../store/error-texts';
import { EXCEPTION_PAYMENT_ALREADY_FINISHED } from '../../store/error-types';
import { getErrorWithType } from '../../store/errors';
import { convertFromSecToMsec } from '../../utils/units';

/** The gateway may tell the person before it tells the service. */
const QUESTIONS_AFTER_SUCCESS = 10;
const QUESTION_INTERVAL_MSEC = convertFromSecToMsec(1);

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
  errorMessage?: string;
  errorType?: string;
  state: State;
}

interface Outcome {
  /** Why there is no payment. */
  errorText: string;
  /** Whether the service has the money. */
  isPaid: boolean;
}

const wait = (msec: number) => new Promise((resolve) => setTimeout(resolve, msec));

async function isConfirmed(fetchIsPaid: Payment['fetchIsPaid'], questions: number): Promise<boolean> {
  if (await fetchIsPaid().catch(() => false)) return true;
  if (questions <= 1) return false;
  await wait(QUESTION_INTERVAL_MSEC);
  return isConfirmed(fetchIsPaid, questions - 1);
}

async function begin(page: PaymentWindow, request: () => Payment | Promise<Payment>) {
  try {
    const { fetchIsPaid, url } = await request();
    if (!url) throw getErrorWithType(undefined);
    return { fetchIsPaid, url };
  } catch (error) {
    page.close();
    throw error;
  }
}

async function finish(page: PaymentWindow, { fetchIsPaid, url }: Payment & { url: string }): Promise<Progress> {
  const { errorMessage, isPaid } = await page.pay(url);
  if (await isConfirmed(fetchIsPaid, isPaid ? QUESTIONS_AFTER_SUCCESS : 1)) return { state: 'paid' };
  // Whoever has paid must not read that they should try again.
  return { errorMessage, errorType: isPaid ? EXCEPTION_PAYMENT_ALREADY_FINISHED : undefined, state: 'failed' };
}

/**
 * For everything that is paid on a gateway's page. `pay` is called within the tap, with the request that the payment
 * comes from, such as the one that creates a booking: when it fails, the person is told and the form stays. It answers
 * how the payment ended, or nothing when none began.
 */
export function usePaymentWindow() {
  const intl = useIntl();
  const alertError = useErrorAlert();
  const isRunning = useRef(false);
  const [shown, setProgress] = useState<Progress>({ state: 'idle' });
  const getErrorText = ({ errorMessage, errorType }: Progress) =>
    errorMessage || getErrorTypeForSuite({ type: errorType }, intl);

  const pay = async (request: () => Payment | Promise<Payment>): Promise<Outcome | undefined> => {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    const page = openPaymentWindow();
    setProgress({ state: 'requesting' });
    const payment = await begin(page, request).catch((error) => {
      alertError(error);
      return undefined;
    });
    if (payment) setProgress({ state: 'paying' });
    const progress: Progress = payment ? await finish(page, payment) : { state: 'idle' };
    isRunning.current = false;
    if (progress.state === 'paid') triggerHapticFeedback('notificationSuccess');
    setProgress(progress);
    return payment && { errorText: getErrorText(progress), isPaid: progress.state === 'paid' };
  };

  return {
    /** Why the payment failed. */
    errorText: getErrorText(shown),
    /** Whether nobody says why the payment failed: as a rule its window was closed. */
    isAbandoned: shown.state === 'failed' && !shown.errorMessage && !shown.errorType,
    pay,
    /** Back to the form. */
    reset: () => setProgress({ state: 'idle' }),
    state: shown.state,
  };
}
