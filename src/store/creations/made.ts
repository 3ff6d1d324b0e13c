import isEqual from 'fast-deep-equal';
import type { Thunk } from '../store';

/** Something that the service has, with the answer that whoever made it got. */
export interface Made<Payload> {
  createDate?: string | null;
  id?: number | string;
  payload: Payload;
  /** Set while it only waits for somebody to pay for it in the payment window of this gateway. */
  reservation?: { gateway: string; giveUp: Thunk<Promise<unknown>> };
}

export const toMade = <Item extends object, Payload>(
  items: readonly (Item & Pick<Made<unknown>, 'createDate' | 'id'>)[] | null | undefined,
  getPayload: (item: Item) => Payload,
): Made<Payload>[] =>
  (items ?? []).map((item) => ({ createDate: item.createDate, id: item.id, payload: getPayload(item) }));

/** Whether a record says in these fields what was sent. */
export const agreesWith =
  <Draft extends object, Field extends keyof Draft>(draft: Draft, ...fields: Field[]) =>
  (record: { [Key in Field]?: unknown }) =>
    // The service may leave out, or send as null, what is empty.
    fields.every((field) => isEqual(record[field] || null, draft[field] || null));

/**
 * Looks in the list that holds all of a kind for those that say in these fields what was sent. The service answers a
 * record under the name under which it was sent.
 */
export const inList =
  <
    Name extends string,
    Draft extends object,
    Field extends keyof Draft,
    List extends string,
    Lists extends {
      [Key in List]: readonly ({ createDate?: string | null; id: number | string } & { [Key in Field]?: unknown })[];
    },
  >(
    fetchList: (draft: Draft) => Thunk<Promise<Lists>>,
    list: List,
    fields: readonly Field[],
  ) =>
  (args: Record<Name, Draft>): Thunk<Promise<Made<Record<Name, Lists[List][number]>>[]>> =>
  async (dispatch) => {
    const [[name, draft]] = Object.entries(args) as [[Name, Draft]];
    const { [list]: records } = await dispatch(fetchList(draft));
    return toMade(records.filter(agreesWith(draft, ...fields)), (record) => ({ [name]: record }) as never);
  };
