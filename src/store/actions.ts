import type { AreaActions } from '@/areas';
import type { AppConfigActions } from './app-config';
import type { AttemptActions } from './creations/attempts';
import type { FETCH_FAILURE_UNAUTHORIZED } from './errors';
import type { FORGET_ENDED, KEEP_OWN, PURGE, RESTORE } from './session';
import type { RootState } from './slices';
import type { IntlActions } from './slices/intl';

/** The success action of a request: what the request was given, and what the service answered. */
export interface Fetched<Meta = undefined, Payload = undefined> {
  meta: Meta;
  payload: Payload;
}

/** Every action by its type, gathered from the areas that declare them beside their records. */
export interface Actions extends AppConfigActions, AreaActions, AttemptActions, IntlActions {
  /** The service ended the session. */
  [FETCH_FAILURE_UNAUTHORIZED]: unknown;
  [FORGET_ENDED]: { now: number; userRef: string | undefined };
  [KEEP_OWN]: { userRef: string | undefined };
  [PURGE]: unknown;
  /** The service knows of no such record any more. */
  RECORD_REMOVE: { id: number | string; list: ListName };
  /** What was saved, slice by slice; nothing at a first start. */
  [RESTORE]: { payload?: SavedState };
}

/** The names under which slices hold their records, such as `rooms`. */
type ListName = { [Key in keyof RootState]: keyof RootState[Key] }[keyof RootState];

export type SavedState = { [Key in keyof RootState]?: Partial<RootState[Key]> };

export type ActionType = keyof Actions;

/** An action as it is dispatched. */
export type Action<Type extends ActionType = ActionType> = { [T in Type]: { type: T } & Actions[T] }[Type];

/** The types of requests' success actions. */
export type FetchedType = {
  [Type in ActionType]: Actions[Type] extends Fetched<unknown, unknown> ? Type : never;
}[ActionType];

export type MetaOf<Type extends FetchedType> = Actions[Type] extends Fetched<infer Meta, unknown> ? Meta : never;
export type PayloadOf<Type extends FetchedType> =
  Actions[Type] extends Fetched<unknown, infer Payload> ? Payload : never;
