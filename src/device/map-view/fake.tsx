import { type ComponentProps, createElement, useEffect } from 'react';
import { settable } from '../../testing/fakes';
import type { MapCircle as CircleContract, MapView as Contract, MapPin as PinContract } from './types';

/** What the map was told; null while none is mounted. A test calls its `onLayout` and `onReady`. */
export const mapViewFake = settable(() => ({ shown: null as ComponentProps<Contract> | null }));

export const MapView: Contract = (props) => {
  useEffect(() => {
    mapViewFake.shown = props;
    return () => {
      mapViewFake.shown = null;
    };
  });
  return createElement('MapView', { accessibilityLabel: props.label }, props.children);
};

export const MapPin: PinContract = (props) => createElement('MapPin', { ...props, testID: 'pin' });

export const MapCircle: CircleContract = (props) => createElement('MapCircle', { ...props, testID: 'circle' });
