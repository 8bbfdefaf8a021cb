import { useEffect } from 'react';
import type { MapView as Contract } from './types';

const metresOfADegree = 111_320;

const streets = 'M-900 -100 L1000 223 M-900 116 L1000 41 M20 -100 L38 200 M72 -100 L66 200 M-400 270 L500 -180';

/** A drawing in place of a map, true in scale only: the browser version asks no map service for pictures. */
export const MapView: Contract = ({ color, label, latitudeDelta, onLayout, onLoaded, pin, radius = 0 }) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a map tells this once
  useEffect(() => {
    onLayout?.();
    onLoaded?.();
  }, []);

  return (
    <svg
      viewBox="0 0 100 100"
      role="img"
      aria-label={label}
      style={{ width: '100%', height: '100%', background: '#eef1ec' }}
    >
      <path d={streets} stroke="#ffffff" strokeWidth="3" />
      {radius > 0 && (
        <circle
          cx="50"
          cy="50"
          r={(radius / metresOfADegree / latitudeDelta) * 100}
          fill={color}
          fillOpacity="0.35"
          stroke={color}
          strokeWidth="2"
          vectorEffect="non-scaling-stroke"
        />
      )}
      {pin && <path d="M50 50 C44 40 42 38 42 34 A8 8 0 0 1 58 34 C58 38 56 40 50 50 Z" fill={color} />}
    </svg>
  );
};
