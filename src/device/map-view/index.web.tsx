import { createContext, use, useEffect } from 'react';
import { pin } from './pin';
import type {
  MapCircle as CircleContract,
  MapView as Contract,
  MapPlace,
  MapRegion,
  MapPin as PinContract,
} from './types';

const metresOfADegree = 111_320;

const streets = 'M-900 -100 L1000 223 M-900 116 L1000 41 M20 -100 L38 200 M72 -100 L66 200 M-400 270 L500 -180';

const nowhere: MapRegion = { latitude: 0, longitude: 0, latitudeDelta: 1, longitudeDelta: 1 };
const RegionContext = createContext(nowhere);

/** A drawing in place of a map, true in scale only: the browser version asks no map service for pictures. */
export const MapView: Contract = ({ children, label, onLayout, onReady, region }) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a map tells this once
  useEffect(() => {
    onLayout();
    onReady();
  }, []);

  return (
    <svg
      viewBox="0 0 100 100"
      role="img"
      aria-label={label}
      style={{ width: '100%', height: '100%', background: '#eef1ec' }}
    >
      <path d={streets} stroke="#ffffff" strokeWidth="3" />
      {region && <RegionContext value={region}>{children}</RegionContext>}
    </svg>
  );
};

/** Where a place lies on the drawing, whose shorter side is 100. */
const usePoint = ({ latitude, longitude }: MapPlace) => {
  const region = use(RegionContext);
  return {
    x: 50 + ((longitude - region.longitude) / region.longitudeDelta) * 100,
    y: 50 - ((latitude - region.latitude) / region.latitudeDelta) * 100,
  };
};

export const MapPin: PinContract = ({ color, ...place }) => {
  const { x, y } = usePoint(place);
  return <path d={pin} fill={color} fillRule="evenodd" transform={`translate(${x - 12} ${y - 24})`} />;
};

export const MapCircle: CircleContract = ({ fillColor, radius, strokeColor, strokeWidth, ...place }) => {
  const { x, y } = usePoint(place);
  const { latitudeDelta } = use(RegionContext);
  return (
    <circle
      cx={x}
      cy={y}
      r={(radius / metresOfADegree / latitudeDelta) * 100}
      fill={fillColor}
      stroke={strokeColor}
      strokeWidth={strokeWidth}
      vectorEffect="non-scaling-stroke"
    />
  );
};
