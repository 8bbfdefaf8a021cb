import { type ReactNode, useState } from 'react';
import {
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  Image as PlatformImage,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { BrokenImageIllustration } from '../../svg/illustrations/BrokenImageIllustration';
import { Column } from '../layout/boxes';
import { colors } from '../theme/colors';
import { radius } from '../theme/sizes';

type Props = Omit<ImageProps, 'children' | 'height' | 'source' | 'src' | 'style' | 'width'> & {
  /** For screen readers; a picture without it is decoration to them. */
  alt?: string;
  /** Draws the children upon the picture. */
  background?: boolean;
  children?: ReactNode;
  errorWithBorderRadius?: boolean;
  /** Pixels; 0 leaves the height to the style. */
  height?: number;
  /** A picture of the app's own. */
  src?: ImageSourcePropType;
  style?: StyleProp<ImageStyle & ViewStyle>;
  /** Wins over `src`. */
  uri?: string;
  width?: number;
  /** Of the box that stands for a broken picture. */
  withBorder?: boolean;
};

/** A picture, or a box with a broken one where it can't be loaded. */
export function Image({
  alt = '',
  background = false,
  children,
  errorWithBorderRadius = true,
  height = 0,
  onError,
  resizeMode = 'contain',
  src,
  style,
  uri = '',
  width = 0,
  withBorder = false,
  ...props
}: Props) {
  // Another picture gets its own chance.
  const [broken, setBroken] = useState<ImageSourcePropType | string>();
  const address = uri || src;
  const isBroken = broken !== undefined && broken === address;
  const size = { height: height || undefined, width: width || (isBroken ? '100%' : undefined) } as const;
  const place = [styles.limits, size, style];

  const picture = isBroken ? (
    <Column
      align="center"
      justify="center"
      style={[
        styles.error,
        withBorder && styles.border,
        errorWithBorderRadius && styles.rounded,
        background && [StyleSheet.absoluteFill, children !== undefined && styles.dark],
      ]}
    >
      <BrokenImageIllustration />
    </Column>
  ) : (
    <PlatformImage
      {...props}
      accessible={alt !== ''}
      aria-label={alt || undefined}
      onError={(event) => {
        setBroken(address);
        onError?.(event);
      }}
      resizeMode={resizeMode}
      role={alt ? 'img' : undefined}
      source={uri ? { uri } : src}
      style={background ? StyleSheet.absoluteFill : place}
    />
  );
  if (!background && !isBroken) return picture;
  return (
    <View style={place}>
      {picture}
      {background && children}
    </View>
  );
}

const styles = StyleSheet.create({
  border: { borderColor: colors.blue100, borderWidth: 1 },
  // What is written on pictures is white.
  dark: { backgroundColor: colors.blue900 },
  error: { backgroundColor: colors.blue100, overflow: 'hidden', padding: 4 },
  limits: { maxHeight: '100%', maxWidth: '100%', overflow: 'hidden' },
  rounded: { borderRadius: radius },
});
