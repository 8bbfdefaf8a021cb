import { MapCircle } from '@/device/map-view';
import { colors } from '../theme/colors';
import type { Center } from './GeoMap';

const nativeRadiusStyle = {
  fillColor: 'rgba(72, 191, 204, 0.35)',
  strokeColor: colors.lightBlue900,
  strokeWidth: 2,
};

/** The area around a place. `radius` is in kilometres; without one there is no limit to draw. */
export const GeoMapRadius = ({ center: { lat, lng }, radius = 0 }: { center: Center; radius?: number }) =>
  radius > 0 ? <MapCircle {...nativeRadiusStyle} latitude={lat} longitude={lng} radius={radius * 1000} /> : null;
