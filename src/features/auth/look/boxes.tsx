/*
 * Holds the boxes from which the classic pages are built: centred columns of a limited width, the
 * coloured ground and a container of the window's height. Each takes the props of a View, and the
 * caller's style comes last, so it wins.
 */
import { StyleSheet } from 'react-native';
import { View, type ViewProps } from '@/design/ui-toolkit/View';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import { authPalette } from './authPalette';

/**
 * The width is full up to the limit: with 340, a parent of 300 gives 300 and one of 1000 gives
 * 340, centred.
 */
const centredBox = (maxWidth: number) =>
  function CentredBox({ style, ...props }: ViewProps) {
    return <View {...props} style={[styles.centred, { maxWidth }, style]} />;
  };

export const MaxWidth340px = centredBox(340);
export const MaxWidth520px = centredBox(520);
export const MaxWidth1200px = centredBox(1200);

/** The ground of the classic pages, filling its parent. */
export function Background({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.filling, styles.ground, style]} />;
}

/** A box as high as the window. */
export function BaseLayoutContainer({ style, ...props }: ViewProps) {
  // The height is read on rendering, so it follows the window when its size changes.
  const { windowHeight } = useViewportDimensions();
  return <View {...props} style={[styles.filling, { height: windowHeight }, style]} />;
}

const styles = StyleSheet.create({
  centred: { alignSelf: 'center', flexGrow: 1, justifyContent: 'center', width: '100%' },
  filling: { flexGrow: 1, flexShrink: 1 },
  ground: { backgroundColor: authPalette.blue050 },
});
