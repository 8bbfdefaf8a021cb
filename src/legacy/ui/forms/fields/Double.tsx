import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { type BoxProps, Column, Row } from '../../layout/boxes';
import { useViewSize, type ViewSize } from '../../layout/useViewSize';

/** `smallOnly(style)(useViewSize())` gives the style in narrow windows, else nothing. */
export const smallOnly =
  (style: ViewStyle) =>
  ({ viewportIsSmallOnly }: Pick<ViewSize, 'viewportIsSmallOnly'>): ViewStyle | undefined =>
    viewportIsSmallOnly ? style : undefined;

/** Two fields side by side, one above the other in narrow windows. */
export const Double = (props: BoxProps) =>
  useViewSize().viewportIsSmallOnly ? <Column {...props} shrink={0} /> : <Row {...props} />;

type Props = {
  children: ReactNode;
  /** Keeps away from the cell that follows. */
  spaced?: boolean;
};

/** A cell of `Double`. */
export const Inline = ({ children, spaced = false }: Props) => {
  const size = useViewSize();
  const space = spaced ? 16 : 0;
  return (
    <Column
      basis={size.viewportIsSmallOnly ? 'auto' : 0}
      shrink={size.viewportIsSmallOnly ? 0 : 1}
      style={[{ marginRight: space }, smallOnly({ marginRight: 0, paddingBottom: space })(size)]}
    >
      {children}
    </Column>
  );
};
