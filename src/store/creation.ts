import isEqual from 'fast-deep-equal';
import type { MessageDescriptor } from 'react-intl';
import { v1 as createId } from 'uuid';
import { parseDateToTimestamp } from '@/utils/dates';
import { toServiceTime } from '@/utils/service-time';
import { convertFromDaysToMsec, convertFromSecToMsec } from '@/utils/units';
import type { Action } from './actions';
import type { Attempt } from './attempts';
import { EXCEPTION_CREATED_ALREADY, EXCEPTION_CREATION_UNKNOWN, EXCEPTION_NO_INTERNET } from './error-types';
import { FETCH_FAILURE_UNAUTHORIZED, getErrorWithType, isAnswerLost, toTypedError } from './errors';
import type { Thunk } from './store';
import { longestMsec } from './time-limit';

/** A record of the service, with the answer that the one who made it got. */
export interface Found<Payload> {
  /** Tells it from its like that was there before. */
  createDate?: string | null;
  payload: Payload;
}

export const toFound = <Item extends object, Payload>(
  items: readonly (Item & { createDate?: string | null })[] | null | undefined,
  getPayload: (item: Item) => Payload,
): Found<Payload>[] => (items ?? []).map((item) => ({ createDate: item.createDate, payload: getPayload(item) }));

/** Whether a record says in these fields what was sent. */
export const isLike =
  <Draft extends object, Field extends keyof Draft>(draft: Draft, ...fields: Field[]) =>
  (record: { [Key in Field]?: unknown }) =>
    // The service may leave out, or send as null, what is empty.
    fields.every((field) => isEqual(record[field] || null, draft[field] || null));

/**
 * Looks for a record in the list that holds all of its kind: it is there if one says the same in these fields. The
 * service answers a record under the name under which it was sent.
 */
export const inList =
  <
    Name extends string,
    Draft extends object,
    Field extends keyof Draft,
    List extends string,
    Lists extends { [Key in List]: readonly ({ createDate?: string | null } & { [Key in Field]?: unknown })[] },
  >(
    fetchList: (draft: Draft) => Thunk<Promise<Lists>>,
    list: List,
    fields: readonly Field[],
  ) =>
  (args: Record<Name, Draft>): Thunk<Promise<Found<Record<Name, Lists[List][number]>>[]>> =>
  async (dispatch) => {
    const [[name, draft]] = Object.entries(args) as [[Name, Draft]];
    const { [list]: records } = await dispatch(fetchList(draft));
    return toFound(records.filter(isLike(draft, ...fields)), (record) => ({ [name]: record }) as never);
  };

/** What a request that makes something says of it, so that it is made once though its answer may get lost. */
export interface Creation<Args, Payload> {
  /**
   * Asks the service for all that is just like it. The payload leaves out what the store knows by then and would count
   * twice. `next` is what the person asks for now: what was never paid gives way to it, and then there is no answer.
   */
  find: (args: Args, next?: Args) => Thunk<Promise<readonly Found<Payload>[] | undefined>>;
  /** The service charges for it, which takes a while whether or not the connection lasts until then. */
  isCharged?: boolean;
  /** It is made for somebody who only passes by, and isn't saved. */
  isPassing?: boolean;
  /** One that was there before is as good: there can't be two, or nobody could tell them apart. */
  isUnique?: boolean;
  /** What people call it; what needs no word is absent. */
  label?: MessageDescriptor;
  /** Tells its attempts from those of others, also after an update. */
  name: string;
  /** What makes two attempts the same one, where that isn't all that is sent. */
  subject?: (args: Args) => unknown;
}

/** Takes into the store what was made by an attempt of which nobody has heard since. */
type Accept<Args, Payload> = (payload: Payload, args: Args) => Action | undefined;

interface Declared {
  accept: Accept<unknown, unknown>;
  creation: Creation<unknown, unknown>;
}

