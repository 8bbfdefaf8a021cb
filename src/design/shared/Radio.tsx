import { View } from 'react-native';
import { Choice, type ChoiceProps } from './Choice';
import { useRadioGroup } from './RadioGroup';
import type { Skinned } from './skin';

const sizes = { medium: { ring: 24, dot: 10 }, small: { ring: 20, dot: 8 } } as const;

/** One of a group's choices, or a choice that can't be taken back. */
export function Radio<ColorName extends string>(props: ChoiceProps & Skinned<ColorName>) {
  const { skin, disabled, invalid, size = 'medium', value = 'on' } = props;
  const { colors, roles } = skin;
  const { checked, onChange, ...group } = useRadioGroup();
  const { ring, dot } = sizes[size];
  const dotColor = disabled ? roles.faint : invalid ? roles.danger : roles.surface;
  return (
    <Choice
      {...props}
      kind="Radio"
      group={{ ...group, isChecked: checked === value, onChange: (event) => onChange(event, value) }}
      getNext={() => true}
      width={ring}
      borderRadius={ring / 2}
      // It stays white, as its dot is red.
      wrongFill={roles.surface}
      mark={<View style={{ width: dot, height: dot, borderRadius: dot / 2, backgroundColor: colors[dotColor] }} />}
    />
  );
}
