/*
 * Shows a map that the user can't move: scrolling, zooming, rotating and tilting are off, and a
 * new `region` is what moves it. The parent first hears of layout and readiness, then passes a
 * region, and an effect turns it into an animation. Pins and circles are children, placed by their
 * coordinates.
 */
import { useEffect, useRef } from 'react';
import Map, { Circle, Marker } from 'react-native-maps';
import { Path, Svg } from '@/device/vector';
import { pin, pinSize } from './pin';
import type { MapCircle as CircleContract, MapView as Contract, MapPin as PinContract } from './types';

/**
 * Milliseconds that the move to a new region takes.
 */
const GLIDE = 300;

export const MapView: Contract = ({ children, label, onLayout, onReady, region }) => {
  const map = useRef<Map>(null);
  // Compares regions by identity: an equal region in a new object starts the glide again, so
  // callers should keep the object while nothing changes.
  useEffect(() => {
    if (region) map.current?.animateToRegion(region, GLIDE);
  }, [region]);
  return (
    <Map
      ref={map}
      accessibilityLabel={label}
      mapType="standard"
      moveOnMarkerPress={false}
      onLayout={onLayout}
      // Only some map services also tell when their pictures have come.
      onMapReady={onReady}
      pitchEnabled={false}
      rotateEnabled={false}
      scrollEnabled={false}
      showsBuildings={false}
      showsCompass={false}
      showsPointsOfInterests={false}
      showsScale={false}
      showsTraffic={false}
      style={{ height: '100%', width: '100%' }}
      toolbarEnabled={false}
      userInterfaceStyle="light"
      zoomEnabled={false}
    >
      {children}
    </Map>
  );
};

/**
 * The offset is half the height, -24 for a size of 48: it lifts the drawing until the tip on its
 * lower edge touches the place.
 */
export const MapPin: PinContract = ({ color, latitude, longitude }) => (
  // Without the offset iPhones put the middle of the drawing at the place.
  <Marker centerOffset={{ x: 0, y: -pinSize / 2 }} coordinate={{ latitude, longitude }}>
    <Svg height={pinSize} viewBox="0 0 24 24" width={pinSize}>
      <Path d={pin} fill={color} fillRule="evenodd" />
    </Svg>
  </Marker>
);

/**
 * `look` carries the radius, the colours and the outline through unchanged.
 */
export const MapCircle: CircleContract = ({ latitude, longitude, ...look }) => (
  <Circle {...look} center={{ latitude, longitude }} zIndex={100} />
);
