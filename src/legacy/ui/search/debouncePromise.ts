import { exceptionTypes } from '../../model/slices/dialogVocabulary';

/**
 * Runs the last of several calls once `pause` milliseconds have passed without another. All of them get its outcome, or
 * fail with `PROMISE_CANCELED` when `cancel` is called before that.
 */
export const debouncePromise = <Args extends unknown[], Result>(
  run: (...args: Args) => Promise<Result>,
  pause: number,
) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: ((outcome: Promise<Result>) => void)[] = [];

  const settle = (outcome: Promise<Result>) => {
    for (const resolve of waiting) resolve(outcome);
    waiting = [];
  };

  const call = (...args: Args) =>
    new Promise<Result>((resolve) => {
      waiting.push(resolve);
      clearTimeout(timer);
      timer = setTimeout(() => settle(run(...args)), pause);
    });

  const cancel = () => {
    clearTimeout(timer);
    if (waiting.length > 0) settle(Promise.reject(exceptionTypes.PROMISE_CANCELED));
  };

  return Object.assign(call, { cancel });
};
