import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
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

/** A box whose children stay clear of notches and system bars on the given edges, besides the padding of its style. */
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
  const { padding, paddingHorizontal = padding, paddingVertical = padding, ...own } = StyleSheet.flatten(style) ?? {};
  const room = (edge: Edge, padding: ViewStyle['padding']) =>
    (edges.includes(edge) ? insets[edge] : 0) + (typeof padding === 'number' ? padding : 0);
  return (
    <View
      {...props}
      style={[
        { flexDirection: flexDir, alignItems: align, justifyContent: justify, flexGrow: grow, flexShrink: shrink },
        style,
        {
          paddingTop: room('top', own.paddingTop ?? paddingVertical),
          paddingRight: room('right', own.paddingRight ?? paddingHorizontal),
          paddingBottom: room('bottom', own.paddingBottom ?? paddingVertical),
          paddingLeft: room('left', own.paddingLeft ?? paddingHorizontal),
        },
      ]}
    />
  );
}
