import isEqual from 'fast-deep-equal';
import { type DateValue, parseDateToTimestamp } from './dates';
import { getKeys } from './keys';

/** What a form of a record began with, and what it holds now. */
export interface Edit<Item extends object> {
  after: Partial<Item>;
  before: Partial<Item>;
  /** What is saved wherever the record holds nothing. */
  defaults?: Partial<Item>;
  /** The record that the form was opened with. Whatever that lacked and the form shows, the form has chosen. */
  record?: object;
}

/** By the changed field: those that make sense only together with it, such as the end of what starts later now. */
export type Related<Item extends object> = { [Key in keyof Item]?: readonly (keyof Item)[] };

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What tells a record from its like. */
function getName(item: unknown): unknown {
  if (!isRecord(item)) return item;
  const { id, key, url } = item as { id?: unknown; key?: unknown; url?: unknown };
  return id ?? key ?? url;
}

const findAlike = (list: readonly unknown[], item: unknown) => list.find((other) => getName(other) === getName(item));

/** What others have added to a list or taken from it stays so; a list whose items have no names is taken whole. */
function layList(latest: readonly unknown[], before: readonly unknown[], after: readonly unknown[]) {
  const hasNames = [latest, before, after].every((list) => list.every((item) => getName(item) !== undefined));
  if (!hasNames || isEqual(latest, before)) return after;
  const kept = latest.flatMap((item) => {
    const former = findAlike(before, item);
    const next = findAlike(after, item);
    if (former === undefined) return [item];
    return next === undefined ? [] : [layValue(item, former, next)];
  });
  const added = after.filter((item) => findAlike(before, item) === undefined && findAlike(latest, item) === undefined);
  return [...kept, ...added];
}

function layValue(latest: unknown, before: unknown, after: unknown): unknown {
  if (isEqual(before, after)) return latest;
  if (Array.isArray(latest) && Array.isArray(before) && Array.isArray(after)) return layList(latest, before, after);
  const isSame = isRecord(latest) && isRecord(before) && isRecord(after) && getName(before) === getName(after);
  return isSame ? layChanges(latest, { after, before }) : after;
}

/** Lays what was changed over a record as it is by now: somebody else may have changed the rest meanwhile. */
export function layChanges<Item extends object>(
  latest: Item,
  { after, before }: Edit<Item>,
  related: Related<Item> = {},
): Item {
  const changed = getKeys(after).filter((key) => !isEqual(after[key], before[key]));
  const together = changed.flatMap((key) => related[key] ?? []).filter((key) => key in after);
  return {
    ...latest,
    ...Object.fromEntries(together.map((key) => [key, after[key]])),
    ...Object.fromEntries(changed.map((key) => [key, layValue(latest[key], before[key], after[key])])),
  };
}

/**
 * Whether somebody else has moved what the form gives other times. Whoever repeats a save whose answer got lost finds it
 * where they want it.
 */
export function isMovedElsewhere<Item extends object>(
  latest: Item,
  { after, before }: Edit<Item>,
  [start, end]: readonly [start: keyof Item, end: keyof Item],
): boolean {
  const getStart = (item: Partial<Item>) => parseDateToTimestamp(item[start] as DateValue | undefined);
  const isChanged = [start, end].some((key) => !isEqual(after[key], before[key]));
  return isChanged && ![after, before].some((item) => getStart(item) === getStart(latest));
}

const isNothing = (value: unknown) => value === undefined || value === null || value === '';
/** An emptied price is nought, and says no more than an empty text or list. */
const isChoice = (value: unknown) => !isNothing(value) && value !== 0 && !(Array.isArray(value) && !value.length);

function fillValue(latest: unknown, record: unknown, shown: unknown): unknown {
  if (!isRecord(shown)) return isNothing(latest) && isNothing(record) && isChoice(shown) ? shown : latest;
  const [latestFields, recordFields, shownFields] = [latest, record, shown] as Record<string, unknown>[];
  const filled = Object.entries(shownFields ?? {}).flatMap(([key, field]) => {
    const former = latestFields?.[key];
    const next = fillValue(former, recordFields?.[key], field);
    return next === former ? [] : [[key, next]];
  });
  return filled.length ? { ...latestFields, ...Object.fromEntries(filled) } : latest;
}

/** Adds the choices that a form shows and the record never held, unless somebody has made them by now. */
export function fillChoices<Item extends object>(latest: Item, { after, defaults = {}, record }: Edit<Item>): Item {
  const filled = record ? (fillValue(latest, record, after) as Item) : latest;
  const missing = Object.entries(defaults).filter(([key]) => isNothing(filled[key as keyof Item]));
  return missing.length ? { ...filled, ...Object.fromEntries(missing) } : filled;
}
