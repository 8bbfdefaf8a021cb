import { type BoxProps, Column } from '../../layout/boxes';
import { type ColorName, colors } from '../../theme/colors';

/** A column on a colour of the palette. */
export const Background = ({ colorName, style, ...props }: BoxProps & { colorName: ColorName }) => (
  <Column {...props} style={[{ backgroundColor: colors[colorName] }, style]} />
);
