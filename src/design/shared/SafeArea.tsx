import { View, type ViewProps, type ViewStyle } from 'react-native';
import { safeArea } from '@/device/safe-area';

type Edge = 'top' | 'right' | 'bottom' | 'left';

const allEdges: readonly Edge[] = ['top', 'right', 'bottom', 'left'];

export type SafeAreaProps = ViewProps & {
  edges?: readonly Edge[];
  flexDir?: ViewStyle['flexDirection'];
  align?: ViewStyle['alignItems'];
  justify?: ViewStyle['justifyContent'];
  grow?: number;
  shrink?: number;
};

/** A box whose children stay clear of notches and system bars on the given edges. */
export function SafeArea({
  edges = allEdges,
  flexDir = 'column',
  align,
  justify,
  grow,
  shrink,
  style,
  ...props
}: SafeAreaProps) {
  const insets = safeArea.useInsets();
  const inset = (edge: Edge) => (edges.includes(edge) ? insets[edge] : 0);
  return (
    <View
      {...props}
      style={[
        {
          paddingTop: inset('top'),
          paddingRight: inset('right'),
          paddingBottom: inset('bottom'),
          paddingLeft: inset('left'),
          flexDirection: flexDir,
          alignItems: align,
          justifyContent: justify,
          flexGrow: grow,
          flexShrink: shrink,
        },
        style,
      ]}
    />
  );
}
