import type { MessageDescriptor } from 'react-intl';
import { loadCreations } from '@/areas';
import { loadSharedScript } from '@/platform/late-scripts';
import { convertFromDaysToMsec } from '@/utils/units';
import type { Thunk } from '../store';
import { longestMsec } from '../time-limit';
import { type Attempt, changeAttempt, endAttempt, getAgeMsec, getAttempts, getLatest, isUnanswered } from './attempts';
import { acceptMade, getCreation } from './creation';
import { findMade } from './find-made';

/** After so long nobody asks any more for what the service doesn't tell. */
const longestDoubtMsec = convertFromDaysToMsec(1);

/** What people call it, if it was made and nobody knows of it yet. */
const settle =
  (attempt: Attempt): Thunk<Promise<MessageDescriptor | undefined>> =>
  async (dispatch) => {
    const creation = getCreation(attempt);
    if (!creation) return undefined;
    const ageMsec = getAgeMsec(attempt);
    const made = await dispatch(findMade(creation, attempt)).catch((error): undefined => {
      if (ageMsec < longestDoubtMsec) throw error;
    });
    // The form itself may have found it meanwhile.
    if (!dispatch(getLatest(attempt))) return undefined;
    if (made?.reservation) {
      dispatch(changeAttempt(attempt, { isReservation: true }));
      return undefined;
    }
    // What isn't there yet may still be being made.
    if (made || ageMsec > longestMsec.writing) dispatch(endAttempt(attempt));
    if (made) dispatch(acceptMade(attempt, made));
    return made ? creation.label : undefined;
  };

/** After a new start a request is declared only once a page has needed it. */
async function declareAll() {
  await loadSharedScript();
  await loadCreations();
}

/** Asks what became of all that got no answer, and answers what people call those that were made. */
export const settleLost = (): Thunk<Promise<MessageDescriptor[]>> => async (dispatch) => {
  const unanswered = dispatch(getAttempts()).filter((each) => isUnanswered(each) && !each.isReservation);
  if (!unanswered.every(getCreation)) await declareAll().catch(() => undefined);
  const settling = unanswered.map((attempt) => dispatch(settle(attempt)).catch(() => undefined));
  return (await Promise.all(settling)).filter((label) => label !== undefined);
};
