/*
 * Draws the box of a text field: its border, its background and a fixed height. A field of the
 * hidden type gets a box without height instead.
 */
import type { ReactNode } from 'react';
import { type InputType, inputTypes } from '../../../constants/inputTypes';
import { Column } from '../../layout/boxes';
import { type ColorName, colors } from '../../theme/colors';
import { radius } from '../../theme/sizes';

export type Frame = { borderColor?: ColorName; borderRadius?: number; borderSize?: number };

type Props = Frame & {
  asyncValidating: boolean;
  children: ReactNode;
  disabled: boolean;
  hasError: boolean;
  inputHeight: number;
  type: InputType;
};

/**
 * A running check comes first, then an error, and only then the caller's colour, so `borderColor`
 * shows on a field at rest.
 */
const borderColorOf = ({ asyncValidating, borderColor = 'blue100', hasError }: Props): ColorName => {
  if (asyncValidating) return 'lightBlue900';
  return hasError ? 'red900' : borderColor;
};

/** The box around a text field. It takes the width that is left in a row, but no more height than its line. */
export const FieldWrapper = (props: Props) => {
  const { borderRadius = radius, borderSize = 1, children, disabled, inputHeight, type } = props;
  // The children are still drawn, so a hidden field stays mounted.
  if (type === inputTypes.HIDDEN) {
    return (
      <Column grow={0} style={{ height: 0, overflow: 'hidden' }}>
        {children}
      </Column>
    );
  }
  // The border lies inside the height, so 50 with a border of 1 makes 52 and leaves the input its
  // full 50.
  const height = inputHeight + 2 * borderSize;
  return (
    <Column
      style={{
        backgroundColor: colors[disabled ? 'blue100' : 'white'],
        borderColor: colors[borderColorOf(props)],
        borderRadius,
        borderWidth: borderSize,
        maxHeight: height,
        minHeight: height,
        overflow: 'hidden',
      }}
    >
      {children}
    </Column>
  );
};
