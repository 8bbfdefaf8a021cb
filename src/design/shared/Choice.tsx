import { type ReactNode, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { noop } from '@/services/primitives/noop';
import { getDisabledOpacity } from './getDisabledOpacity';
import { Pressable } from './Pressable';
import type { Skinned } from './skin';
import { Text } from './Text';
import { useControllableProp } from './useControllableProp';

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

type Kind<ColorName extends string> = {
  kind: 'Checkbox' | 'Radio';
  /** What the group around it, if there is one, says of it. */
  group: { isGroup: boolean; name?: string; isChecked: boolean; onChange: (event: GestureResponderEvent) => void };
  /** Whether it is chosen after a press. */
  getNext: (isChecked: boolean) => boolean;
  width: number;
  borderRadius: number;
  /** Behind a choice that is wrong. */
  wrongFill: ColorName;
  /** Drawn in the middle of a chosen one. */
  mark: ReactNode;
};

/**
 * A checkbox or a radio and what it stands for; the whole row can be pressed. Alone it keeps its own state unless it is
 * given one; in a group the group keeps it.
 */
export function Choice<ColorName extends string>({
  skin,
  kind,
  group,
  getNext,
  width,
  borderRadius,
  wrongFill,
  mark,
  name,
  value = 'on',
  checked,
  defaultChecked = false,
  onChange = noop,
  disabled = false,
  invalid = false,
  align = 'stretch',
  component,
  label,
  children,
}: ChoiceProps & Kind<ColorName> & Skinned<ColorName>) {
  if (group.isGroup && group.name !== name) {
    throw new Error(`${kind}Group and ${kind} must have the same 'name' prop.`);
  }
  const [own, setOwn] = useState(defaultChecked);
  const alone = useControllableProp(checked, own);
  const press = (event: GestureResponderEvent) => {
    const next = getNext(alone.value);
    if (!alone.isControlled) setOwn(next);
    onChange(event, next);
  };
  const state: ChoiceState = {
    isChecked: group.isGroup ? group.isChecked : alone.value,
    isControlled: group.isGroup || alone.isControlled,
    isGroup: group.isGroup,
    name,
    value,
    onChange: group.isGroup ? group.onChange : press,
    setIsChecked: setOwn,
  };

  const { colors, roles } = skin;
  const { isChecked } = state;
  const getColors = () => {
    if (disabled) return { fill: roles.panel, border: roles.faint };
    if (invalid) return { fill: isChecked ? wrongFill : roles.surface, border: roles.danger };
    return isChecked ? { fill: roles.accent, border: roles.accent } : { fill: roles.transparent, border: roles.faint };
  };
  const { fill, border } = getColors();
  const frame = { width, height: width, borderRadius, backgroundColor: colors[fill], borderColor: colors[border] };
  return (
    <Pressable
      {...(label === undefined ? { labelledByText: true } : { label })}
      role={kind === 'Checkbox' ? 'checkbox' : 'radio'}
      aria-checked={isChecked}
      aria-disabled={disabled}
      // A disabled control takes the touch all the same, or it would reach what the control stands in.
      onPress={disabled ? noop : state.onChange}
      style={[styles.row, { alignItems: align }]}
    >
      <View style={[styles.frame, frame]}>{isChecked && mark}</View>
      <View style={[styles.label, getDisabledOpacity({ disabled })]}>
        {component?.(state)}
        {typeof children === 'string' ? <Text skin={skin}>{children}</Text> : children}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  frame: { marginRight: 8, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  label: { flexGrow: 1, flexShrink: 1, flexBasis: 0, justifyContent: 'center' },
});
