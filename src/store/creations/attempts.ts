import { toServiceTime } from '@/utils/service-time';
import { convertFromSecToMsec } from '@/utils/units';
import type { Thunk } from '../store';
import { longestMsec } from '../time-limit';

/** A request to make something, for as long as the service hasn't said what became of it. */
export interface Attempt {
  args: unknown;
  /** What was there already and looks just like it. */
  formerIds?: (number | string | undefined)[];
  id: string;
  /** Somebody else's, who only passes by: it isn't saved. */
  isPassing?: boolean;
  /** Known to have reserved something that waits to be paid. That stands in the person's lists, so nobody tells them. */
  isReservation?: boolean;
  /** Its answer may still come. */
  isRunning?: boolean;
  name: string;
  /** By the service's clock, as the device's may be set before anybody asks. */
  sentDate: number;
  userRef: string;
}

export interface AttemptActions {
  ATTEMPT_BEGIN: { attempt: Attempt };
  ATTEMPT_CHANGE: { attemptId: string; changes: Partial<Attempt> };
  ATTEMPT_END: { attemptId: string };
}

export const endAttempt = ({ id }: Attempt) => ({ type: 'ATTEMPT_END', attemptId: id }) as const;

export const changeAttempt = ({ id }: Attempt, changes: Partial<Attempt>) =>
  ({ type: 'ATTEMPT_CHANGE', attemptId: id, changes }) as const;

/** Those of the signed-in person. */
export const getAttempts = (): Thunk<Attempt[]> => (_dispatch, getState) => {
  const { attemptsReducers, settingsReducers } = getState();
  return attemptsReducers.attempts.filter(({ userRef }) => userRef === settingsReducers.userRef);
};

/** As it is now; nothing once it is known what has become of it. */
export const getLatest =
  ({ id: attemptId }: Attempt): Thunk<Attempt | undefined> =>
  (_dispatch, getState) =>
    getState().attemptsReducers.attempts.find(({ id }) => id === attemptId);

export const getAgeMsec = ({ sentDate }: Attempt) => toServiceTime(Date.now()) - sentDate;

/** A window that was closed meanwhile can't tell how its requests ended, but they have. */
export const isOnItsWay = (attempt: Attempt | undefined) =>
  attempt?.isRunning === true && getAgeMsec(attempt) < longestMsec.writing;

/** So long the service may take to charge somebody; whoever has waited longer isn't sure of an answer any more. */
export const longestChargingMsec = convertFromSecToMsec(10);

/** Its answer got lost, or is so late that whoever left the form should know what became of it. */
export const isUnanswered = (attempt: Attempt) => !attempt.isRunning || getAgeMsec(attempt) > longestChargingMsec;
