import type { UnknownAction } from 'redux';
import type { Actions, ActionType } from '../actions';
import { PURGE, RESTORE, sessionEndTypes } from '../session';

/** What each action makes of a value. An answer without payload or meta arrives with empty ones. */
export type Rows<Value> = { [Type in ActionType]?: (value: Value, action: Actions[Type]) => Value };

interface SliceOptions {
  /** Held for everybody who uses the app: outlives sign-outs, and answers from before them are welcome. */
  isShared?: boolean;
  /** Actions that empty the slice beside the end of a session. */
  resetTypes?: readonly string[];
}

interface SliceDefinition<State> extends SliceOptions {
  initialState: State;
  restore: (saved: Partial<State> | undefined) => State;
  rows: Rows<State>;
}

type SliceAction = UnknownAction & {
  isOutdated?: boolean;
  meta?: object | null;
  payload?: object | null;
};

/** A slice of any form. `key` is its name in the root state. */
export function stateSlice<State extends object>(
  key: string,
  { initialState, isShared, resetTypes = [], restore, rows }: SliceDefinition<State>,
) {
  const emptyingTypes = new Set(isShared ? [PURGE] : [...sessionEndTypes, ...resetTypes]);
  const rowsByType = rows as Record<string, ((state: State, action: SliceAction) => State) | undefined>;

  return (state: State | undefined = initialState, action: UnknownAction): State => {
    const { isOutdated, meta, payload, type }: SliceAction = action;
    if (type === RESTORE) return restore((payload as Record<string, Partial<State>> | undefined)?.[key]);
    const previous = emptyingTypes.has(type) ? initialState : state;
    const row = rowsByType[type];
    if (!row || (isOutdated && !isShared)) return previous;
    return row(previous, { ...action, meta: meta ?? {}, payload: payload ?? {} });
  };
}

const isListOfRecords = (value: unknown) =>
  Array.isArray(value) && value.every((item) => typeof item === 'object' && item !== null);

/** Takes the lists that were saved; whatever else stands in their place counts as empty. */
export function restoreLists<State extends object>(initialState: State) {
  return (saved: Partial<State> | undefined): State => {
    const lists = Object.entries(saved ?? {}).filter(([name, value]) => name in initialState && isListOfRecords(value));
    return lists.length ? { ...initialState, ...Object.fromEntries(lists) } : initialState;
  };
}

/** Rows that take and give one of the slice's lists instead of the whole slice. */
export function listRows<State, Name extends keyof State>(name: Name, rows: Rows<State[Name]>): Rows<State> {
  const entries = Object.entries(rows as Record<string, (list: State[Name], action: never) => State[Name]>);
  return Object.fromEntries(
    entries.map(([type, row]) => [
      type,
      (state: State, action: never): State => {
        const list = row(state[name], action);
        return list === state[name] ? state : { ...state, [name]: list };
      },
    ]),
  ) as Rows<State>;
}

/** A slice that holds one list of records. */
export function entitySlice<State extends Record<string, object[]>>(
  name: keyof State & string,
  rows: Rows<State[keyof State]>,
  options: SliceOptions = {},
) {
  const initialState = { [name]: [] as object[] } as State;
  return stateSlice<State>(`${name}Reducers`, {
    ...options,
    initialState,
    restore: restoreLists(initialState),
    rows: listRows<State, keyof State>(name, rows),
  });
}
