import { openChoice } from '@/platform/choice';

interface Options<Id> {
  items: readonly { id: Id; label: string }[];
  labelNegative: string;
  title?: string;
}

/** A list of a few choices; answers the id of the chosen one, or nothing. */
export async function openListDialog<Id>({ items, labelNegative, title }: Options<Id>): Promise<Id | undefined> {
  const index = await openChoice({ labelCancel: labelNegative, labels: items.map(({ label }) => label), title });
  return index === undefined ? undefined : items[index]?.id;
}
