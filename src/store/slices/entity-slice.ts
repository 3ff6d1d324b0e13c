import type { UnknownAction } from 'redux';
import { getKeys } from '@/utils/keys';
import type { Actions, ActionType } from '../actions';
import { removeById } from '../merge';
import { PURGE, RESTORE, sessionEndTypes } from '../session';

/** What each action makes of a value. An answer without payload or meta arrives with empty ones. */
export type Rows<Value> = { [Type in ActionType]?: (value: Value, action: Actions[Type]) => Value };

/** Rows that take and give a single field of a slice. */
type FieldRows<State> = { [Field in keyof State]?: Rows<State[Field]> };

interface SliceOptions {
  /** Held for everybody who uses the app: outlives sign-outs, and answers from before them are welcome. */
  isShared?: boolean;
  /** Actions that empty the slice beside the end of a session. */
  resetTypes?: readonly string[];
}

interface SliceDefinition<State> extends SliceOptions {
  fieldRows?: FieldRows<State>;
  initialState: State;
  /** Without it the slice's lists are taken. */
  restore?: (saved: Partial<State> | undefined, initialState: State) => State;
  rows?: Rows<State>;
}

const isListOfRecords = (value: unknown) =>
  Array.isArray(value) && value.every((item) => typeof item === 'object' && item !== null);

/** Takes the lists that were saved; whatever else stands in their place counts as empty. */
function restoreLists<State extends object>(saved: Partial<State> | undefined, initialState: State): State {
  const lists = Object.entries(saved ?? {}).filter(([name, value]) => name in initialState && isListOfRecords(value));
  return lists.length ? { ...initialState, ...Object.fromEntries(lists) } : initialState;
}

function runRow<Value>(rows: Rows<Value> | undefined, value: Value, action: UnknownAction): Value {
  const row = rows?.[action.type as ActionType] as ((value: Value, action: UnknownAction) => Value) | undefined;
  return row ? row(value, { ...action, meta: action.meta ?? {}, payload: action.payload ?? {} }) : value;
}

function withoutRecord<State extends object>(state: State, { id, list }: Actions['RECORD_REMOVE']): State {
  const records = (state as Record<string, unknown>)[list];
  if (!Array.isArray(records)) return state;
  const left = removeById(records, id);
  return left === records ? state : { ...state, [list]: left };
}

/** A slice of any form. `key` is its name in the root state. */
export function stateSlice<State extends object>(key: string, definition: SliceDefinition<State>) {
  const { fieldRows = {}, initialState, isShared, resetTypes = [], restore = restoreLists, rows } = definition;
  const emptyingTypes = new Set(isShared ? [PURGE] : [...sessionEndTypes, ...resetTypes]);
  const fields = getKeys(fieldRows);

  return (state: State | undefined = initialState, action: UnknownAction): State => {
    if (action.type === RESTORE) {
      const saved = action.payload as Record<string, Partial<State>> | undefined;
      return restore(saved?.[key], initialState);
    }
    const previous = emptyingTypes.has(action.type) ? initialState : state;
    if (action.isOutdated && !isShared) return previous;
    if (action.type === 'RECORD_REMOVE') return withoutRecord(previous, action as unknown as Actions['RECORD_REMOVE']);
    let next = runRow(rows, previous, action);
    for (const field of fields) {
      const value = runRow(fieldRows[field], next[field], action);
      if (value !== next[field]) next = { ...next, [field]: value };
    }
    return next;
  };
}

/** A slice that holds one list of records. */
export function entitySlice<State extends Record<string, object[]>>(
  name: keyof State & string,
  rows: FieldRows<State>[keyof State],
  options: SliceOptions = {},
) {
  return stateSlice<State>(`${name}Reducers`, {
    ...options,
    fieldRows: { [name]: rows } as FieldRows<State>,
    initialState: { [name]: [] as object[] } as State,
  });
}
