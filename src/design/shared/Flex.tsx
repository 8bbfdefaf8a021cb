import type { ComponentProps, ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import { type BoxProps, boxMixin, isBoxProp, type Responsive } from './mixins';
import type { Skinned } from './skin';

export type FlexProps<ColorName extends string> = Responsive<BoxProps<ColorName>> &
  ComponentProps<typeof View> & {
    /** Another component to draw with the same styles. */
    as?: ComponentType<ViewProps>;
    /** In place of the measured width. */
    windowWidth?: number;
  };

const withoutBoxProps = (props: ViewProps): ViewProps =>
  Object.fromEntries(Object.entries(props).filter(([name]) => !isBoxProp(name)));

/** The layout box: a column whose look is given by properties, with `md` and `lg` forms for wider windows. */
export function Flex<ColorName extends string>({
  skin,
  as: Box = View,
  windowWidth,
  style,
  ...props
}: FlexProps<ColorName> & Skinned<ColorName>) {
  const viewport = useViewportDimensions();
  const boxStyle = boxMixin(props, windowWidth ?? viewport.windowWidth, skin.colors);
  return <Box {...withoutBoxProps(props)} style={style ? [boxStyle, style] : boxStyle} />;
}