/** By their names, for attempts that outlive the form they came from. */
const creations = new Map<string, Declared>();

export function declareCreation<Args, Payload>(creation: Creation<Args, Payload>, accept: Accept<Args, Payload>) {
  creations.set(creation.name, { accept, creation } as unknown as Declared);
}

/** So long the service may take to charge somebody; whoever has waited longer isn't sure of an answer any more. */
const longestChargingMsec = convertFromSecToMsec(10);

/** After so long nobody asks any more for what the service doesn't tell. */
const longestDoubtMsec = convertFromDaysToMsec(1);

const isUnheard = (error: unknown) =>
  [EXCEPTION_NO_INTERNET, FETCH_FAILURE_UNAUTHORIZED].includes(toTypedError(error).type ?? '');

const end = ({ id }: Attempt): Action => ({ type: 'ATTEMPT_END', attemptId: id });

/** Those of the signed-in person. */
const getAttempts = (): Thunk<Attempt[]> => (_dispatch, getState) => {
  const { attemptsReducers, settingsReducers } = getState();
  return attemptsReducers.attempts.filter(({ userRef }) => userRef === settingsReducers.userRef);
};

/** As it is now; nothing once it is known what has become of it. */
const getLatest =
  ({ id: attemptId }: Attempt): Thunk<Attempt | undefined> =>
  (_dispatch, getState) =>
    getState().attemptsReducers.attempts.find(({ id }) => id === attemptId);

/** Its answer got lost, or is so late that whoever left the form should know what became of it. */
const isUnanswered = ({ isRunning, sentDate }: Attempt) => !isRunning || Date.now() > sentDate + longestChargingMsec;

const isSame = <Args>(
  { subject = (all) => all }: Pick<Creation<Args, unknown>, 'subject'>,
  attempt: Attempt,
  next: Args,
) => JSON.stringify(subject(attempt.args as Args)) === JSON.stringify(subject(next));

/** Clocks of the service may differ by so much. Nobody makes the same thing twice within it. */
const toleranceMsec = convertFromSecToMsec(5);

function isMadeSince(sentDate: number, createDate: string | null | undefined) {
  const time = parseDateToTimestamp(createDate);
  if (time === undefined) throw getErrorWithType(EXCEPTION_CREATION_UNKNOWN);
  return time > toServiceTime(sentDate) - toleranceMsec;
}

/** What has become of it: nothing when the service doesn't have it, null when it never will. */
const findMade =
  <Args, Payload>(
    { find, isUnique }: Creation<Args, Payload>,
    { args, sentDate }: Attempt,
    next?: Args,
  ): Thunk<Promise<Found<Payload> | null | undefined>> =>
  async (dispatch) => {
    const found = await dispatch(find(args as Args, next));
    return found ? found.find(({ createDate }) => isUnique || isMadeSince(sentDate, createDate)) : null;
  };

/** The same for somebody who wants to do it again: what isn't there yet may still be on its way, or being charged. */
const findMadeInTime =
  <Args, Payload>(
    creation: Creation<Args, Payload>,
    attempt: Attempt,
    next: Args,
  ): Thunk<Promise<Found<Payload> | null | undefined>> =>
  async (dispatch) => {
    const isOnItsWay = dispatch(getLatest(attempt))?.isRunning && isSame(creation, attempt, next);
    const made = await dispatch(findMade(creation, attempt, next));
    const isBeingCharged = creation.isCharged && Date.now() <= attempt.sentDate + longestChargingMsec;
    if (made !== undefined || !(isOnItsWay || isBeingCharged)) return made;
    await new Promise((resolve) => setTimeout(resolve, convertFromSecToMsec(1)));
    return dispatch(findMadeInTime(creation, attempt, next));
  };

/**
 * What became of earlier attempts. One that made what is asked for now answers for it; one that made something else is
 * told first, as the person may have changed it only because it seemed to have failed.
 */
