/*
 * Draws one checkbox of a group as a `Choice`. The group holds the list of ticked values; the box
 * reads from it whether it is ticked itself, and on a change hands the group the opposite state
 * with its own value.
 */
import { Path, Svg } from '@/device/vector';
import { useCheckboxGroup } from './CheckboxGroup';
import { Choice, type ChoiceProps } from './Choice';
import type { Skinned } from './skin';

const widths = { medium: 24, small: 20 } as const;

export function Checkbox<ColorName extends string>(props: ChoiceProps & Skinned<ColorName>) {
  // Boxes of one group need different values: two that both fall back on `on` would show as ticked
  // together.
  const { skin, disabled, size = 'medium', value = 'on' } = props;
  const { colors, roles } = skin;
  const { checked, onChange, ...group } = useCheckboxGroup();
  const isChecked = checked.includes(value);
  return (
    <Choice
      {...props}
      kind="Checkbox"
      group={{ ...group, isChecked, onChange: (event) => onChange(event, !isChecked, value) }}
      getNext={(isTicked) => !isTicked}
      width={widths[size]}
      borderRadius={4}
      wrongFill={roles.danger}
      mark={
        <Svg width={14} height={12} viewBox="0 0 14 12" fill="none">
          <Path
            d="M2 6.2l3.4 3.4L12 2.6"
            stroke={colors[disabled ? roles.faint : roles.surface]}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      }
    />
  );
}
