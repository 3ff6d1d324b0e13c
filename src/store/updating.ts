import { type Edit, fillChoices, isMovedElsewhere, layChanges, type Related } from '@/utils/changes';
import { getErrorWithType, isRecordMissing, RECORD_MOVED, RECORD_REMOVED } from './errors';
import type { Thunk } from './store';
import { type Operation, send } from './useRequest';

interface Options<Item extends object> {
  /** Brings into line what was changed here and what others have changed meanwhile. */
  combine?: (changed: Item, latest: Item) => Item;
  /** Makes the record as it is now ready to be sent; answers nothing where there is nothing left to change. */
  prepare?: (latest: Item) => Item | undefined;
  related?: Related<Item>;
  /** Those between which it takes place: what was moved meanwhile keeps its new time. */
  times?: readonly [start: keyof Item, end: keyof Item];
}

const tellRemoved = (error: unknown) => {
  throw isRecordMissing(error) ? getErrorWithType(RECORD_REMOVED) : error;
};

/**
 * Saves what was changed of a record. What a form holds of it may be a week old, and the service takes it whole: so it
 * is read again, and the changes are laid over it.
 */
export const updating =
  <
    Name extends string,
    Ids extends object,
    Found extends { [Key in Name]?: object },
    Saved extends { [Key in Name]: object },
    Item extends object = NonNullable<Found[Name]>,
  >(
    name: Name,
    read: Operation<Ids, Found>,
    save: Operation<Ids & Record<Name, NoInfer<Item>>, Saved>,
    { combine = (changed) => changed, prepare = (latest) => latest, related, times }: Options<NoInfer<Item>> = {},
  ) =>
  ({ edit, ...args }: Ids & { edit: Edit<Item> }): Thunk<Promise<{ former: Item; saved: Saved[Name] }>> =>
  async (dispatch) => {
    const ids = args as unknown as Ids;
    const { [name]: found } = await send(dispatch, read, ids).catch(tellRemoved);
    const former = found && prepare(found as unknown as Item);
    if (!former) throw getErrorWithType(RECORD_REMOVED);
    if (times && isMovedElsewhere(former, edit, times)) throw getErrorWithType(RECORD_MOVED);
    const changed = combine(fillChoices(layChanges(former, edit, related), edit), former);
    const answer = await send(dispatch, save, { ...ids, ...({ [name]: changed } as Record<Name, Item>) });
    return { former, saved: answer[name] };
  };
