import type { ReactNode } from 'react';
import { Column } from '../layout/boxes';
import { type ColorName, colors } from '../theme/colors';

type Props = {
  borderColor?: ColorName;
  borderSize?: number;
  bottomLeft?: number;
  bottomRight?: number;
  children?: ReactNode;
  topLeft?: number;
  topRight?: number;
};

/** A column with round corners where a radius is given. It has a border only if both colour and size are given. */
export const BorderRadius = ({
  borderColor,
  borderSize,
  bottomLeft,
  bottomRight,
  children,
  topLeft,
  topRight,
}: Props) => (
  <Column
    style={[
      {
        borderBottomLeftRadius: bottomLeft,
        borderBottomRightRadius: bottomRight,
        borderTopLeftRadius: topLeft,
        borderTopRightRadius: topRight,
        overflow: 'hidden',
      },
      borderColor && borderSize ? { borderColor: colors[borderColor], borderWidth: borderSize } : undefined,
    ]}
  >
    {children}
  </Column>
);
