import { createContext, type PropsWithChildren, use } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { safeArea } from '@/device/safe-area';

type Edge = 'top' | 'right' | 'bottom' | 'left';

const allEdges: readonly Edge[] = ['top', 'right', 'bottom', 'left'];

const KeptClearContext = createContext<readonly Edge[]>([]);

/** Stands around what doesn't reach these edges of the screen, because a bar or a frame lies between. */
export function KeptClear({ edges = allEdges, children }: PropsWithChildren<{ edges?: readonly Edge[] }>) {
  return <KeptClearContext value={[...use(KeptClearContext), ...edges]}>{children}</KeptClearContext>;
}

/** Stands around what covers the whole window, wherever in the tree that is. */
export function WholeWindow({ children }: PropsWithChildren) {
  return <KeptClearContext value={[]}>{children}</KeptClearContext>;
}

export type SafeAreaProps = ViewProps & {
  edges?: readonly Edge[];
  flexDir?: ViewStyle['flexDirection'];
  align?: ViewStyle['alignItems'];
  justify?: ViewStyle['justifyContent'];
  grow?: number;
  shrink?: number;
};

/**
 * A box whose children stay clear of notches and system bars on the given edges, besides the padding of its style. What
 * something around keeps clear already isn't kept clear twice.
 */
export function SafeArea({
  edges = allEdges,
  flexDir = 'column',
  align,
  justify,
  grow,
  shrink,
  style,
  children,
  ...props
}: SafeAreaProps) {
  const insets = safeArea.useInsets();
  const keptClear = use(KeptClearContext);
  const { padding, paddingHorizontal = padding, paddingVertical = padding, ...own } = StyleSheet.flatten(style) ?? {};
  // An overlay takes no notice of the padding of what it lies in.
  const isOverlay = own.position === 'absolute';
  const isCovered = (edge: Edge) => edges.includes(edge) && (isOverlay || !keptClear.includes(edge));
  const room = (edge: Edge, padding: ViewStyle['padding']) =>
    (isCovered(edge) ? insets[edge] : 0) + (typeof padding === 'number' ? padding : 0);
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
    >
      <KeptClear edges={edges}>{children}</KeptClear>
    </View>
  );
}
