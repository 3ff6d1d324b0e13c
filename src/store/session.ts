import type { Middleware, UnknownAction } from 'redux';
import { FETCH_FAILURE_UNAUTHORIZED } from './errors';

/** Counts how often the signed-in person has changed, so that an answer can tell whether it comes too late. */
export interface Session {
  count: number;
}

export const RESTORE = 'STORE_RESTORE';
export const PURGE = 'STORE_PURGE';
/** Others' bookings go once they have ended. */
export const FORGET_ENDED = 'STORE_FORGET_ENDED';
/** Leaves what home shows of slices that can hold thousands of other people's records. */
export const KEEP_OWN = 'STORE_KEEP_OWN';
export const SIGN_IN = 'FETCH_AUTH_EMAIL_CODE_VALIDATE_AUTH_SUCCESS';

/** After these nothing of the former person is left in the store. */
export const sessionEndTypes: readonly string[] = [
  'FETCH_ACCOUNT_LOGOUT_SUCCESS',
  FETCH_FAILURE_UNAUTHORIZED,
  'FETCH_USER_DELETE_SUCCESS',
  PURGE,
];

export const createSessionCounter =
  (session: Session): Middleware =>
  () =>
  (next) =>
  (action) => {
    const { type } = action as UnknownAction;
    if (type === SIGN_IN || sessionEndTypes.includes(type)) session.count += 1;
    return next(action);
  };
