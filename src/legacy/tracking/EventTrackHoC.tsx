/*
 * Hands a component two extra props that dispatch the event thunks through the store found by
 * useDispatch. Both return nothing, so the component can call them without waiting for the store
 * or the network.
 */
import type { ComponentType } from 'react';
import { noop } from '@/services/primitives/noop';
import { useDispatch } from '../model/storeBindings';
import { emitEvent } from './emitEvent';
import { trackEvent } from './trackEvent';

export type EventTrackProps = {
  emitEvent: (activity: Parameters<typeof emitEvent>[0]) => void;
  trackEvent: (event: Parameters<typeof trackEvent>[0]) => void;
};

/** Gives a component the two ways to tell of an event. It never learns of their failures. */
export const EventTrackHoC = <Props extends object>(Component: ComponentType<Props & EventTrackProps>) => {
  const EventTrack = (props: Props) => {
    const dispatch = useDispatch();
    return (
      <Component
        {...props}
        emitEvent={(activity) => {
          // Without the catch, a rejected thunk would surface as an unhandled promise rejection.
          dispatch(emitEvent(activity)).catch(noop);
        }}
        trackEvent={(event) => {
          dispatch(trackEvent(event)).catch(noop);
        }}
      />
    );
  };
  EventTrack.displayName = `EventTrackHoC(${Component.displayName || Component.name || 'Unknown'})`;
  return EventTrack;
};
