/*
 * Draws a row of round icon links, one for each network that has an address in the current
 * country. The country decides both the origin of the addresses and which of them exist; a mark
 * without an address is left out.
 */
import { StyleSheet, View } from 'react-native';
import { links } from '@/device/links';
import { Path, Svg } from '@/device/vector';
import { getApiBaseUrl } from '@/services/configuration/configuration';
import { Pressable } from './Pressable';
import { colors } from './tokens';
import { useLocalization } from './translations';

/**
 * Outlines for a 24 by 24 view box. The order of the keys is the order on the screen, and each key
 * is also the label that a screen reader speaks.
 */
const marks = {
  Facebook:
    'M13.4 20v-7.3h2.5l.4-2.8h-2.9V8.1c0-.8.3-1.4 1.4-1.4h1.6V4.2A20 20 0 0 0 14.1 4c-2.3 0-3.8 1.4-3.8 3.9v2H7.7v2.8h2.6V20h3.1z',
  Instagram:
    'M8 4h8a4 4 0 0 1 4 4v8a4 4 0 0 1-4 4H8a4 4 0 0 1-4-4V8a4 4 0 0 1 4-4zm0 1.6A2.4 2.4 0 0 0 5.6 8v8A2.4 2.4 0 0 0 8 18.4h8a2.4 2.4 0 0 0 2.4-2.4V8A2.4 2.4 0 0 0 16 5.6zM12 8a4 4 0 1 1 0 8 4 4 0 0 1 0-8zm0 1.6a2.4 2.4 0 1 0 0 4.8 2.4 2.4 0 0 0 0-4.8z',
  Linkedin:
    'M4.4 9.3h3.2V20H4.4zM6 4a1.9 1.9 0 1 1 0 3.8A1.9 1.9 0 0 1 6 4zM9.7 9.3h3.1v1.5c.5-.9 1.6-1.8 3.2-1.8 3.2 0 3.8 2.1 3.8 4.9V20h-3.2v-5.4c0-1.3 0-2.9-1.8-2.9s-2 1.4-2 2.8V20H9.7z',
  Youtube: 'M6 6h12a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V9a3 3 0 0 1 3-3zm4.2 3.4v5.2l4.6-2.6z',
} as const;

/**
 * Used only when the country is Italy.
 */
type Props = { videoChannelUrl?: string };

/** The marketplace's pages on the social networks. */
export function SocialLinks({ videoChannelUrl }: Props) {
  const { country } = useLocalization();
  const origin = getApiBaseUrl(country);
  const isItaly = country === 'IT';
  // Undefined means no link. The type asks for an entry for every mark, so adding one to `marks`
  // without deciding on its address fails to compile. Outside Italy, Facebook and Linkedin remain.
  const addresses: Readonly<Record<keyof typeof marks, string | undefined>> = {
    Facebook: `${origin}/facebook`,
    Instagram: isItaly ? `${origin}/instagram` : undefined,
    Linkedin: `${origin}/linkedin`,
    Youtube: isItaly ? videoChannelUrl : undefined,
  };
  return (
    <View style={styles.row}>
      {(Object.keys(marks) as (keyof typeof marks)[]).map((name) => {
        // Held in a constant so that the check below also narrows its type inside the press
        // handler.
        const address = addresses[name];
        return (
          address && (
            <Pressable key={name} role="link" label={name} onPress={() => links.open(address)} style={styles.disc}>
              <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
                <Path d={marks[name]} fill={colors.grey600} fillRule="evenodd" />
              </Svg>
            </Pressable>
          )
        );
      })}
    </View>
  );
}

/**
 * A radius of half the width and height makes the disc a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  disc: {
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 1.2,
    borderColor: colors.grey050,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
