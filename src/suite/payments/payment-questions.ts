import { FETCH_FAILURE_UNAUTHORIZED, isAnswerLost, isRecordMissing, toTypedError } from '@/store/errors';
import { convertFromSecToMsec } from '@/utils/units';

const QUESTION_INTERVAL_MSEC = convertFromSecToMsec(1);
/** After so long a question counts as unanswered. */
const LONGEST_ANSWER_MSEC = convertFromSecToMsec(10);
/** From so many on the person is told why it takes so long. */
const UNANSWERED_TO_TELL = 3;

const wait = (msec: number) => new Promise((resolve) => setTimeout(resolve, msec));

const isSessionLost = (error: unknown) => toTypedError(error).type === FETCH_FAILURE_UNAUTHORIZED;

/** Asks the service whether it has the money. */
type FetchIsPaid = () => Promise<boolean>;

/** `gone` is what was to be paid: the service gives up what nobody pays in time. */
export type Answer = 'gone' | 'paid' | 'unpaid';

/** Nothing when there is no answer, which isn't a no. */
function readRefusal(error: unknown): Answer | undefined {
  if (isRecordMissing(error)) return 'gone';
  return isAnswerLost(error) || isSessionLost(error) ? undefined : 'unpaid';
}

const ask = (fetchIsPaid: FetchIsPaid): Promise<Answer | undefined> =>
  Promise.race([
    fetchIsPaid().then((isPaid) => (isPaid ? 'paid' : 'unpaid'), readRefusal),
    wait(LONGEST_ANSWER_MSEC).then(() => undefined),
  ]);

interface Questions {
  /** How often the service may say no. */
  count: number;
  fetchIsPaid: FetchIsPaid;
  /** Whether anybody still waits for the answer. */
  isAwaited: () => boolean;
  /** It isn't known yet, and may not be for a while. */
  onSilence: () => void;
}

/**
 * Asks until the service has answered, however long the connection is gone. When nobody waits any more it asks only
 * once, for the pages that still show the thing, and may answer nothing.
 */
export async function askUntilAnswered({
  count,
  fetchIsPaid,
  isAwaited,
  onSilence,
}: Questions): Promise<Answer | undefined> {
  let refusals = 0;
  let unanswered = 0;
  do {
    const answer = await ask(fetchIsPaid);
    if (answer === 'gone' || answer === 'paid') return answer;
    if (answer) refusals += 1;
    else unanswered += 1;
    if (refusals === count) return answer;
    if (!answer && unanswered === UNANSWERED_TO_TELL) onSilence();
    await wait(QUESTION_INTERVAL_MSEC);
  } while (isAwaited());
  return undefined;
}

/**
 * Asks ever more rarely what has become of it after all: the money may come from a page that was left open for the bank's
 * app, or from a slow bank.
 */
export async function askLater(fetchIsPaid: FetchIsPaid, isAwaited: () => boolean): Promise<Answer | undefined> {
  for (let questions = 1; ; questions += 1) {
    await wait(questions * QUESTION_INTERVAL_MSEC);
    if (!isAwaited()) return undefined;
    const answer = await ask(fetchIsPaid);
    if (answer === 'gone' || answer === 'paid') return isAwaited() ? answer : undefined;
  }
}
