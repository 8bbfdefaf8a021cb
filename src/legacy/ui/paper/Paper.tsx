import type { PropsWithChildren } from 'react';
import { type BoxProps, Column } from '../layout/boxes';
import { Padding } from '../layout/Padding';
import { useViewSize } from '../layout/useViewSize';
import { type ColorName, colors } from '../theme/colors';
import { radius } from '../theme/sizes';

type Props = BoxProps & {
  backgroundColorName?: ColorName;
  borderColorName?: ColorName;
  /** On wide windows; small ones have square corners. */
  borderRadius?: number;
  /** Keeps the corners round on small windows too. */
  forceBorderRadius?: boolean;
};

/** The card on which the older pages lay out forms and sections. */
export function Paper({
  backgroundColorName = 'white',
  borderColorName = 'blue100',
  borderRadius = radius,
  forceBorderRadius = false,
  style,
  ...props
}: Props) {
  const { viewportIsMedium } = useViewSize();
  return (
    <Column
      {...props}
      style={[
        {
          backgroundColor: colors[backgroundColorName],
          borderColor: colors[borderColorName],
          borderRadius: viewportIsMedium || forceBorderRadius ? borderRadius : 0,
          borderWidth: 1,
        },
        style,
      ]}
    />
  );
}

const paddings = (all: number, large: number, small = all) => ({
  largePaddingBottom: large,
  largePaddingLeft: large,
  largePaddingRight: large,
  largePaddingTop: large,
  mediumPaddingBottom: all,
  mediumPaddingLeft: all,
  mediumPaddingRight: all,
  mediumPaddingTop: all,
  paddingBottom: small,
  paddingLeft: small,
  paddingRight: small,
  paddingTop: small,
});

/** The room between a card's border and its content. */
export const PaperInner = ({ children, small = false }: PropsWithChildren<{ small?: boolean }>) => (
  <Padding {...(small ? paddings(16, 16, 8) : paddings(16, 24))}>{children}</Padding>
);
