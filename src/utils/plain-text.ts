/** No line is longer, and a text of thousands of marks takes seconds to read. */
const longest = 5000;

/** What a markdown text says, in one line: for places that show only its beginning. */
export const getPlainText = (markdown: string | null | undefined): string =>
  (markdown ?? '')
    .slice(0, longest)
    .replace(/!\[[^\]]*\]\([^)]*\)/g, '')
    .replace(/\[([^\]]*)\]\([^)]*\)/g, '$1')
    .replace(/^\s*(?:(?:#{1,6}|>|[-*+]|\d+\.)\s+)+/gm, '')
    .replace(/\*\*|__|~~|`/g, '')
    .replace(/(^|[\s(])([*_])(\S|\S.*?\S)\2(?=$|\W)/gm, '$1$3')
    .replace(/\s+/g, ' ')
    .trim();
