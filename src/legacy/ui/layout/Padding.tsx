/*
 * Resolves each side on its own: large falls back to medium, medium to the plain value. Only
 * `undefined` falls back, so a 0 takes the room away from that size up.
 */
import { type BoxProps, Column } from './boxes';
import { useViewSize } from './useViewSize';

type Side = 'Top' | 'Right' | 'Bottom' | 'Left';
type Paddings = Partial<Record<`${'padding' | 'mediumPadding' | 'largePadding'}${Side}`, number>>;

/** A column with room around its content. Wider windows take over the sides that aren't given for them. */
export function Padding({
  paddingTop,
  paddingRight,
  paddingBottom,
  paddingLeft,
  mediumPaddingTop = paddingTop,
  mediumPaddingRight = paddingRight,
  mediumPaddingBottom = paddingBottom,
  mediumPaddingLeft = paddingLeft,
  largePaddingTop = mediumPaddingTop,
  largePaddingRight = mediumPaddingRight,
  largePaddingBottom = mediumPaddingBottom,
  largePaddingLeft = mediumPaddingLeft,
  style,
  ...props
}: BoxProps & Paddings) {
  const { viewportIsLarge, viewportIsMedium } = useViewSize();
  // Large has to be asked first, because `viewportIsMedium` is true on large windows too.
  const [top, right, bottom, left] = viewportIsLarge
    ? [largePaddingTop, largePaddingRight, largePaddingBottom, largePaddingLeft]
    : viewportIsMedium
      ? [mediumPaddingTop, mediumPaddingRight, mediumPaddingBottom, mediumPaddingLeft]
      : [paddingTop, paddingRight, paddingBottom, paddingLeft];
  // The caller's `style` comes last, so a padding in it beats the one chosen here.
  return (
    <Column
      {...props}
      style={[{ paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left }, style]}
    />
  );
}
