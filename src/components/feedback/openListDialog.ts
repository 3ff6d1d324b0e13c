import { openChoice } from '@/platform/choice';

interface Options<Id> {
  items: readonly { id: Id; label: string }[];
  labelNegative: string;
  /** The one that holds now, or `null`: with it the list shows which one that is. */
  selected?: Id | null;
  title?: string;
}

/** A list of a few choices; answers the id of the chosen one, or nothing. */
export async function openListDialog<Id>({
  items,
  labelNegative,
  selected,
  title,
}: Options<Id>): Promise<Id | undefined> {
  const index = await openChoice({
    labelCancel: labelNegative,
    labels: items.map(({ label }) => label),
    selected: selected === undefined ? undefined : items.findIndex(({ id }) => id === selected),
    title,
  });
  return index === undefined ? undefined : items[index]?.id;
}
