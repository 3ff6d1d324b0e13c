let count = 0;

/** Called while something that somebody typed would be lost with the page; what it answers is called when it's over. */
export function addUnsavedWork() {
  count += 1;
  return () => {
    count -= 1;
  };
}

export const hasUnsavedWork = () => count > 0;
