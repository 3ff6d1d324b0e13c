import type { ActivityAttachments } from '../types';

export type PostFile = NonNullable<ActivityAttachments['media']>[number];

const MOST_SHOWN = 4;

/** Two squares to a row; of an odd number the first stands alone. */
export function getMediaRows(media: readonly PostFile[]): PostFile[][] {
  const shown = media.slice(0, MOST_SHOWN);
  const first = shown.length % 2 ? shown.splice(0, 1) : [];
  const rows = first.length ? [first] : [];
  while (shown.length) rows.push(shown.splice(0, 2));
  return rows;
}
