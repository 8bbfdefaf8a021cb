import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';
import { SafeArea as SafeAreaView } from '@/design/shared/SafeArea';
import { disabled } from '../theme/disabled';
import { type GridProps, grid } from './grid';

export type BoxProps = GridProps &
  ViewProps & {
    /** Another component to draw with the same layout. */
    as?: ComponentType<ViewProps>;
    /** Draws the box dimmed. */
    disabled?: boolean;
  };

const boxOf =
  (direction: GridProps['flexDir'], Platform: ComponentType<ViewProps> = View) =>
  ({
    as: Box = Platform,
    align,
    basis,
    disabled: isDisabled,
    flexDir = direction,
    flexWrap,
    grow,
    justify,
    shrink,
    style,
    ...props
  }: BoxProps) => (
    <Box
      {...props}
      style={[
        grid({ align, basis, flexDir, flexWrap, grow, justify, shrink }),
        disabled({ disabled: isDisabled }),
        style,
      ]}
    />
  );

export const Column = boxOf('column');

/** On phones a text wraps only within a column or with `flexShrink: 1`; a browser wraps it in a row too. */
export const Row = boxOf('row');

/** Keeps what it holds clear of the status bar, notches and the home indicator. */
export const SafeArea = boxOf('column', SafeAreaView);
