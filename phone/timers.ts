/** Whoever waits half a second waits a fortieth of that: nothing is gained by watching a toast. */
const HURRY = 40;

type Work = (...args: unknown[]) => unknown;

/** The app's timers. What has come due while the app lay in the background runs when it is back. */
export function createTimers(run: (work: Work) => unknown) {
  const running = new Map<number, { due: number; fire: () => void; timeout: NodeJS.Timeout }>();
  let count = 0;
  let isStopped = false;

  const set = (work: Work, delay = 0, isRepeated = false) => {
    count += 1;
    const id = count;
    const fire = () => {
      if (isRepeated) begin();
      else running.delete(id);
      run(work);
    };
    const begin = () => {
      running.set(id, { due: performance.now() + delay / HURRY, fire, timeout: setTimeout(fire, delay / HURRY) });
    };
    if (!isStopped) begin();
    return id;
  };
  const clear = (id: number) => {
    clearTimeout(running.get(id)?.timeout);
    running.delete(id);
  };

  return {
    clear,
    /** Fires those that come due within so long, unless they are taken back before. */
    getDue: (msec: number) => {
      const due = [...running].filter(([, timer]) => (timer.due - performance.now()) * HURRY <= msec);
      return () => {
        for (const [id, { fire, timeout }] of due) {
          if (running.get(id)?.timeout !== timeout) continue;
          clearTimeout(timeout);
          fire();
        }
      };
    },
    set,
    /** As `setTimeout` takes it. */
    setFor: (work: Work, delay?: number, ...args: unknown[]) => set(() => work(...args), delay),
    stop: () => {
      isStopped = true;
      for (const id of [...running.keys()]) clear(id);
    },
  };
}
