/*
 * The service makes whatever it is asked for, each time it is asked, and charges for it each time.
 * When its answer gets lost, nobody knows whether it has done so, and most people tap again.
 * So every request that makes something is noted as an attempt before it is sent, until its answer is there.
 * Without an answer the service is asked for what the attempt has made: each request says how, in its `find`.
 * What it has made stands in for the answer, also for whoever asks for the same again; nothing is sent twice.
 */
import type { MessageDescriptor } from 'react-intl';
import { v1 as createId } from 'uuid';
import { parseDateToTimestamp } from '@/utils/dates';
import { toServiceTime } from '@/utils/service-time';
import { convertFromSecToMsec } from '@/utils/units';
import type { Action } from './actions';
import {
  type Attempt,
  changeAttempt,
  endAttempt,
  getAgeMsec,
  getAttempts,
  getLatest,
  isOnItsWay,
  isUnanswered,
  longestChargingMsec,
} from './attempts';
import { EXCEPTION_CREATED_ALREADY, EXCEPTION_CREATION_UNKNOWN, EXCEPTION_NO_INTERNET } from './error-types';
import { FETCH_FAILURE_UNAUTHORIZED, getErrorWithType, isAnswerLost, isRecordMissing, toTypedError } from './errors';
import type { Made } from './made';
import type { Thunk } from './store';

/** What a request that makes something says of it. */
export interface Creation<Args, Payload> {
  /** Asks for all that is just like it. The payloads leave out what the store knows by then and would count twice. */
  find: (args: Args) => Thunk<Promise<readonly Made<Payload>[]>>;
  /**
   * Only for what is paid: the gateway in whose payment window that happens, if in any. For all else the service charges
   * by itself, which takes a while whether or not the connection lasts until then.
   */
  getGateway?: (args: Args) => string | undefined;
  /** It is made for somebody who only passes by, and isn't saved. */
  isPassing?: boolean;
  /** There can't be two, or nobody could tell them apart: where the service gives no date, any will do. */
  isUnique?: boolean;
  /** What people call it; what needs no word is absent. */
  label?: MessageDescriptor;
  /** Tells its attempts from those of others, also after an update. */
  name: string;
  /** What makes two attempts the same one, where that isn't all that is sent. */
  subject?: (args: Args) => unknown;
}

interface Declared {
  /** Puts what was made into the store, where the request itself can't any more. */
  accept: (payload: unknown, args: unknown) => Action | undefined;
  creation: Creation<unknown, unknown>;
}

/** By their names, for attempts that outlive the form they came from. */
const creations = new Map<string, Declared>();

export const getCreation = ({ name }: Attempt) => creations.get(name)?.creation;

export function declareCreation<Args, Payload>(
  creation: Creation<Args, Payload>,
  accept: (payload: Payload, args: Args) => Action | undefined,
) {
  creations.set(creation.name, { accept, creation } as unknown as Declared);
}

export const acceptMade =
  ({ args, name }: Attempt, { payload }: Made<unknown>): Thunk<void> =>
  (dispatch) => {
    const action = creations.get(name)?.accept(payload, args);
    if (action) dispatch(action);
  };

/** The service hasn't answered the question what it has made: it will have to be asked again. */
const isUnheard = (error: unknown) =>
  [EXCEPTION_NO_INTERNET, FETCH_FAILURE_UNAUTHORIZED].includes(toTypedError(error).type ?? '');

/** The clocks of the service may differ by so much. */
const toleranceMsec = convertFromSecToMsec(5);

/** Less where a try was refused: what is in its way may be somebody else's, who was just a little faster. */
const toleranceOfRefusedMsec = convertFromSecToMsec(1);

type Search<Payload> = Thunk<Promise<Made<Payload> | undefined>>;

/** When something of each kind was made last, by the device's clock. */
const latestDates = new Map<string, number>();

const noteMade = ({ name }: { name: string }) => latestDates.set(name, Date.now());

/** What the attempt has made, as far as the service knows by now. */
export const findMade =
  <Args, Payload>(
    creation: Creation<Args, Payload>,
    attempt: Attempt,
    earlierByMsec = toleranceMsec,
  ): Search<Payload> =>
  async (dispatch) => {
    const { args, formerIds = [], sentDate } = attempt;
    const alike = await dispatch(creation.find(args as Args));
    const made = alike.find(({ createDate, id }) => {
      const time = parseDateToTimestamp(createDate);
      if (time !== undefined) return time > sentDate - earlierByMsec && !formerIds.includes(id);
      if (creation.isUnique) return true;
      throw getErrorWithType(EXCEPTION_CREATION_UNKNOWN);
    });
    if (made) noteMade(attempt);
    return made;
  };

