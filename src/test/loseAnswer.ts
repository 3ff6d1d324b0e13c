/** The service does what it is asked for next, but its answer gets lost. */
export function loseAnswer() {
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    globalThis.fetch = fetch;
    await fetch(...request);
    throw new TypeError('offline');
  };
}
