import type { ViewStyle } from 'react-native';

export type GridProps = {
  align?: ViewStyle['alignItems'];
  basis?: ViewStyle['flexBasis'];
  flexDir?: ViewStyle['flexDirection'];
  flexWrap?: ViewStyle['flexWrap'];
  grow?: number;
  justify?: ViewStyle['justifyContent'];
  shrink?: number;
};

/** How boxes, and buttons and tiles too, lay out what they hold and take their place in their parent. */
export const grid = ({
  align = 'stretch',
  basis = 'auto',
  flexDir = 'row',
  flexWrap = 'nowrap',
  grow = 1,
  justify = 'flex-start',
  shrink = 1,
}: GridProps): ViewStyle => ({
  alignItems: align,
  display: 'flex',
  flexBasis: basis,
  flexDirection: flexDir,
  flexGrow: grow,
  flexShrink: shrink,
  flexWrap,
  justifyContent: justify,
  minHeight: 0,
  minWidth: 0,
});
