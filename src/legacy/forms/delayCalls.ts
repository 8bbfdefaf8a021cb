/**
 * Calls `run` for a name once nothing has been asked for it during `delay` milliseconds. `settle` runs at once what still
 * waits, and ends when nothing waits or runs any more.
 */
export const delayCalls = (run: (name: string) => Promise<void>, delay: number) => {
  const timers = new Map<string, ReturnType<typeof setTimeout>>();
  const running = new Set<Promise<void>>();

  const start = (name: string) => {
    clearTimeout(timers.get(name));
    timers.delete(name);
    const call = run(name).finally(() => running.delete(call));
    running.add(call);
  };

  return {
    schedule: (name: string) => {
      clearTimeout(timers.get(name));
      timers.set(
        name,
        setTimeout(() => start(name), delay),
      );
    },
    settle: async () => {
      while (timers.size + running.size > 0) {
        for (const name of [...timers.keys()]) start(name);
        await Promise.all(running);
      }
    },
    cancel: () => {
      for (const timer of timers.values()) clearTimeout(timer);
      timers.clear();
    },
  };
};
