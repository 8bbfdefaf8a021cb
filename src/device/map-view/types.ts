import type { ComponentType, PropsWithChildren } from 'react';

export type MapPlace = { latitude: number; longitude: number };

/** A centre, and how many degrees around it are shown. */
export type MapRegion = MapPlace & { latitudeDelta: number; longitudeDelta: number };

/** A map that the user can't move. It fills its parent, and glides to every new region. Pins and circles are its children. */
export type MapView = ComponentType<
  PropsWithChildren<{
    label: string;
    /** The device has given the map its place. */
    onLayout: () => void;
    /** The map can be moved. */
    onReady: () => void;
    /** Nothing until the map has told both. */
    region?: MapRegion;
  }>
>;

/** A pin whose tip is at the place. */
export type MapPin = ComponentType<MapPlace & { color: string }>;

/** The radius is in metres, the outline in pixels. */
export type MapCircle = ComponentType<
  MapPlace & { fillColor: string; radius: number; strokeColor: string; strokeWidth: number }
>;
