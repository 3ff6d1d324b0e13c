import { parseDateToTimestamp } from '@/utils/dates';
import { serviceToleranceMsec } from '@/utils/service-time';
import { convertFromSecToMsec } from '@/utils/units';
import { EXCEPTION_CREATION_UNKNOWN, EXCEPTION_NO_INTERNET } from '../error-types';
import { FETCH_FAILURE_UNAUTHORIZED, getErrorWithType, toTypedError } from '../errors';
import type { Thunk } from '../store';
import type { Attempt } from './attempts';
import type { Creation } from './creation';
import type { Made } from './made';

/** Less where a try was refused: what is in its way may be somebody else's, who was just a little faster. */
export const toleranceOfRefusedMsec = convertFromSecToMsec(1);

/** When something of each kind was made last, by the device's clock. */
const latestDates = new Map<string, number>();

export const noteMade = ({ name }: Attempt) => latestDates.set(name, Date.now());

/** The service hasn't answered the question what it has made: it will have to be asked again. */
export const isUnheard = (error: unknown) =>
  [EXCEPTION_NO_INTERNET, FETCH_FAILURE_UNAUTHORIZED].includes(toTypedError(error).type ?? '');

/** Asks the service for what was made; it may be nothing. */
export type Search<Payload> = Thunk<Promise<Made<Payload> | undefined>>;

/** What the attempt has made, as far as the service knows by now: it looks like it, and wasn't there before. */
export const findMade =
  <Args, Payload>(
    creation: Creation<Args, Payload>,
    attempt: Attempt,
    earlierByMsec = serviceToleranceMsec,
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

/**
 * Two equal things may be meant as two. Right after the first its date doesn't tell it from the second, so what is there
 * before that is sent is remembered.
 */
export const getFormerIds =
  <Args>({ find, isUnique, name }: Creation<Args, unknown>, args: Args): Thunk<Promise<Attempt['formerIds']>> =>
  async (dispatch) => {
    const isRightAfter = Date.now() - (latestDates.get(name) ?? 0) < 2 * serviceToleranceMsec;
    if (isUnique || !isRightAfter) return undefined;
    const alike = await dispatch(find(args)).catch((error) => {
      if (isUnheard(error)) throw error;
      return [];
    });
    return alike.map(({ id }) => id);
  };
