import { View } from 'react-native';
import { colors, type KelvoraColorName } from './tokens';

type Props = { size: number; borderColor: KelvoraColorName; colorName?: KelvoraColorName };

/** A dot of the given size within a border that sets it off from what is behind it. */
export function NotificationDot({ size, borderColor, colorName = 'notificationOrange600' }: Props) {
  const width = size + 4;
  return (
    <View
      style={{
        width,
        height: width,
        borderRadius: width / 2,
        borderWidth: 2,
        borderColor: colors[borderColor],
        backgroundColor: colors[colorName],
      }}
    />
  );
}
