import type { useRequest } from '@/store/useRequest';

/** Something at the vendor that an administrator can choose. */
export interface Choice<Id extends number | string = string> {
  id: Id;
  name: string;
}

type Answer<Id extends number | string> = ReturnType<typeof useRequest<unknown, Choice<Id>[]>>;

/** The choices, as far as the vendor has told them. */
export type PickList<Id extends number | string = string> = Pick<
  Answer<Id>,
  'answer' | 'error' | 'isLoading' | 'isRefreshing' | 'refresh'
>;

/** What is chosen, unless the vendor no longer has it. While nobody knows that, the choice stands. */
export function getPicked<Id extends number | string>(
  picked: Id | null | undefined,
  { answer }: Pick<PickList<Id>, 'answer'>,
): Id | null {
  const isGone = answer && !answer.some(({ id }) => id === picked);
  return isGone ? null : (picked ?? null);
}
