/*
 * Centres an icon on a coloured disc, with the colours of both given by name.
 */
import { StyleSheet, View } from 'react-native';
import type { IconComponent } from './icons';
import { colors, type KelvoraColorName } from './tokens';

const diameters = { xs: 32, s: 40, m: 48, l: 56 } as const;

type Props = {
  /**
   * A component, not an element, because the disc passes it the colour.
   */
  icon: IconComponent;
  size: keyof typeof diameters;
  backgroundColorName: KelvoraColorName;
  iconColorName: KelvoraColorName;
};

export function CircledIcon({ icon: Icon, size, backgroundColorName, iconColorName }: Props) {
  // The size sets just the disc; the icon gets no size and keeps its own.
  const width = diameters[size];
  const disc = { width, height: width, borderRadius: width / 2, backgroundColor: colors[backgroundColorName] };
  return (
    <View style={[styles.disc, disc]}>
      <Icon colorName={iconColorName} />
    </View>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } });
