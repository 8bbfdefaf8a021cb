import { createElement, useEffect } from 'react';
import { settable } from '../../testing/fakes';
import type { MapView as MapViewContract, MapViewProps } from './types';

/** What the map shows; null while none is mounted. `loaded` tells it that its pictures have come. */
export const mapViewFake = settable(() => ({
  shown: null as MapViewProps | null,
  loaded: () => mapViewFake.shown?.onLoaded?.(),
}));

export const MapView: MapViewContract = (props: MapViewProps) => {
  useEffect(() => {
    mapViewFake.shown = props;
    return () => {
      mapViewFake.shown = null;
    };
  });
  return createElement('MapView', { accessibilityLabel: props.label });
};