const settleEarlier =
  <Args, Payload>(creation: Creation<Args, Payload>, args: Args): Thunk<Promise<Found<Payload> | undefined>> =>
  async (dispatch) => {
    const earlier = dispatch(getAttempts()).filter(({ name }) => name === creation.name);
    for (const attempt of earlier.filter((each) => isUnanswered(each) || isSame(creation, each, args))) {
      const made = await dispatch(findMadeInTime(creation, attempt, args)).catch((error) => {
        if (isUnheard(error)) throw error;
        // Told once; after that it's the person's decision.
        dispatch(end(attempt));
        throw getErrorWithType(EXCEPTION_CREATION_UNKNOWN);
      });
      if (made === undefined && dispatch(getLatest(attempt))?.isRunning) continue;
      dispatch(end(attempt));
      if (!made) continue;
      if (isSame(creation, attempt, args)) return made;
      dispatch(accept(attempt, made));
      if (creation.label) throw getErrorWithType(EXCEPTION_CREATED_ALREADY);
    }
    return undefined;
  };

const accept =
  ({ args, name }: Attempt, { payload }: Found<unknown>): Thunk<void> =>
  (dispatch) => {
    const action = creations.get(name)?.accept(payload, args);
    if (action) dispatch(action);
  };

/** Makes it once: when the answer gets lost, it is looked for at once, and before anything like it is made again. */
export const makeOnce =
  <Args, Payload>(
    creation: Creation<Args, Payload>,
    args: Args,
    request: () => Promise<Payload>,
  ): Thunk<Promise<Payload>> =>
  async (dispatch, getState) => {
    const earlier = await dispatch(settleEarlier(creation, args));
    if (earlier) return earlier.payload;
    const { isPassing, name } = creation;
    const { userRef = '' } = getState().settingsReducers;
    const attempt = { args, id: createId(), isPassing, name, sentDate: Date.now(), userRef };
    dispatch({ type: 'ATTEMPT_BEGIN', attempt: { ...attempt, isRunning: true } });
    try {
      const payload = await request();
      if (dispatch(getLatest(attempt))) {
        dispatch(end(attempt));
        return payload;
      }
      // Somebody has asked for it meanwhile: the store knows it, and mustn't count it twice.
      const known = await dispatch(findMade(creation, attempt, args)).catch(() => undefined);
      return known?.payload ?? payload;
    } catch (error) {
      if (isAnswerLost(error)) {
        const made = await dispatch(findMade(creation, attempt, args)).catch(() => undefined);
        if (!made) {
          dispatch({ type: 'ATTEMPT_LOST', attemptId: attempt.id });
          throw error;
        }
        dispatch(end(attempt));
        return made.payload;
      }
      dispatch(end(attempt));
      throw error;
    }
  };

/** What people call it, if it was made and nobody knows of it yet. */
const settle =
  (attempt: Attempt): Thunk<Promise<MessageDescriptor | undefined>> =>
  async (dispatch) => {
    const creation = creations.get(attempt.name)?.creation;
    if (!creation) return undefined;
    const age = Date.now() - attempt.sentDate;
    const made = await dispatch(findMade(creation, attempt)).catch((error): undefined => {
      if (age < longestDoubtMsec) throw error;
    });
    // The form itself may have found it meanwhile.
    if (!dispatch(getLatest(attempt))) return undefined;
    // What isn't there yet may still be being made.
    if (made || age > longestMsec.writing) dispatch(end(attempt));
    if (made) dispatch(accept(attempt, made));
    return made ? creation.label : undefined;
  };

/** Asks what became of all that got no answer, and answers what people call those that were made. */
export const settleLost = (): Thunk<Promise<MessageDescriptor[]>> => async (dispatch) => {
  const unanswered = dispatch(getAttempts()).filter(isUnanswered);
  const settling = unanswered.map((attempt) => dispatch(settle(attempt)).catch(() => undefined));
  return (await Promise.all(settling)).filter((label) => label !== undefined);
};
