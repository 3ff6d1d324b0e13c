/** Phones leave the cursor where it is. */
export const keepCursor = () => undefined;
