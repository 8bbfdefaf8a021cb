/*
 * Wraps a drawing in a box that neither grows nor shrinks, using the same `size` for both.
 */
import type { ComponentType } from 'react';
import { Column } from '../ui/layout/boxes';

export type IconProps = {
  fill?: string;
  /** Pixels. */
  size: number;
};

/** Puts a drawing into a square of its size, turned clockwise by `rotate` degrees. */
export const IconHoC = <Props extends { size: number }>(Drawing: ComponentType<Props>) => {
  // `rotate` is split off here, so it turns the box and never reaches the drawing. At 0 no
  // transform is set.
  const Icon = ({ rotate = 0, ...props }: Props & { rotate?: number }) => {
    const { size } = props;
    return (
      <Column
        align="center"
        basis={size}
        grow={0}
        justify="center"
        shrink={0}
        style={[{ height: size, width: size }, rotate !== 0 && { transform: [{ rotate: `${rotate}deg` }] }]}
      >
        <Drawing {...(props as unknown as Props)} />
      </Column>
    );
  };
  Icon.displayName = `IconHoC(${Drawing.displayName || Drawing.name || 'Unknown'})`;
  return Icon;
};
