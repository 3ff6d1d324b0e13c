import { v1 as createId } from 'uuid';
import { toServiceTime } from '@/utils/service-time';
import { isAnswerLost } from '../errors';
import type { Thunk } from '../store';
import { type Attempt, changeAttempt, endAttempt, getLatest } from './attempts';
import type { Creation } from './creation';
import { isAnswer, settleEarlier } from './earlier-attempts';
import { findMade, getFormerIds, noteMade, toleranceOfRefusedMsec } from './find-made';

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

interface Making<Args, Payload> {
  args: Args;
  creation: Creation<Args, Payload>;
  request: () => Promise<Payload>;
}

/** Looks for what the request has made if it fails. */
const send =
  <Args, Payload>({ args, creation, request }: Making<Args, Payload>): Thunk<Promise<Payload>> =>
  async (dispatch) => {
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

/** The end of what is being sent, by its kind. */
const ends = new Map<string, Promise<unknown>>();

/** Sends a request that makes something, unless an earlier one has made it. */
export const makeOnce =
  <Args, Payload>(making: Making<Args, Payload>): Thunk<Promise<Payload>> =>
  async (dispatch) => {
    const { args, creation } = making;
    const earlier = await dispatch(settleEarlier(creation, args));
    if (earlier) return earlier.payload;
    // Two photos that are sent at once look alike: if one got lost, the other would answer for both.
    const end = creation.isUnique ? undefined : ends.get(creation.name);
    if (end) {
      await end;
      return dispatch(makeOnce(making));
    }
    const sending = dispatch(send(making));
    const forget = () => ends.delete(creation.name);
    ends.set(creation.name, sending.then(forget, forget));
    return sending;
  };
