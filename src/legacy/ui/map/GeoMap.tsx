import { type PropsWithChildren, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapView } from '@/device/map-view';
import { zoomToDelta } from '../../model/entities/merchants/workingAreaZoom';
import { Column } from '../layout/boxes';
import { WaveLoader } from '../loaders/WaveLoader';
import { colors } from '../theme/colors';

export type Center = { lat: number; lng: number };

const DEFAULT_ZOOM = 11;

type Props = PropsWithChildren<{
  center: Center;
  /** Pixels; without it the map is as high as its parent. */
  height?: number;
  width?: number;
  /** From 4, a country, to 13, a quarter. */
  zoom?: number;
}>;

/** A small still map. It takes a `GeoMapPin` or a `GeoMapRadius`. */
export function GeoMap({ center: { lat, lng }, children, height, width, zoom = DEFAULT_ZOOM }: Props) {
  const [isLaidOut, setIsLaidOut] = useState(false);
  const [isMapReady, setIsMapReady] = useState(false);
  const isReady = isLaidOut && isMapReady;
  const delta = zoomToDelta[zoom] ?? zoomToDelta[DEFAULT_ZOOM] ?? 0;
  // The map moves to every new one.
  const region = useMemo(
    () => ({ latitude: lat, latitudeDelta: delta, longitude: lng, longitudeDelta: delta }),
    [delta, lat, lng],
  );
  return (
    <View style={{ height: height || '100%', width: width || '100%' }}>
      <MapView
        // Like all older screens, in Italian.
        label="Mappa"
        onLayout={() => setIsLaidOut(true)}
        onReady={() => setIsMapReady(true)}
        region={isReady ? region : undefined}
      >
        {isReady && children}
      </MapView>
      {!isReady && (
        <Column align="center" justify="center" style={[StyleSheet.absoluteFill, { backgroundColor: colors.white }]}>
          <WaveLoader />
        </Column>
      )}
    </View>
  );
}
