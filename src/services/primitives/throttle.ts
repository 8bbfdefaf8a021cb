type Run<Args, Outcome> = { held?: Args; outcome: Outcome };

/**
 * Runs at once, then rests for `pause` milliseconds. Of the calls that come meanwhile only the last one runs, when the
 * rest is over. Every call gives the outcome of the latest run.
 */
export const throttle = <Args extends unknown[], Outcome>(operation: (...args: Args) => Outcome, pause: number) => {
  let latest: Run<Args, Outcome> | undefined;

  const call = (...args: Args): Outcome => {
    if (latest) {
      latest.held = args;
      return latest.outcome;
    }
    const run: Run<Args, Outcome> = { outcome: operation(...args) };
    latest = run;
    const rest = setTimeout(() => {
      latest = undefined;
      if (run.held) call(...run.held);
    }, pause);
    // Under Node, where the unit tests run, a resting operation must not keep the process alive.
    rest.unref?.();
    return run.outcome;
  };

  return call;
};
