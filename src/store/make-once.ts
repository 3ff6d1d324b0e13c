import { v1 as createId } from 'uuid';
import { toServiceTime } from '@/utils/service-time';
import { type Attempt, changeAttempt, endAttempt, getLatest } from './attempts';
import type { Creation } from './creation';
import { isAnswer, settleEarlier } from './earlier-attempts';
import { isAnswerLost } from './errors';
import { findMade, getFormerIds, noteMade, toleranceOfRefusedMsec } from './find-made';
import type { Thunk } from './store';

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
