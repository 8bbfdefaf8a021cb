import { useEffect } from 'react';
import { Animated } from 'react-native';

/** An endless animation that all who show it have in common. It runs while anybody does. */
export const createSharedLoop = (roundOf: (value: Animated.Value) => Animated.CompositeAnimation) => {
  const value = new Animated.Value(0);
  let viewers = 0;
  let loop: Animated.CompositeAnimation | undefined;
  return function useSharedLoop(): Animated.Value {
    useEffect(() => {
      viewers += 1;
      if (viewers === 1) {
        // A phone repeats a round from wherever the value stands, which the former loop left on its way.
        value.setValue(0);
        // A loop that was stopped can't be started again.
        loop = Animated.loop(roundOf(value));
        loop.start();
      }
      return () => {
        viewers -= 1;
        if (viewers === 0) loop?.stop();
      };
    }, []);
    return value;
  };
};
