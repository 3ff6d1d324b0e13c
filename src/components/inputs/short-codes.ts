import { keepCursor } from '@/platform/cursor';
import { replaceShortCodes } from '@/utils/emoji';

/** What a field shows of what was typed into it. */
export function takeTyped(typed: string): string {
  const text = replaceShortCodes(typed);
  if (text !== typed) keepCursor();
  return text;
}
