/*
 * Draws a region with plain HTML and SVG. `MapView` puts the region into a context, from which
 * pins and circles work out their offset from the centre. Their sizes are relative to the
 * container, so the drawing follows its parent's size without measuring it.
 */
import { type CSSProperties, createContext, use, useEffect } from 'react';
import { pin, pinSize } from './pin';
import type {
  MapCircle as CircleContract,
  MapView as Contract,
  MapPlace,
  MapRegion,
  MapPin as PinContract,
} from './types';

/**
 * True for latitude; a degree of longitude gets shorter away from the equator.
 */
const metresOfADegree = 111_320;

const streets = 'M-900 -100 L1000 223 M-900 116 L1000 41 M20 -100 L38 200 M72 -100 L66 200 M-400 270 L500 -180';

/**
 * Serves only as the context's default. Its deltas are 1 because positions are divided by them.
 */
const nowhere: MapRegion = { latitude: 0, longitude: 0, latitudeDelta: 1, longitudeDelta: 1 };
const RegionContext = createContext(nowhere);

const full = { width: '100%', height: '100%' } as const;

/** A drawing in place of a map, true in scale only: the browser version asks no map service for pictures. */
export const MapView: Contract = ({ children, label, onLayout, onReady, region }) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a map tells this once
  useEffect(() => {
    // No map has to load, so both are told right after the first render. The parent holds the
    // region back until it has heard both, and without a region no children are drawn.
    onLayout();
    onReady();
  }, []);

  return (
    <div
      role="img"
      aria-label={label}
      style={{ ...full, containerType: 'size', overflow: 'hidden', position: 'relative' }}
    >
      <svg aria-hidden viewBox="0 0 100 100" style={{ ...full, background: '#eef1ec' }}>
        <path d={streets} stroke="#ffffff" strokeWidth="3" />
      </svg>
      {region && <RegionContext value={region}>{children}</RegionContext>}
    </div>
  );
};

/** The region fills the shorter side of the drawing: a "cqmin" is a hundredth of it. */
const usePosition = ({ latitude, longitude }: MapPlace): CSSProperties => {
  const region = use(RegionContext);
  // With a delta of 0.02, a place 0.005 degrees east of the centre gives 25: a quarter of the
  // shorter side to the right.
  const x = ((longitude - region.longitude) / region.longitudeDelta) * 100;
  // The operands are swapped, because latitude grows to the north while `top` grows downwards.
  const y = ((region.latitude - latitude) / region.latitudeDelta) * 100;
  return { position: 'absolute', left: `calc(50% + ${x}cqmin)`, top: `calc(50% + ${y}cqmin)` };
};

/**
 * The shift by half the width and the full height brings the tip, not the corner, to the place.
 */
export const MapPin: PinContract = ({ color, ...place }) => (
  <svg
    aria-hidden
    height={pinSize}
    viewBox="0 0 24 24"
    width={pinSize}
    style={{ ...usePosition(place), transform: 'translate(-50%, -100%)' }}
  >
    <path d={pin} fill={color} fillRule="evenodd" />
  </svg>
);

export const MapCircle: CircleContract = ({ fillColor, radius, strokeColor, strokeWidth, ...place }) => {
  const { latitudeDelta } = use(RegionContext);
  // A radius of 1113.2 metres is 0.02 degrees across; with a delta of 0.04 that is half the
  // region, so 50cqmin.
  const diameter = `${((2 * radius) / metresOfADegree / latitudeDelta) * 100}cqmin`;
  return (
    <div
      style={{
        ...usePosition(place),
        width: diameter,
        height: diameter,
        background: fillColor,
        border: `${strokeWidth}px solid ${strokeColor}`,
        borderRadius: '50%',
        transform: 'translate(-50%, -50%)',
      }}
    />
  );
};
