/*
 * Marks a centre on the map in the blue that outlines the radius circle.
 */
import { MapPin } from '@/device/map-view';
import { colors } from '../theme/colors';
import type { Center } from './GeoMap';

export const GeoMapPin = ({ center: { lat, lng } }: { center: Center }) => (
  <MapPin color={colors.lightBlue900} latitude={lat} longitude={lng} />
);
