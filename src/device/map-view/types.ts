import type { ComponentType } from 'react';

export type MapViewProps = {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
  /** Marks the centre. */
  pin?: boolean;
  /** A circle around the centre, in metres. */
  radius?: number;
  /** Of the pin and the circle. */
  color: string;
  label: string;
  onLayout?: () => void;
  onLoaded?: () => void;
};

/** A map that the user can't move. It fills its parent and glides to a new centre. */
export type MapView = ComponentType<MapViewProps>;
