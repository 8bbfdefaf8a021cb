import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { noop } from '@/services/primitives/noop';
import { getDisabledOpacity } from './getDisabledOpacity';
import { Pressable } from './Pressable';
import type { Skin, Skinned } from './skin';
import { Text } from './Text';

/** What a checkbox or a radio knows of itself, for who draws more into it. */
export type ChoiceState = {
  isChecked: boolean;
  isControlled: boolean;
  isGroup: boolean;
  name?: string;
  value: string;
  onChange: (event: GestureResponderEvent) => void;
  setIsChecked: (isChecked: boolean) => void;
};

export type ChoiceProps = {
  name?: string;
  value?: string;
  /** With it the control only reports what would change. */
  checked?: boolean;
  defaultChecked?: boolean;
  onChange?: (event: GestureResponderEvent, isChecked: boolean) => void;
  disabled?: boolean;
  invalid?: boolean;
  size?: 'medium' | 'small';
  align?: ViewStyle['alignItems'];
  /** Drawn before the children. */
  component?: (state: ChoiceState) => ReactNode;
} & ({ children: ReactNode; label?: string } | { children?: undefined; label: string });

export type Mark = { isChecked: boolean; disabled: boolean; invalid: boolean };

type Colors<ColorName extends string> = { fill: ColorName; border: ColorName };

/** A wrong radio stays white when it is chosen, as its dot is red. */
export const markColorsOf = <ColorName extends string>(
  { roles }: Skin<ColorName>,
  { isChecked, disabled, invalid }: Mark,
  wrongFill: ColorName,
): Colors<ColorName> => {
  if (disabled) return { fill: roles.panel, border: roles.faint };
  if (invalid) return { fill: isChecked ? wrongFill : roles.surface, border: roles.danger };
  return isChecked ? { fill: roles.accent, border: roles.accent } : { fill: roles.transparent, border: roles.faint };
};

type RowProps = Pick<ChoiceProps, 'align' | 'children' | 'component' | 'label'> & {
  role: 'checkbox' | 'radio';
  mark: ReactNode;
  disabled: boolean;
  state: ChoiceState;
};

/** The mark and what it stands for. The whole row can be pressed. */
export function ChoiceRow<ColorName extends string>({
  skin,
  role,
  mark,
  disabled,
  state,
  align = 'stretch',
  component,
  label,
  children,
}: RowProps & Skinned<ColorName>) {
  return (
    <Pressable
      {...(label === undefined ? { labelledByText: true } : { label })}
      role={role}
      aria-checked={state.isChecked}
      aria-disabled={disabled}
      // A disabled control takes the touch all the same, or it would reach what the control stands in.
      onPress={disabled ? noop : state.onChange}
      style={[styles.row, { alignItems: align }]}
    >
      {mark}
      <View style={[styles.label, getDisabledOpacity({ disabled })]}>
        {component?.(state)}
        {typeof children === 'string' ? <Text skin={skin}>{children}</Text> : children}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  label: { flexGrow: 1, flexShrink: 1, flexBasis: 0, justifyContent: 'center' },
});
