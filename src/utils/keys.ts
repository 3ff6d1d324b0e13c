/** For records that were written out whole: TypeScript takes every record to hold more than its type says. */
export const getKeys = <Item extends object>(record: Item) => Object.keys(record) as (keyof Item)[];
