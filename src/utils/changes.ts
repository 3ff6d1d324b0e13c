import { getKeys } from './keys';

/** What is different now and nothing else: somebody else may have changed the rest meanwhile. */
export const getChanges = <Values extends object>(before: Values, after: Values): Partial<Values> =>
  Object.fromEntries(
    getKeys(after).flatMap((key) => (after[key] === before[key] ? [] : [[key, after[key]]])),
  ) as Partial<Values>;
