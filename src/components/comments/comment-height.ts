const LETTERS_IN_LINE = 44;
const LINE = 20;
/** Edges, the date and what can be done, with the room above them. */
const FRAME = 36;

interface Person {
  name?: string | null;
  surname?: string | null;
}

/** About how high a comment is, until it is drawn. */
export function getCommentHeight(user: Person | null | undefined, text: string | null | undefined): number {
  const [first = '', ...others] = (text ?? '').split('\n');
  // The name stands before the text.
  const lines = [`${user?.name} ${user?.surname} ${first}`, ...others];
  return FRAME + LINE * lines.reduce((sum, { length }) => sum + Math.max(1, Math.ceil(length / LETTERS_IN_LINE)), 0);
}
