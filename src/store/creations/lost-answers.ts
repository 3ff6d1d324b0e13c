import type { MessageDescriptor } from 'react-intl';
import { loadCreations } from '@/areas';
import { loadSharedScript } from '@/platform/late-scripts';
import { convertFromDaysToMsec } from '@/utils/units';
import { getSession } from '../session-end';
import type { Thunk } from '../store';
import { longestMsec } from '../time-limit';
import { type Attempt, changeAttempt, endAttempt, getAgeMsec, getAttempts, getLatest, isUnanswered } from './attempts';
import { acceptMade, getCreation } from './creation';
import { findMade } from './find-made';

/** After so long nobody asks any more for what the service doesn't tell. */
const longestDoubtMsec = convertFromDaysToMsec(1);

/** Told at once what people call something that was made without their knowledge: the next tap makes it again. */
type Tell = (label: MessageDescriptor) => void;

const settle =
  (attempt: Attempt, tell: Tell): Thunk<Promise<void>> =>
  async (dispatch) => {
    const creation = getCreation(attempt);
    if (!creation) return;
    const { isRunning: isSignedIn } = dispatch(getSession());
    const ageMsec = getAgeMsec(attempt);
    const made = await dispatch(findMade(creation, attempt)).catch((error): undefined => {
      if (ageMsec < longestDoubtMsec) throw error;
    });
    // The form itself may have found it meanwhile, or the person may have left.
    if (!dispatch(getLatest(attempt)) || !isSignedIn()) return;
    if (made?.reservation) {
      dispatch(changeAttempt(attempt, { isReservation: true }));
      return;
    }
    // What isn't there yet may still be being made.
    if (made || ageMsec > longestMsec.writing) dispatch(endAttempt(attempt));
    if (!made) return;
    dispatch(acceptMade(attempt, made));
    if (creation.label) tell(creation.label);
  };

/** After a new start a request is declared only once a page has needed it. */
async function declareAll() {
  await loadSharedScript();
  await loadCreations();
}

/** Asks what became of all that got no answer, each on its own: one that isn't answered again holds up no other. */
export const settleLost =
  (tell: Tell): Thunk<Promise<void>> =>
  async (dispatch) => {
    const unanswered = dispatch(getAttempts()).filter((each) => isUnanswered(each) && !each.isReservation);
    if (!unanswered.every(getCreation)) await declareAll().catch(() => undefined);
    await Promise.allSettled(unanswered.map((attempt) => dispatch(settle(attempt, tell))));
  };
