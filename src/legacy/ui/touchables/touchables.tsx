import type { PropsWithChildren } from 'react';
import { TouchableOpacity, type ViewProps } from 'react-native';
import { Pressable, type Spoken } from '@/design/shared/Pressable';
import { type GridProps, grid } from '../layout/grid';
import { TapHoC, type Tappable } from '../tap/TapHoC';
import { TapWithRouterHoC } from '../tap/TapWithRouterHoC';
import type { ButtonType } from '../theme/button';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

type State = 'aria-busy' | 'aria-checked' | 'aria-expanded' | 'aria-selected';

export type TouchableProps = Tappable &
  Spoken &
  PropsWithChildren<
    Pick<GridProps, 'align' | 'basis' | 'grow'> &
      Pick<ViewProps, State | 'hitSlop' | 'onLayout' | 'style' | 'testID'> & {
        disabled?: boolean;
        /** What the area is to screen readers: a button, unless it says otherwise. */
        role?: 'button' | 'checkbox' | 'link' | 'radio' | 'switch' | 'tab';
        /** Has no effect on a phone. */
        type?: ButtonType;
      }
  >;

const areaOf = ({ align, basis, grow = 0, onTap, style, type: _, ...props }: TouchableProps) => ({
  ...props,
  onPress: onTap,
  style: [grid({ align, basis, flexDir: 'column', grow, justify: 'center' }), style],
});

/** An area to press, which fades a little under the finger. */
export const DumbButton = (props: TouchableProps) => (
  <TouchableOpacity {...areaOf(props)} accessibilityRole={props.role ?? 'button'} aria-label={props.label} />
);

export const DumbButtonWithoutFeedback = (props: TouchableProps) => <Pressable {...areaOf(props)} />;

/** The bare areas to press that screens put icons and rows into. Buttons with a look are in `ui/buttons`. */
export const Button = DisplayNameHoC('Button')(TapHoC(DumbButton));
export const ButtonWithRouter = TapWithRouterHoC(DumbButton);
export const ButtonWithoutFeedback = DisplayNameHoC('ButtonWithoutFeedback')(TapHoC(DumbButtonWithoutFeedback));
export const ButtonWithoutFeedbackWithRouter = TapWithRouterHoC(DumbButtonWithoutFeedback);
