import { convertFromSecToMsec } from '@/utils/units';
import { EXCEPTION_CREATED_ALREADY, EXCEPTION_CREATION_UNKNOWN } from '../error-types';
import { getErrorWithType, isRecordMissing } from '../errors';
import type { Thunk } from '../store';
import {
  type Attempt,
  endAttempt,
  getAgeMsec,
  getAttempts,
  getLatest,
  isOnItsWay,
  isUnanswered,
  longestChargingMsec,
} from './attempts';
import { acceptMade, type Creation } from './creation';
import { findMade, isUnheard, type Search } from './find-made';
import type { Made } from './made';

const isSame = <Args>({ subject = (all) => all }: Creation<Args, unknown>, attempt: Attempt, next: Args) =>
  JSON.stringify(subject(attempt.args as Args)) === JSON.stringify(subject(next));

/** Whether it answers for what is asked for now: a reservation does if it is paid in the same payment window. */
export const isAnswer = <Args>(
  creation: Creation<Args, unknown>,
  attempt: Attempt,
  { reservation }: Made<unknown>,
  next: Args,
) => isSame(creation, attempt, next) && (!reservation || reservation.gateway === creation.getGateway?.(next));

/** Looks again and again while the same may still be on its way, or somebody may be being charged. */
const findMadeInTime =
  <Args, Payload>(creation: Creation<Args, Payload>, attempt: Attempt, next: Args): Search<Payload> =>
  async (dispatch) => {
    const isAwaited = isSame(creation, attempt, next) && isOnItsWay(dispatch(getLatest(attempt)));
    const made = await dispatch(findMade(creation, attempt));
    const isCharged = creation.getGateway && !creation.getGateway(attempt.args as Args);
    const isBeingCharged = isCharged && getAgeMsec(attempt) <= longestChargingMsec;
    if (made || !(isAwaited || isBeingCharged)) return made;
    await new Promise((resolve) => setTimeout(resolve, convertFromSecToMsec(1)));
    return dispatch(findMadeInTime(creation, attempt, next));
  };

const endReservation =
  ({ giveUp }: NonNullable<Made<unknown>['reservation']>): Thunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(giveUp).catch((error) => {
      if (!isRecordMissing(error)) throw error;
    });

/** What became of one earlier attempt, where that answers for `next`. */
const settleAttempt =
  <Args, Payload>(creation: Creation<Args, Payload>, attempt: Attempt, next: Args): Search<Payload> =>
  async (dispatch) => {
    const ask = <Answer>(question: Thunk<Promise<Answer>>) =>
      dispatch(question).catch((error) => {
        if (isUnheard(error)) throw error;
        // Told once; after that it's the person's decision.
        dispatch(endAttempt(attempt));
        throw getErrorWithType(EXCEPTION_CREATION_UNKNOWN);
      });

    const made = await ask(findMadeInTime(creation, attempt, next));
    if (!made && isOnItsWay(dispatch(getLatest(attempt)))) return undefined;
    const isWanted = made && isAnswer(creation, attempt, made, next);
    // What is only held for somebody gives way to whatever they want now.
    if (made?.reservation && !isWanted) await ask(endReservation(made.reservation));
    dispatch(endAttempt(attempt));
    if (isWanted) return made;
    if (!made || made.reservation) return undefined;
    dispatch(acceptMade(attempt, made));
    // They may have changed it only because it seemed to have failed.
    if (creation.label && !attempt.isReservation) throw getErrorWithType(EXCEPTION_CREATED_ALREADY);
    return undefined;
  };

/** What an earlier attempt has made of what is asked for now. If one has made something else, that is told first. */
export const settleEarlier =
  <Args, Payload>(creation: Creation<Args, Payload>, next: Args): Search<Payload> =>
  async (dispatch) => {
    const earlier = dispatch(getAttempts()).filter(({ name }) => name === creation.name);
    for (const attempt of earlier.filter((each) => isUnanswered(each) || isSame(creation, each, next))) {
      const made = await dispatch(settleAttempt(creation, attempt, next));
      if (made) return made;
    }
    return undefined;
  };
