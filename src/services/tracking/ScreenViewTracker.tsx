import { useEffect } from 'react';
import { noop } from '@/services/primitives/noop';
import { useSnowplow } from './useSnowplow';

/** Reports that a screen was opened, and once more when its experiments arrive or the country changes. Shows nothing. */
export const ScreenViewTracker = () => {
  const { trackSelfDescribingEvent } = useSnowplow();
  useEffect(() => {
    trackSelfDescribingEvent({ data: { referrer: '' }, schema: { name: 'screen_view', version: '2-1-0' } }).catch(noop);
  }, [trackSelfDescribingEvent]);
  return null;
};
