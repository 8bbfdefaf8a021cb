/*
 * Draws a round avatar: the picture if there is one, else up to two initials on a coloured disc.
 * The colours are worked out from the initials alone, so nothing has to be stored for a person.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { acronym } from '@/services/primitives/text';
import { Text } from './Text';
import { colors, type KelvoraColorName } from './tokens';

/** Discs and their letters. */
const pairs: readonly (readonly [KelvoraColorName, KelvoraColorName])[] = [
  ['poseidonBlue300', 'poseidonBlue900'],
  ['aphroditePink300', 'aphroditePink900'],
  ['apolloYellow300', 'apolloYellow900'],
  ['demeterGreen300', 'demeterGreen900'],
  ['dionysusPurple300', 'dionysusPurple900'],
  ['geaBrown300', 'geaBrown900'],
];

export const initialsOf = (name: string): string => acronym('')(name).slice(0, 2).toUpperCase();

/** The same initials always have the same colours. */
const pairOf = (initials: string): readonly [KelvoraColorName, KelvoraColorName] => {
  // Capital letters count from A = 1 to Z = 26.
  const places = [...initials].map((letter) => letter.charCodeAt(0) - 64);
  const sum = places.reduce((total, place) => total + place, 0);
  // "MR" gives 13 + 18 = 31, and 31 % 6 = 1 picks the second pair. Empty initials get the grey
  // pair, and so does a negative remainder, which has no entry: "1" gives -15 and -3. Reordering
  // or extending the pairs changes the colours people have.
  return (initials && pairs[sum % pairs.length]) || ['grey050', 'black900'];
};

export type AvatarProps = { name: string; image?: string | null; size?: 'xs' | number };

/** A person's picture on a disc, or initials where there is none or it can't be loaded. */
export function Avatar({ name, image, size = 'xs' }: AvatarProps) {
  // Holds the address that failed rather than a flag, so a new image is tried again.
  const [failedImage, setFailedImage] = useState<string>();
  const width = size === 'xs' ? 40 : size;
  const disc = { width, height: width, borderRadius: width / 2 };
  if (image && image !== failedImage) {
    return <Image source={{ uri: image }} onError={() => setFailedImage(image)} aria-label={name} style={disc} />;
  }
  const initials = initialsOf(name);
  const [background, letters] = pairOf(initials);
  // A numeric size scales the letters, 80 giving a font of 32, and a line as high as the disc
  // centres them.
  const letterStyle = size === 'xs' ? undefined : { fontSize: width * 0.4, lineHeight: width };
  return (
    <View style={[styles.disc, disc, { backgroundColor: colors[background] }]}>
      <Text kind="bodySMedium" colorName={letters} aria-hidden style={letterStyle}>
        {initials}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } });
