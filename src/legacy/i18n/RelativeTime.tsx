import { useEffect, useReducer } from 'react';
import { UnstyledText } from '@/design/ui-toolkit/UnstyledText';
import type { DateInput } from '../utils/date';
import { formatRelativeTime, getTimeDistance } from './timeDistance';

type Props = {
  date: DateInput;
  /** After how many seconds a distance in seconds or minutes is written anew. Longer ones stay. */
  updateInterval?: number;
};

/** Draws how long ago a date was, or how soon it comes, in the style of the text around it. */
export const RelativeTime = ({ date, updateInterval }: Props) => {
  // Each drawing reads the clock; the compiler would keep the first reading.
  'use no memo';
  const [, refresh] = useReducer((count: number) => count + 1, 0);
  const distance = getTimeDistance(date);
  const seconds = distance.unit === 'second' || distance.unit === 'minute' ? updateInterval : undefined;
  useEffect(() => {
    if (!seconds) return;
    const timer = setInterval(refresh, seconds * 1000);
    return () => clearInterval(timer);
  }, [seconds]);
  return <UnstyledText>{formatRelativeTime(distance)}</UnstyledText>;
};