/** Two equal things may be meant as two: what is there when the second is about to be sent isn't what that one makes. */
const getFormerIds =
  <Args>({ find, isUnique, name }: Creation<Args, unknown>, args: Args): Thunk<Promise<Attempt['formerIds']>> =>
  async (dispatch) => {
    const isRightAfter = Date.now() - (latestDates.get(name) ?? 0) < 2 * toleranceMsec;
    if (isUnique || !isRightAfter) return undefined;
    const alike = await dispatch(find(args)).catch((error) => {
      if (isUnheard(error)) throw error;
      return [];
    });
    return alike.map(({ id }) => id);
  };

const isSame = <Args>({ subject = (all) => all }: Creation<Args, unknown>, attempt: Attempt, next: Args) =>
  JSON.stringify(subject(attempt.args as Args)) === JSON.stringify(subject(next));

/** Whether it answers for what is asked for now: a reservation does if it is paid in the same payment window. */
const isAnswer = <Args>(
  creation: Creation<Args, unknown>,
  attempt: Attempt,
  { reservation }: Made<unknown>,
  next: Args,
) => isSame(creation, attempt, next) && (!reservation || reservation.gateway === creation.getGateway?.(next));

/** Looks again and again while it may still be on its way, or being charged. */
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

/** The same for somebody who now asks for `next`: a reservation that doesn't answer for that gives way to it. */
const findMadeBefore =
  <Args, Payload>(creation: Creation<Args, Payload>, attempt: Attempt, next: Args): Search<Payload> =>
  async (dispatch) => {
    const made = await dispatch(findMadeInTime(creation, attempt, next));
    if (!made?.reservation || isAnswer(creation, attempt, made, next)) return made;
    await dispatch(made.reservation.giveUp).catch((error) => {
      if (!isRecordMissing(error)) throw error;
    });
    return undefined;
  };

/**
 * What became of earlier attempts. One that made what is asked for now answers for it; one that made something else is
 * told first, as the person may have changed it only because it seemed to have failed.
 */
const settleEarlier =
  <Args, Payload>(creation: Creation<Args, Payload>, args: Args): Search<Payload> =>
  async (dispatch) => {
    const earlier = dispatch(getAttempts()).filter(({ name }) => name === creation.name);
    for (const attempt of earlier.filter((each) => isUnanswered(each) || isSame(creation, each, args))) {
      const made = await dispatch(findMadeBefore(creation, attempt, args)).catch((error) => {
        if (isUnheard(error)) throw error;
        // Told once; after that it's the person's decision.
        dispatch(endAttempt(attempt));
        throw getErrorWithType(EXCEPTION_CREATION_UNKNOWN);
      });
      if (!made && isOnItsWay(dispatch(getLatest(attempt)))) continue;
      dispatch(endAttempt(attempt));
      if (!made) continue;
      if (isAnswer(creation, attempt, made, args)) return made;
      dispatch(acceptMade(attempt, made));
      if (creation.label && !attempt.isReservation) throw getErrorWithType(EXCEPTION_CREATED_ALREADY);
    }
    return undefined;
  };

const begin =
  <Args>(creation: Creation<Args, unknown>, args: Args): Thunk<Promise<Attempt>> =>
  async (dispatch, getState) => {
    const { isPassing, name } = creation;
    const formerIds = await dispatch(getFormerIds(creation, args));
    const { userRef = '' } = getState().settingsReducers;
    const sentDate = toServiceTime(Date.now());
    const attempt = { args, formerIds, id: createId(), isPassing, isRunning: true, name, sentDate, userRef };
    dispatch({ type: 'ATTEMPT_BEGIN', attempt });
    return attempt;
  };

/** Sends a request that makes something, unless an earlier one has made it, and looks for what it made if it fails. */
export const makeOnce =
  <Args, Payload>(
    creation: Creation<Args, Payload>,
    args: Args,
    request: () => Promise<Payload>,
  ): Thunk<Promise<Payload>> =>
  async (dispatch) => {
    const earlier = await dispatch(settleEarlier(creation, args));
    if (earlier) return earlier.payload;
    const attempt = await dispatch(begin(creation, args));

    const findAnswer = async (earlierByMsec?: number) => {
      const made = await dispatch(findMade(creation, attempt, earlierByMsec)).catch(() => undefined);
      return made && isAnswer(creation, attempt, made, args) ? made : undefined;
    };
    const finish = (payload: Payload) => {
      noteMade(attempt);
      dispatch(endAttempt(attempt));
      return payload;
    };

    try {
      const payload = await request();
      // If somebody has asked for it meanwhile, the store knows it, and mustn't count it twice.
      const known = dispatch(getLatest(attempt)) ? undefined : await findAnswer();
      return finish(known ? known.payload : payload);
    } catch (error) {
      // Browsers send a request again by themselves when the line breaks: then the service refuses what it has just made.
      const isLost = isAnswerLost(error);
      const made = await findAnswer(isLost ? undefined : toleranceOfRefusedMsec);
      if (made) return finish(made.payload);
      dispatch(isLost ? changeAttempt(attempt, { isRunning: false }) : endAttempt(attempt));
      throw error;
    }
  };
