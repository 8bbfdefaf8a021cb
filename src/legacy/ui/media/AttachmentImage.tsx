import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AttachmentLoading } from './AttachmentLoading';
import { Image } from './Image';

/** Pictures may load in several steps. */
const SETTLING_TIME = 100;

/** The picture of a tile, with a loader beneath it until it has come. */
export const AttachmentImage = ({ uri, ...size }: { height: number; uri: string | undefined; width: number }) => {
  const [loads, setLoads] = useState(0);
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    if (loads === 0) return;
    const timer = setTimeout(() => setIsLoaded(true), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [loads]);
  const countLoad = () => setLoads((count) => count + 1);
  return (
    <View style={StyleSheet.absoluteFill}>
      {!isLoaded && <AttachmentLoading />}
      <Image
        {...size}
        onError={countLoad}
        onLoad={countLoad}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
        uri={uri}
      />
    </View>
  );
};
