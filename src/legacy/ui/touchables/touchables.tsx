import type { PropsWithChildren } from 'react';
import { TouchableOpacity, type ViewProps } from 'react-native';
import { Pressable, type Spoken } from '@/design/shared/Pressable';
import { type GridProps, grid } from '../layout/grid';
import { TapHoC, type Tappable } from '../tap/TapHoC';
import { TapWithRouterHoC } from '../tap/TapWithRouterHoC';
import type { ButtonType } from '../theme/button';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

export type TouchableProps = Tappable &
  Spoken &
  PropsWithChildren<
    Pick<GridProps, 'align' | 'basis' | 'grow'> &
      Pick<ViewProps, 'aria-busy' | 'hitSlop' | 'style' | 'testID'> & {
        disabled?: boolean;
        /** Has no effect on a phone. */
        type?: ButtonType;
      }
  >;

const touchableStyle = ({ align, basis, grow = 0, style }: TouchableProps) => [
  grid({ align, basis, flexDir: 'column', grow, justify: 'center' }),
  style,
];

/** An area to press, which fades a little under the finger. */
export const DumbButton = (props: TouchableProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-busy={props['aria-busy']}
    aria-label={props.label}
    disabled={props.disabled}
    hitSlop={props.hitSlop}
    onPress={props.onTap}
    style={touchableStyle(props)}
    testID={props.testID}
  >
    {props.children}
  </TouchableOpacity>
);

export const DumbButtonWithoutFeedback = (props: TouchableProps) => (
  <Pressable
    {...(props.label === undefined ? { labelledByText: true } : { label: props.label })}
    disabled={props.disabled}
    hitSlop={props.hitSlop}
    onPress={props.onTap}
    style={touchableStyle(props)}
    testID={props.testID}
  >
    {props.children}
  </Pressable>
);

/** The bare areas to press that screens put icons and rows into. Buttons with a look are in `ui/buttons`. */
export const Button = DisplayNameHoC('Button')(TapHoC(DumbButton));
export const ButtonWithRouter = TapWithRouterHoC(DumbButton);
export const ButtonWithoutFeedback = DisplayNameHoC('ButtonWithoutFeedback')(TapHoC(DumbButtonWithoutFeedback));
export const ButtonWithoutFeedbackWithRouter = TapWithRouterHoC(DumbButtonWithoutFeedback);
