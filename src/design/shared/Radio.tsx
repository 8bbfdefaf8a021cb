import { useState } from 'react';
import { View } from 'react-native';
import { noop } from '@/services/primitives/noop';
import { type ChoiceProps, ChoiceRow, type ChoiceState, type Mark, markColorsOf } from './ChoiceRow';
import { useRadioGroup } from './RadioGroup';
import type { Skinned } from './skin';
import { useControllableProp } from './useControllableProp';

const sizes = { medium: { ring: 24, dot: 10 }, small: { ring: 20, dot: 8 } } as const;

/** One of a group's choices, or a choice that can't be taken back. */
export function Radio<ColorName extends string>({
  skin,
  name,
  value = 'on',
  checked,
  defaultChecked = false,
  onChange = noop,
  disabled = false,
  invalid = false,
  size = 'medium',
  ...row
}: ChoiceProps & Skinned<ColorName>) {
  const group = useRadioGroup();
  if (group.isGroup && group.name !== name) {
    throw new Error("RadioGroup and Radio must have the same 'name' prop.");
  }
  const [own, setOwn] = useState(defaultChecked);
  const alone = useControllableProp(checked, own);
  const isChecked = group.isGroup ? group.checked === value : alone.value;
  const isControlled = group.isGroup || alone.isControlled;
  const state: ChoiceState = {
    isChecked,
    isControlled,
    isGroup: group.isGroup,
    name,
    value,
    setIsChecked: setOwn,
    onChange: (event) => {
      if (group.isGroup) return group.onChange(event, value);
      if (!isControlled) setOwn(true);
      onChange(event, true);
    },
  };
  const mark = <Ring skin={skin} {...sizes[size]} isChecked={isChecked} disabled={disabled} invalid={invalid} />;
  return <ChoiceRow {...row} skin={skin} role="radio" mark={mark} disabled={disabled} state={state} />;
}

type RingSizes = { ring: number; dot: number };

function Ring<ColorName extends string>({ skin, ring, dot, ...mark }: Mark & RingSizes & Skinned<ColorName>) {
  const { colors, roles } = skin;
  const { fill, border } = markColorsOf(skin, mark, roles.surface);
  const dotColor = mark.disabled ? roles.faint : mark.invalid ? roles.danger : roles.surface;
  return (
    <View
      style={{
        width: ring,
        height: ring,
        marginRight: 8,
        borderRadius: ring / 2,
        borderWidth: 1,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colors[fill],
        borderColor: colors[border],
      }}
    >
      {mark.isChecked && (
        <View style={{ width: dot, height: dot, borderRadius: dot / 2, backgroundColor: colors[dotColor] }} />
      )}
    </View>
  );
}
