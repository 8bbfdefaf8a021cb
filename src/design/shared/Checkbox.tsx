import { useState } from 'react';
import { View } from 'react-native';
import { Path, Svg } from '@/device/vector';
import { noop } from '@/services/primitives/noop';
import { useCheckboxGroup } from './CheckboxGroup';
import { type ChoiceProps, ChoiceRow, type ChoiceState, type Mark, markColorsOf } from './ChoiceRow';
import type { Skinned } from './skin';
import { useControllableProp } from './useControllableProp';

const widths = { medium: 24, small: 20 } as const;

/** Alone it keeps its own state unless it is given one; in a group the group keeps it. */
export function Checkbox<ColorName extends string>({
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
  const group = useCheckboxGroup();
  if (group.isGroup && group.name !== name) {
    throw new Error("CheckboxGroup and Checkbox must have the same 'name' prop.");
  }
  const [own, setOwn] = useState(defaultChecked);
  const alone = useControllableProp(checked, own);
  const isChecked = group.isGroup ? group.checked.includes(value) : alone.value;
  const isControlled = group.isGroup || alone.isControlled;
  const state: ChoiceState = {
    isChecked,
    isControlled,
    isGroup: group.isGroup,
    name,
    value,
    setIsChecked: setOwn,
    onChange: (event) => {
      if (group.isGroup) return group.onChange(event, !isChecked, value);
      if (!isControlled) setOwn(!isChecked);
      onChange(event, !isChecked);
    },
  };
  const mark = <Box skin={skin} width={widths[size]} isChecked={isChecked} disabled={disabled} invalid={invalid} />;
  return <ChoiceRow {...row} skin={skin} role="checkbox" mark={mark} disabled={disabled} state={state} />;
}

function Box<ColorName extends string>({ skin, width, ...mark }: Mark & { width: number } & Skinned<ColorName>) {
  const { colors, roles } = skin;
  const { fill, border } = markColorsOf(skin, mark, roles.danger);
  return (
    <View
      style={{
        width,
        height: width,
        marginRight: 8,
        borderRadius: 4,
        borderWidth: 1,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colors[fill],
        borderColor: colors[border],
      }}
    >
      {mark.isChecked && (
        <Svg width={14} height={12} viewBox="0 0 14 12" fill="none">
          <Path
            d="M2 6.2l3.4 3.4L12 2.6"
            stroke={colors[mark.disabled ? roles.faint : roles.surface]}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      )}
    </View>
  );
}
