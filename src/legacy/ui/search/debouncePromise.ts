import { exceptionTypes } from '../../model/slices/dialogVocabulary';

type Waiting<Result> = { promise: Promise<Result>; resolve: (result: Promise<Result>) => void };

const wait = <Result>(): Waiting<Result> => {
  let resolve: Waiting<Result>['resolve'] = () => undefined;
  const promise = new Promise<Result>((settle) => {
    resolve = settle;
  });
  return { promise, resolve };
};

/**
 * Runs the last of several calls once `pause` milliseconds have passed without another. All of them get its outcome, or
 * fail with `PROMISE_CANCELED` when `cancel` is called before.
 */
export const debouncePromise = <Args extends unknown[], Result>(
  run: (...args: Args) => Promise<Result>,
  pause: number,
) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: Waiting<Result> | undefined;

  const settle = (outcome: () => Promise<Result>) => {
    clearTimeout(timer);
    const settled = waiting;
    waiting = undefined;
    settled?.resolve(outcome());
  };

  const call = (...args: Args): Promise<Result> => {
    clearTimeout(timer);
    waiting ??= wait();
    timer = setTimeout(() => settle(() => run(...args)), pause);
    return waiting.promise;
  };

  return Object.assign(call, { cancel: () => settle(() => Promise.reject(exceptionTypes.PROMISE_CANCELED)) });
};
