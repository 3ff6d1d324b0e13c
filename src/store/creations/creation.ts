/*
 * The service makes whatever it is asked for each time that it is asked, and charges for it each time.
 * When its answer gets lost, nobody knows whether it has done so, and most people tap again.
 * So whatever makes something is sent by `makeOnce`, which notes it as an attempt until the answer is there.
 * Without an answer it asks the service what the attempt has made, and that stands in for the answer.
 * It does so too when the same is asked for again, and `settleLost` for whoever has left the form by then.
 */
import type { MessageDescriptor } from 'react-intl';
import type { Action } from '../actions';
import type { Thunk } from '../store';
import type { Attempt } from './attempts';
import type { Made } from './made';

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
