/** Whole numbers below a limit that look random but are the same at every run, so that a failure can be looked into. */
export function createRandom() {
  let seed = 1;
  return (limit: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % limit;
  };
}
