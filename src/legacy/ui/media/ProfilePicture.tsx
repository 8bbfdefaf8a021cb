import { StyleSheet, View } from 'react-native';
import { Column } from '../layout/boxes';
import { useViewSize } from '../layout/useViewSize';
import { radius } from '../theme/sizes';
import { TypographyBase } from '../typography/TypographyBase';
import { getAcronym, stringToHEX } from './acronym';
import { Image } from './Image';

type Props = {
  /** For screen readers, in place of the name. */
  alt?: string;
  /** The address of the picture. */
  image?: string;
  name?: string;
  /** Pixels. */
  size?: number;
  /** On small windows. */
  smallSize?: number;
};

const AcronymAvatar = ({ name, smallSize }: { name: string; smallSize: number }) => {
  const initials = getAcronym(name);
  return (
    <Column align="center" justify="center" style={{ backgroundColor: `#${stringToHEX(initials)}` }}>
      <TypographyBase
        allowFontScaling={false}
        colorName="white"
        typographyFontSize={smallSize / 2}
        typographyLineHeight={smallSize}
      >
        {initials}
      </TypographyBase>
    </Column>
  );
};

/** The picture of a person or a business, or else the initials on a colour of their own. */
export function ProfilePicture({ alt, image, name = '', size = 32, smallSize = size }: Props) {
  const { viewportIsSmallOnly } = useViewSize();
  const side = viewportIsSmallOnly ? smallSize : size;
  return (
    <View accessible aria-label={alt || name} role="img" style={[styles.box, { height: side, width: side }]}>
      {image ? (
        <Image background height={side} resizeMode="cover" uri={image} width={side} withBorder />
      ) : (
        <AcronymAvatar name={name} smallSize={smallSize} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { borderRadius: radius, overflow: 'hidden' } });
