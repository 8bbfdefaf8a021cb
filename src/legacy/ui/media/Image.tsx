import { useState } from 'react';
import {
  ImageBackground,
  type ImageProps,
  type ImageSourcePropType,
  Image as PlatformImage,
  StyleSheet,
} from 'react-native';
import { BrokenImageIllustration } from '../../svg/illustrations/BrokenImageIllustration';
import { Column } from '../layout/boxes';
import { colors } from '../theme/colors';
import { radius } from '../theme/sizes';

type Props = Omit<ImageProps, 'height' | 'source' | 'src' | 'width'> & {
  /** For screen readers; a picture without it is decoration to them. */
  alt?: string;
  /** Draws the children upon the picture. */
  background?: boolean;
  errorWithBorderRadius?: boolean;
  /** Pixels; 0 leaves the height to the style. */
  height?: number;
  /** A picture of the app's own. */
  src?: ImageSourcePropType;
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
  const size = { height: height || undefined, width: width || undefined };

  if (broken && broken === address) {
    return (
      <Column grow={0} shrink={0} style={[styles.limits, { height: height || 'auto', width: width || '100%' }]}>
        <Column
          align="center"
          justify="center"
          style={[styles.error, withBorder && styles.border, errorWithBorderRadius && styles.rounded]}
        >
          <BrokenImageIllustration />
        </Column>
      </Column>
    );
  }
  const Picture = background ? ImageBackground : PlatformImage;
  return (
    <Picture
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
      style={[styles.limits, size, style]}
    />
  );
}

const styles = StyleSheet.create({
  border: { borderColor: colors.blue100, borderWidth: 1 },
  error: { backgroundColor: colors.blue100, overflow: 'hidden', padding: 4 },
  limits: { maxHeight: '100%', maxWidth: '100%', overflow: 'hidden' },
  rounded: { borderRadius: radius },
});
