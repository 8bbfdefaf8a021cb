import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

type Loop = { duration: number; useNativeDriver: boolean };

/** Gives a value that runs from 0 to 1 again and again, for as long as the component is mounted. */
export const useLoop = ({ duration, useNativeDriver }: Loop): Animated.Value => {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(value, { toValue: 1, duration, easing: Easing.linear, useNativeDriver }),
    );
    loop.start();
    return () => loop.stop();
  }, [duration, useNativeDriver, value]);
  return value;
};
