import type { ComponentType } from 'react';
import type { ViewProps, ViewStyle } from 'react-native';
import { Flex as SharedFlex, type FlexProps as SharedFlexProps } from '../shared/Flex';
import { Pressable, type PressableProps, type Spoken } from '../shared/Pressable';
import { skin } from './skin';
import type { UiToolkitColorName } from './tokens';

type Pressed = Pick<PressableProps, 'onPress' | 'disabled'> & Spoken;
type Still = { [Name in keyof Pressed]?: undefined };

export type FlexProps = SharedFlexProps<UiToolkitColorName> & {
  borderStyle?: ViewStyle['borderStyle'];
} & (Pressed | Still);

// The types of `Flex` above see to it that a pressed one has a label.
const PressableBox = Pressable as ComponentType<ViewProps>;

/** The layout box; with `onPress` it can be pressed. */
export function Flex({ borderStyle, style, ...props }: FlexProps) {
  return (
    <SharedFlex
      skin={skin}
      as={props.onPress ? PressableBox : undefined}
      {...props}
      style={[borderStyle && { borderStyle }, style]}
    />
  );
}
