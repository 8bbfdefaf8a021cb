/*
 * Picks what stands at the right end of a field from its state, its focus and its value.
 * `FieldEnd` settles which thing is shown, and hands its props on to `EndIcon` when neither the
 * spinner, the clear button nor the success mark applies. `EndIcon` then decides whether the icon
 * is plain or can be pressed.
 */
import { StyleSheet, View } from 'react-native';
import { ClearButton, Spinner, SuccessMark } from './FieldMarks';
import type { IconRenderer } from './icons/createIcons';
import { PressableInField } from './PressableInField';
import { skippedByTab } from './platformStyles';
import type { Skinned } from './skin';
import { type SpokenText, useSpokenTexts } from './spokenTexts';

export type FieldState = 'disabled' | 'loading' | 'error' | 'success' | 'default';

/** An icon of the kit, or a function that draws one. */
export type FieldIcon<ColorName extends string> = IconRenderer<ColorName> & { spoken?: SpokenText };

export type FieldEndProps<ColorName extends string> = {
  IconRight?: FieldIcon<ColorName>;
  onIconRightPress?: () => void;
  /** For an icon that doesn't say by itself what pressing it does. */
  iconRightLabel?: string;
  interactiveIconRightFill?: ColorName;
  showClearIcon?: boolean;
};

type Field = { state: FieldState; focused: boolean; value?: string; onClear: () => void };

/** The right end of a field. It has room for one thing; the first that applies is shown. */
export function FieldEnd<ColorName extends string>(props: FieldEndProps<ColorName> & Field & Skinned<ColorName>) {
  const { skin, state, focused, value, onClear, showClearIcon, IconRight } = props;
  // The order matters. With the value 'abc', the state 'success' and `showClearIcon`, the clear
  // button shows during focus and the success mark after it. An empty value rules both out and
  // leaves the caller's icon.
  const content =
    state === 'loading' ? (
      <Spinner skin={skin} />
    ) : value && showClearIcon && focused ? (
      <ClearButton {...skippedByTab} skin={skin} onClear={onClear} />
    ) : value && state === 'success' ? (
      <SuccessMark skin={skin} />
    ) : (
      IconRight && <EndIcon {...props} IconRight={IconRight} />
    );
  // Without content there is no wrapper either, so its padding takes no room.
  return content && <View style={styles.end}>{content}</View>;
}

function EndIcon<ColorName extends string>({
  skin: { colors, roles },
  IconRight,
  state,
  onIconRightPress,
  iconRightLabel,
  interactiveIconRightFill = roles.accent,
}: FieldEndProps<ColorName> & { IconRight: FieldIcon<ColorName>; state: FieldState } & Skinned<ColorName>) {
  const spoken = useSpokenTexts();
  const isDisabled = state === 'disabled';
  // A disabled field keeps its icon but loses the press, even if a handler is given.
  const isPressable = onIconRightPress !== undefined && !isDisabled;
  // The interactive colour is kept for an icon that can be pressed; otherwise it is faint when
  // disabled and secondary in the other states.
  const colorName = isPressable ? interactiveIconRightFill : isDisabled ? roles.faint : roles.secondaryText;
  const icon = <IconRight color={colors[colorName]} colorName={colorName} size={24} />;
  if (!isPressable) return icon;
  // The caller's label wins over the text that the icon names for itself.
  const label = iconRightLabel ?? (IconRight.spoken ? spoken[IconRight.spoken] : '');
  return (
    <PressableInField label={label} onPress={onIconRightPress} hitSlop={12}>
      {icon}
    </PressableInField>
  );
}

const styles = StyleSheet.create({ end: { paddingRight: 15, paddingVertical: 8 } });
