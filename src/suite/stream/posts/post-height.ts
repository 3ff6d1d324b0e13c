import type { Activity } from '../types';

const LETTERS_IN_LINE = 40;
const LINE = 24;
/** Edges, author, counts and buttons, with the room between them. */
const FRAME = 176;

/** About how high a post's card is at this width, until it is drawn. */
export function getPostHeight({ attachments, text }: Activity, width: number): number {
  const lines = (text ?? '').split('\n').reduce((sum, line) => sum + Math.ceil(line.length / LETTERS_IN_LINE), 0);
  const pictures = attachments?.media?.length ?? 0;
  const mediaHeight = pictures > 0 ? width / (pictures === 2 ? 2 : 16 / 9) : 0;
  const previewHeight = attachments?.og && !pictures ? width / 2 + 60 : 0;
  return FRAME + lines * LINE + mediaHeight + previewHeight;
}
